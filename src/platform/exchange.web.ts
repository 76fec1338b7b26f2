import type { Answer, Question } from './exchange'

export async function exchange(
  url: string,
  { heard, signal, ...init }: Question,
): Promise<Answer | undefined> {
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
