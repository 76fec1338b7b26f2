import { WebView } from 'react-native-webview'

export interface WebPageProps {
  source: { uri: string } | { html: string; baseUrl?: string }
  onMessage?: (text: string) => void
}
export function WebPage({ source, onMessage }: WebPageProps) {
  return <WebView source={source} onMessage={event => onMessage?.(event.nativeEvent.data)} />
}
