/*
 * Builds twelve staff conversations from six topics: the first round is current, the second
 * repeats it as last term's and is ended. Speakers are matched to lines by position, and the first
 * of them is the founder.
 */
import type { Staff } from './people'
import type { Message } from './threads'
import { day } from './time'

/** A conversation among the staff. Its first message is that of its founder. */
export interface MeetingRoom {
  id: number
  name: string
  staffIds: number[]
  messages: Message[]
  isEnded: boolean
}

/**
 * The name comes first, then the messages. There are three speakers, so a fourth message would
 * have nobody to send it and would throw.
 */
const topics = [
  [
    'Science Fair',
    'Which projects shall stand in the hall?',
    'Class III has two ready.',
    'Mine need another week.',
  ],
  ['Sports Day', 'The ground is booked for the whole morning.', 'I will see to the medals.'],
  ['Unit tests', 'Please hand in your papers by Friday.', 'Hindi and English are with the office.'],
  ['Library week', 'Who would like to read to the little ones?'],
  ['Picnic', 'The buses leave at eight.', 'Thank you all, it was a lovely day.'],
  ['Parents’ evening', 'Each family gets ten minutes.'],
]

export function openMeetingRooms(staff: Staff[]): MeetingRoom[] {
  const [principal, teacher] = staff
  // At least one more teacher is needed here; with none, the remainder by 0 gives no third speaker
  // and reading the id throws.
  const others = staff.filter(each => each.designation === 'Teacher' && each !== teacher)
  return Array.from({ length: 12 }, (_, place) => {
    const [topic, ...lines] = topics[place % topics.length]
    const isOld = place >= topics.length
    const speakers = [principal, teacher, others[place % others.length]]
    // `staffIds` leaves out the founder, who still sends the first message. Messages are 20
    // minutes apart: 10:15, 10:35 and 10:55.
    return {
      id: 9201 + place,
      name: isOld ? `${topic}, last term` : topic,
      staffIds: speakers.slice(1).map(({ id }) => id),
      messages: lines.map((text, turn) => ({
        id: turn + 1,
        userId: speakers[turn].id,
        text,
        file: place === 0 && turn === 0 ? '/files/document/plan-of-the-hall.pdf' : '',
        at: day(-1 - 9 * place, 10, 15 + 20 * turn),
        isRead: true,
      })),
      isEnded: isOld || topic === 'Picnic',
    }
  })
}
