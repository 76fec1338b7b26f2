import { type Ref, useImperativeHandle, useRef } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import { openUrl } from './app'
import { hosts } from './hosts'
import { KeyboardAvoidingView } from './keyboard'
import { type FrameRights, framePage, isOwnContent, isWebAddress, webAddress } from './webAddress'

export interface WebPageHandle {
  /** Runs a script within the page. A browser lets nobody do that. */
  run(script: string): void
}
type Shown =
  /**
   * A page of another site, framed by one of ours: video sites refuse to play for a page without an address. No
   * script reaches it.
   */
  | { source: { frame: string }; ref?: undefined }
  /** A `player` is such a page too, opened itself. */
  | { source: { uri: string } | { player: string } | { html: string }; ref?: Ref<WebPageHandle> }

export type WebPageProps = FrameRights &
  Shown & {
    /** False for what is live: a phone then asks for all of it anew. A browser decides that by itself. */
    cache?: boolean
    /** Not called for a page that failed. */
    onLoad?: () => void
    onError?: () => void
    onMessage?: (text: string) => void
    onNavigate?: (url: string) => void
    /** Takes an address such as "upi:". Without it a page opens no other app. */
    onOtherApp?: (url: string) => void
  }

function contentOf(source: WebPageProps['source'], rights: FrameRights) {
  if ('uri' in source) return { uri: webAddress(source.uri) }
  if ('player' in source) return { uri: webAddress(source.player), headers: { Referer: hosts.main } }
  return { html: 'frame' in source ? framePage(source.frame, rights) : source.html, baseUrl: hosts.main }
}

/** A link that asks for a window of its own. Left to itself, Android would hand any address to the system. */
function openWindow({ nativeEvent: { targetUrl } }: { nativeEvent: { targetUrl: string } }) {
  if (isWebAddress(targetUrl)) openUrl(targetUrl)
}

/** A web page within a screen. It fills the space that it is given. */
export function WebPage(props: WebPageProps) {
  const { source, autoplay, fullScreen = true, cache = true, ref } = props
  const { onLoad, onError, onMessage, onNavigate, onOtherApp } = props
  const view = useRef<WebView>(null)
  useImperativeHandle(ref, () => ({ run: script => view.current?.injectJavaScript(`${script};true`) }))
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined)
  return (
    // An iPhone's web view keeps its fields above the keyboard by itself. A player has none.
    <KeyboardAvoidingView
      behavior="padding"
      enabled={Platform.OS === 'android' && !('frame' in source || 'player' in source)}
      style={styles.place}
    >
      <WebView
        ref={view}
        source={contentOf(source, { autoplay, fullScreen })}
        allowsFullscreenVideo={fullScreen}
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction={!autoplay}
        cacheEnabled={cache}
        cacheMode={cache ? 'LOAD_DEFAULT' : 'LOAD_NO_CACHE'}
        // The view itself would hand the system whatever this list leaves out.
        originWhitelist={['*']}
        onShouldStartLoadWithRequest={({ url }) => {
          if (isWebAddress(url) || isOwnContent(url)) return true
          onOtherApp?.(url)
          return false
        }}
        // A gateway's page goes on in the windows that it opens, and Android shows none: they load in its place.
        setSupportMultipleWindows={!onOtherApp}
        onOpenWindow={onOtherApp ? undefined : openWindow}
        onNavigationStateChange={({ url }) => onNavigate?.(url)}
        // Android calls a page loaded right before it says that the page failed.
        onLoad={() => {
          arrival.current = setTimeout(() => onLoad?.(), 100)
        }}
        onError={() => {
          clearTimeout(arrival.current)
          onError?.()
        }}
        onHttpError={onLoad}
        onMessage={event => onMessage?.(event.nativeEvent.data)}
      />
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({ place: { flex: 1 } })
