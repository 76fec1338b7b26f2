/*
 * Builds class tests with their marks, and progress reports that are still to be filled in. Both
 * start from titles such as "III A", which `sectionCalled` resolves against the classes given.
 * Marks are calculated from the child's id and the test's place in the table, so they come out the
 * same each time for the same lists. `openExams` puts the tests and two lists of reports together.
 */
import { subjects } from './lists'
import type { Option, SchoolClass, Student } from './people'
import { day } from './time'

export interface ClassTest {
  id: number
  class: Option
  section: Option
  subjectId: number
  typeId: number
  date: number
  total: number
  addedBy: string
  isPublished: boolean
  hasLeaderboard: boolean
  /** By the children's ids; "AB" for one who was absent. */
  marks: Map<number, number | string>
}

export interface ProgressReport {
  id: number
  name: string
  class: Option
  section: Option
  /**
   * Dates of reports step back by a day for each section: the first is twelve days ago, the second
   * thirteen.
   */
  date: number
  /** What the teachers have filled in, by the children's ids and then by a field's id or label. */
  filled: Map<number, Record<string, unknown>>
}

/** The section that "III A" names, with its class. */
export function sectionCalled(classes: SchoolClass[], title: string) {
  // The title must be one word for the class, a space and the section's letter. An unknown class
  // throws at the next line, whereas an unknown letter gives an undefined section.
  const [className, letter] = title.split(' ')
  const { id, name, sections } = classes.find(each => each.name === className) as SchoolClass
  return { class: { id, name }, section: sections.find(each => each.name === letter) as Option }
}

/**
 * Type 1 is "Unit Test" and 2 "Half-yearly", by their places in `openExams`. The offset counts
 * days from today.
 */
const tests: [section: string, subject: string, type: number, offset: number, total: number][] = [
  ['III A', 'Hindi', 1, -1, 25],
  ['III B', 'Science', 1, -2, 25],
  ['VI A', 'Mathematics', 1, -9, 40],
  ['III A', 'Mathematics', 1, -18, 25],
  ['III A', 'Science', 1, -19, 25],
  ['III A', 'English', 1, -20, 25],
  ['IX A', 'Science', 1, -21, 40],
  ['III A', 'Marathi', 1, -22, 25],
  ['VI A', 'English', 1, -23, 40],
  ['III A', 'Computer Science', 1, -25, 20],
  ['IX A', 'Mathematics', 1, -26, 40],
  ['III A', 'Art and Craft', 1, -30, 0],
  ['III A', 'Mathematics', 2, -72, 80],
  ['III A', 'Hindi', 2, -73, 80],
  ['III A', 'English', 2, -74, 80],
  ['III A', 'Science', 2, -75, 80],
  ['III A', 'Social Studies', 2, -76, 80],
  ['VI A', 'Science', 2, -77, 80],
  ['VI A', 'Hindi', 2, -78, 80],
  ['IX A', 'English', 2, -79, 80],
  ['IX A', 'Social Studies', 2, -80, 80],
  ['III B', 'Mathematics', 2, -81, 80],
  ['III A', 'Music', 1, -110, 10],
]

const openTests = (classes: SchoolClass[], students: Student[]) =>
  tests.map(([title, subject, typeId, offset, total], index): ClassTest => {
    // Spread into the test below, this supplies both its class and its section.
    const held = sectionCalled(classes, title)
    // The first two tests are not published yet, and their marks stay empty because the filter
    // below checks this too.
    const isPublished = index > 1
    // The share runs from 0.96 down to 0.56 in steps of 0.04. For id 7 in row 3 with a total of
    // 25, (35 + 9) % 11 is 0, so the mark is 24. A total of 0 gives 0.
    const markOf = ({ id, roll }: Student) =>
      subject === 'Marathi' && roll === 1
        ? 'AB'
        : Math.round(total * (0.96 - ((id * 5 + index * 3) % 11) * 0.04))
    const marked = students.filter(({ section }) => isPublished && section.id === held.section.id)
    return {
      id: 1701 + index,
      ...held,
      subjectId: subjects.indexOf(subject) + 1,
      typeId,
      date: day(offset, 10),
      total,
      addedBy: 'Kavita Joshi',
      isPublished,
      hasLeaderboard: index % 2 === 1,
      marks: new Map(marked.map(student => [student.id, markOf(student)])),
    }
  })

/**
 * Ids start at 1801 in each call, so one identifies a report only within its own list.
 */
const openReports = (classes: SchoolClass[], name: string, titles: string[]) =>
  titles.map(
    (title, index): ProgressReport => ({
      id: 1801 + index,
      name,
      ...sectionCalled(classes, title),
      date: day(-12 - index, 12),
      filled: new Map(),
    }),
  )

export const openExams = (classes: SchoolClass[], students: Student[]) => ({
  types: ['Unit Test', 'Half-yearly', 'Annual'].map((name, index): Option => ({ id: index + 1, name })),
  tests: openTests(classes, students),
  reports: openReports(
    classes,
    'Annual report card',
    'III A,III B,III C,I A,I B,II A,II B,IV A,IV B,V A,V B,VI A'.split(','),
  ),
  preschoolReports: openReports(classes, 'Growing and learning', [
    'Nursery A',
    'Nursery B',
    'LKG A',
    'UKG A',
  ]),
})
