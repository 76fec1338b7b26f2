/*
 * Shows the school's WhatsApp conversations and adds its own messages to them. The time left for
 * free writing is worked out from the messages at each call; the detail page shows it and sending
 * text depends on it, so both follow the same rule.
 */
import { done, found, type Rows, refuse, reply, required } from '../ask'
import { saveFile } from '../school/profiles'
import { now } from '../school/time'
import type { WhatsappTalk } from '../school/whatsapp'

/** The school may write freely for a day after the other party's last message. */
function minutesLeft({ messages }: WhatsappTalk) {
  // If the other party never wrote, the time counts from 0, long past, and no minutes are left.
  const heardAt = messages.findLast(({ isOurs }) => !isOurs)?.at ?? 0
  // Part of a minute is dropped: a message heard 90 minutes ago leaves 1350 minutes, shown as [22,
  // 30], and the last 59 seconds count as none.
  return Math.max(0, Math.floor((heardAt + 86_400 - now()) / 60))
}

export const whatsapp: Rows = {
  'get whatsapp-conversation-list': ({ school, page }) =>
    page(
      school.whatsapp.map(({ id, name, picture, messages }) => ({
        id,
        name,
        profileImage: picture,
        description: messages.findLast(({ text }) => text)?.text,
      })),
    ),
  'get whatsapp-conversation-detail': ({ school, params }) => {
    const talk = found(school.whatsapp, params.id)
    const left = minutesLeft(talk)
    const rows = talk.messages.map(({ isOurs, text, media, at }) => ({
      type: isOurs ? '1' : '2',
      message_body: text,
      message_media: media?.address ?? '',
      message_media_type: media?.kind ?? '',
      status: at < school.openedAt ? 'read' : 'sent',
      created_at: at,
    }))
    return reply(rows, { time_left: left > 0, time: [Math.floor(left / 60), left % 60] })
  },
  'post whatsapp-conversation-send-message': ({ school, params, files: [file] }) => {
    const talk = found(school.whatsapp, params.id)
    // The limit applies to text alone; a message with a file goes out at any time.
    if (!file && minutesLeft(talk) === 0) refuse('After 24 hours only a template can be sent.')
    // A message carries a file or a text, not both: text sent beside a file is dropped. Empty text
    // is refused before anything is pushed.
    talk.messages.push({
      isOurs: true,
      text: file ? '' : required(params, 'text').text,
      media: file && { kind: params.message_type, address: saveFile(file) },
      at: now(),
    })
    return done('Message sent.')
  },
}
