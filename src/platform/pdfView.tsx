import Pdf from 'react-native-pdf'

/** Shows the pages of a PDF. */
export function PdfView({ uri, onError }: { uri: string; onError?: () => void }) {
  return <Pdf source={{ uri }} style={{ flex: 1 }} trustAllCerts={false} onError={onError} />
}
