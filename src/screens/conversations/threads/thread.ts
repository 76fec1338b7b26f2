import { UnixToDate } from '@/shared/dates'
import { type Id, sameId } from '@/store/records'

export interface Message {
  id?: Id
  user_id?: Id | null
  created_at?: number | string | null
  reply_comment?: string | null
  /** The text in a meeting room. */
  reply_msg?: string | null
  document_name?: string | null
  sender_name?: string | null
  display_picture?: string | null
  read_status?: unknown
  /** Only on what was written on this screen, which has no `id` yet. `after` is the time of the newest message loaded by then. */
  local?: { key: string; picked?: string; after?: number; isAccepted?: boolean }
}

export interface Line {
  key: string
  message: Message
  /** On the first message of a day. */
  date?: string
}

const timeOf = ({ created_at }: Message) => Number(created_at) || 0
const dayOf = (message?: Message) => message && UnixToDate(message.created_at, 'passable')
const textOf = ({ reply_comment, reply_msg }: Message) => `${reply_comment || reply_msg || ''}`

const byAge = (one: Message, other: Message) =>
  timeOf(one) - timeOf(other) ||
  (one.id != null && other.id != null
    ? Number(one.id) - Number(other.id)
    : textOf(one).localeCompare(textOf(other)))

/** When the newest of these messages was written, by the service's clock: the phone's own may be wrong. */
export const newestTimeOf = (loaded: Message[]) =>
  loaded.length > 0 ? Math.max(...loaded.map(timeOf)) : undefined

/** New messages push the older ones to later pages, so any page may bring the record of one that was written here. */
function withoutRecord(written: Message[], loaded: Message[]) {
  const taken = new Set<Message>()
  return written.filter(message => {
    if (!message.local?.isAccepted) return true
    const after = message.local.after ?? timeOf(message) - 1
    const record = loaded.find(
      each =>
        timeOf(each) > after &&
        !taken.has(each) &&
        sameId(each.user_id, message.user_id) &&
        textOf(each) === textOf(message),
    )
    if (record) taken.add(record)
    return !record
  })
}

/** The messages of all pages and those written since, as the lines of an inverted list: the newest first. */
export function linesOf(loaded: Message[], written: Message[]): Line[] {
  const ordered = [...[...loaded].sort(byAge), ...withoutRecord(written, loaded)]
  const days = ordered.map(dayOf)
  return ordered
    .map((message, at) => ({
      key: message.local?.key ?? `${message.id ?? `at ${ordered.length - at}`}`,
      message,
      date: days[at] === days[at - 1] ? undefined : days[at],
    }))
    .reverse()
}
