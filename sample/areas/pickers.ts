/*
 * Offers the choices for the pickers on the screens and holds the helpers by which other areas
 * read ids and select students. Ids arrive as text in more than one form, so idsIn brings them to
 * a list of texts and the filters compare against that. Most handlers then reduce the school's
 * records to an id and a name. An empty choice can mean no limit or no match, depending on the
 * helper, so pick the one that fits.
 */
import type { Ask, Params, Rows } from '../ask'
import type { Audience } from '../school/audience'

/** Forms send one id, or the JSON text of a list of ids. */
export function idsIn(text: string | undefined): string[] {
  // A missing field, an empty one and the text 'null' all mean that nothing was chosen.
  if (!text || text === 'null') return []
  // Just a text that opens with a bracket is parsed: '7' gives ['7'], and '[3,"4"]' gives
  // ['3','4'].
  const value: unknown = /^\[/.test(text) ? JSON.parse(text) : text
  return (Array.isArray(value) ? value : [value]).map(String)
}

/**
 * An empty list sets no limit and lets every id through.
 */
const isAmong = (ids: string[], id: number) => !ids.length || ids.includes(String(id))

/**
 * Unlike isAmong, this matches nothing when no class was chosen, because an empty list includes no
 * id. One shared class is enough when several are asked for.
 */
const isOfClass =
  ({ class_id }: Params) =>
  ({ audience }: { audience: Audience }) =>
    audience.classIds.some(id => idsIn(class_id).includes(String(id)))

/**
 * Class and section must both fit, and either is ignored when left empty: class 2 without a
 * section gives all of class 2, and neither gives the whole school. The result holds the student
 * objects themselves in the school's order, so callers may compare or change them.
 */
export function studentsIn({ school }: Ask, { class_id, section_id }: Params) {
  const [classes, sections] = [idsIn(class_id), idsIn(section_id)]
  return school.students.filter(
    student => isAmong(classes, student.class.id) && isAmong(sections, student.section.id),
  )
}

/**
 * Without a chosen class there are no sections to offer; with several classes their sections are
 * joined into one list.
 */
const sections = ({ school, params }: Ask) =>
  school.classes
    .filter(({ id }) => idsIn(params.class_id).includes(String(id)))
    .flatMap(({ sections }) => sections)
const classes = ({ school }: Ask) => school.classes.map(({ id, name }) => ({ id, name }))
/**
 * Several routes share this shape, so each student carries the id and the name under both pairs of
 * field names.
 */
const studentOptions = (ask: Ask) =>
  studentsIn(ask, ask.params).map(({ id, name }) => ({ id, name, student_id: id, student_name: name }))
/**
 * Returns a handler that reads the list when the request comes in, so rows added since the start
 * are offered as well. The name must be a key of school.lists.
 */
const list =
  (name: string) =>
  ({ school }: Ask) =>
    school.lists[name].rows.map(({ id, name }) => ({ id, name }))
const option = ({ id, name }: { id: number; name: string }) => ({ id, name, value: String(id), label: name })
/**
 * Ids follow from the position, counted from 1: of 'Breakfast', 'Lunch' and 'Snack', Lunch has id
 * 2. Putting a new name anywhere but at the end would shift the ids of those after it.
 */
const fixed =
  (...names: string[]) =>
  () =>
    names.map((name, index) => ({ id: index + 1, name, value: String(index + 1), label: name }))

/** Their ids count from 1. */
export const paymentModes = ['Cash', 'Cheque', 'Online', 'Debit/Credit card']

/** The choices that the screens' pickers offer. */
export const pickers: Rows = {
  'get get-section-dropdown': sections,
  'get new-get-class-dropdown': classes,
  'get new-get-section-dropdown': sections,
  'get get-all-class-section-dropdown': ({ school }) => school.classes,
  'get get-student-dropdown': studentOptions,
  'get get-student-list': studentOptions,
  'get get-all-student-dropdown': studentOptions,
  'get get-teacher-dropdown': ({ school }) =>
    school.staff.filter(({ designation }) => designation === 'Teacher').map(({ id, name }) => ({ id, name })),
  'get staff-dropdown': ({ school }) => school.staff.map(({ id, name }) => ({ id, name })),
  // Every class is taught the school's first subjects; one that was added since belongs to its class.
  'get get-subject-dropdown': ({ school, params }) =>
    school.lists.subject.rows
      .filter(
        row => row.created_at < school.openedAt || isAmong(idsIn(params.class_id), Number(row.class_id)),
      )
      .map(({ id, name }) => ({ id, name })),
  'get school-year': ({ school }) => school.years,
  'get academic-year-drop-down': ({ school }) => school.years.map(year => ({ ...year, label: year.name })),

  'get daycare-category-dropdown': ({ school }) => school.daycare.categories.map(option),
  'get get-enquiry-reasons-dropdown': list('enquiry-reason'),
  'get get-event-category-dropdown': list('event-category'),
  'get get-fee-fine-type-dropdown': fixed('Fixed', 'Per Day', 'Percentage'),
  'get get-fee-payment-mode-dropdown': fixed(...paymentModes),
  'get get-fee-type-dropdown': list('fee-type'),
  'get get-fee-view-status-dropdown': fixed('Paid', 'Pending'),
  'get get-holiday-date': ({ school }) =>
    school.holidays.map(({ title, startDate, endDate }) => ({
      title,
      start_date: startDate,
      end_date: endDate,
    })),
  'get get-insta-category-dropdown': list('insta-category'),
  'get get-learning-category-dropdown': ({ school, params }) =>
    school.lessons.categories.filter(isOfClass(params)).map(({ id, name }) => ({ id, name })),
  'get get-learning-tutorial-dropdown': ({ school, params }) => [
    { id: '', name: 'Select Material' },
    ...school.lessons.tutorials
      .filter(isOfClass(params))
      .filter(({ subjectId, otherSubjectIds = [] }) =>
        [subjectId, ...otherSubjectIds].includes(Number(params.subject_id)),
      )
      .map(({ id, name }) => ({ id, name })),
  ],
  'get get-meal-menu-dropdown': fixed('Breakfast', 'Lunch', 'Snack'),
  'get get-meeting-type-dropdown': fixed('Zoom', 'Google Meet'),
  'get exam-type-dropdown': ({ school }) => school.exams.types.map(option),
  'get expenses-type-dropdown': list('expenses-type'),
}
