import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface RootRoutes {
    PreviewImage: { arr: { url: string }[]; init?: number }
    BrokenScreen: Params | undefined
  }
  interface ParentRoutes {
    PreviewImage: { arr: { url: string }[]; init?: number }
  }
  interface StaffRoutes {
    PreviewImage: { arr: { url: string }[]; init?: number }
    PDFViewer: { uri: string; filename?: string }
  }
}

export const area: Area = {}
