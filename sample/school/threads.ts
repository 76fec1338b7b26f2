import type { Staff, Student } from './people'
import { day } from './time'

export interface Message {
  id: number
  userId: number
  text: string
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
  messages: Message[]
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
  for (const [index, student] of [...known, ...known].entries()) {
    const teacher = staff.find(({ leads }) => leads?.section.id === student.section.id)
    const [startedBy, offset, ...lines] = talks[index % talks.length]
    if (!teacher) continue
    id += 10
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
        at: day(offset - Math.floor(index / 8), offset ? 9 : 0, 5 + index + place * 6),
        isRead: place < lines.length - 1,
      })),
    })
  }
  threads.push(...withOtherTeachers(students, staff))
  return threads.sort((one, other) => lastOf(other).at - lastOf(one).at)
}

export const lastOf = ({ messages }: Thread) => messages[messages.length - 1]
export const unreadOf = ({ messages }: Thread, userId: number) =>
  messages.filter(message => !message.isRead && message.userId !== userId).length
