export const isWebAddress = (url: string) => /^https?:\/\//i.test(url)

/** The address, if it is one of the web: others could run as a script of the app's own page. */
export const webAddress = (url: string) => (isWebAddress(url) ? url : 'about:blank')

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;')

/** A page that holds nothing but another one. */
export const framePage = (url: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body, iframe { width: 100%; height: 100%; margin: 0; border: 0; background: black }</style>
<iframe src="${escaped(webAddress(url))}" allow="${allowed}" allowfullscreen></iframe>`

export const allowed = 'autoplay; encrypted-media; fullscreen; picture-in-picture'
