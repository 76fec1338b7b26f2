/*
 * Lists whose birthday comes next among students, staff, parents and enquiries. Each handler
 * brings its people into the shape of `Born`, and `birthdays` then finds the next date, sorts,
 * cuts and pages. Parents have no records of their own here: `parentsOf` derives them from the
 * children on each request.
 */
import type { Ask, Rows } from '../ask'
import type { School, Student } from '../school'
import { dateOf, day, dayText, now } from '../school/time'

/**
 * `birthday` is in seconds; 0 or NaN counts as unknown, and such a person is left out.
 */
interface Born {
  id: number
  name: string
  birthday: number
  image?: string
  class?: { name: string }
  section?: { name: string }
}

/** Birthdays of the asked days; without any, the next 25. */
function birthdays({ params, page }: Ask, people: Born[]) {
  // A missing parameter becomes NaN and an empty one 0, so both count as not given below.
  const [date, start, end] = [params.date, params.start_date, params.end_date].map(Number)
  const isRange = Boolean(start || end)
  const from = (isRange ? start : date) || now()
  // A range wins over a single date. A start without an end leaves `to` unset, which gives the
  // first 25 from that start.
  const to = isRange ? end : date
  const nextOf = (birthday: number) => {
    const born = new Date(birthday * 1000)
    const inYear = (year: number) => dateOf(year, born.getMonth() + 1, born.getDate())
    const year = new Date(from * 1000).getFullYear()
    // Days are compared as text, not seconds, so a birthday on the first day still counts after
    // its midnight. From 10 March 2025, a birthday on 10 March falls in 2025 and one on 5 March in
    // 2026.
    return dayText(inYear(year)) < dayText(from) ? inYear(year + 1) : inYear(year)
  }
  // Sorting goes by the coming date, so from 20 December on, 24 December stands before 3 January.
  const coming = people
    .filter(({ birthday }) => birthday)
    .map(person => ({ person, next: nextOf(person.birthday) }))
    .sort((one, other) => one.next - other.next)
  return page(
    (to ? coming.filter(({ next }) => next <= to) : coming.slice(0, 25)).map(({ person }) => ({
      id: person.id,
      image: person.image ?? '',
      name: person.name,
      class_name: person.class?.name ?? '',
      section_name: person.section?.name ?? '',
      birthday: person.birthday,
    })),
  )
}

/** One row for each child: a parent of two comes twice, under one id. The Sharmas' days are always near. */
function parentsOf({ students }: School, role: 'father' | 'mother'): Born[] {
  const soon = new Date(day(role === 'father' ? 1 : 3) * 1000)
  // A `Map` keeps the last entry for a key, so reversing lets the first child in the list win. If
  // children 4 and 9 share a father, both rows get the id 20004.
  const firstChild = new Map<string, Student>(students.toReversed().map(child => [child[role], child]))
  return students.map(child => {
    const name = child[role]
    const id = (firstChild.get(name) ?? child).id + (role === 'father' ? 20_000 : 30_000)
    // The other birthdays follow from the id and stay the same between requests: 20004 gives the
    // year 1975 + 12 = 1987 and day 1 + 293 = 294, counted from 1 January.
    const birthday = ['Rohit Sharma', 'Priya Sharma'].includes(name)
      ? dateOf(role === 'father' ? 1970 : 1978, soon.getMonth() + 1, soon.getDate()) + 43_200
      : dateOf(1975 + (id % 17), 1, 1 + ((id * 37) % 365))
    return { id, name, birthday, class: child.class, section: child.section }
  })
}

/** Whose birthday is near. */
export const birthdayLists: Rows = {
  'get get-student-birthday': ask => birthdays(ask, ask.school.students),
  'get get-teacher-birthday': ask => birthdays(ask, ask.school.staff),
  'get get-student-father-birthday': ask => birthdays(ask, parentsOf(ask.school, 'father')),
  'get get-student-mother-birthday': ask => birthdays(ask, parentsOf(ask.school, 'mother')),
  'get get-enquiry-birthday': ask =>
    birthdays(
      ask,
      ask.school.enquiries.map(({ id, student_name, dob, class_id }) => ({
        id,
        name: student_name,
        birthday: Number(dob),
        class: ask.school.classes.find(each => each.id === Number(class_id)),
      })),
    ),
}
