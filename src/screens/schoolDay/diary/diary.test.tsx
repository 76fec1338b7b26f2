/*
 * Runs the diary from the opened screen down to the requests it sends: rights, reading and the
 * badge, the search for a wanted entry, filters, and the facts of an open entry. Entries are built
 * so that their id shows in the sender and the message. The sender serves to press a row, and the
 * message, drawn only in an open row, tells which rows are open.
 */
import { CommonActions } from '@react-navigation/native'
import { goBack, open, pass, press, route, screen, scrollToEnd, service } from '@test/app'
import { act, fireEvent } from '@testing-library/react-native'
import { FlatList } from 'react-native'
import { navigationRef } from '@/session/navigator'
import { send, store } from '@/store'

const at = (day: number, hour: number) => new Date(2026, 4, day, hour, 30).getTime() / 1000
const entry = (id: number, created_at: number, rest = {}) => ({
  dairy_activity_id: id,
  activity_name: 'Note',
  added_by: `Teacher ${id}`,
  created_at,
  message: `Words ${id}`,
  view_status: '0',
  ...rest,
})
const unread = () => store.getState().CommonCMPTReducer.diaryCounters
/**
 * The ids of the open entries, from top to bottom of the screen.
 */
const shown = () =>
  screen.queryAllByText(/Words \d+/).map(text => /\d+/.exec(text.props.children.flat().join(''))?.[0])

test('without the diary right nothing is asked', async () => {
  await open('DiaryScreen', { user: { rights: '{broken' } })
  expect(screen.getByText("Sorry You don't have access to use this feature")).toBeOnTheScreen()
  expect(service.sent('getSchoolDiaryListParent')).toEqual([])
})

test('an entry lowers the badge once, and closes only the others of its day', async () => {
  service.answer('getSchoolDiaryListParent', [entry(3, at(13, 23)), entry(1, at(14, 0)), entry(2, at(14, 9))])
  await open('DiaryScreen')
  act(() => void send({ type: 'ADD_COUNTERS', payload: { type: 'diary', counter: 9 } }))
  expect(screen.getAllByLabelText('Unread, Note')).toHaveLength(3)
  // Entry 3 is alone on 13 May and stays open throughout. On 14 May entry 2 closes entry 1, and
  // pressing 1 again closes 2. Three first openings take the badge from 9 to 6; the fourth press
  // opens an entry already read and takes nothing.
  await press('Teacher 3', 'Teacher 1', 'Teacher 2', 'Teacher 1')
  expect(screen.queryByLabelText('Unread, Note')).toBeNull()
  expect(shown()).toEqual(['1', '3'])
  expect(unread()).toBe(6)

  // The list comes anew, and still calls them unread.
  await press('Filter', 'Apply Filters', 'Teacher 1')
  expect(unread()).toBe(6)
  expect(service.sent('studentUpdateLog')).toEqual(
    ['3', '1', '2'].map(id => ({ id, module_name: 'schoolDiary' })),
  )
})

test('the entry of a feed post is found on a later page, and a deleted one is looked for once, down to its day', async () => {
  // Ten entries a day, from 28 May backwards: number 45 falls on the 24th and on page 2, which
  // holds 41 to 60. For the deleted entry the search also ends there, because number 60 is of the
  // 23rd, before the wanted day. Applying the filters afterwards asks for page 0 alone, as the
  // search is already settled.
  const days = Array.from({ length: 70 }, (_, place) => entry(place + 1, at(28 - Math.floor(place / 10), 9)))
  service.answer('getSchoolDiaryListParent', ({ page }) => page(days))
  await open('Diary', { params: { id: '45', time: at(24, 10) } })
  expect(shown()).toEqual(['45'])
  await open('Diary', { params: { id: 'deleted', time: at(24, 10) } })
  await press('Filter', 'Apply Filters')
  expect(
    service
      .sent('getSchoolDiaryListParent')
      .map(({ page }) => page)
      .join(' '),
  ).toBe('0 1 2 0 1 2 0')
})

test('the entry of a feed post opens when its page has come, and only once', async () => {
  const picture = { document_name: 'https://example.org/a/sand.png' }
  const goTo = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation()
  // At 20 a page the 22 entries fill two pages. Each page is grouped by itself, so the same day
  // gets two headings.
  const day = Array.from({ length: 22 }, (_, place) => entry(place + 1, at(14, 9), picture))
  service.answer('getSchoolDiaryListParent', ({ page }) => page(day))
  await open('DiaryScreen', { params: { id: '22', time: at(14, 9) } })
  expect(screen.getAllByText('14 May, 2026')).toHaveLength(2)
  expect(shown()).toEqual(['22'])
  expect(goTo.mock.calls).toEqual([[expect.objectContaining({ index: 21 })]])

  await press('Show the picture')
  expect(route()).toMatchObject({ name: 'PreviewImage', params: { arr: [{ url: picture.document_name }] } })
  await goBack()
  // Leaving for the picture closed the entry. The same params have been followed already, so
  // coming back does not open it again.
  expect(shown()).toEqual([])
})

test.each([
  ['a newer entry', true],
  ['a deleted entry', false],
])('a feed post of %s looks for it once more in a diary that was shown before', async (_case, isThere) => {
  service.answer('getSchoolDiaryListParent', [entry(1, at(14, 9))])
  await open('Diary', { params: undefined })
  if (isThere) service.answer('getSchoolDiaryListParent', [entry(2, at(14, 10)), entry(1, at(14, 9))])
  act(() => navigationRef.dispatch(CommonActions.navigate('Diary', { id: 2, time: at(14, 10) })))
  await pass()
  expect(shown()).toEqual(isThere ? ['2'] : [])
  // The first request belongs to the opening without params, the second to the one reload that the
  // new params cause. A missing entry must not lead to a third.
  expect(service.sent('getSchoolDiaryListParent')).toHaveLength(2)
})

test('a kind counts once it is applied, and until its chip is removed', async () => {
  await open('DiaryScreen')
  await press('Filter', 'Select Type', 'Nap', 'Diaper', 'Done')
  await scrollToEnd()
  await press('For', 'Daycare', 'Apply Filters')
  fireEvent.press(screen.getAllByLabelText('Remove Nap')[0])
  await pass()
  // Page 1 is still asked for without kinds, since ticking them changes only the draft. Removing
  // the chip applies at once and starts again from page 0.
  expect(service.sent('getSchoolDiaryListParent')).toEqual([
    { activity_type: '[]', perPage: '20', page: '0' },
    { activity_type: '[]', perPage: '20', page: '1' },
    { activity_type: '["Nap","Diaper"]', activity_for: '2', perPage: '20', page: '0' },
    { activity_type: '["Diaper"]', activity_for: '2', perPage: '20', page: '0' },
  ])
})

// A nap's times are told only as a pair, so the first case leaves its sleep time out. Food keeps
// its caption without a percentage, and a kind with no caption of its own falls back to "Activity
// performed".
test.each([
  [
    { activity_name: 'Naps', activity_option: '2 hours', sleep_time: '1:00 PM' },
    ['Sleep duration : 2 hours'],
  ],
  [
    { activity_name: 'Naps', sleep_time: '1 PM', wakeup_time: '2 PM' },
    ['Sleep time : 1 PM', 'Wakeup time : 2 PM'],
  ],
  [
    { activity_name: 'Food', food_percentage: null, time_of_update: '9 AM' },
    ['Food Consumed :', 'Time : 9 AM'],
  ],
  [{ activity_name: 'Diaper', activity_option: 'Wet' }, ['Activity performed : Wet']],
])('the open entry %j tells %j', async (fields, lines) => {
  service.answer('getSchoolDiaryListParent', [entry(1, at(14, 9), { message: 'undefined', ...fields })])
  await open('DiaryScreen', { params: { id: 1 } })
  expect(screen.getAllByText(/ :$/)).toHaveLength(lines.length)
  for (const line of lines) expect(screen.getByText(line)).toBeOnTheScreen()
})
