/** The files behind the addresses that this page has given out. */
const known = new Map<string, Blob>()

export function addressOf(file: Blob) {
  const address = URL.createObjectURL(file)
  known.set(address, file)
  return address
}

/** The content of an address of this page: forms need it at once, so nothing here waits. */
export function contentOf(address: string): Blob {
  const file = known.get(address)
  if (file) return file
  const request = new XMLHttpRequest()
  request.open('GET', address, false)
  request.overrideMimeType('text/plain; charset=x-user-defined')
  request.send()
  const bytes = Uint8Array.from(request.responseText, letter => letter.charCodeAt(0) & 255)
  return new Blob([bytes], { type: request.getResponseHeader('Content-Type') ?? '' })
}

/** Hands a file to the browser's own downloads. */
export function save(address: string, name: string) {
  const link = document.createElement('a')
  link.href = address
  link.download = name
  link.target = '_blank'
  link.rel = 'noopener'
  document.body.append(link)
  link.click()
  link.remove()
}
