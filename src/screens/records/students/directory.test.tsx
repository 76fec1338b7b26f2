/*
 * Runs the student directory and the details page against a test service, by pressing, typing and
 * scrolling as a user would. Checks look at the screen, at the current route and at the requests
 * the service was sent. The tests cover paging and search, refused changes, the filter, mass
 * sending and the rights of each tab.
 */
import { goBack, longPress, open, press, route, screen, scrollToEnd, service, type } from '@test/app'

/**
 * Lists the requests for current students, oldest first; opening the page sends the first one.
 */
const asked = () => service.sent('getStudentModuleListAdmin')
const nameAt = (position: number) => service.school.students[position].name
const search = (text: string) => type('Search Student...', text)
/**
 * Signs in a teacher who holds the given module, or no rights at all when it is undefined.
 */
const withRights = (module: object | undefined) =>
  ({ as: 'teacher', user: { crud_rights: module ? { 12: module } : {} } }) as never

test('after a search the earlier rows come back with their next page, and without a deleted student', async () => {
  // A page holds 10 rows, so position 0 is on the first page and position 10 opens the second.
  const [first, next] = [nameAt(0), nameAt(10)]
  await open('StudentInfo')
  await search(first)
  // The opening request is sliced off. A search asks for up to 1000 rows at once instead of pages
  // of 10.
  expect(asked().slice(1)).toEqual([{ search: first, perPage: '1000', page: '0' }])
  await longPress(first)
  await press('More options', 'Delete', 'Yes')

  await search('')
  // Still two requests, the opening and the search: clearing the text brings back rows that were
  // kept. The deleted student must therefore have been dropped from those rows too, not just from
  // the search result.
  expect(asked()).toHaveLength(2)
  expect(screen.queryByText(first)).toBeNull()
  await scrollToEnd()
  expect(screen.getByText(next)).toBeOnTheScreen()

  await press('Delete History')
  await longPress(first)
  await press('More options', 'Restore', 'Yes', 'Student')
  expect(screen.getByText(first)).toBeOnTheScreen()
})

// The request must go out with the new status, yet after the refusal the row may not show it.
test('a refused status comes back, and the reason is told', async () => {
  await open('StudentInfo')
  await search('Aarav Sharma')
  service.refuse('updateStudentStatusAdmin', 'Fees are open')
  await press('Active')
  expect(service.sent('updateStudentStatusAdmin')).toMatchObject([{ status: 'Inactive' }])
  expect(screen.getByText('Fees are open')).toBeOnTheScreen()
  expect(screen.queryByText('Inactive')).toBeNull()
})

// Going back to the directory clears the tab and the text, but not the filter.
test('a return lands on the Student tab with an empty search and the filter kept; Reset drops it', async () => {
  await open('StudentInfo')
  await press('Filter', 'Select Class', 'LKG', 'Apply Filters', 'Ex-Student')
  await search('Rhea')
  await press('Rhea Kapoor')
  expect(route()).toMatchObject({ name: 'StudentView', params: { tab: 'ExStudent' } })
  await goBack()
  expect(screen.getByPlaceholderText('Search Student...')).toHaveDisplayValue('')
  // The last request has the class but no search, and is back to pages of 10.
  expect(asked().at(-1)).toEqual({ class_id: '2', perPage: '10', page: '0' })
  await press('Filter', 'Reset')
  expect(asked().at(-1)).toEqual({ perPage: '10', page: '0' })
})

// The second search no longer contains the first student, so this fails if ticks are tied to the
// rows in view.
test('students who were ticked in different searches get their details together', async () => {
  await open('StudentInfo')
  await press('More options', 'Send Details', 'Send')
  expect(screen.getByText('Please select students!')).toBeOnTheScreen()
  await press('OK', nameAt(1))
  await search(nameAt(40))
  await press(nameAt(40), 'Send', 'Yes', 'Ok')
  // Positions 1 and 40 have the ids 1002 and 1041. They go out in one request, as a list written
  // into a string, and the bar is gone afterwards.
  expect(service.sent('studentSendDetailAdmin')).toEqual([{ student_id: '[1002,1041]' }])
  expect(screen.queryByText('Select All')).toBeNull()
})

// The third case shows that an entry counts by being there, even with an empty list. None of the
// three gives the right to add a student.
test.each([
  ['no module', undefined, false],
  ['the module alone', { 164: { 58: ['0'] } }, false],
  ['an entry without codes', { 169: [] }, true],
])('with %s the change requests are offered: %s', async (_case, module, isOffered) => {
  await open('StudentInfo', withRights(module))
  await press('Add')
  expect(screen.queryByText('Profile Change Requests') !== null).toBe(isOffered)
  expect(screen.queryByText('Add Student')).toBeNull()
})

// The user may see the list of current students but neither view nor edit them. The list of
// ex-students is refused before any request is sent.
test('each tab has its own rights', async () => {
  await open('StudentInfo', withRights({ 164: { 58: ['0'] } }))
  await press(nameAt(0))
  expect(screen.getByText("Sorry! You don't have the permission to view.")).toBeOnTheScreen()
  await longPress(nameAt(0))
  await press('More options', 'Edit')
  expect(route().name).toBe('StudentInfo')
  await press('Ex-Student')
  expect(screen.getByText("Sorry! You don't have the permission to access the list.")).toBeOnTheScreen()
  expect(service.sent('getExStudentListAdmin')).toEqual([])
})

test('the details show an early birthday, survive unreadable attributes, and delete', async () => {
  const student = service.school.students[2]
  // Months count from zero, so 5 is June. The value is far smaller than that of a recent date,
  // about 14256000 seconds in UTC, and must still be read as seconds.
  Object.assign(student.details ?? {}, { father_birthdate: `${new Date(1970, 5, 15).getTime() / 1000}` })
  // The name is left empty and the tab is List, without which the header would have no menu for
  // the steps below.
  await open('StudentView', { params: { item: { id: student.id, name: '', status: 'Active' }, tab: 'List' } })
  expect(screen.getByText('15 Jun, 1970')).toBeOnTheScreen()
  expect(screen.getByText(service.school.years[1].name)).toBeOnTheScreen()
  await press('More options', 'Change Status')
  expect(student.status).toBe('Inactive')
  await press('More options', 'Delete', 'Yes')
  expect(route().name).toBe('main')
})
