/*
 * Runs the sample school as an HTTP server on this machine. `answer` sorts requests by path: calls
 * of the service go through `serve` to `respond`, controls go to `turn`, files are sent directly,
 * and the rest is left to the app. They share one `Controls`, which holds the school, so a change
 * made by a control shows in the next call. Failures that nothing else catches end in the server's
 * own handler as a 500.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import { type App, folderApp, liveApp, noApp } from './app'
import { Controls } from './controls'
import { fileAt } from './files'
import { readBody, readForm, readJson } from './forms'
import { openSchool } from './school'
import { respond, SERVICE, textOf } from './service'

interface Options {
  /** 0 takes any free port. */
  port?: number
  /** The built app's folder or the address of its development server. */
  app?: string
}

export interface SchoolServer {
  port: number
  controls: Controls
  close(): Promise<void>
}

/** The sample school: the school service, its controls and the app, all at one address of this machine. */
export async function startSchool({ port = 0, app }: Options = {}): Promise<SchoolServer> {
  const controls = new Controls(openSchool)
  const ui = appAt(app)
  const server = createServer((request, response) => {
    answer(request, response, controls, ui).catch(failure => {
      console.error(failure)
      // Once the head is out the status can't change any more, so a late failure is just logged.
      if (!response.headersSent) sendJson(response, 500, { status: 'error', message: 'Server Error' })
    })
  })
  // On a busy machine a call may set out on a connection just as the school closes it for being idle.
  server.keepAliveTimeout = 0
  server.on('upgrade', (request, socket, head) => ui.upgrade(request, socket as Socket, head))
  // Waits until the port is open, because `address()` has no port to tell before that. A port
  // already in use rejects the start instead.
  await new Promise<void>((listening, failed) => {
    server.once('error', failed)
    server.listen(port, '127.0.0.1', listening)
  })
  return {
    port: (server.address() as AddressInfo).port,
    controls,
    close: () =>
      new Promise(closed => {
        // `close` stops new connections but waits for the open ones. Idle connections are never
        // timed out here, so they have to be cut or the promise might not resolve.
        server.close(() => closed())
        server.closeAllConnections()
      }),
  }
}

function appAt(app?: string): App {
  // Without an app, the school still answers its service, controls and files.
  if (!app) return noApp
  return /^https?:/.test(app) ? liveApp(app) : folderApp(app)
}

async function answer(request: IncomingMessage, response: ServerResponse, controls: Controls, ui: App) {
  // The request holds just a path, and `URL` needs a base to read it; the host given here is not
  // used.
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://school')
  const path = SERVICE.exec(pathname)?.[1]
  const control = /^\/control\/(.*)$/.exec(pathname)?.[1]
  // Compared with undefined because an empty call name is still a call of the service and must not
  // fall through to the app.
  if (path !== undefined) {
    allowOtherPages(request, response)
    // A browser's preflight ends here, so it is neither recorded nor met by a fault. The headers
    // must be set before the head is written.
    if (request.method === 'OPTIONS') response.writeHead(204).end()
    else await serve(request, response, controls, decodeURIComponent(path), searchParams)
  } else if (control !== undefined) await turn(request, response, controls, control)
  else if (pathname.startsWith('/files/')) sendFile(request, response, fileAt(pathname, controls.school))
  else ui.serve(request, response)
}

/** The app's development server may show the app at an address of its own. */
function allowOtherPages(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT')
  // A page at another address can't read `location` unless it is exposed.
  response.setHeader('access-control-expose-headers', 'location')
  response.setHeader(
    'access-control-allow-headers',
    request.headers['access-control-request-headers'] ?? 'authorization, authentication_key, content-type',
  )
  // The allowed origin repeats the caller's, so a cache must not hand one origin's reply to
  // another.
  response.setHeader('vary', 'origin')
}

/**
 * Controls are keyed by method and name, as in "POST faults". No result means an unknown control
 * and gives 404, a plain string is wrapped as a message, and a thrown failure, such as a body that
 * can't be read, becomes 400 with its reason. Nothing here passes through `respond`, so a fault
 * set on every call can't block its own removal.
 */
async function turn(request: IncomingMessage, response: ServerResponse, controls: Controls, control: string) {
  try {
    const result = controls.turn(`${request.method} ${control}`, readJson(await readBody(request)))
    if (result === undefined) sendJson(response, 404, { message: `There is no control "${control}".` })
    else sendJson(response, 200, typeof result === 'string' ? { message: result } : result)
  } catch (failure) {
    sendJson(response, 400, { message: (failure as Error).message })
  }
}

async function serve(
  request: IncomingMessage,
  response: ServerResponse,
  controls: Controls,
  path: string,
  query: URLSearchParams,
) {
  const method = request.method?.toLowerCase() ?? 'get'
  const form = await readForm(request, query)
  const answer = await respond(controls, { method, path, headers: request.headers }, form)
  // No answer means a dropped call: the socket is destroyed so that the caller sees a broken
  // connection.
  if (!answer) return response.destroy()
  // Built from the host the caller used, so the addresses in the reply work from where the call
  // came.
  const address = `http://${request.headers.host}`
  if (answer.location) response.setHeader('location', `${address}/api/v2/${answer.location}`)
  sendJson(response, answer.status, answer.body, address)
}

/**
 * Control replies give no address, so file paths in them stay as they are.
 */
function sendJson(response: ServerResponse, status: number, body: unknown, address = '') {
  response.writeHead(status, { 'content-type': 'application/json', 'cache-control': 'no-store' })
  response.end(textOf(body, address))
}

function sendFile(request: IncomingMessage, response: ServerResponse, file: ReturnType<typeof fileAt>) {
  allowOtherPages(request, response)
  // The pictures that the school draws never change.
  if (file?.type === 'image/png' && !request.url?.startsWith('/files/upload/'))
    response.setHeader('cache-control', 'max-age=3600')
  // The headers for other pages are already set, so the app at another address can see a 404 as
  // such.
  if (!file) response.writeHead(404).end()
  else
    response
      .writeHead(200, { 'content-type': file.type, 'content-length': file.bytes.length })
      .end(file.bytes)
}
