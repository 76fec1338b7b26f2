/*
 * Keeps the talks between families and staff: listing, reading, answering, starting, ending and
 * deleting them. threadsOf decides which threads an account gets, and threadIn looks up an id in
 * that selection, so reading, writing, marking, ending and deleting share one limit. New text goes
 * through say, whether it answers a thread or opens one with begin. Threads and their messages are
 * changed in place in school.threads.
 */
import { type Ask, done, type FamilyAsk, found, type Rows, refuse, required } from '../ask'
import { sum } from '../school/money'
import type { Person } from '../school/people'
import { saveFile } from '../school/profiles'
import { lastOf, type Message, type Thread, unreadOf } from '../school/threads'
import { now } from '../school/time'
import { idsIn } from './pickers'

/** Families see their own talks, teachers theirs, and the office all. */
export function threadsOf({ account, school }: Ask) {
  const { child, user } = account
  // The child is checked first, so an account with one gets that child's threads. Without a child,
  // lv_staff users get the threads whose staff id is their user_id, and other user types get them
  // all.
  const mine = school.threads.filter(({ student, staff }) =>
    child ? student.id === child.id : user.userType !== 'lv_staff' || staff.id === user.user_id,
  )
  return { mine, unread: sum(mine.map(thread => unreadOf(thread, user.user_id))) }
}

const threadIn = (ask: Ask, id: string | undefined) => found(threadsOf(ask).mine, id)

function rowOf(thread: Thread, userId: number) {
  const last = lastOf(thread)
  const [sender, receiver] =
    thread.startedBy === 'family' ? [thread.student, thread.staff] : [thread.staff, thread.student]
  return {
    id: thread.id,
    teacher_comment_id: thread.id,
    student_name: thread.student.name,
    full_name: thread.staff.name,
    added_by: thread.staff.name,
    comment: last.text,
    unread_msg: unreadOf(thread, userId),
    last_message_status: last.isRead ? 0 : 1,
    created_at: last.at,
    chat_end: thread.endedBy ? '1' : '0',
    chat_ended_by: thread.endedBy ?? '',
    chat_ended_date: thread.endedAt ?? '',
    sender_user_type:
      thread.startedBy === 'family' ? (thread.isByParent ? 'lv_parent' : 'lv_student') : 'lv_staff',
    sender_name: sender.name,
    reciver_name: receiver.name,
  }
}

function list(ask: Ask, pictureOf: (thread: Thread) => string) {
  // The unread total is taken before the search narrows the rows, so it stays the same whatever is
  // searched.
  const { mine, unread } = threadsOf(ask)
  const wanted = (ask.params.search ?? '').toLowerCase()
  const rows = mine
    .filter(({ student }) => student.name.toLowerCase().includes(wanted))
    .sort((one, other) => lastOf(other).at - lastOf(one).at)
    .map(thread => ({ ...rowOf(thread, ask.account.user.user_id), avatar: pictureOf(thread) }))
  return ask.page(rows, { total_unread: unread })
}

/** A message as threads and meeting rooms give it out, but for its text, which they name differently. */
export const messageRow = ({ id, userId, file, at, isRead }: Message, sender: Person) => ({
  id,
  user_id: userId,
  created_at: at,
  document_name: file,
  sender_name: sender.name,
  display_picture: sender.image,
  read_status: isRead,
})

function messages(ask: Ask) {
  const { student, staff, messages } = threadIn(ask, ask.params.teacher_comment_id)
  // Messages hold just a user id. One that equals the student's id is the family's; otherwise the
  // writer is sought among the staff, so an answer by another staff member shows that person. The
  // thread's own staff member stands in for an id that isn't found.
  const senderOf = ({ userId }: Message) =>
    userId === student.id ? student : (ask.school.staff.find(each => each.id === userId) ?? staff)
  // map makes a new array, so reverse turns the reply newest first and leaves the stored order,
  // oldest first, alone.
  return ask.page(
    messages.map(each => ({ ...messageRow(each, senderOf(each)), reply_comment: each.text })).reverse(),
  )
}

function write(ask: Ask) {
  const thread = threadIn(ask, ask.params.teacher_comment_id)
  // The || also passes over an empty reply_comment, which then gives way to reply_msg.
  const text = ask.params.reply_comment || ask.params.reply_msg || ''
  if (thread.endedBy) refuse('This conversation has ended.')
  if (!text.trim() && !ask.files.length) refuse('Please write a message.')
  say(ask, thread, text)
  return done('Message sent.')
}

/** What the asker has just written. */
export const messageOf = ({ account, files }: Ask, id: number, text: string): Message => ({
  id,
  userId: account.user.user_id,
  text,
  file: files[0] ? saveFile(files[0]) : '',
  at: now(),
  isRead: false,
})

function say(ask: Ask, thread: Thread, text: string) {
  // The message id follows from the thread id and the number of messages: the third message in
  // thread 500 gets 500 + 2 + 1 = 503.
  thread.messages.push(messageOf(ask, thread.id + thread.messages.length + 1, text))
}

function begin(ask: Ask, parts: Pick<Thread, 'student' | 'staff' | 'startedBy'>) {
  const { comment } = required(ask.params, 'comment')
  const id = Math.max(...ask.school.threads.map(thread => thread.id)) + 100
  const thread: Thread = { id, ...parts, isByParent: ask.account.user.userType === 'lv_parent', messages: [] }
  // The first message goes in before the thread is listed, since rowOf reads the text and time of
  // the last message.
  say(ask, thread, comment)
  ask.school.threads.unshift(thread)
}

/** Talks between families and teachers, from either side. */
export const conversations: Rows = {
  'get teacher-comment-table-data': ask => list(ask, ({ student }) => student.image),
  'get student/teacher-comment/list': ask => list(ask, ({ staff }) => staff.image),
  'get teacher-comment-show': messages,
  'get student/teacher-comment/detail': messages,
  'post teacher-comment-reply': write,
  'post student/teacher-comment/add': write,
  'post teacher-comment-read-status': ask => {
    for (const message of threadIn(ask, ask.params.comment_id).messages) {
      // The asker's own messages are skipped, because isRead speaks of readers other than the
      // writer.
      if (message.userId !== ask.account.user.user_id) message.isRead = true
    }
    return done('Read.')
  },
  'get teacher-comment-setting-edit': () => ({ allow_parent_conversation: 'yes' }),
}

export const familyConversations: Rows<FamilyAsk> = {
  'get parent/class-teacher-dropdown': ({ school, child }) =>
    school.staff
      .filter(({ leads }) => leads?.section.id === child.section.id)
      .map(({ id, name }) => ({ id, label: name, name })),
  'post parent/teacher-comment-store': ask => {
    const staff = found(ask.school.staff, ask.params.teacher_id)
    begin(ask, { student: ask.child, staff, startedBy: 'family' })
    return done('Your message has been sent.')
  },
}

export const staffConversations: Rows = {
  'post teacher-comment-store': ask => {
    const { account, school, params } = ask
    const students = idsIn(params.student_id).map(id => found(school.students, id))
    if (!account.staff || !students.length) refuse('Please choose a student.')
    // Each student gets a separate thread with the same comment, and all ids have been looked up
    // before the first thread begins.
    for (const student of students) begin(ask, { student, staff: account.staff, startedBy: 'staff' })
    return done('Your message has been sent.')
  },
  'post teacher-comment-chat-end': ask => {
    const thread = threadIn(ask, ask.params.id)
    if (thread.endedBy) refuse('This conversation has ended already.')
    // endedBy doubles as the flag that write and this route test, so a thread counts as ended
    // through the name stored here.
    Object.assign(thread, { endedBy: ask.account.user.name, endedAt: now() })
    return done('The conversation has ended.')
  },
  'post teacher-comment-destroy': ask => {
    const thread = threadIn(ask, ask.params.id)
    // The asker's selection is a filtered copy, so the thread has to be taken out of the school's
    // own array by its position there.
    ask.school.threads.splice(ask.school.threads.indexOf(thread), 1)
    return done('The conversation has been deleted.')
  },
}
