/*
 * Checks the diary list through the running app: what it asks for as filters change, deletion,
 * rights, and the way back after posting. The clock is set before each test, so that headings such
 * as "Today" and "Yesterday" come out the same on any day.
 */
import { longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { fireEvent } from '@testing-library/react-native'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

/**
 * Gives seconds, as the list's dates do, while Date and setSystemTime use milliseconds. With a day
 * alone it gives local midnight, so at(13) is the first second of that day.
 */
const at = (day: number, ...time: number[]) => new Date(2026, 4, day, ...time).getTime() / 1000
const lastAsked = () => service.sent('getDiaryListAdmin').at(-1)
beforeEach(() => jest.setSystemTime(at(14, 23, 50) * 1000))

test('filters count once they are applied, with whole days, and a removed chip counts at once', async () => {
  await open('SchoolDiary')
  await press('Filter')
  // 15:00 is picked for both ends, yet the query must run from 0:00:00 to 23:59:59.
  await pick(/Select Start Date$/, new Date(2026, 4, 13, 15))
  await pick(/Select End Date$/, new Date(2026, 4, 13, 15))
  await press('Select Type', 'Naps', 'Done', 'Select for', 'Daycare')
  await scrollToEnd()
  // The scroll asked for page 1 with the old query, so the choices in the sheet haven't reached
  // the list.
  expect(lastAsked()).toMatchObject({ page: '1', start_date: '', activity_type: '[]', activity_for: '1' })

  await press('Apply Filters')
  const applied = { page: '0', start_date: `${at(13)}`, end_date: `${at(13, 23, 59, 59)}`, activity_for: '2' }
  expect(lastAsked()).toMatchObject({ ...applied, activity_type: '["Naps"]' })
  fireEvent.press(screen.getAllByLabelText('Remove Naps')[0])
  await pass()
  expect(lastAsked()).toMatchObject({ ...applied, activity_type: '[]' })

  await type('Search...', 'rice')
  // Reset clears the filter but not the search, which is kept apart from it.
  await press('Filter', /^reset$/i, 'Apply Filters')
  expect(lastAsked()).toMatchObject({
    search: 'rice',
    start_date: '',
    end_date: '',
    staff_id: '',
    activity_for: '1',
  })
})

test('the entry that was marked last is deleted, and its day goes with it', async () => {
  const entry = (id: number, name: string, created_date: number) => ({ id, name, created_date })
  // Two entries fall on one day. The third is only 20 minutes older than the second but belongs to
  // the day before, hence two headings.
  service.answer('getDiaryListAdmin', [
    entry(921, 'Mood', at(14, 23, 40)),
    entry(922, 'Food', at(14, 0, 10)),
    entry(923, 'Note', at(13, 23, 50)),
  ])
  await open('SchoolDiary')
  expect(screen.getAllByText(/^Today|^Yesterday/)).toHaveLength(2)
  await longPress('Mood')
  // The mark moves from "Mood" to "Note", so both delete requests carry 923.
  await longPress('Note')
  service.refuse('deleteDiaryAdmin', 'Locked')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText('Failed to Delete\nLocked')).toBeOnTheScreen()
  service.mend()
  await press('More options', 'Delete', 'Yes')
  expect(service.sent('deleteDiaryAdmin')).toEqual([{ id: '923' }, { id: '923' }])
  expect(screen.queryByText(/^Note|^Yesterday/)).toBeNull()
})

test.each([
  [['0', '3'], "Sorry! You don't have the permission to edit.", 'SchoolDiary'],
  [['0', '4'], 'Next', 'Mood'],
])('with the rights %j "Edit" shows "%s"', async (codes, text, name) => {
  await open('SchoolDiary', { as: 'teacher', user: { crud_rights: { 18: { 68: codes } } } })
  await longPress('Mood')
  await press('More options', 'Edit')
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(route().name).toBe(name)
})

test('without the rights an entry stays closed, and nothing is logged', async () => {
  await open('SchoolDiary', { as: 'teacher', user: { crud_rights: { 18: { 68: ['0'] } } } })
  await press('Mood')
  expect(screen.getByText("Sorry! You don't have the permission to view.")).toBeOnTheScreen()
  // The guard stops the press before open runs, and with it markSeen.
  expect(service.sent('studentUpdateLog')).toEqual([])
})

test('a posted entry leads back to the list, which has it, and nobody has seen it yet', async () => {
  await open('SchoolDiary')
  await press('Add', 'Diaper', 'Dry', 'Next', 'Select All Classes/Sections and Students', 'POST', 'OK')
  expect(route().name).toBe('SchoolDiary')
  await press('Diaper', 'III', 'A')
  // The new entry comes first in the sample's diary, and opening it sends the one log request.
  expect(service.sent('studentUpdateLog')).toEqual([
    { id: `${service.school.diary[0].id}`, module_name: 'schoolDiary' },
  ])
  expect(screen.getByText('Aarav Sharma')).toBeOnTheScreen()
  expect(screen.queryByText('Seen')).toBeNull()
})
