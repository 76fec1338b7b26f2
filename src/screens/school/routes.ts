import type { Area } from '@/app/routes'
import type { SchoolRecord } from '@/store/records'

interface ContactParams {
  /** The school or centre to reach. */
  AppData: SchoolRecord
  latitude?: string | number
  longitude?: string | number
  style?: boolean
}

declare module '@/app/routes' {
  interface Areas {
    school: {
      root: {
        ContactUs: ContactParams | undefined
      }
      parent: {
        ParentGallery: undefined
        SubListGallery: { id: string | number; AlbumName?: string }
        ContactUs: ContactParams | undefined
        EditProfileCommon: {
          id?: string | number
          name?: string
          image?: string
          phone?: string
          email?: string
        }
        Portfolio: undefined
        AdmissionEnquiry: undefined
        AddLink: undefined
        Alert: undefined
      }
      staff: {
        ContactUs: ContactParams | undefined
      }
    }
  }
}

const contact = () => import('./ContactUs').then(file => file.ContactUs)

export const area: Area<'school'> = {
  root: { ContactUs: contact },
  parent: {
    ContactUs: contact,
    ParentGallery: () => import('./gallery/ParentGallery').then(file => file.ParentGallery),
    SubListGallery: {
      load: () => import('./gallery/ParentSubListGallery').then(file => file.ParentSubListGallery),
      example: { id: 603, AlbumName: 'Diwali at School' },
    },
    EditProfileCommon: {
      load: () => import('./profile/AddStudent').then(file => file.AddStudent),
      example: { name: 'Aarav Sharma' },
    },
    Portfolio: () => import('./samples/Portfolio').then(file => file.Portfolio),
    AdmissionEnquiry: () => import('./samples/AdmissionEnquiry').then(file => file.AdmissionEnquiry),
    AddLink: () => import('./samples/AddLink').then(file => file.AddLink),
    Alert: () => import('./samples/Alert').then(file => file.Alert),
  },
  staff: { ContactUs: contact },
}
