/*
 * Collects a request's body and sorts it, together with the query, into plain fields and files.
 * `readForm` decides by content type and method: multipart bodies go to `readParts`, another PUT
 * body becomes a single file, and the rest is read as JSON or as a URL-encoded form. Body fields
 * are written over query fields of the same name.
 */
import type { IncomingMessage } from 'node:http'
import type { Params, UploadedFile } from './ask'

export interface Form {
  params: Params
  files: UploadedFile[]
}

export async function readBody(request: IncomingMessage) {
  const chunks: Buffer[] = []
  for await (const chunk of request) chunks.push(chunk as Buffer)
  return Buffer.concat(chunks)
}

/** The fields of a request: its query, and its form or JSON body. */
export async function readForm(request: IncomingMessage, query: URLSearchParams): Promise<Form> {
  const params: Params = Object.fromEntries(query)
  const body = await readBody(request)
  const type = request.headers['content-type'] ?? ''
  const boundary = /boundary="?([^";]+)/i.exec(type)?.[1]
  // Tested before the method, so a multipart PUT is still split into its parts.
  if (boundary) return readParts(body, boundary, params)
  if (request.method === 'PUT')
    return { params, files: [{ field: '', name: '', type, size: body.length, bytes: body }] }
  if (type.includes('json')) Object.assign(params, readJson(body))
  else for (const [name, value] of new URLSearchParams(body.toString())) params[name] = value
  return { params, files: [] }
}

export function readJson(body: Buffer): Record<string, unknown> {
  // An empty body counts as an empty object. Malformed JSON, null, arrays and bare values all end
  // in a `SyntaxError`, so a caller has one kind of failure to handle.
  const value: unknown = body.length ? JSON.parse(body.toString()) : {}
  if (typeof value !== 'object' || !value || Array.isArray(value)) throw new SyntaxError('Not a JSON object.')
  return value as Record<string, unknown>
}

function readParts(body: Buffer, boundary: string, params: Params): Form {
  const files: UploadedFile[] = []
  const mark = Buffer.from(`--${boundary}`)
  let start = body.indexOf(mark)
  while (start >= 0) {
    // A part lies between two marks. The closing mark has none after it, which ends the loop.
    const end = body.indexOf(mark, start + mark.length)
    if (end < 0) break
    // Cuts the line break after the opening mark and the one before the next mark; left in, the
    // latter would add two bytes to every file.
    const part = body.subarray(start + mark.length + 2, end - 2)
    const gap = part.indexOf('\r\n\r\n')
    const head = part.subarray(0, gap).toString()
    const bytes = part.subarray(gap + 4)
    // The space or semicolon before `name` keeps the pattern from matching inside `filename=`.
    const field = unescaped(/[; ]name="([^"]*)"/i.exec(head)?.[1] ?? '')
    const name = /filename="([^"]*)"/i.exec(head)?.[1]
    // The test is for undefined rather than for an empty text, so a file field sent with an empty
    // filename still counts as a file.
    if (name === undefined) params[field] = bytes.toString()
    else {
      const type = /content-type: *([^\r\n;]+)/i.exec(head)?.[1] ?? 'application/octet-stream'
      files.push({ field, name: unescaped(name), type, size: bytes.length, bytes })
    }
    start = end
  }
  return { params, files }
}

/** Browsers write quotes and line ends of a name as %22, %0D and %0A. */
const unescaped = (name: string) =>
  name.replace(/%(22|0D|0A)/gi, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)))
