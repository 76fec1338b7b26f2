/*
 * Drives the planner screens as a user would: a test opens a route in a role, presses visible
 * texts, then checks the route, the texts on screen and the requests that the service received.
 * Where a test needs special answers, it sets them before it opens the screen. The last table
 * calls mayDownload directly, without a screen.
 */
import { goBack, open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { send, store } from '@/store'
import { mayDownload } from './sides'

// Jest lifts this call above the imports, so the factory has to require the pickers itself.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

test.each([
  ['parent', 1],
  ['teacher', 2],
])('back in the folders, a %s has loaded them %i times', async (as, times) => {
  await open('ListCats', { as })
  await press('10+')
  expect(route()).toMatchObject({ name: 'ListRecords', params: { catid: 1, cname: 'Weekly Planners' } })
  await goBack()
  expect(service.sent('communicationGetCategoryFolder')).toHaveLength(times)
})

test('a day that spans two pages has one heading, and its numbers go on', async () => {
  await open('ListRecords', { as: 'teacher', params: { catid: 1 } })
  await scrollToEnd()
  expect(screen.getAllByText('Yesterday')).toHaveLength(1)
  // One pattern catches both the row numbers and three subjects in screen order, so a single array
  // checks numbering and sequence together.
  const texts = screen.getAllByText(/^(\d\d|Food|Seeds and plants|Animals)$/).map(text => text.props.children)
  expect(texts.slice(0, 2)).toEqual(['01', 'Food'])
  // The second page goes on at 11 instead of starting over. 12 and 13 stand side by side because
  // their subjects are not in the pattern.
  expect(texts.slice(-6)).toEqual(['10', 'Seeds and plants', '11', 'Animals', '12', '13'])
  expect(service.sent('staffCommunicationTableData')).toHaveLength(2)
})

test('an unseen record, also one without a time, is counted once and before the service answers', async () => {
  // Without `created_at` the record falls under the "--" heading, and the text "0" has to count as
  // unseen.
  service.answer('communicationTableDataParent', [{ id: 9301, subject_name: 'Water', view_status: '0' }])
  // The refusal shows that the counter and the row change without waiting for a successful log.
  service.refuse('studentUpdateLog', 'Not logged')
  await open('ListRecords', { as: 'parent' })
  // Starting from 5, one tap that counts leaves 4; if the second tap counted too, 3 would remain.
  send({ type: 'ADD_COUNTERS', payload: { type: 'planner', counter: 5 } })
  expect(screen.getByText('--')).toBeTruthy()
  await press('Water')
  expect(screen.getByText('Not logged')).toBeTruthy()
  await press('OK')
  expect(route()).toMatchObject({ name: 'ListDataCommunicationsShow', params: { id: 9301 } })
  await goBack()
  await press('Water')
  expect(service.sent('studentUpdateLog')).toEqual([{ id: '9301', module_name: 'communication' }])
  expect(store.getState().CommonCMPTReducer.plannerResourcesCounters).toBe(4)
})

test('the search goes with the filter, and another category clears the sub-category', async () => {
  await open('ListRecords', { as: 'admin', params: { catid: 1 } })
  await type('Search...', 'e')
  // The second "Circulars" presses the category field, which by then shows that name, so that
  // "Worksheets" can replace it after "Fees" was picked.
  await press(
    'Filter',
    'Category',
    'Circulars',
    'Sub Category',
    'Fees',
    'Circulars',
    'Worksheets',
    'Apply Filter',
  )
  await scrollToEnd()
  expect(service.sent('communicationTableDataAdmin').slice(-2)).toEqual(
    ['0', '1'].map(page => ({ category_id: '3', search: 'e', perPage: '10', page })),
  )
})

test('the filter offers all categories, however many the school has', async () => {
  const categories = Array.from({ length: 12 }, (_, at) => ({
    category_id: at + 1,
    category_name: `Kind ${at + 1}`,
  }))
  service.answer('communicationCategoryList', ({ page }) => page(categories))
  await open('ListRecords')
  await press('Filter', 'Category')
  expect(screen.getByText('Kind 12')).toBeOnTheScreen()
})

test('one day as both ends of the filter is that whole day', async () => {
  await open('ListRecords', { as: 'admin', params: { catid: 1 } })
  await press('Filter')
  // The end is picked at an earlier hour than the start, so the raw times would make a period that
  // ends before it begins.
  await pick('Start Date', new Date(2026, 2, 5, 14, 30))
  await pick('End Date', new Date(2026, 2, 5, 9, 15))
  await press('Apply Filter')
  expect(service.sent('communicationTableDataAdmin').at(-1)).toMatchObject({
    start_date: `${new Date(2026, 2, 5).getTime() / 1000}`,
    end_date: `${new Date(2026, 2, 6).getTime() / 1000 - 1}`,
  })
})

test('an item whose roles can’t be read is shown, without downloads', async () => {
  await open('ListDataCommunicationsShow', { as: 'parent', params: { id: 9305 } })
  expect(screen.getByLabelText('View festivals.pdf')).toBeTruthy()
  expect(screen.queryByLabelText(/^Download/)).toBeNull()
})

// Each row gives the rule, the status and the roles that may download. The family's role "3"
// passes even when the status is "no". "[1,2,3]" lets nobody through because its numbers never
// equal the role strings, "3" parses to a number and not a list, and null turns into the text
// "null", which parses to null.
test.each([
  ['0', 'no', ['3']],
  ['0', 'yes', ['1', '2', '3']],
  ['["1","3"]', 'yes', ['1', '3']],
  ['["2"]', 'yes', ['2']],
  ['[1,2,3]', 'yes', []],
  ['3', 'yes', []],
  [null, 'yes', []],
])('the roles %s with the status %s let %j download', (download_role, download_status, allowed) => {
  const may = (role: string) =>
    mayDownload({ download_role, download_status }, { role, isStaff: role !== '3' })
  expect(['1', '2', '3'].filter(may)).toEqual(allowed)
})
