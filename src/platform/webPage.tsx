import { type Ref, useImperativeHandle, useRef } from 'react'
import { WebView } from 'react-native-webview'
import { openUrl } from './app'
import { hosts } from './hosts'
import { framePage, isWebAddress } from './webAddress'

export type PageSource =
  | { uri: string }
  /** A page of another site, framed by one of ours: video sites refuse to play for a page without an address. */
  | { frame: string }
  | { html: string }

export interface WebPageHandle {
  /** Runs a script within the page. A browser lets nobody do that. */
  run(script: string): void
}
export interface WebPageProps {
  source: PageSource
  onLoad?: () => void
  onError?: () => void
  onMessage?: (text: string) => void
  onNavigate?: (url: string) => void
  ref?: Ref<WebPageHandle>
}

/** A web page within a screen. It fills the space that it is given. */
export function WebPage({ source, onLoad, onError, onMessage, onNavigate, ref }: WebPageProps) {
  const view = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({ run: script => view.current?.injectJavaScript(`${script};true`) }))
  const html = 'frame' in source ? framePage(source.frame) : 'html' in source && source.html
  return (
    <WebView
      ref={view}
      source={html ? { html, baseUrl: hosts.main } : (source as { uri: string })}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url }) => {
        if (isWebAddress(url) || /^(about|data|blob):/.test(url)) return true
        // "upi:", "tel:" and the like belong to other apps.
        openUrl(url)
        return false
      }}
      onNavigationStateChange={({ url }) => onNavigate?.(url)}
      onLoadEnd={onLoad}
      onError={onError}
      onHttpError={onLoad}
      onMessage={event => onMessage?.(event.nativeEvent.data)}
    />
  )
}
