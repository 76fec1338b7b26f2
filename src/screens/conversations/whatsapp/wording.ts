export interface Conversation {
  id: number | string
  name?: string | null
  description?: string | null
  profileImage?: string | null
}

export interface WhatsappMessage {
  /** "1" for what the school has sent. */
  type?: string | number | null
  message_body?: string | null
  message_media?: string | null
  message_media_type?: string | null
  status?: string | null
  created_at?: number | string | null
}

/** A body comes with its escapes spelt out and with marks for bold. Of its pieces every second one is a link. */
export const convertContent = (body: unknown) =>
  `${body ?? ''}`
    .replaceAll('\\n', '\n')
    .replaceAll('\\r', '\r')
    .replaceAll('*', '')
    .replaceAll('\\/', '/')
    .split(/(https?:\/\/\S+)/)

const clock = (...parts: number[]) => parts.map(part => `${part}`.padStart(2, '0')).join(':')

/** Minutes and seconds, also beyond an hour: "62:05". */
export const playingTime = (seconds: number) => clock(Math.floor(seconds / 60), Math.floor(seconds % 60))

/** How much is left of the day in which the school may answer freely; `time` is its hours and minutes. */
export function timeLeftOf(time: unknown) {
  if (!Array.isArray(time)) return { percent: 0, text: '' }
  const [hours, minutes] = [0, 1].map(at => Number.parseInt(time[at], 10) || 0)
  return { percent: Math.round(((hours * 60 + minutes) * 100) / 1440), text: clock(hours, minutes) }
}
