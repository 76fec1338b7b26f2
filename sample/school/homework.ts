import type { SchoolClass, Student } from './people'
import { day } from './time'

export interface Homework {
  id: number
  /** "1" homework, "2" assignment. */
  type: '1' | '2'
  name: string
  subject: string
  notes: string
  startDate: number
  endDate: number
  /** Whether its start was chosen, rather than the moment of posting. */
  isScheduled: boolean
  file: string
  sectionIds: number[]
  /** What the children have handed in, by their ids. */
  submissions: Map<number, string>
  /** What the teacher has said about it, by the children's ids. */
  verifications: Map<number, { remark: string; file: string }>
}

export const isSetFor =
  ({ section }: Student) =>
  (homework: Homework) =>
    homework.sectionIds.includes(section.id)

type Row = [type: Homework['type'], name: string, subject: string, notes: string, from: number, to: number]

const forEverybody: Row[] = [
  ['1', 'Workbook page 34', 'Mathematics', 'Exercises 1 to 5. Show the steps.', 0, 1],
  ['1', 'Press five leaves', 'Science', 'Collect five different leaves and press them.', 2, 6],
  ['1', 'A letter to grandfather', 'English', 'Half a page, in your best handwriting.', -1, 2],
  ['1', 'Poem by heart', 'Hindi', '“Koshish karne walon ki”, the first two verses.', -3, -1],
  ['1', 'Tables of 7 and 8', 'Mathematics', 'Say them aloud to somebody at home.', -8, -6],
  [
    '2',
    'Rainwater model',
    'Science',
    'Build a model of rainwater harvesting from things found at home.',
    -12,
    5,
  ],
  ['2', 'Family tree', 'Social Studies', 'Three generations, with pictures or drawings.', -25, -10],
]

const forFourthClass: Row[] = [
  ['1', 'Long division', 'Mathematics', 'Page 52, all sums.', -2, 3],
  ['1', 'Rivers of India', 'Social Studies', 'Mark them on the map: https://maps.example.com/rivers', -2, 4],
  ['1', 'Spelling list 12', 'English', 'Use each word in a sentence.', -3, 2],
  ['1', 'My village', 'Marathi', 'Ten lines.', 3, 7],
  ['2', 'A clay lamp', 'Art and Craft', 'Shape it, dry it and paint it.', -4, 8],
  ['1', 'Parts of a computer', 'Computer Science', 'Draw and label them.', -4, 1],
  ['1', 'Food chains', 'Science', 'Draw two food chains of a pond.', -5, 1],
]

/** Everybody has handed in the last one. The children of the sample accounts have all theirs still to do. */
export function openHomework(classes: SchoolClass[], students: Student[]): Homework[] {
  const sectionsOf = (some: SchoolClass[]) => some.flatMap(({ sections }) => sections.map(({ id }) => id))
  const rows = [...forEverybody, ...forFourthClass]
  return rows.map(([type, name, subject, notes, from, to], index) => {
    const isForAll = index < forEverybody.length
    const sectionIds = sectionsOf(classes.filter(each => isForAll || each.name === 'IV'))
    const isFinished = index === rows.length - 1
    const diligent = students.filter(
      ({ section, roll }) => from < 0 && sectionIds.includes(section.id) && (isFinished || roll % 2 === 0),
    )
    const checked = diligent.filter(({ roll }) => isFinished || roll === 2)
    return {
      id: 911 + index,
      type,
      name,
      subject,
      notes,
      startDate: day(from, from ? 8 : 0),
      endDate: day(to, 20),
      isScheduled: from > 0,
      file: index % 3 === 0 ? '/files/document/worksheet.pdf' : '',
      sectionIds,
      submissions: new Map(diligent.map(({ id }) => [id, `/files/scene/${id % 12}.png`])),
      verifications: new Map(checked.map(({ id }) => [id, { remark: 'Neatly done.', file: '' }])),
    }
  })
}
