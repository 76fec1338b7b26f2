// The sample school, grown to the sizes that the heaviest screens must bear.
import type { School } from '../sample/school'
import { sectionCalled } from '../sample/school/exams'

const HOUR = 3600

/** So many rows, made of the given ones in turn. */
const grown = <Row>(rows: Row[], count: number, change: (row: Row, at: number) => Partial<Row>) =>
  Array.from({ length: count }, (_, at) => {
    const row = rows[at % rows.length]
    return { ...row, ...change(row, at) }
  })

/** Gives the id of a test that the section of 60 has written. */
export function testOf60({ exams, classes }: School) {
  const [test] = exams.tests
  Object.assign(test, sectionCalled(classes, 'III C'), { total: 100 })
  return test.id
}

export function admitUpTo(count: number, { students }: School) {
  students.push(...grown(students, count - students.length, (_, at) => ({ id: 100_000 + at })))
}

/** Gives the id of a parent's thread of so many messages, some with files, a dozen a day. */
export function threadOf(count: number, { threads }: School) {
  const [thread] = threads.filter(({ isByParent, endedAt }) => isByParent && !endedAt)
  const { at: first } = thread.messages[0]
  thread.messages = grown(thread.messages, count, (_, at) => ({
    id: 100_000 + at,
    at: first - (count - at) * 2 * HOUR,
  }))
  return thread.id
}

/** Gives the id of an album of so many photos, each at an address of its own, some fifty a day. */
export function albumOf(count: number, { albums: [album] }: School) {
  album.photos = grown(album.photos, count, ({ image }, at) => ({
    id: 100_000 + at,
    image: `${image}?${at}`,
    date: album.date - (at * HOUR) / 2,
  }))
  return album.id
}
