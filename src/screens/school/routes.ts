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
  interface RootRoutes {
    ContactUs: ContactParams | undefined
  }
  interface ParentRoutes {
    ParentGallery: Params | undefined
    SubListGallery: { id: string | number; AlbumName?: string }
    ContactUs: ContactParams | undefined
    EditProfileCommon: { name?: string; image?: string; phone?: string; email?: string }
    Portfolio: Params | undefined
    AdmissionEnquiry: Params | undefined
    AddLink: Params | undefined
    Alert: Params | undefined
  }
  interface StaffRoutes {
    ContactUs: ContactParams | undefined
  }
}

const contact = () => import('./ContactUs').then(file => file.ContactUs)

export const area: Area = {
  root: { ContactUs: contact },
  parent: { ContactUs: contact },
  staff: { ContactUs: contact },
}
