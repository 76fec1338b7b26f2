/*
 * Answers the calls of the school service, with or without a fault. `respond` records the call,
 * looks up its fault and then takes either a ready failure from `struck` or the real answer from
 * `run`, which finds the handler by method and path. Handlers return data or throw, and `run`
 * turns both into the service's form of reply.
 */
import type { IncomingHttpHeaders } from 'node:http'
import { answers } from './areas'
import { pageOf, Refusal, Reply, SignedOut, type Visit } from './ask'
import { contents } from './contents'
import type { Controls, Fault } from './controls'
import type { Form } from './forms'
import { accountOf, tokenOf } from './school'

/** The addresses of the service; what follows the root names the call. */
export const SERVICE = /^(?:\/node)?\/api\/v2\/+(.*)$/

interface Request {
  method: string
  path: string
  headers: IncomingHttpHeaders
}

/** Answers one call, however it came, under the fault that is set for it. A dropped call gets nothing. */
export async function respond(controls: Controls, request: Request, form: Form): Promise<Answer | undefined> {
  // Recorded before the fault acts, so dropped and hanging calls are on record too, with status 0.
  const call = controls.record({ ...request, params: listed(form), status: 0 })
  const fault = controls.faultFor(`${call.method} ${call.path}`)
  if (fault?.delay) await new Promise(passed => setTimeout(passed, fault.delay))
  if (fault?.as === 'hang') return controls.hang()
  if (fault?.as === 'drop') return undefined
  // A fault that `struck` knows replaces the handler, so the school stays unchanged. With other
  // kinds the handler does run, and its body is altered below.
  const { status, body, location } = (fault && struck(fault)) ?? run(controls, request, form)
  call.status = status
  if (fault?.as === 'Success' && body.status === 'success') body.status = 'Success'
  return { status, location, body: contents[fault?.as as keyof typeof contents]?.(body) ?? body }
}

/** A reply as it is sent: the school's own files are told by their full addresses. */
export const textOf = (body: unknown, address: string) =>
  JSON.stringify(body, (_field, value: unknown) =>
    typeof value === 'string' && value.startsWith('/files/') ? address + value : value,
  )

/**
 * Files are listed without their bytes. A file takes the place of a parameter with the same name,
 * and of two files in one field the last remains.
 */
const listed = ({ params, files }: Form) => ({
  ...params,
  ...Object.fromEntries(files.map(({ field, name, type, size }) => [field, { name, type, size }])),
})

interface Answer {
  status: number
  body: Record<string, unknown>
  location?: string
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

function run(
  { school, given }: Controls,
  { method, path, headers }: Request,
  { params, files }: Form,
): Answer {
  // An answer given through the controls goes before the built-in one.
  const row = given[`${method} ${path}`] ?? answers[`${method} ${path}`]
  if (!row) {
    console.log(`Nothing answers "${method} ${path}".`)
    return failed(404, 'Not Found')
  }
  const token = tokenOf(headers)
  const visit: Visit = {
    params,
    files,
    school,
    token,
    account: accountOf(school, token),
    page: (rows, extra) => pageOf(rows, params, extra),
  }
  try {
    // The result isn't awaited, so a handler must finish synchronously; a promise would end up as
    // the data.
    const result = row(visit)
    const { data, extra, location } = result instanceof Reply ? result : new Reply(result)
    // `extra` comes last and may therefore replace the message or the data.
    return { status: 200, location, body: { status: 'success', message: '', data, ...extra } }
  } catch (failure) {
    // A refusal is an ordinary reply with http 200, and a missing sign-in is 401. Anything else
    // goes on to the server, which answers 500, and the recorded status stays 0.
    if (failure instanceof Refusal) return failed(200, failure.message)
    if (failure instanceof SignedOut) return failed(401, 'Unauthenticated.')
    throw failure
  }
}
