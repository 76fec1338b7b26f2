export interface Question {
  method?: string
  headers: Record<string, string>
  body?: FormData
  /** Closes the connection; the exchange then rejects. */
  signal: AbortSignal
  /** Told of each part of the answer as it comes, with the bytes so far. */
  heard(size: number): void
}

export interface Answer {
  ok: boolean
  status: number
  headers: Headers
  text: string
}

/**
 * Sends one request; gives nothing when the connection breaks. A phone's `fetch` is silent until the whole answer is
 * there: nobody could tell a slow network from a dead one.
 */
export const exchange = (url: string, { method = 'GET', headers, body, signal, heard }: Question) =>
  new Promise<Answer | undefined>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open(method, url)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    request.onprogress = ({ loaded }) => heard(loaded)
    request.onreadystatechange = () => {
      if (request.readyState === request.HEADERS_RECEIVED) heard(0)
    }
    request.onload = () => {
      const { status, responseText } = request
      resolve({
        ok: status >= 200 && status < 300,
        status,
        headers: headersIn(request.getAllResponseHeaders()),
        text: responseText,
      })
    }
    request.onerror = request.ontimeout = () => resolve(undefined)
    signal.addEventListener('abort', () => {
      request.abort()
      reject(new Error('The request was given up.'))
    })
    request.send(body ?? null)
  })

function headersIn(lines: string) {
  const headers = new Headers()
  for (const line of (lines ?? '').split('\r\n')) {
    const colon = line.indexOf(':')
    if (colon > 0) headers.append(line.slice(0, colon), line.slice(colon + 1).trim())
  }
  return headers
}
