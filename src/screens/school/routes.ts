import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface RootRoutes {
    ContactUs: { AppData: Params; latitude?: string; longitude?: string }
  }
  interface ParentRoutes {
    ParentGallery: Params | undefined
    SubListGallery: { id: string | number; AlbumName?: string }
    ContactUs: { AppData: Params; latitude?: string; longitude?: string }
    EditProfileCommon: { name?: string; image?: string; phone?: string; email?: string }
    Portfolio: Params | undefined
    AdmissionEnquiry: Params | undefined
    AddLink: Params | undefined
    Alert: Params | undefined
  }
  interface StaffRoutes {
    ContactUs: { AppData: Params; latitude?: string; longitude?: string }
  }
}

export const area: Area = {}
