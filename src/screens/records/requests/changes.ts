import { titleCase } from '@/shared/text'

/** "0" is pending, "1" accepted, "2" rejected. */
export type Decision = '0' | '1' | '2'

/** One field of a request. Whatever else it carries goes back as it came. */
export interface ChangeRequestEntry {
  meta_key: string
  meta_value?: string | number | null
  original_value?: string | number | null
  status?: string | number | null
}

export const statusOf = ({ status }: ChangeRequestEntry) => `${status ?? 0}`

export const differs = ({ meta_value, original_value }: ChangeRequestEntry) => meta_value !== original_value

/** What a form has sent for a value that it didn't have. */
const isJunk = ({ meta_value }: ChangeRequestEntry) =>
  ['NaN', 'null', 'undefined'].includes(meta_value as string)

export const hasCard = (entry: ChangeRequestEntry, viewOnly: boolean) =>
  `${entry.meta_value ?? ''}` !== '' &&
  !isJunk(entry) &&
  (viewOnly ? statusOf(entry) !== '0' : differs(entry))

/** One decision for all entries. Junk, which nobody has seen, is never accepted into a profile. */
export const decidedAll = (entries: ChangeRequestEntry[], status: Decision) =>
  entries.map(entry => ({
    ...entry,
    status: status === '1' && isJunk(entry) && differs(entry) ? '2' : status,
  }))

const labels: Record<string, string | undefined> = {
  name: 'Full Name',
  fname: 'First Name',
  mname: 'Middle Name',
  lname: 'Last Name',
  sex: 'Gender',
}

export const getLable = (key?: string | null) =>
  labels[`${key}`] ?? titleCase((key ?? '').replaceAll('_', ' '))

/** The document that an entry brings, unless its text can't be read. */
export function documentIn(text: unknown): { title?: string; name?: string } | undefined {
  try {
    const document = JSON.parse(`${text}`)
    return typeof (document?.title || document?.name) === 'string' ? document : undefined
  } catch {
    return undefined
  }
}
