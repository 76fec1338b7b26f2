/*
 * Builds the sample hall tickets, upcoming exams first and past ones after them, each running from
 * its start to four days later.
 */
import { day } from './time'

interface HallTicket {
  id: number
  exam: string
  category: string
  from: number
  to: number
  /** Why it isn't handed out. */
  hold?: 'open fees' | 'not ready'
}

const upcoming =
  'Second Unit Test,Half-Yearly Examination,Mathematics Olympiad,Spelling Bee,Science Practical,Drawing Grade Test,Hindi Oral,Third Unit Test,Computer Practical,Scholarship Test,Music Grade Test,Annual Examination'
const past = 'First Unit Test,Reading Assessment,Entrance Test'
const holds = [undefined, 'open fees', 'not ready'] as const

const ticketOf = (exam: string, id: number, offset: number): HallTicket => ({
  id,
  exam,
  category: /Unit|Examination/.test(exam) ? 'Term exams' : 'Other exams',
  from: day(offset),
  to: day(offset + 4),
})

/**
 * Upcoming exams start 7, 16, 25 days ahead and so on. From the fourth one on, `holds[at]` lies
 * past the end of the list and is undefined, so nothing holds those tickets back.
 */
export const openHallTickets = (): HallTicket[] => [
  ...upcoming.split(',').map((exam, at) => ({ ...ticketOf(exam, 4401 + at, 7 + at * 9), hold: holds[at] })),
  ...past.split(',').map((exam, at) => ticketOf(exam, 4301 + at, -30 - at * 40)),
]
