/*
 * Turns a table of short notes into the alerts that families see, with sender, time and readers
 * worked out from each row. The type decides the readers: school alerts carry classes and
 * sections, daycare alerts carry daycare ids, and those for both carry both. Category numbers in
 * the table are positions in `alertCategories` counted from 1.
 */
import { type Audience, audienceOf } from './audience'
import type { SchoolClass } from './people'
import { bygone } from './time'

export interface Alert {
  id: number
  categoryId: number
  addedBy: string
  comment: string
  createdAt: number
  /** "0" school and daycare, "1" school, "2" daycare. */
  type: '0' | '1' | '2'
  /**
   * Empty lists, not a missing value, when the alert is for the daycare only.
   */
  audience: Audience
  daycareIds: number[]
}

/**
 * The order gives the ids, and the alerts below and their senders rely on them. The
 * 'insta-category' list numbers the same names in the same way.
 */
export const alertCategories = ['General', 'Transport', 'Exams', 'Daycare', 'Fees', 'Health'].map(
  (name, index) => ({ id: index + 1, name }),
)

/**
 * Day offset, category id, type and text, with the latest days at the top. Only the first two rows
 * may be of today: their minutes are 20 - 0 = 20 and 20 - 15 = 5 past seven, and a third would
 * fall below zero.
 */
const alerts: [number, number, Alert['type'], string][] = [
  [0, 2, '1', 'Bus 4 runs about 15 minutes late this morning because of road works near Lake View Road.'],
  [0, 1, '0', 'Please send a filled water bottle every day. The afternoons are getting warmer.'],
  [-1, 3, '1', 'The date sheet for the unit tests is out. You find it under Exam Management.'],
  [-1, 4, '2', 'The daycare closes at 5:30 PM on Friday. Please pick up your child in time.'],
  [-2, 5, '1', 'The third instalment is due. Please ignore this note if you have paid already.'],
  [
    -3,
    6,
    '0',
    'A dental check-up for all classes takes place on Monday. Please sign the consent slip in the diary.',
  ],
  [-4, 1, '1', 'Library books that are still at home should come back by the end of the week.'],
  [
    -6,
    1,
    '1',
    'House T-shirts for Sports Day can be collected at the reception between 8:30 AM and 2:00 PM.',
  ],
  [-7, 2, '1', 'From tomorrow the school bus stops at the new gate on Park Avenue, not at the old one.'],
  [-8, 4, '2', 'We are out of wipes for some children. Please send a new pack.'],
  [-10, 3, '1', 'Oral tests in Hindi and English begin next week. Children prepare one poem.'],
  [-12, 1, '0', 'Thank you for the wonderful turnout at the football finals!'],
  [
    -14,
    6,
    '0',
    'There have been some cases of conjunctivitis. Please keep your child at home if the eyes are red.',
  ],
  [-17, 1, '1', 'The school photographs are ready. Order forms are in the bags.'],
  [-20, 5, '1', 'Receipts for the second instalment can now be downloaded in the app.'],
  [-23, 1, '1', 'Winter uniforms may be worn from Monday.'],
  [-26, 4, '2', 'New menu in the daycare: see the meal calendar.'],
  [-30, 3, '1', 'Report cards will be handed out at the parent teacher meeting.'],
  [-33, 1, '0', 'Grandparents are warmly invited on Friday at 10:00 AM.'],
  [-37, 2, '1', 'Please tell the driver in the app when your child is not taking the bus.'],
  [-41, 1, '1', 'The lost-property box is full. Please have a look when you are at school.'],
  [-45, 6, '0', 'The school doctor is here every Wednesday from 9:00 to 11:00 AM.'],
  [-52, 1, '1', 'Welcome back! We hope that you had a restful break.'],
]

/**
 * Ids count down, from 523 for the first of the 23 rows to 501 for the last. A row added at the
 * top raises both the length and the index of the others, so their ids stay as they are. The
 * offset 0 is falsy and takes the early morning branch, while older rows spread over the hours
 * from 8 on.
 */
export const openAlerts = (classes: SchoolClass[]): Alert[] =>
  alerts.map(([offset, categoryId, type, comment], index) => ({
    id: 500 + alerts.length - index,
    categoryId,
    addedBy: categoryId === 5 ? 'Suresh Kadam' : categoryId === 4 ? 'Asha Chauhan' : 'Meera Iyer',
    comment,
    createdAt: offset ? bygone(offset, 8 + (index % 8), index * 7) : bygone(0, 7, 20 - index * 15),
    type,
    audience: type === '2' ? { classIds: [], sectionIds: [] } : audienceOf(classes),
    daycareIds: type === '1' ? [] : [1, 2, 3],
  }))
