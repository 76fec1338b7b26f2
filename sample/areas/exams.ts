/*
 * Serves class tests, subjects and progress reports to the staff, and published results and report
 * cards to families. Tests hold their marks in a Map from student id to mark; the staff fills it,
 * and the family handlers read it. Rows for the tables are built by testRow and reportRow, while
 * testFields and subjectFields check a form and turn it into stored fields, for new and changed
 * records alike. A progress report keeps in filled one record of marks per student, and whatever
 * is not filled in is completed when it is read.
 */
import { type Ask, done, type FamilyAsk, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { School } from '../school'
import type { ClassTest, ProgressReport } from '../school/exams'
import { subjects } from '../school/lists'
import type { Option } from '../school/people'
import { day, now } from '../school/time'
import { idsIn } from './pickers'

/**
 * Compares ids as text, so a numeric id and the same id from a form both match.
 */
export const nameOf = (rows: Option[], id: unknown) =>
  rows.find(row => String(row.id) === String(id))?.name ?? ''

/** The class and the section that a form names. */
export function sectionIn({ school, params }: Ask) {
  // The section is sought within the chosen class, so a section id from another class does not
  // match. The class comes back as a small copy of id and name, the section as the stored object
  // itself.
  const { class_id, section_id } = required(params, 'class_id', 'section_id')
  const { id, name, sections } = found(school.classes, class_id)
  return { class: { id, name }, section: found(sections, section_id) }
}

const studentsOf = ({ students }: School, { id }: Option) =>
  students.filter(({ section }) => section.id === id)
/**
 * Some requests name the test in test_id and others in id; test_id goes first if both are sent.
 */
const testIn = ({ school, params }: Ask) => found(school.exams.tests, params.test_id ?? params.id)

/**
 * Sends names for the subject and the type. The show and edit handlers lay ids over some of these
 * keys, so their spread has to come after this row.
 */
const testRow = ({ lists, exams }: School, test: ClassTest) => ({
  id: test.id,
  subject_name: nameOf(lists.subject.rows, test.subjectId),
  class_name: test.class.name,
  section_name: test.section.name,
  exam_date: test.date,
  exam_type: nameOf(exams.types, test.typeId),
  total_marks: test.total,
  added_by: test.addedBy,
  status: test.isPublished ? 'Publish' : 'Unpublish',
  leaderboard_status: test.hasLeaderboard ? '1' : '0',
})

function testFields(ask: Ask) {
  const { school, params } = ask
  required(params, 'subject_id', 'exam_date', 'exam_type', 'total_marks')
  // Holds just what the form decides. The marks, the author and the published state are left out,
  // so assigning this to an existing test keeps them.
  return {
    ...sectionIn(ask),
    subjectId: found(school.lists.subject.rows, params.subject_id).id,
    typeId: found(school.exams.types, params.exam_type).id,
    date: Number(params.exam_date),
    total: Number(params.total_marks),
    hasLeaderboard: params.leaderboard_status === '1',
  }
}

/**
 * ownId is the row being changed, which must not clash with its own name. A new subject passes
 * none, so it is checked against all rows.
 */
function subjectFields(ask: Ask, ownId?: number) {
  const { school, params } = ask
  const { subject_name, class_id, section_id } = required(params, 'subject_name', 'class_id', 'section_id')
  const { id, name, sections } = found(school.classes, class_id)
  // Names clash within one class, without regard to case or outer spaces: ' Maths ' is taken if
  // 'maths' exists there. Another class may use the same name.
  const isTaken = school.lists.subject.rows.some(
    row =>
      row.id !== ownId && row.class_id === id && row.name.toLowerCase() === subject_name.trim().toLowerCase(),
  )
  if (isTaken) refuse('This class has that subject already.')
  // section_id may list several sections and is stored as it was sent. Their names are looked up
  // within the class and joined, as in 'A, B'.
  return {
    name: subject_name.trim(),
    subject_name: subject_name.trim(),
    class_id: id,
    class_name: name,
    section_id,
    section_name: idsIn(section_id)
      .map(each => found(sections, each).name)
      .join(', '),
    teacher_id: params.teacher_id ?? '',
  }
}

const reportRow = ({ id, name, class: { name: class_name }, section, date }: ProgressReport) => ({
  id,
  name,
  class_name,
  section_name: section.name,
  created_date: date,
})

/**
 * The places of the terms and of their items go into the subject ids that marks are saved under.
 * Reordering them, or inserting one before others, would attach saved marks to different items.
 */
const terms = {
  'Term 1': ['Periodic test', 'Notebook', 'Half-yearly'],
  'Term 2': ['Periodic test', 'Annual'],
}
/**
 * The keys are also the keys under which a student's values are saved, so renaming one hides what
 * was stored. The values show until something is saved.
 */
const details = { Attendance: '96%', Height: '', Weight: '', 'Teacher’s remark': '' }

/**
 * Carries both kinds of line in a sent report: a subject line is known by its id, and one without
 * an id by its name.
 */
interface ReportField {
  subject_item_id: number | string
  subject_item_name: string
  mark?: unknown
}

/** Class tests, subjects and progress reports, as the staff keeps them. */
export const exams: Rows = {
  'get tests-table-data': ({ school, page }) => page(school.exams.tests.map(test => testRow(school, test))),
  'get tests-show': ask => {
    const test = testIn(ask)
    return {
      test_data: { ...testRow(ask.school, test), exam_type: test.typeId },
      student_list: studentsOf(ask.school, test.section).map(({ id, name, image, phone, roll }) => ({
        id,
        name,
        avatar: image,
        phone,
        roll_no: roll,
        total_marks: test.total,
        marks_obtained: test.marks.get(id) ?? null,
      })),
    }
  },
  'get tests-edit': ask => {
    const test = testIn(ask)
    const ids = { subject_id: test.subjectId, section_id: test.section.id, exam_type: test.typeId }
    return [{ ...testRow(ask.school, test), ...ids }]
  },
  'post tests-store': ask => {
    const { tests } = ask.school.exams
    // The Map is made anew for each test. A shared one would put one test's marks into the others.
    const blank = { addedBy: ask.account.user.name, isPublished: false, marks: new Map() }
    tests.unshift({ id: nextId(tests), ...blank, ...testFields(ask) })
    return done('The test has been added.')
  },
  'post tests-update': ask => {
    // testFields is finished before the assignment starts, so a refused form leaves the test as it
    // was.
    Object.assign(testIn(ask), testFields(ask))
    return done('The test has been updated.')
  },
  'post tests-destroy': ({ school, params }) => {
    remove(school.exams.tests, params.id)
    return done('The test has been deleted.')
  },
  'post test-report-change-status': ask => {
    const test = testIn(ask)
    // The request carries no wanted state, so sending it twice brings the old one back.
    test.isPublished = !test.isPublished
    return done('The status has been changed.')
  },
  'post test-report-change-leaderboard-status': ask => {
    const test = testIn(ask)
    test.hasLeaderboard = !test.hasLeaderboard
    return done('The leaderboard has been changed.')
  },
  'post test-report-data-update': ask => {
    const { marks } = testIn(ask)
    const rows: { id: number; marks_obtained?: number | string | null }[] = JSON.parse(
      required(ask.params, 'obtain_marks').obtain_marks,
    )
    // Students who are not in the sent list keep their marks. Ids are made numeric, as the Map is
    // read with the students' numeric ids.
    for (const { id, marks_obtained } of rows) {
      // An empty field takes the mark away, and the student then counts as not marked. A mark of 0
      // is not empty and is kept.
      if (marks_obtained == null || marks_obtained === '') marks.delete(Number(id))
      else marks.set(Number(id), marks_obtained)
    }
    return done('The marks have been saved.')
  },
  'post exam-type-store': ({ school, params }) => {
    const { types } = school.exams
    const name = required(params, 'name').name.trim()
    // Unlike the subjects' check, this one tells upper and lower case apart.
    if (types.some(type => type.name === name)) refuse('The name has already been taken.')
    types.push({ id: nextId(types), name })
    return done('The type has been added.')
  },

  'post subject-store': ask => {
    const { rows } = ask.school.lists.subject
    rows.unshift({ id: nextId(rows), created_at: now(), ...subjectFields(ask) })
    return done('Saved successfully.')
  },
  'post subject-update': ask => {
    const row = found(ask.school.lists.subject.rows, ask.params.id)
    // Passing the row's own id lets the subject be saved with its name unchanged.
    Object.assign(row, subjectFields(ask, row.id))
    return done('Updated successfully.')
  },

  'get progress-report-table-data': ({ school, page }) => page(school.exams.preschoolReports.map(reportRow)),
  'get 3/progress-report-table-data': ({ school, page }) => page(school.exams.reports.map(reportRow)),
  'get 3/student-report-data': ({ school, params }) =>
    studentsOf(school, found(school.exams.reports, params.report_id).section).map(({ id, name }) => ({
      student_id: id,
      student_name: name,
    })),
  'get 3/progress-report-subject-data': ({ school, params }) => {
    const { id, name } = found(school.students, params.student_id)
    // A student whose report has not been saved yet has no record, so the empty object sends each
    // lookup below to its default.
    const filled = found(school.exams.reports, params.report_id).filled.get(id) ?? {}
    return {
      student_data: { name },
      subject_data: Object.entries(terms).map(([tearm_name, items], term) => ({
        tearm_name,
        tearm_name_data: items.map((item_name, item) => ({
          item_name,
          item_data: subjects.slice(0, 6).map((subject_name, place) => {
            // Term, item and subject each take a digit: the first term, third item and fourth
            // subject give 100 + 20 + 3 = 123. The ids stay distinct as long as a term has at most
            // ten items and ten subjects; six are used.
            const subject_id = (term + 1) * 100 + item * 10 + place
            // For the first term this gives a mark from 14 to 20 that stays the same on each
            // reading: student 5 and subject 123 give 128 % 7 = 2, so 16.
            const earlier = term ? '' : 14 + ((id + subject_id) % 7)
            return { subject_id, subject_name, mark: filled[subject_id] ?? earlier }
          }),
        })),
      })),
      result_data: Object.entries(details).map(([report_key, value]) => ({
        report_key,
        result_value: filled[report_key] ?? value,
      })),
    }
  },
  'post 3/progress-report-student-report-update': ({ school, params }) => {
    const { filled } = found(school.exams.reports, params.id)
    const sent: { student_data: { student_id: number; subject_data: ReportField[] }[] } = JSON.parse(
      required(params, 'report_data').report_data,
    )
    for (const { student_id, subject_data } of sent.student_data) {
      // A line without an id is saved under its name, the key by which the details are read back.
      const fields = subject_data.map(field => [field.subject_item_id || field.subject_item_name, field.mark])
      // Replaces the student's whole record, so a field that was not sent falls back to its
      // default. Students who were not sent keep theirs.
      filled.set(Number(student_id), Object.fromEntries(fields))
    }
    return done('The report has been updated.')
  },
}

/**
 * The file name comes from the card's name: 'First term report' becomes first-term-report.pdf. The
 * position matters as well, since progressReports derives the date from it: the first card gets
 * day offset -60 and the third -125 - 60 = -185.
 */
const reportCards = ['Half-yearly report', 'First term report']
  .concat([10, 9, 8, 7, 6, 5, 4, 3, 2, 1].map(number => `Monthly report ${number}`))
  .map((name, index) => ({
    name,
    download_link: index === 4 ? '' : `/files/document/${name.toLowerCase().replaceAll(' ', '-')}.pdf`,
  }))

/** A family gets its child's report cards, the staff the reports of all classes. */
export const progressReports: Rows = {
  'get student/progress-report-table-data': ({ school, account: { child }, page }) =>
    page(
      child
        ? reportCards.map((card, index) => ({
            ...card,
            class_name: child.class.name,
            section_name: child.section.name,
            created_date: day(index ? -125 - index * 30 : -60, 12),
          }))
        : school.exams.reports.map(reportRow),
    ),
}

/** The results that the teachers have published. */
export const familyExams: Rows<FamilyAsk> = {
  'get student/test-table-data': ({ school, child, params, page }) => {
    // A missing filter, or one that is zero or not a number, lets all ids through.
    const isAsked = (asked: string | undefined, id: number) => !Number(asked) || Number(asked) === id
    return page(
      school.exams.tests
        .filter(({ isPublished, section }) => isPublished && section.id === child.section.id)
        .filter(test => isAsked(params.subject_id, test.subjectId) && isAsked(params.exam_type, test.typeId))
        .map(test => ({
          ...testRow(school, test),
          created_date: test.date,
          marks_obtained: test.marks.get(child.id) ?? '',
        })),
    )
  },
  'get student/test-leaderboard': ask => {
    const { marks } = testIn(ask)
    // Marks may be numbers or text, so they are compared as numbers; as text, '9' would come
    // before '18'. What can't be read as a number counts as 0. The spread makes a new array, so
    // the test's Map keeps its order.
    return [...marks]
      .map(([id, marks_obtained]) => ({ student_name: nameOf(ask.school.students, id), marks_obtained }))
      .sort((one, other) => (Number(other.marks_obtained) || 0) - (Number(one.marks_obtained) || 0))
  },
}
