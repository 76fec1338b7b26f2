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
  /** Only on what was written on this screen, which has no `id` yet. */
  local?: { key: string; picked?: string; isAccepted?: boolean }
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

/** New messages push the older ones to later pages, so any page may bring what was written here. */
const hasCome = (written: Message, loaded: Message[]) =>
  written.local?.isAccepted &&
  loaded.some(
    each =>
      timeOf(each) >= timeOf(written) &&
      sameId(each.user_id, written.user_id) &&
      textOf(each) === textOf(written),
  )

/** The messages of all pages and those written since, as the lines of an inverted list: the newest first. */
export function linesOf(loaded: Message[], written: Message[]): Line[] {
  const ordered = [...[...loaded].sort(byAge), ...written.filter(each => !hasCome(each, loaded))]
  const days = ordered.map(dayOf)
  return ordered
    .map((message, at) => ({
      key: message.local?.key ?? `${message.id ?? `at ${ordered.length - at}`}`,
      message,
      date: days[at] === days[at - 1] ? undefined : days[at],
    }))
    .reverse()
}
