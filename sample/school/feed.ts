import type { School } from './index'
import { amountText } from './money'
import type { Student } from './people'
import { day, now } from './time'

export interface FeedItem {
  created_date: number
  info: {
    module_id: string
    record_id: number
    title: string
    description?: string
    image?: string
    videoUrl?: string
    record_data?: Record<string, unknown> | []
  }
}

const meeting = (type: '0' | '1', expires: number, at: number) => ({
  schedule_type: type,
  meeting_expired: expires,
  meeting_url: 'https://meet.example.com/alpha',
  schedule_date: at,
  hours: '0',
  minutes: '45',
})

/** What has happened around one child lately, newest first. */
export function feedOf(school: School, child: Student): FeedItem[] {
  const first = child.name.split(' ')[0]
  const album = school.albums[0]
  const event = school.events.find(({ startDate }) => startDate > now()) ?? school.events[0]
  const alert = school.alerts[0]
  const receipt = school.fees
    .instalmentsOf(child.id, school.currentYear)
    .flatMap(({ payments }) => payments)
    .at(-1)
  const items: [number, string, number, string, Partial<FeedItem['info']>][] = [
    [
      now() - 600,
      '30',
      901,
      'Virtual class: Mathematics',
      {
        description: 'Fractions with paper strips. Please keep scissors ready.',
        record_data: meeting('0', now() + 2700, now() - 600),
      },
    ],
    [now() - 1500, '7', alert.id, 'Insta alert: General', { description: alert.comment }],
    [now() - 2400, '17', child.id, 'Attendance status: Present', {}],
    [
      now() - 3600,
      '32',
      911,
      'Homework: Mathematics',
      { record_data: { schedule_type: 0, notes: 'Workbook page 34, exercises 1 to 5. Show the steps.' } },
    ],
    [
      day(-1, 17, 20),
      '18',
      921,
      'School diary: Activity',
      {
        record_data: {
          message: `${first} built a bridge of ice-cream sticks that carried four books.`,
          document_name: '',
        },
      },
    ],
    [
      day(-1, 16, 10),
      '22',
      album.id,
      `Gallery: ${album.title}`,
      { record_data: { image: album.cover, title: album.title } },
    ],
    [
      day(-1, 13, 5),
      '19',
      931,
      'Teacher comment: Class teacher',
      { description: 'May we show the rainwater project at the Science Fair?' },
    ],
    [
      day(-1, 9, 30),
      '6',
      941,
      'Fees: Installment due',
      { description: 'An instalment is due soon.', record_data: [] },
    ],
    [
      day(-2, 15, 45),
      '21',
      event.id,
      `Event: ${event.title}`,
      { record_data: { title: event.title, description: event.description } },
    ],
    [
      day(-2, 12, 15),
      '26',
      951,
      'Video: Morning assembly',
      {
        description: 'The choir of Class V sings “Ekla Chalo Re”.',
        image: '/files/scene/8.png',
        videoUrl: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
      },
    ],
    [
      day(-2, 8, 2),
      '23',
      961,
      'Bus tracking: Picked up',
      { description: `${first} got on bus 4 at Lake View Road.` },
    ],
    [
      day(-3, 17, 0),
      '30',
      902,
      'Virtual class: Hindi',
      { description: 'Poems by heart.', record_data: meeting('0', day(-3, 18), day(-3, 17)) },
    ],
    [
      day(-3, 14, 30),
      '32',
      912,
      'Homework: Science',
      {
        record_data: {
          schedule_type: 1,
          notes: 'Collect five different leaves and press them.',
          schedule_date: day(2, 9),
          end_date: day(6, 9),
        },
      },
    ],
    [
      day(-3, 11, 0),
      '18',
      922,
      'School diary: Note',
      {
        record_data: {
          message: 'The consent slip for the museum trip is attached.',
          document_name: 'Consent slip.pdf',
        },
      },
    ],
    [day(-4, 18, 0), '4', 971, 'Daycare: Checked out at 5:50 PM', {}],
    [day(-4, 10, 0), '31', 981, 'Progress report: Unit test 2', {}],
    [
      day(-5, 10, 0),
      '30',
      903,
      'Virtual class: English',
      { description: 'A visit to the library, live.', record_data: meeting('1', day(4, 11), day(4, 10)) },
    ],
  ]
  if (receipt) {
    items.push([
      receipt.date,
      '6',
      receipt.id,
      'Fees: Receipt',
      {
        record_data: {
          total_collect_amount: amountText(receipt.amount),
          receipt_file: `/files/receipt/${receipt.id}.pdf`,
        },
      },
    ])
  }
  return items
    .sort(([one], [other]) => other - one)
    .map(([created_date, module_id, record_id, title, info]) => ({
      created_date,
      info: { module_id, record_id, title, ...info },
    }))
}
