import { act } from '@testing-library/react-native'
import { Commons } from '@/sdk/commons'
import type { Params } from '@/sdk/http'
import { type Operation, Services } from '@/services'
import { reply, type Visit } from '../sample/ask'
import type { contents } from '../sample/contents'
import { Controls, type Fault } from '../sample/controls'
import type { Form } from '../sample/forms'
import { openSchool } from '../sample/school'
import { respond, SERVICE, textOf } from '../sample/service'

type Name = keyof typeof Services

let opened: Controls | undefined
const controls = () => (opened ??= new Controls(openSchool))
const gates = new Map<string, Promise<void>>()
let calls: { row: string; params: Params }[] = []

/** The call that an operation makes, as the sample school names it: "get expenses-type-table-data". */
function rowOf(name: Name) {
  const handler = jest.spyOn(Commons, 'httpHandler').mockImplementation()
  ;(Services[name] as Operation)()
  const [, path, method] = handler.mock.calls[0]
  handler.mockRestore()
  return `${method} ${path.replace(/^\//, '')}`
}

const strike = (name: Name | '*', fault: Omit<Fault, 'on'>) =>
  void controls().turn('POST faults', { on: name === '*' ? name : rowOf(name), ...fault })

/** The sample school inside the test, fresh for each one. What is set here holds before and after `open`. */
export const service = {
  /** Its data, to read or to change. */
  get school() {
    return controls().school
  },
  /** Answers with this `data` and these fields beside it, or as a row of the school does: `({ page }) => page(rows)`. */
  answer(name: Name, data: ((visit: Visit) => unknown) | object | string | number | null, extra?: Params) {
    controls().given[rowOf(name)] = typeof data === 'function' ? (data as never) : () => reply(data, extra)
  },
  /** Says no, in these words, until `mend`. */
  refuse: (name: Name | '*', message: string) => strike(name, { as: 'refuse', message }),
  /** The connection breaks, or the server fails with a status, until `mend`. */
  fail: (name: Name | '*', as: 'drop' | '401' | '500' | '503' = 'drop') => strike(name, { as }),
  /** Every reply comes emptied, thinned or as texts, until `mend`. */
  weather: (as: keyof typeof contents) => strike('*', { as }),
  mend: () => void controls().turn('DELETE faults', {}),
  /** The next call hangs, until the function that this gives is called and awaited. */
  hang(name: Name) {
    let release = () => {}
    gates.set(rowOf(name), new Promise(resolve => (release = resolve)))
    return () =>
      act(async () => {
        release()
        await jest.advanceTimersByTimeAsync(800)
      })
  },
  /** The fields of each call so far, as the service reads them: texts, and files as they were picked. */
  sent(name: Name) {
    const wanted = rowOf(name)
    return calls.filter(({ row }) => row === wanted).map(({ params }) => params)
  },
}

/** A form that keeps a picked file as it is: a test's files lie nowhere. */
class Fields extends Map<string, unknown> {
  append = this.set
}

function formOf(fields: Params): Form {
  const form: Form = { params: {}, files: [] }
  for (const [field, value] of Object.entries(fields))
    if (typeof value === 'string') form.params[field] = value
    else
      form.files.push({ field, name: 'file', type: '', size: 1, ...(value as object), bytes: Buffer.of(0) })
  return form
}

async function fetchFromSchool(address: string, { method = 'get', headers, body }: RequestInit = {}) {
  const { origin, pathname, searchParams } = new URL(address)
  const path = SERVICE.exec(pathname)?.[1]
  if (path === undefined) throw new TypeError(`A test reaches nothing but the sample school, not ${address}.`)
  const request = { method: method.toLowerCase(), path, headers: headers as Record<string, string> }
  const row = `${request.method} ${path}`
  const params = Object.fromEntries([...searchParams, ...((body as Fields | undefined) ?? [])])
  calls.push({ row, params })

  // The answer is what the school knew when it was asked, however late it comes.
  const gate = gates.get(row)
  gates.delete(row)
  const answer = await respond(controls(), request, formOf(params))
  const text = answer && textOf(answer.body, origin)
  await gate
  if (!answer) throw new TypeError('Network request failed')
  return { ok: answer.status < 400, status: answer.status, headers: new Map(), text: async () => text }
}

beforeEach(() => {
  opened = undefined
  calls = []
  gates.clear()
  Object.assign(globalThis, { fetch: fetchFromSchool, FormData: Fields })
  Object.assign(require('@/platform/files'), { formPart: (file: unknown) => file })
})
