import type { Area } from '@/app/routes'
import type { ImagePreviewParams } from '@/components/files/PreviewImage'

declare module '@/app/routes' {
  interface RootRoutes {
    PreviewImage: ImagePreviewParams
    BrokenScreen: Params | undefined
  }
  interface ParentRoutes {
    PreviewImage: ImagePreviewParams
  }
  interface StaffRoutes {
    PreviewImage: ImagePreviewParams
    PDFViewer: { uri: string; filename?: string }
  }
}

const preview = {
  load: () => import('@/components/files/PreviewImage').then(file => file.PreviewImage),
  example: { arr: [{ url: '/files/scene/1.png' }, { url: '/files/scene/2.png' }], init: 0 },
}

export const area: Area = {
  root: {
    PreviewImage: preview,
    BrokenScreen: () => import('./BrokenScreen').then(file => file.BrokenScreen),
  },
  parent: { PreviewImage: preview },
  staff: {
    PreviewImage: preview,
    PDFViewer: {
      load: () => import('./PDFViewer').then(file => file.PDFViewer),
      example: { uri: '/files/receipt/1.pdf', filename: 'Receipt.pdf' },
    },
  },
}
