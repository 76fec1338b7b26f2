import type { Account, School, Student } from './school'

export type Params = Record<string, string>

export interface UploadedFile {
  field: string
  name: string
  type: string
  size: number
  bytes: Buffer
}

/** What a row of the service is told about the request that it answers. */
export interface Visit {
  params: Params
  files: UploadedFile[]
  school: School
  /** Who is signed in; on the pages open to visitors nobody needs to be. */
  account?: Account
  token: string
  /** The asked page of a list: `perPage` rows, and the next page's number, 0 at the end. */
  page(rows: readonly unknown[], extra?: Record<string, unknown>): Reply
}

export interface Ask extends Visit {
  account: Account
}

export interface FamilyAsk extends Ask {
  /** Parents and students see this child and no other. */
  child: Student
}

/** What a row answers becomes the reply's `data`, unless it is a `Reply`. */
export type Rows<Given = Ask> = Record<`${'get' | 'post' | 'put'} ${string}`, (ask: Given) => unknown>

/** An answer with a message or with fields beside `data`. */
export class Reply {
  constructor(
    readonly data: unknown,
    readonly extra: Record<string, unknown> = {},
    /** Where the rest is to be sent, as a path of the service. */
    readonly location?: string,
  ) {}
}

export const reply = (data: unknown, extra?: Record<string, unknown>) => new Reply(data, extra)
export const done = (message: string, data: unknown = []) => new Reply(data, { message })

export class Refusal extends Error {}

export function refuse(message: string): never {
  throw new Refusal(message)
}

export class SignedOut extends Error {}

/** The named texts of a form, none of them empty. */
export function required<Name extends string>(params: Params, ...names: Name[]) {
  const missing = names.find(name => !params[name]?.trim())
  if (missing) refuse(`The ${missing.replaceAll('_', ' ')} field is required.`)
  return params as Record<Name, string>
}

export function pageOf(rows: readonly unknown[], params: Params, extra?: Record<string, unknown>) {
  const size = Number(params.perPage ?? params.per_page) || 10
  const page = Math.max(0, Number(params.page) || 0)
  const end = (page + 1) * size
  return new Reply(rows.slice(page * size, end), { page: end < rows.length ? page + 1 : 0, ...extra })
}

/** The row that a form or a screen names by its id. */
export function found<Row extends { id: number }>(rows: Row[], id: string | undefined): Row {
  return rows.find(row => String(row.id) === id) ?? refuse('Data Not Found')
}

export function remove<Row extends { id: number }>(rows: Row[], id: string | undefined) {
  return rows.splice(rows.indexOf(found(rows, id)), 1)[0]
}

/** The rows whose name holds what was typed into a search. */
export const matching = <Row extends { name: string }>(rows: Row[], search = '') =>
  rows.filter(({ name }) => name.toLowerCase().includes(search.trim().toLowerCase()))

export const nextId = (rows: { id: number }[]) => Math.max(0, ...rows.map(({ id }) => id)) + 1

/** Of all families' rows those about one child. */
export const about = <Row extends { studentId: number }>(child: { id: number }, rows: Row[]) =>
  rows.filter(({ studentId }) => studentId === child.id)
