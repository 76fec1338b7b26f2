/*
 * Checks what teachers, admins and parents do to each other's views by calling the handlers
 * directly, without a server. Each test opens a fresh school, acts in one role through `ask` and
 * then reads in another. As `run` isn't involved, a refusal arrives as a thrown error and not as a
 * reply.
 */
import { answers } from './areas'
import { type Params, pageOf, Reply, type UploadedFile } from './ask'
import { openSchool, type School } from './school'
import { day } from './school/time'

let school: School
beforeEach(() => {
  school = openSchool()
})

/**
 * Returns the bare data, whether or not the handler wraps it in a `Reply`. Pages hold 100 rows so
 * that a list isn't cut short after a few. A row that isn't in the table gives undefined and no
 * error, so take care with its spelling.
 */
function ask(username: string, row: string, params: Params = {}, files: UploadedFile[] = []) {
  const account = school.accounts.find(each => each.username === username)
  const page = (rows: readonly unknown[]) => pageOf(rows, { perPage: '100' })
  const answer = answers[row]?.({ school, account, params, files, token: '', page })
  return answer instanceof Reply ? answer.data : answer
}

/**
 * Matches a list with at least one such row, whatever else is in the row or the list.
 */
const holding = (row: object) => expect.arrayContaining([expect.objectContaining(row)])
const aarav = { class_id: '6', section_id: '61' }

test('homework reaches its own section alone, and what is handed in reaches the teacher', () => {
  // Ids travel as JSON lists in text, since one piece of homework may go to several sections.
  const fields = {
    class_id: '[6]',
    section_id: '[61]',
    subject_id: '[1]',
    name: 'Rhymes',
    homework_type: '1',
  }
  ask('teacher', 'post homework-store', fields)
  expect(ask('parent', 'get student/homework/list')).toEqual(holding({ name: 'Rhymes' }))
  // The second parent is the counter-check: homework sent to everybody would pass the line before.
  expect(ask('parent2', 'get student/homework/list')).not.toEqual(holding({ name: 'Rhymes' }))

  // Relies on new homework being put first in the school's list.
  const id = String(school.homework[0].id)
  const photo = { field: 'homework_file', name: 'page.png', type: 'image/png', size: 1, bytes: Buffer.of(0) }
  ask('parent', 'post student/homework/submit', { homework_id: id }, [photo])
  expect(ask('teacher', 'get homework-show', { id })).toMatchObject({
    classData: [
      {
        section: [
          { students: holding({ name: 'Aarav Sharma', homework_file: expect.stringMatching(/png$/) }) },
        ],
      },
    ],
  })
})

test('parents read a mark only once its test is published', () => {
  ask('teacher', 'post test-report-data-update', {
    test_id: '1701',
    obtain_marks: '[{"id":1091,"marks_obtained":"21"}]',
  })
  // The mark is already stored here, yet the whole test is missing from the parent's list until
  // its status changes.
  expect(ask('parent', 'get student/test-table-data')).not.toEqual(holding({ id: 1701 }))
  ask('teacher', 'post test-report-change-status', { id: '1701' })
  expect(ask('parent', 'get student/test-table-data')).toEqual(holding({ id: 1701, marks_obtained: '21' }))
})

test('a stored routine is the child’s time table on its days', () => {
  const today = { start_date: String(day(0)), end_date: String(day(0)) }
  // Weekdays count from Sunday as 1, while `getDay` starts at 0, so a Monday gives "2".
  const weekday = String(new Date().getDay() + 1)
  // Template 2 is the preschool morning, with the periods 200, 201 and 202. Just 200 gets a
  // subject, so the parent sees Music, then the snack, then a period with an empty subject.
  ask('admin', 'post time-table-store', {
    ...aarav,
    ...today,
    template_id: '2',
    time_data: JSON.stringify([{ template_data_id: 200, subjects: { [weekday]: 9 } }]),
    day_data: JSON.stringify([{ day: weekday, status: 1 }]),
  })
  expect(ask('parent', 'get student/time-table-data-mobile', today)).toMatchObject([
    { subject_name: 'Music' },
    { period_name: 'Snack' },
    { subject_name: '' },
  ])
})

test('an allocation is the family’s pack, and a child who is in can’t come again', () => {
  ask('admin', 'post allocate-student-store', { category_id: '2', student_id: '[1091]' })
  expect(ask('parent', 'get student/get-daycare-package')).toEqual(
    holding({ name: 'Full Day Care', isActive: true }),
  )
  ask('admin', 'post student-daycare-in-store', { student_id: '1091' })
  // The call is wrapped in a function because `ask` throws at once; the first entry has to succeed
  // for this one to be refused.
  expect(() => ask('admin', 'post student-daycare-in-store', { student_id: '1091' })).toThrow(/already/)
})

/**
 * A complete set of fields; the cases below spoil one at a time, so the reason can come from that
 * field alone.
 */
const assessment = {
  ...aarav,
  subject_id: '4',
  material_id: '14011',
  assessment_time: '20',
  end_date: '1900000000',
}

// The pattern checks the reason too, so a refusal for something else doesn't pass.
test.each([
  ['post assessment-store', { ...assessment, assessment_time: 'Algebra' }, /number/],
  ['post assessment-store', { ...assessment, end_date: 'tomorrow' }, /date/],
  ['post assessment-store', { ...assessment, material_id: '14091' }, /another class/],
  ['post teacher/curriculum-session-end', { curriculum_id: '1', sub_topic_id: '10311' }, /not in progress/],
])('%s is refused for %j', (row, params, reason) => expect(() => ask('teacher', row, params)).toThrow(reason))
