import type { Answer, Question } from './exchange'

export async function exchange(
  url: string,
  { sent, heard, signal, ...init }: Question,
): Promise<Answer | undefined> {
  const hasFile = [...(init.body?.values() ?? [])].some(value => value instanceof Blob)
  if (hasFile) return sendFile(url, { sent, heard, signal, ...init })
  try {
    const response = await fetch(url, { ...init, signal })
    const { ok, status, headers } = response
    heard(Number(headers.get('content-length')))
    return { ok, status, headers, text: await textOf(response, heard) }
  } catch (error) {
    // What a broken connection is called differs from browser to browser, but it is a TypeError in each.
    if ((error as Error).name === 'TypeError') return undefined
    throw error
  }
}

/**
 * Tells how much has gone, which `fetch` can't. Nothing else goes this way: whoever listens to that makes a browser ask
 * the server for permission first.
 */
async function sendFile(url: string, { headers, body, signal, sent }: Question) {
  // It takes the files along: no start waits for that.
  const { sendBody } = require('./formUpload') as typeof import('./formUpload')
  const tell = (percent: number) => sent(percent === 100)
  const answer = await sendBody('POST', url, headers, body as FormData, tell, signal).catch(reason => {
    if (signal.aborted) throw reason
  })
  if (!answer) return undefined
  const { status, body: text } = answer
  return { ok: status >= 200 && status < 300, status, headers: new Headers(), text }
}

async function textOf(response: Response, heard: Question['heard']) {
  const reader = response.body?.getReader()
  if (!reader) return response.text()
  const decoder = new TextDecoder()
  let text = ''
  let size = 0
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    size += part.value.length
    heard(size)
    text += decoder.decode(part.value, { stream: true })
  }
  return text + decoder.decode()
}
