export function PdfView({ uri }: { uri: string; onError?: () => void }) {
  return <iframe title="Document" src={uri} style={{ flex: 1, border: 0 }} />
}
