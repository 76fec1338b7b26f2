/*
 * Checks which rows the parent's menu offers, depending on account data and two settings from the
 * service. `open` prepares the replies and the store before it renders, since the menu draws on
 * both.
 */
import { reply } from '@test/reply'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { RefreshControl } from 'react-native'
import { Services } from '@/services'
import { send } from '@/store'
import { Search } from './Search'

const navigate = jest.fn()

/**
 * Fake timers let the replies settle within 10 ms of moved time. Real ones return at the end, so
 * that a later `findByText` can wait.
 */
async function open(kit: object, user: object = {}) {
  jest.useFakeTimers()
  jest.spyOn(Services, 'gatePassSettingsEdit').mockResolvedValue(reply({ parent_side: '1' }))
  jest.spyOn(Services, 'franchiseKitSettingShow').mockResolvedValue(reply([kit]))
  const userData = { user_id: 1, school_id: 12, rights: '["6",17,"7"]', ...user }
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 1, isloggedIn: true, userData } })
  render(createElement(Search, { navigation: { navigate } } as never))
  await act(() => jest.advanceTimersByTimeAsync(10))
  jest.useRealTimers()
}

// The account belongs to school 12. A list holding "12" hides the shop, while `[1,2]` leaves it
// visible. The lone bracket isn't valid JSON, and then the shop stays hidden too.
test.each([
  ['every school', { parent_side_kit_status: 'yes', school_id: '' }, true],
  ['other schools', { parent_side_product_status: 'yes', school_id: '[1,2]' }, true],
  ['all but this school', { parent_side_kit_status: 'yes', school_id: '["12"]' }, false],
  ['nobody knows which schools', { parent_side_kit_status: 'yes', school_id: '[' }, false],
  ['no school', { parent_side_kit_status: 'no', school_id: '' }, false],
])('a kit shop for %s', async (_case, kit, isOffered) => {
  await open(kit)
  expect(screen.queryByText('Kit Ordering') !== null).toBe(isOffered)
})

test('the menu has what the account may open, and a press opens it', async () => {
  await open({}, { communication_status: 'yes', communication_group_status: 'yes' })
  for (const name of ['Fees', 'Attendance', 'Gate Pass', 'Planners & Resources'])
    expect(screen.getByText(name)).toBeOnTheScreen()
  expect(screen.queryByText('Insta Alert')).toBeNull()
  fireEvent.press(screen.getByText('Planners & Resources'))
  expect(navigate).toHaveBeenCalledWith('ListCats', { homework_type: '1', calldigital: true })
})

test('a refresh brings the row whose setting had not come', async () => {
  // Queued before `open` sets its lasting reply on the same spy, so the first call fails and the
  // one made by the refresh succeeds.
  jest.spyOn(Services, 'gatePassSettingsEdit').mockRejectedValueOnce(undefined)
  jest.spyOn(Services, 'getModuleLogParent').mockResolvedValue(reply({}))
  await open({})
  expect(screen.queryByText('Gate Pass')).toBeNull()
  // Calls the handler directly, since a pull gesture can't be made here.
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  expect(await screen.findByText('Gate Pass')).toBeOnTheScreen()
})
