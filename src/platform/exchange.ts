export interface Question {
  method?: string
  headers: Record<string, string>
  body?: FormData
  /** Closes the connection; the exchange then rejects. */
  signal: AbortSignal
  /** Told of each part of the body as it goes, and whether it was the last. */
  sent(isLast: boolean): void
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
export const exchange = (url: string, { method = 'GET', headers, body, signal, sent, heard }: Question) =>
  new Promise<Answer | undefined>((resolve, reject) => {
    const request = new XMLHttpRequest()
    request.open(method, url)
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value)
    // A text would come in whatever charset the server names, and Android would count none of its bytes.
    request.responseType = 'blob'
    // Told no limit, an iPhone has one of a minute, and Android counts any from the start, however much moves: a day
    // is none. What falls silent is ended by the signal.
    request.timeout = 86_400_000
    request.upload.onprogress = ({ loaded, total }) => sent(loaded >= total)
    request.onprogress = ({ loaded }) => heard(loaded)
    request.onreadystatechange = () => {
      if (request.readyState === request.HEADERS_RECEIVED) heard(0)
    }
    request.onload = () => {
      const { status, response } = request
      const ok = status >= 200 && status < 300
      const headers = headersIn(request.getAllResponseHeaders())
      new Response(response).text().then(text => resolve({ ok, status, headers, text }), reject)
    }
    request.onerror = request.ontimeout = () => resolve(undefined)
    signal.addEventListener('abort', () => {
      request.abort()
      reject(new Error('The request was given up.'))
    })
    request.send(body ?? null)
  })

/** A header with an odd name is left out: it would cost the whole answer. */
function headersIn(lines: string) {
  const headers = new Headers()
  for (const [, name, value] of (lines ?? '').matchAll(/^([\w-]+): *(.*)$/gm)) headers.append(name, value)
  return headers
}
