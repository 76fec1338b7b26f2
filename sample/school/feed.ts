/*
 * Gathers what a family sees about one child into a single list, newest first. Some items are
 * fixed texts with times relative to today; others are drawn from the school's register, buses,
 * diary, homework, alerts and fees. `item` gives them one common shape, and the helpers for
 * attendance and bus rides look back for the latest event worth telling. The final sort makes the
 * order, so items can be added to the list at any place.
 */
import { isSetFor } from './homework'
import type { School } from './index'
import { amountText } from './money'
import type { Student } from './people'
import { bygone, day, now } from './time'

interface FeedItem {
  created_date: number
  info: {
    module_id: string
    record_id: number
    /** What it is, a colon, and what it is about. */
    title: string
    description?: string
    image?: string
    videoUrl?: string
    /**
     * Either an object or an empty array, as with the instalment that is due, so a reader has to
     * cope with both.
     */
    record_data?: Record<string, unknown> | []
  }
}

/**
 * `rest` is spread into `info`, beside the title and not beside the date.
 */
const item = (
  created_date: number,
  module_id: string,
  record_id: number,
  title: string,
  rest = {},
): FeedItem => ({
  created_date,
  info: { module_id, record_id, title, ...rest },
})

/**
 * `at` is in seconds, so the meeting expires 2700 seconds after its start. That length is written
 * again as text in `minutes`, and the two must change together.
 */
const lesson = (type: '0' | '1', at: number) => ({
  schedule_type: type,
  meeting_expired: at + 45 * 60,
  meeting_url: 'https://meet.example.com/alpha',
  schedule_date: at,
  hours: '0',
  minutes: '45',
})

/** The latest day on which the child was marked. */
function lastAttendance({ register }: School, child: Student) {
  const isMarked = (at: number) => !/holiday|Not Taken/i.test(register.of(child.id, at))
  // Goes back from today until a marked day is found, and stops at day -30 even if that one is
  // unmarked, so the loop ends for a child who was never marked.
  let offset = 0
  while (offset > -30 && !isMarked(day(offset))) offset -= 1
  // Without an arrival time half past eight stands in. The earlier of that and the present is
  // taken, so the item does not lie in the future.
  const at = Math.min(register.timesOf(child.id, day(offset)).in ?? day(offset, 8, 30), now())
  return item(at, '17', child.id, `Attendance status: ${register.of(child.id, day(offset))}`)
}

/** The last morning on which the bus took the child on, if it has a seat. */
const lastRide = ({ buses }: School, child: Student) =>
  buses.flatMap(({ stops, journeys }) => {
    // `includes` compares objects, so `child` must be the very object that the stop holds, not a
    // copy.
    const stop = stops.find(({ children }) => children.includes(child))
    // Journeys of another kind give false and those without a pick-up undefined. `findLast` skips
    // both, and what it finds is the latest ride if the journeys run from old to new.
    const times = journeys.map(({ kind, marks }) => kind === '1' && marks.get(child.id)?.pickedUpAt)
    const at = times.findLast(Boolean)
    // `flatMap` drops the empty array, so a child without a seat or a ride adds nothing to the
    // feed.
    if (!stop || !at) return []
    const description = `${child.name.split(' ')[0]} got on the bus at ${stop.name}.`
    return item(at, '23', 961, 'Bus tracking: Picked up', { description })
  })

/** What has happened around one child lately, newest first. */
export function feedOf(school: School, child: Student): FeedItem[] {
  const { openedAt, albums, alerts, events, fees } = school
  const [album] = albums
  // Takes the first event in the list that starts after the opening, or else the first of all. At
  // least one event and one album must exist, since their ids are read below without a check.
  const event = events.find(({ startDate }) => startDate > openedAt) ?? events[0]
  // Payments keep the order of the instalments, and the feed shows the last of them as the
  // receipt; with none paid, that item is left out.
  const payments = fees.instalmentsOf(child.id, school.currentYear).flatMap(due => due.payments)
  // Takes the first six entries that name the child, which are the latest six as long as the diary
  // stands newest first.
  const diary = school.diary.filter(({ studentIds }) => studentIds.includes(child.id)).slice(0, 6)
  return [
    item(bygone(0, 8, 55), '30', 901, 'Virtual class: Mathematics', {
      description: 'Fractions with paper strips. Please keep scissors ready.',
      record_data: lesson('0', openedAt + 1800),
    }),
    lastAttendance(school, child),
    item(day(-1, 16, 10), '22', album.id, `Gallery: ${album.title}`, {
      record_data: { image: album.cover, title: album.title },
    }),
    item(day(-1, 13, 5), '19', 931, 'Teacher comment: Class teacher', {
      description: 'May we show the rainwater project at the Science Fair?',
    }),
    item(day(-1, 9, 30), '6', 941, 'Fees: Installment due', {
      description: 'An instalment is due soon.',
      record_data: [],
    }),
    item(day(-2, 15, 45), '21', event.id, `Event: ${event.title}`, {
      record_data: { title: event.title, description: event.description },
    }),
    item(day(-2, 12, 15), '26', 951, 'Video: Morning assembly', {
      description: 'The choir of Class V sings “Ekla Chalo Re”.',
      image: '/files/scene/8.png',
      videoUrl: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
    }),
    ...lastRide(school, child),
    item(day(-3, 17), '30', 902, 'Virtual class: Hindi', {
      description: 'Poems by heart.',
      record_data: lesson('0', day(-3, 17)),
    }),
    item(day(-4, 18), '4', 971, 'Daycare: Checked out at 5:50 PM'),
    item(day(-4, 10), '31', 981, 'Progress report: Unit test 2'),
    item(day(-5, 10), '30', 903, 'Virtual class: English', {
      description: 'A visit to the library, live.',
      record_data: lesson('1', day(4, 10)),
    }),
    ...alerts
      .slice(0, 4)
      .map(({ id, createdAt, comment }) =>
        item(createdAt, '7', id, 'Insta alert: School', { description: comment }),
      ),
    ...school.homework
      .filter(isSetFor(child))
      .filter(({ type }) => type === '1')
      .slice(0, 3)
      .map(({ id, subject, notes, startDate, endDate }, index) =>
        item(bygone(-index, 8, 50), '32', id, `Homework: ${subject}`, {
          record_data: {
            schedule_type: startDate > now() ? 1 : 0,
            notes,
            schedule_date: startDate,
            end_date: endDate,
          },
        }),
      ),
    ...diary.map(({ id, kind, message, option, file, createdAt }) =>
      item(createdAt, '18', id, `School diary: ${kind}`, {
        record_data: { message: message || option, document_name: file && `${option}.pdf` },
      }),
    ),
    ...payments.slice(-1).map(({ id, amount, date }) =>
      item(date, '6', id, 'Fees: Receipt', {
        record_data: { total_collect_amount: amountText(amount), receipt_file: `/files/receipt/${id}.pdf` },
      }),
    ),
  ].sort((one, other) => other.created_date - one.created_date)
}
