import { useEffect, useImperativeHandle, useRef } from 'react'
import { allowed, webAddress } from './webAddress'
import type { WebPageHandle, WebPageProps } from './webPage'

export type { WebPageHandle, WebPageProps }

export function WebPage({ source, autoplay, fullScreen, onLoad, onMessage, ref }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  useImperativeHandle(ref, () => ({ run: () => {} }))
  useEffect(() => {
    if (!onMessage) return
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow && typeof data === 'string') onMessage(data)
    }
    window.addEventListener('message', listen)
    return () => window.removeEventListener('message', listen)
  }, [onMessage])
  // Text of the service runs as a page of nobody: it reaches neither the app nor what the app has stored.
  const page =
    'html' in source
      ? { srcDoc: source.html, sandbox: 'allow-scripts allow-forms allow-popups' }
      : { src: webAddress(Object.values(source)[0]) }
  return (
    <iframe
      title="Web page"
      ref={frame}
      {...page}
      allow={allowed({ autoplay, fullScreen })}
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  )
}
