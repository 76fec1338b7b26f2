/*
 * Adds the `common` area to the app's route types and gives the loaders that go with it. The
 * declaration says which params a screen takes under root, parent and staff, and `Area<'common'>`
 * holds `area` to it. The screens come by dynamic import, so none is loaded until its loader runs.
 */
import type { Area } from '@/app/routes'
import type { ImagePreviewParams } from '@/components/files/PreviewImage'

declare module '@/app/routes' {
  interface Areas {
    common: {
      root: {
        PreviewImage: ImagePreviewParams
        BrokenScreen: undefined
      }
      parent: {
        PreviewImage: ImagePreviewParams
        PDFViewer: { uri: string; filename?: string }
      }
      staff: {
        PreviewImage: ImagePreviewParams
        PDFViewer: { uri: string; filename?: string }
      }
    }
  }
}

/**
 * Shared by all three groups, so a change here reaches each of them.
 */
const preview = {
  load: () => import('@/components/files/PreviewImage').then(file => file.PreviewImage),
  example: { arr: [{ url: '/files/scene/1.png' }, { url: '/files/scene/2.png' }], init: 0 },
}

const pdf = {
  load: () => import('./PDFViewer').then(file => file.PDFViewer),
  example: { uri: '/files/receipt/1.pdf', filename: 'Receipt.pdf' },
}

export const area: Area<'common'> = {
  root: {
    PreviewImage: preview,
    BrokenScreen: () => import('./BrokenScreen').then(file => file.BrokenScreen),
  },
  parent: { PreviewImage: preview, PDFViewer: pdf },
  staff: { PreviewImage: preview, PDFViewer: pdf },
}
