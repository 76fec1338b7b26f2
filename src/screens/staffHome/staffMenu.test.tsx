/*
 * Renders the search page for a signed-in teacher and checks which menu entries the user's rights
 * and school settings let through, and in what order. The services answer with fixed replies, and
 * the user is put into the store before the page renders.
 */
import { reply } from '@test/reply'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'

jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())

import { Services } from '@/services'
import { send } from '@/store'
import type { UserRecord } from '@/store/records'
import { Search } from './Search'

const signIn = (userData: UserRecord) =>
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 1, isloggedIn: true, userData } })

test.each([
  ['nothing but the own attendance without readable rights', { rights: 'null' }, ['My Attendance']],
  [
    'what the rights name, and the planners where the school has them',
    { rights: '{"17":{"62":["0"]}}', communication_status: 'yes' },
    ['Attendance', 'My Attendance', 'Planners & Resources'],
  ],
])('a teacher’s menu holds %s', async (_case, user, names) => {
  jest.spyOn(Services, 'getClassDropdown').mockResolvedValue(reply([]))
  jest.spyOn(Services, 'getSubjectDropdown').mockResolvedValue(reply([]))
  // The two counts, one a text and one a number, must add up to the 7 looked for below; joined as
  // texts they would give '34'.
  jest.spyOn(Services, 'getModuleLogParent').mockResolvedValue(reply({ 66: '3', 56: 4 }))
  signIn({ user_id: 1, userType: 'lv_staff', ...user })
  const navigate = jest.fn()
  render(createElement(Search, { navigation: { navigate }, route: {} } as never))
  // Lets the mocked replies arrive before the rows are read.
  await act(async () => {})
  const rows = screen.getAllByText(/Attendance|Planners/)
  expect(rows.map(row => row.props.children)).toEqual(names)
  // The first case has no further entry to press, so it ends here. The second goes on to check
  // that the rights under '17' travel with the navigation.
  if (names.length === 1) return
  expect(screen.getByText('7')).toBeOnTheScreen()
  fireEvent.press(rows[0])
  expect(navigate).toHaveBeenCalledWith('Attendance', { 62: ['0'] })
})
