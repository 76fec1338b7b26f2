/*
 * Builds the sample homework and tells which of it is set for a student. The rows of three lists
 * are joined into one, and a row's place in it decides its classes, its id and whether it has a
 * worksheet. The students of those classes then supply the submissions, and some of these are
 * verified. Afterwards `isSetFor` needs only the section ids, not the classes.
 */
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

/**
 * Takes the student first and returns a test for homework, so that it can be handed straight to
 * `filter`. A student matches by section, not by class.
 */
export const isSetFor =
  ({ section }: Student) =>
  (homework: Homework) =>
    homework.sectionIds.includes(section.id)

/**
 * `from` and `to` count days from today: -2 is two days ago, 3 is in three days.
 */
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

/** Enough for a second page of the families' list. */
const forThirdClass: Row[] = [
  ['1', 'Shapes around us', 'Mathematics', 'Draw five things that are round.', -2, 3],
  ['1', 'Naming words', 'English', 'Underline them in the story on page 18.', -2, 4],
  ['1', 'My neighbourhood', 'Social Studies', 'Draw the way from home to school.', -3, 4],
  ['1', 'Sprouting beans', 'Science', 'Note each day what you see.', -3, 7],
  ['1', 'Matras', 'Hindi', 'One page of the copy book.', -4, 2],
  ['1', 'Reading the clock', 'Mathematics', 'Workbook page 29.', -4, 3],
  ['1', 'A paper boat', 'Art and Craft', 'Fold it, and see whether it floats.', -5, 5],
  ['1', 'Opposites', 'English', 'Ten pairs.', -5, 2],
  ['1', 'Animals and their homes', 'Science', 'Match and colour them.', -6, 1],
]

/** Everybody has handed in the fourth class's last one. The children of the sample accounts have all theirs still to do. */
export function openHomework(classes: SchoolClass[], students: Student[]): Homework[] {
  const sectionsOf = (some: SchoolClass[]) => some.flatMap(({ sections }) => sections.map(({ id }) => id))
  // The order matters: the indexes below tell the three lists apart. A row added anywhere but at
  // the end also shifts the ids after it, which count up from 911.
  const rows = [...forEverybody, ...forFourthClass, ...forThirdClass]
  // The index just past the fourth class's rows: 7 + 7 = 14 with the present lists.
  const endOfFourth = rows.length - forThirdClass.length
  return rows.map(([type, name, subject, notes, from, to], index) => {
    const isForAll = index < forEverybody.length
    // Rows 0 to 6 go to all classes, 7 to 13 to class IV and the rest to class III. A class is
    // found by its exact name; if none has it, the homework has no sections and so no submissions.
    const sectionIds = sectionsOf(
      classes.filter(each => isForAll || each.name === (index < endOfFourth ? 'IV' : 'III')),
    )
    // With the present lists this is row 13, "Food chains". It has to have started, since the test
    // of `from` below applies to it as well.
    const isFinished = index === endOfFourth - 1
    // Homework that starts today or later has no submissions yet. For what began earlier, the
    // students with an even roll number have handed it in, or everybody if it is the finished one.
    const diligent = students.filter(
      ({ section, roll }) => from < 0 && sectionIds.includes(section.id) && (isFinished || roll % 2 === 0),
    )
    // Picked from those who have handed it in, so a verification never stands without a
    // submission. Roll 2 is even and therefore among them.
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
