/*
 * Loads a conversation page by page and joins it with the messages written on this screen, which
 * have no record yet. The user's side and fromMeet pick one of three sets of service calls, and
 * the rest works alike for all. A written message is shown, sent, then either marked as accepted
 * or taken out, and it gives way once its own record is loaded.
 */
import { useMemo, useRef, useState } from 'react'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { isUnanswered, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import type { Draft } from '../messages/useDraft'
import { useSide } from '../useSide'
import { linesOf, type Message, newestTimeOf } from './thread'

/**
 * Gives the id and the text under two names each, so one body serves both staff operations. Only
 * the name of the file's field differs between them.
 */
const asStaff = (id: Id, text: string) => ({
  teacher_comment_id: id,
  reply_comment: text,
  id,
  reply_msg: text,
})

/** In what the three kinds of thread differ. */
const kinds = {
  parent: {
    load: (id: Id, page: object) =>
      Services.getTeacherCommentDetailParent<Message[]>({ teacher_comment_id: id, ...page }),
    send: (id: Id, { text, file }: Draft) =>
      Services.TeacherCommentReplyParent({ teacher_comment_id: id, reply_comment: text, attachment: file }),
    textField: 'reply_comment',
    whenBlank: 'Please add a comment !',
  },
  staff: {
    load: (id: Id, page: object) =>
      Services.detailTeacherCommentAdmin<Message[]>({ teacher_comment_id: id, ...page }),
    send: (id: Id, { text, file }: Draft) =>
      Services.replyTeacherCommentAdmin({ ...asStaff(id, text), attachment: file }),
    textField: 'reply_comment',
    whenBlank: 'Please add a comment!',
  },
  meeting: {
    load: (id: Id, page: object) => Services.meetingRoomShowDetailAdmin<Message[]>({ id, ...page }),
    send: (id: Id, { text, file }: Draft) =>
      Services.meetingRoomReplyAdmin({ ...asStaff(id, text), document_file: file }),
    textField: 'reply_msg',
    whenBlank: 'Please add a comment!',
  },
} as const

/** The messages of a conversation, page by page, with those that the user writes meanwhile. */
export function useThread(chatId: Id, fromMeet?: boolean) {
  const side = useSide()
  // A parent gets the parent's calls even where fromMeet is set.
  const kind = kinds[side === 'Parent' ? 'parent' : fromMeet ? 'meeting' : 'staff']
  const userId = useStore(state => state.UserReducer.userId)
  const [written, setWritten] = useState<Message[]>([])
  const count = useRef(0)
  const whileShown = useWhileShown()
  // Compares keys and not objects, because accepting a message replaces its object but keeps its
  // key.
  const forget = (gone: Message[]) =>
    setWritten(all => all.filter(({ local }) => !gone.some(each => each.local?.key === local?.key)))

  const pages = usePagedList<Message>(
    async page => {
      // Noted before the request goes out. A message accepted while the page is loading may be
      // missing from the reply, so it must not be forgotten with the others.
      const accepted = written.filter(({ local }) => local?.isAccepted)
      const reply = await kind.load(chatId, page)
      // The service's own records of them have come now.
      if (page.page === 0) forget(accepted)
      return reply
    },
    { perPage: 15, key: chatId, skip: side === 'Login' },
  )

  /**
   * Shows the message at once, and takes it out again when the service doesn't take it. Where that is in doubt, the
   * thread is loaded anew and tells.
   */
  async function deliver(draft: Draft) {
    // The newest loaded time is taken before sending, so the message's own record must be later
    // than it, whatever the phone's clock says.
    const local = {
      key: `written ${++count.current}`,
      picked: draft.file?.uri,
      after: newestTimeOf(pages.rows),
    }
    // The time is the phone's and gives the day to show. It doesn't set the place: linesOf puts
    // written messages after all loaded ones.
    const message: Message = {
      [kind.textField]: draft.text,
      document_name: draft.file?.name,
      user_id: userId,
      created_at: dateToUnix(),
      local,
    }
    setWritten(all => [...all, message])
    try {
      await kind.send(chatId, draft)
    } catch (reason) {
      forget([message])
      // Without an answer the service may still have stored the message, and only a fresh load can
      // show it.
      if (isUnanswered(reason)) whileShown(pages.pull)()
      // Passed on so that the draft can give the text and file back and report the failure.
      throw reason
    }
    const accepted = { ...message, local: { ...local, isAccepted: true } }
    // Only an accepted message may be replaced by a loaded record. Until then it stays, even if a
    // page brings the same words.
    setWritten(all => all.map(each => (each === message ? accepted : each)))
  }

  const lines = useMemo(() => linesOf(pages.rows, written), [pages.rows, written])
  return { pages, lines, deliver, userId, textField: kind.textField, whenBlank: kind.whenBlank }
}
