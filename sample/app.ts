/*
 * Answers requests for the app's own pages and files in one of three ways behind the same
 * interface: from a built folder, by passing them on to a development server, or with a note that
 * there is no app. Plain requests go to `serve`, and connections that want to change protocol go
 * to `upgrade`, which only the development server makes use of. Built files are packed on first
 * demand, and the packed bytes are shared by all folder apps in the process.
 */
import { existsSync, readFileSync, statSync } from 'node:fs'
import { request as ask, type IncomingMessage, type ServerResponse } from 'node:http'
import { connect, type Socket } from 'node:net'
import { extname, join, normalize, resolve, sep } from 'node:path'
import { brotliCompressSync, constants, gzipSync } from 'node:zlib'

/** Who answers everything that is neither the service nor a control: the app itself. */
export interface App {
  serve(request: IncomingMessage, response: ServerResponse): void
  upgrade(request: IncomingMessage, socket: Socket, head: Buffer): void
}

const TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.otf': 'font/otf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
}
/**
 * Types missing here, such as `.png` or `.woff2`, are compressed already and travel as they are.
 */
const COMPRESSIBLE = new Set([
  '.css',
  '.html',
  '.js',
  '.json',
  '.map',
  '.otf',
  '.svg',
  '.ttf',
  '.txt',
  '.wasm',
])
/**
 * Matches a dot or hyphen, at least 16 hex digits and another dot: `index-0123456789abcdef.js`
 * does, `index.html` does not.
 */
const HASHED = /[.-][0-9a-f]{16,}\./

/** The app's files as they travel, once for all schools that serve them. */
const packed = new Map<string, Buffer>()

/** A built app in a folder. */
export function folderApp(folder: string): App {
  const root = resolve(folder)

  // A path without an extension falls back to the page, since the app finds its screens itself:
  // `/any/screen` gives `index.html`, while `/missing.js` gives undefined and ends as a 404.
  function file(path: string) {
    const wanted = normalize(join(root, path))
    // The separator belongs to the check: for the root `/srv/app`, a neighbour like
    // `/srv/app-old/x.js` would otherwise pass. `normalize` has resolved any `..` by then.
    if (wanted.startsWith(root + sep) && existsSync(wanted) && statSync(wanted).isFile()) return wanted
    return extname(path) ? undefined : join(root, 'index.html')
  }

  function body(name: string, accepted: string) {
    // The encoding named first wins: `gzip, deflate, br` gives gzip.
    const encoding = !COMPRESSIBLE.has(extname(name)) ? '' : /\b(br|gzip)\b/.exec(accepted)?.[0]
    if (!encoding) return { content: readFileSync(name) }
    // The modification time is part of the key, so a file that is built anew is packed anew.
    const key = `${encoding} ${statSync(name).mtimeMs} ${name}`
    let content = packed.get(key)
    if (!content) {
      const plain = readFileSync(name)
      // Well below Brotli's top level of 11, which takes much longer while the request waits.
      const quality = { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }
      content = encoding === 'br' ? brotliCompressSync(plain, quality) : gzipSync(plain)
      packed.set(key, content)
    }
    return { content, encoding }
  }

  return {
    serve(request, response) {
      const path = decodeURIComponent(new URL(request.url ?? '/', 'http://app').pathname)
      const name = file(path)
      // `file` names `index.html` without looking for it, so a folder that has none ends here too.
      if (!name || !existsSync(name)) {
        response.writeHead(404, { 'content-type': 'text/plain' }).end(`Nothing is at ${path}.`)
        return
      }
      const { content, encoding } = body(name, String(request.headers['accept-encoding'] ?? ''))
      response.writeHead(200, {
        'content-type': TYPES[extname(name)] ?? 'application/octet-stream',
        'content-length': content.length,
        'cache-control': HASHED.test(name) ? 'public, max-age=31536000, immutable' : 'no-cache',
        vary: 'accept-encoding',
        ...(encoding && { 'content-encoding': encoding }),
      })
      response.end(request.method === 'HEAD' ? undefined : content)
    },
    upgrade: (_request, socket) => socket.destroy(),
  }
}

/** The app's development server, its live reload included. */
export function liveApp(address: string): App {
  const target = new URL(address)
  const port = Number(target.port) || 80
  // The development server sees requests addressed to itself. An origin is only replaced, not
  // added where there was none.
  const asIfThere = (headers: IncomingMessage['headers']) => ({
    ...headers,
    host: target.host,
    ...(headers.origin && { origin: target.origin }),
  })
  return {
    serve(request, response) {
      const onward = ask(
        {
          host: target.hostname,
          port,
          path: request.url,
          method: request.method,
          headers: asIfThere(request.headers),
        },
        answer => {
          response.writeHead(answer.statusCode ?? 502, answer.headers)
          answer.pipe(response)
          answer.on('error', () => response.destroy())
        },
      )
      // Once the head has gone out, the status can no longer become 502, so the response is cut
      // off instead.
      onward.on('error', () => {
        if (response.headersSent) response.destroy()
        else {
          response
            .writeHead(502, { 'content-type': 'text/plain' })
            .end(`Nothing answers at ${address}. Start the app with "npm start".`)
        }
      })
      response.on('close', () => onward.destroy())
      request.pipe(onward)
    },
    upgrade(request, socket, head) {
      // Node has already read the request's head, so it is written out again by hand on a raw
      // socket. `head` holds the first bytes that followed it and must go ahead of the piped rest.
      const onward = connect(port, target.hostname, () => {
        const headers = Object.entries(asIfThere(request.headers)).map(([name, value]) => `${name}: ${value}`)
        onward.write(`${request.method} ${request.url} HTTP/1.1\r\n${headers.join('\r\n')}\r\n\r\n`)
        onward.write(head)
        onward.pipe(socket).pipe(onward)
      })
      for (const [end, other] of [
        [onward, socket],
        [socket, onward],
      ]) {
        end.on('error', () => other.destroy())
        end.on('close', () => other.destroy())
      }
    },
  }
}

/** For a school that is asked for its service only. */
export const noApp: App = {
  serve: (_request, response) =>
    response
      .writeHead(404, { 'content-type': 'text/plain' })
      .end('The sample school runs without the app. Name its folder or address with --app.'),
  upgrade: (_request, socket) => socket.destroy(),
}
