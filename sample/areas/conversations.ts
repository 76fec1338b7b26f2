import { type Ask, done, type FamilyAsk, found, type Rows, refuse, required } from '../ask'
import { sum } from '../school/money'
import { saveFile } from '../school/profiles'
import { lastOf, type Thread, unreadOf } from '../school/threads'
import { now } from '../school/time'
import { idsIn } from './pickers'

/** Families see their own talks, teachers theirs, and the office all. */
export function threadsOf({ account, school }: Ask) {
  const { child, user } = account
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
    sender_user_type: thread.startedBy === 'family' ? 'lv_student' : 'lv_staff',
    sender_name: sender.name,
    reciver_name: receiver.name,
  }
}

function list(ask: Ask, pictureOf: (thread: Thread) => string) {
  const { mine, unread } = threadsOf(ask)
  const wanted = (ask.params.search ?? '').toLowerCase()
  const rows = mine
    .filter(({ student }) => student.name.toLowerCase().includes(wanted))
    .sort((one, other) => lastOf(other).at - lastOf(one).at)
    .map(thread => ({ ...rowOf(thread, ask.account.user.user_id), avatar: pictureOf(thread) }))
  return ask.page(rows, { total_unread: unread })
}

function messages(ask: Ask) {
  const { student, staff, messages } = threadIn(ask, ask.params.teacher_comment_id)
  const rows = messages.map(({ id, userId, text, file, at, isRead }) => {
    const sender =
      userId === student.id ? student : (ask.school.staff.find(each => each.id === userId) ?? staff)
    return {
      id,
      user_id: userId,
      created_at: at,
      reply_comment: text,
      document_name: file,
      sender_name: sender.name,
      display_picture: sender.image,
      read_status: isRead,
    }
  })
  return ask.page(rows.reverse())
}

function write(ask: Ask) {
  const thread = threadIn(ask, ask.params.teacher_comment_id)
  const text = ask.params.reply_comment || ask.params.reply_msg || ''
  if (thread.endedBy) refuse('This conversation has ended.')
  if (!text.trim() && !ask.files.length) refuse('Please write a message.')
  say(ask, thread, text)
  return done('Message sent.')
}

function say({ account, files }: Ask, thread: Thread, text: string) {
  thread.messages.push({
    id: thread.id + thread.messages.length + 1,
    userId: account.user.user_id,
    text,
    file: files[0] ? saveFile(files[0]) : '',
    at: now(),
    isRead: false,
  })
}

function begin(ask: Ask, parts: Pick<Thread, 'student' | 'staff' | 'startedBy'>) {
  const { comment } = required(ask.params, 'comment')
  const id = Math.max(...ask.school.threads.map(thread => thread.id)) + 100
  const thread: Thread = { id, ...parts, messages: [] }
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
    for (const student of students) begin(ask, { student, staff: account.staff, startedBy: 'staff' })
    return done('Your message has been sent.')
  },
  'post teacher-comment-chat-end': ask => {
    const thread = threadIn(ask, ask.params.id)
    if (thread.endedBy) refuse('This conversation has ended already.')
    Object.assign(thread, { endedBy: ask.account.user.name, endedAt: now() })
    return done('The conversation has ended.')
  },
  'post teacher-comment-destroy': ask => {
    const thread = threadIn(ask, ask.params.id)
    ask.school.threads.splice(ask.school.threads.indexOf(thread), 1)
    return done('The conversation has been deleted.')
  },
}
