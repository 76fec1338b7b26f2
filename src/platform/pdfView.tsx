import type { ComponentType, ReactNode } from 'react'
import Pdf from 'react-native-pdf'
import { openUrl } from './app'
import { encoded } from './fileTypes'

export interface PdfViewProps {
  uri: string
  onLoad?: () => void
  /** With the viewer's own words, if it has any. */
  onError?: (message?: string) => void
  /** Stands in for the pages in a browser that has no viewer. */
  Elsewhere: ComponentType<{ onOpen: () => void }>
}

/** The pages of a PDF, one at a time. */
export const PdfView = ({ uri, onLoad, onError }: PdfViewProps): ReactNode => (
  <Pdf
    // The school replaces a document under its old address.
    source={{ uri: encoded(uri), cache: false }}
    trustAllCerts={false}
    horizontal
    enablePaging
    fitPolicy={0}
    onLoadComplete={onLoad}
    onError={error => onError?.(typeof error === 'string' ? error : error?.message)}
    onPressLink={url => /^(https?|mailto|tel):/i.test(url) && openUrl(url)}
    style={{ flex: 1, width: '100%' }}
  />
)
