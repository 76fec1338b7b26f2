import { render, screen } from '@testing-library/react-native'
import { send } from '@/store'
import type { UserRecord } from '@/store/records'
import { Tab } from './Tab'

const use = (userData: UserRecord) =>
  send({
    type: 'ADD_USER_DATA',
    payload: { userGroups: [], userId: userData.user_id, isloggedIn: true, userData },
  })

// Rings fill and icons jump for longer than a test lasts.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['a student who may read it', { userType: 'lv_student', rights: '["18"]' }, true],
  ['a student who may not', { userType: 'lv_student', rights: '["6"]' }, false],
  ['a student without readable rights', { userType: 'lv_student', rights: 'null' }, false],
  ['a parent', { userType: 'lv_parent', rights: '["18"]' }, false],
])('unread diary entries are counted for %s: %s', (_who, user, isCounted) => {
  use({ user_id: 1, ...user })
  send({ type: 'ADD_COUNTERS', payload: { type: 'diary', counter: 3 } })
  render(<Tab name="Diary" isFocused={false} onPress={() => {}} />)
  expect(screen.queryAllByText('3')).toHaveLength(isCounted ? 1 : 0)
})

test('the menu counts what waits behind it', () => {
  use({ user_id: 2 })
  for (const type of ['homework', 'planner', 'staff'] as const)
    send({ type: 'ADD_COUNTERS', payload: { type, counter: 4 } })
  render(<Tab name="Search" isFocused onPress={() => {}} />)
  expect(screen.getByText('10+')).toBeOnTheScreen()
  expect(screen.getByRole('tab', { name: 'Search', selected: true })).toBeOnTheScreen()
})
