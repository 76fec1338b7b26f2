import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo, Socket } from 'node:net'
import { type App, folderApp, liveApp, noApp } from './app'
import { answers } from './areas'
import { pageOf, Refusal, Reply, SignedOut, type Visit } from './ask'
import { type Call, Controls, type Fault } from './controls'
import { fileAt } from './files'
import { type Form, readBody, readForm, readJson } from './forms'
import { accountOf, openSchool, tokenOf } from './school'

export interface Options {
  /** 0 takes any free port. */
  port?: number
  /** The built app's folder or the address of its development server. */
  app?: string
}

export interface SchoolServer {
  port: number
  close(): Promise<void>
}

const SERVICE = /^(?:\/node)?\/api\/v2\/+(.*)$/

/** The sample school: the school service, its controls and the app, all at one address of this machine. */
export async function startSchool({ port = 0, app }: Options = {}): Promise<SchoolServer> {
  const controls = new Controls(openSchool)
  const ui = appAt(app)
  const server = createServer((request, response) => {
    answer(request, response, controls, ui).catch(failure => {
      console.error(failure)
      if (!response.headersSent) sendJson(response, 500, { status: 'error', message: 'Server Error' })
    })
  })
  server.on('upgrade', (request, socket, head) => ui.upgrade(request, socket as Socket, head))
  await new Promise<void>((listening, failed) => {
    server.once('error', failed)
    server.listen(port, '127.0.0.1', listening)
  })
  return {
    port: (server.address() as AddressInfo).port,
    close: () =>
      new Promise(closed => {
        server.close(() => closed())
        server.closeAllConnections()
      }),
  }
}

function appAt(app?: string): App {
  if (!app) return noApp
  return /^https?:/.test(app) ? liveApp(app) : folderApp(app)
}

async function answer(request: IncomingMessage, response: ServerResponse, controls: Controls, ui: App) {
  const { pathname, searchParams } = new URL(request.url ?? '/', 'http://school')
  const path = SERVICE.exec(pathname)?.[1]
  const control = /^\/control\/(.*)$/.exec(pathname)?.[1]
  if (path !== undefined) {
    allowOtherPages(request, response)
    if (request.method === 'OPTIONS') response.writeHead(204).end()
    else await serve(request, response, controls, decodeURIComponent(path), searchParams)
  } else if (control !== undefined) await turn(request, response, controls, control)
  else if (pathname.startsWith('/files/')) sendFile(request, response, fileAt(pathname, controls.school))
  else ui.serve(request, response)
}

/** The app's development server may show the app at an address of its own. */
function allowOtherPages(request: IncomingMessage, response: ServerResponse) {
  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
  response.setHeader('access-control-allow-methods', 'GET, POST')
  response.setHeader(
    'access-control-allow-headers',
    request.headers['access-control-request-headers'] ?? 'authorization, authentication_key, content-type',
  )
  response.setHeader('vary', 'origin')
}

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
  const call = controls.record({ method, path, params: listed(form), headers: request.headers, status: 0 })
  const fault = controls.faultFor(`${method} ${path}`)
  if (fault?.delay) await new Promise(passed => setTimeout(passed, fault.delay))
  if (fault?.as === 'hang') return
  if (fault?.as === 'drop') {
    response.destroy()
    return
  }
  const { status, body } = (fault && struck(fault)) ?? run(request, controls, call, form)
  call.status = status
  const address = `http://${request.headers.host}`
  sendJson(response, status, contentsUnder(fault, body), address)
}

const listed = ({ params, files }: Form) => ({
  ...params,
  ...Object.fromEntries(files.map(({ field, name, type, size }) => [field, { name, type, size }])),
})

interface Answer {
  status: number
  body: Record<string, unknown>
}

const failed = (status: number, message: string): Answer => ({ status, body: { status: 'error', message } })

function struck({ as, message }: Fault): Answer | undefined {
  switch (as) {
    case 'refuse':
      return failed(200, message ?? 'The school refuses this for now.')
    case '401':
      return failed(401, message ?? 'Unauthenticated.')
    case '500':
      return failed(500, message ?? 'Server Error')
    case '503':
      return failed(503, message ?? 'Service Unavailable')
    default:
      return undefined
  }
}

function contentsUnder(fault: Fault | undefined, body: Answer['body']) {
  if (fault?.as === 'empty') return emptied(body)
  return fault?.as === 'sparse' ? { ...body, data: thinned(body.data) } : body
}

/** The same reply without its contents: lists without rows, records without fields. */
function emptied(body: Record<string, unknown>) {
  return { ...body, data: Array.isArray(body.data) ? [] : {}, ...('page' in body && { page: 0 }) }
}

/** What no record can do without: what it is called, what it belongs to, and who is signed in. */
const needed = /^(id|.*_id|.*name|title|label|.*type|authentication_key)$/i

/** The same records with nothing but their needed fields: of the others half are null and half are missing. */
function thinned(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(thinned)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).flatMap(([field, content], position) => {
      const isKept = needed.test(field) || (typeof content === 'object' && content !== null)
      return isKept ? [[field, thinned(content)]] : position % 2 ? [[field, null]] : []
    }),
  )
}

function run(
  request: IncomingMessage,
  { school }: Controls,
  { method, path }: Call,
  { params, files }: Form,
): Answer {
  const row = answers[`${method} ${path}`]
  if (!row) {
    console.log(`Nothing answers "${method} ${path}".`)
    return failed(404, 'Not Found')
  }
  const token = tokenOf(request.headers)
  const visit: Visit = {
    params,
    files,
    school,
    token,
    account: accountOf(school, token),
    page: (rows, extra) => pageOf(rows, params, extra),
  }
  try {
    const result = row(visit)
    const { data, extra } = result instanceof Reply ? result : new Reply(result)
    return { status: 200, body: { status: 'success', message: '', data, ...extra } }
  } catch (failure) {
    if (failure instanceof Refusal) return failed(200, failure.message)
    if (failure instanceof SignedOut) return failed(401, 'Unauthenticated.')
    throw failure
  }
}

/** The school's own files are told by their full addresses. */
function sendJson(response: ServerResponse, status: number, body: unknown, address = '') {
  response.writeHead(status, { 'content-type': 'application/json', 'cache-control': 'no-store' })
  response.end(
    JSON.stringify(body, (_field, value: unknown) =>
      typeof value === 'string' && value.startsWith('/files/') ? address + value : value,
    ),
  )
}

function sendFile(request: IncomingMessage, response: ServerResponse, file: ReturnType<typeof fileAt>) {
  allowOtherPages(request, response)
  if (!file) response.writeHead(404).end()
  else
    response
      .writeHead(200, { 'content-type': file.type, 'content-length': file.bytes.length })
      .end(file.bytes)
}
