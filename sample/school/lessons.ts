/*
 * Builds chapters with their tutorials and a set of online meetings, and tells a meeting's state
 * from the clock. One table feeds both categories and tutorials, matched by index, so the
 * categories must not be filtered or sorted before the tutorials are made from them. Audiences
 * follow the classes of the given children, and viewers are picked from the students whose section
 * belongs to the audience.
 */
import { sampleFilm } from './albums'
import { type Audience, audienceOf } from './audience'
import { subjects } from './lists'
import type { SchoolClass, Student } from './people'
import { day, now } from './time'

/** A chapter of a subject, for the sections of one class. */
export interface LessonCategory {
  id: number
  name: string
  subjectId: number
  audience: Audience
  date: number
}

export interface Tutorial {
  id: number
  name: string
  categoryId: number
  subjectId: number
  otherSubjectIds?: number[]
  audience: Audience
  link: string
  description: string
  documents: { title: string; file_name: string }[]
  addedBy: string
  date: number
  /** The children who have opened it. */
  seenBy: Set<number>
}

export interface Meeting {
  id: number
  name: string
  link: string
  audience: Audience
  start: number
  minutes: number
  isInstant?: boolean
  isZoom?: boolean
  addedBy: string
  /** The children who have joined it. */
  seenBy: Set<number>
}

/** Each for the class of the first, second or third of the children who have an account. */
const chapters: [name: string, subject: string, child: number, lessons: string][] = [
  ['Fractions', 'Mathematics', 0, 'Halves and quarters,Fractions with paper strips,Fractions in a minute'],
  ['Counting', 'Mathematics', 0, 'Counting in tens,More or less'],
  ['Shapes', 'Mathematics', 0, ''],
  ['Stories', 'English', 0, 'The thirsty crow,The lion and the mouse,A visit to the library'],
  ['Experiments', 'Science', 0, 'The water cycle,A volcano at home,Sink or float'],
  ['Poems', 'Hindi', 0, 'Chanda Mama,Titli Rani'],
  ['Maps', 'Social Studies', 0, 'Map reading,Our neighbourhood'],
  ['Decimals', 'Mathematics', 1, 'Tenths and hundredths,Adding decimals'],
  ['Light', 'Science', 1, 'Shadows,Mirrors'],
  ['Polynomials', 'Mathematics', 2, 'Terms and degrees,Finding factors'],
  ['Motion', 'Science', 2, 'Speed and velocity,Reading a graph'],
  ['Grammar', 'English', 2, 'Reported speech,Active and passive'],
]

/**
 * Picked by a lesson's place in its chapter; a fourth lesson would get an undefined link.
 */
const links = [
  sampleFilm,
  'https://www.youtube.com/watch?feature=shared&v=aqz-KE-bpKQ',
  'https://www.youtube.com/shorts/aqz-KE-bpKQ',
]

/** Two in three of a class's children. */
const mostOf = (students: Student[], { sectionIds }: Audience, turn: number) =>
  new Set(
    students
      .filter(({ id, section }) => sectionIds.includes(section.id) && (id + turn) % 3)
      .map(({ id }) => id),
  )

/**
 * Needs at least three children, since the chapters refer to positions 0 to 2. A subject's id is
 * its place in `subjects` plus one, as in the subject list: Mathematics stands at index 3 and gets
 * 4.
 */
export function openLessons(classes: SchoolClass[], students: Student[], children: Student[]) {
  const categories = chapters.map(
    ([name, subject, child], index): LessonCategory => ({
      id: 1301 + index,
      name,
      subjectId: subjects.indexOf(subject) + 1,
      audience: audienceOf(classes, children[child].class.name),
      date: day(-40 - index, 9),
    }),
  )
  // An empty lesson text splits into one empty name, which `filter(Boolean)` drops, so that
  // chapter has no tutorials. Ids leave ten places per chapter: the second lesson of the second
  // chapter is 14001 + 10 + 1 = 14012. Tutorials hold the same audience object as their category.
  const tutorials = categories.flatMap(({ id: categoryId, subjectId, audience }, index) =>
    chapters[index][3]
      .split(',')
      .filter(Boolean)
      .map(
        (name, place): Tutorial => ({
          id: 14_001 + index * 10 + place,
          name,
          categoryId,
          subjectId,
          audience,
          link: links[place],
          description: place === 1 ? '' : 'Watch first, then try it yourself.',
          documents: place ? [] : [{ title: 'Worksheet', file_name: '/files/document/worksheet.pdf' }],
          addedBy: 'Kavita Joshi',
          date: day(-1 - index * 3 - place, 11),
          seenBy: mostOf(students, audience, place),
        }),
      ),
  )
  return { categories, tutorials }
}

const topics =
  'Mathematics: tables,Science: plants,English: spelling bee,Hindi: letters,Art: paper boats,Music: a new song,Reading hour,Mental maths,Show and tell,Story circle,Doubts and answers'.split(
    ',',
  )

/** One is running, twelve are to come and twelve are over. */
export function openMeetings(classes: SchoolClass[], students: Student[], children: Student[]): Meeting[] {
  const audience = audienceOf(classes, ...children.map(child => child.class.name))
  // The eleven topics come every second day from day 6, and ten of them again every fourth day
  // back from day -14. With the four rows above them that makes 25.
  const rows: [name: string, start: number, minutes?: number][] = [
    ['Mathematics: fractions', now() - 600, 165],
    ['Hindi: poems by heart', day(-3, 17)],
    ['English: a visit to the library', day(4, 10)],
    ['Science: a volcano at home', day(-10, 16)],
    ...topics.map((name, index): [string, number] => [name, day(6 + index * 2, 16)]),
    ...topics.slice(1).map((name, index): [string, number] => [name, day(-14 - index * 4, 16)]),
  ]
  // A row without a length lasts 45 minutes. Viewers are filled in only for meetings that began
  // before `day(-1)`; the others start with an empty set of their own.
  return rows.map(([name, start, minutes = 45], index) => ({
    id: 901 + index,
    name,
    link: 'https://meet.example.com/alpha',
    audience,
    start,
    minutes,
    addedBy: 'Kavita Joshi',
    seenBy: start < day(-1) ? mostOf(students, audience, index) : new Set(),
  }))
}

/**
 * Starts are in seconds, lengths in minutes. The first meeting began 600 seconds ago and lasts 165
 * * 60 = 9900, so it stays 'Published' for another 9300. At the very second of its end it is
 * 'Completed'.
 */
export const statusOf = ({ start, minutes }: Meeting) =>
  start > now() ? 'Scheduled' : start + minutes * 60 > now() ? 'Published' : 'Completed'
