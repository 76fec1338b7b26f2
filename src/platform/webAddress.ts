export const isWebAddress = (url: string) => /^https?:\/\//i.test(url)

/** The address, if it is one of the web: others could run as a script of the app's own page, or show its files. */
export const webAddress = (url: string) => (isWebAddress(url) ? url : 'about:blank')

const schemeOf = (url: string) => /^([a-z][a-z\d+.-]*):/i.exec(url)?.[1].toLowerCase() ?? ''

/** Beside the web, what a link may lead to. Links are typed by people, so none of these pays or runs anything. */
const linkSchemes = ['tel', 'mailto', 'sms', 'whatsapp', 'geo']
const withoutScheme = /^[^\s:/?#@\\]+\.[^\s:/?#@\\]+(:\d+)?([/?#].*)?$/

/** A link as people type it, ready to be opened: "meet.example/class" is a web page. Undefined where it isn't safe. */
export function linkOf(typed: string) {
  const link = typed.trim()
  if (isWebAddress(link) || linkSchemes.includes(schemeOf(link))) return link
  return withoutScheme.test(link) ? `https://${link}` : undefined
}

/** What a page makes for itself, and shows within itself. */
export const isOwnContent = (url: string) => ['about', 'data', 'blob'].includes(schemeOf(url))

/** Every bank's app has a scheme of its own, so only those that are no app's can be listed. */
export const isAppAddress = (url: string) =>
  !isOwnContent(url) && !['', 'javascript', 'file', 'content', 'intent'].includes(schemeOf(url))

export interface FrameRights {
  /** A film may start without a touch. */
  autoplay?: boolean
  /** Whether a film may take the whole screen by its own button; it may unless this is false. */
  fullScreen?: boolean
}

/** The `allow` of a frame. */
export const allowed = ({ autoplay, fullScreen = true }: FrameRights) =>
  [
    'encrypted-media',
    'picture-in-picture',
    autoplay && 'autoplay',
    fullScreen ? 'fullscreen' : "fullscreen 'none'",
  ]
    .filter(Boolean)
    .join('; ')

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;')

/** A page that holds nothing but another one. */
export const framePage = (url: string, rights: FrameRights) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: 0; background: black }</style>
<iframe src="${escaped(webAddress(url))}" allow="${allowed(rights)}"${rights.fullScreen === false ? '' : ' allowfullscreen'}></iframe>`
