/*
 * Builds the sample conversations between families and staff, with times counted from today so
 * that they stay recent. `openThreads` pairs students with the teacher who leads their section and
 * deals out the talks in turn, then adds the threads that the two helpers make for one student. It
 * sorts the result by the last message, newest first. This rests on two rules: a thread has at
 * least one message, and its messages stand in order of time. `lastOf` and `unreadOf` read a
 * thread by the same rules.
 */
import type { Staff, Student } from './people'
import { bygone, day } from './time'

export interface Message {
  id: number
  userId: number
  text: string
  /**
   * A path under /files/, or empty when the message carries no file.
   */
  file: string
  at: number
  isRead: boolean
}

/** A conversation between a family and a member of the staff. */
export interface Thread {
  id: number
  student: Student
  staff: Staff
  startedBy: 'family' | 'staff'
  /** A family's thread was begun from a parent's account, not from the student's. */
  isByParent?: boolean
  messages: Message[]
  /**
   * Holds a name, not an id, and is set together with `endedAt`; both are absent while the talk is
   * open.
   */
  endedBy?: string
  endedAt?: number
}

/** The lines of each talk in turn; the first speaker is named before them. */
const talks: [Thread['startedBy'], number, ...string[]][] = [
  [
    'family',
    0,
    'Good morning. Aarav has a slight cold today. Could he stay inside during the break?',
    'Of course. He can help me to water the plants in the reading corner.',
    'Thank you so much!',
  ],
  [
    'staff',
    -1,
    'Your child’s project on rainwater was lovely. May we show it at the Science Fair?',
    'We would be delighted. Does it need a larger poster?',
    'The present one is just right. Please send the model along on Thursday.',
  ],
  ['family', -3, 'Which chapters will be asked in the unit test?', 'Chapters 4 to 6, and the map of India.'],
  ['staff', -8, 'Please send a new notebook for Hindi, the old one is full.'],
]

/** Aarav's parents hear from many teachers, and haven't read what the first of them keeps sending. */
function withOtherTeachers(students: Student[], staff: Staff[]): Thread[] {
  const student = students.find(({ name }) => name === 'Aarav Sharma') as Student
  return staff.slice(6, 17).map((teacher, index) => {
    const id = 5000 + index * 100
    const texts =
      index === 0
        ? Array.from({ length: 12 }, (_, at) => `Reading club: please read chapter ${at + 1}.`)
        : ['Aarav joined our class for an hour today and did well.']
    // Message times step by a minute from 14:00, and each further teacher lies three days earlier:
    // index 2 gives day -21. Just the first teacher's messages stay unread.
    const messages = texts.map((text, place) => ({
      id: id + place + 1,
      userId: teacher.id,
      text,
      file: '',
      at: day(-15 - 3 * index, 14, place),
      isRead: index > 0,
    }))
    return { id, student, staff: teacher, startedBy: 'staff', messages }
  })
}

export function openThreads(students: Student[], staff: Staff[]): Thread[] {
  let id = 7000
  const known = students.filter(({ roll }) => roll === 1)
  const threads: Thread[] = []
  // The students are gone through twice, so one with a leading teacher gets two threads. `index`
  // runs on through the second round and so picks the talk and shifts the times.
  for (const [index, student] of [...known, ...known].entries()) {
    const teacher = staff.find(({ leads }) => leads?.section.id === student.section.id)
    const [startedBy, offset, ...lines] = talks[index % talks.length]
    if (!teacher) continue
    id += 10
    // Speakers alternate from whoever started: in a staff talk, place 0 compares true with false
    // and gives the teacher. Index 9 takes the second talk with offset -1, less one for being past
    // 8, so its lines fall two days back at 9:14, 9:20 and 9:26, or a day earlier still before
    // nine in the morning. The last line stays unread, even when it is the sole one.
    threads.push({
      id,
      student,
      staff: teacher,
      startedBy,
      messages: lines.map((text, place) => ({
        id: id + place + 1,
        userId: (place % 2 === 0) === (startedBy === 'family') ? student.id : teacher.id,
        text: text.replace('Aarav', student.name.split(' ')[0]),
        file: '',
        at: bygone(offset - Math.floor(index / 8), offset ? 9 : 8, 5 + index + place * 6),
        isRead: place < lines.length - 1,
      })),
    })
  }
  threads.push(...withOtherTeachers(students, staff))
  threads.push(...longAndEnded(students, staff))
  return threads.sort((one, other) => lastOf(other).at - lastOf(one).at)
}

const smallTalk = [
  'How did the reading go today?',
  'Well! He read a whole page by himself.',
  'Is there anything we should practise at home?',
  'The words on page 12. There is a song for them at https://alpha.example.in/songs',
  'We will try it tonight.',
  'Thank you. Ten minutes are quite enough.',
]
const filesAt: Record<number, string> = {
  33: '/files/film.mp4',
  36: '/files/document/reading-list.pdf',
  37: '/files/scene/3.png',
}

/** Of Aarav's parent: a talk of several pages over three days, with each kind of file, and one that has ended. */
function longAndEnded(students: Student[], [, teacher]: Staff[]): Thread[] {
  const student = students.find(({ name }) => name === 'Aarav Sharma') as Student
  const parties = { student, staff: teacher, startedBy: 'family', isByParent: true } as const
  // Even turns belong to the family and carry the student's id, though a parent began the talk.
  // The turn also looks up the file, so a file moves if turns are added before it.
  const said = (id: number, turn: number, text: string, at: number): Message => ({
    id: id + turn + 1,
    userId: turn % 2 === 0 ? student.id : teacher.id,
    text,
    file: filesAt[turn] ?? '',
    at,
    isRead: true,
  })
  // The last two were written in the same second.
  const times = Array.from({ length: 40 }, (_, turn) =>
    day(Math.floor(turn / 14) - 4, 16, Math.min(turn, 38)),
  )
  const lost = ['His blue water bottle has not come home.', 'It was in the music room. He has it again.']
  // The 40 turns spread over three days, fourteen to a day: turn 13 is four days ago at 16:13, and
  // turn 14 three days ago at 16:14.
  return [
    { id: 6000, ...parties, messages: times.map((at, turn) => said(6000, turn, smallTalk[turn % 6], at)) },
    {
      id: 6100,
      ...parties,
      messages: lost.map((text, turn) => said(6100, turn, text, day(-5, 14 + turn))),
      endedBy: teacher.name,
      endedAt: day(-5, 16),
    },
  ]
}

export const lastOf = ({ messages }: Thread) => messages[messages.length - 1]
/**
 * A user's own messages don't count, read or not: twelve unread ones from a teacher are 12 for the
 * family and 0 for that teacher.
 */
export const unreadOf = ({ messages }: Thread, userId: number) =>
  messages.filter(message => !message.isRead && message.userId !== userId).length
