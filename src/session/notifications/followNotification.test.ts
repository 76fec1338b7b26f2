import { send } from '@/store'
import { followNotification } from './followNotification'
import { _RouteChecker } from './router'

jest.mock('./router', () => ({ _RouteChecker: jest.fn() }))

test.each([
  ['of the account in use opens its screen', 'lv_staff', { fromNoti: true }, ['navigate']],
  ['that changed the account goes by the staff’s modules', 'lv_staff', { user_id: 2 }, ['router']],
  ['that changed the account to a child opens its screen', 'lv_parent', { user_id: 2 }, ['navigate']],
  ['that changed to a child who is gone opens nothing', 'lv_parent', { user_id: 9 }, []],
  [
    'of an account that was in use and is gone opens nothing',
    'lv_parent',
    { notification_data: { user_id: 9 } },
    [],
  ],
] as const)('a notification %s, once', (_case, userType, notyData, expected) => {
  send({
    type: 'ADD_USER_DATA',
    payload: { userGroups: [], userId: 2, isloggedIn: true, userData: { user_id: 2, userType } },
  })
  const opened: string[] = []
  jest.mocked(_RouteChecker).mockImplementation(async () => void opened.push('router'))
  const navigate = jest.fn(() => opened.push('navigate'))
  followNotification({ notyData, module_Name: 'Fees' }, { navigate })
  // The tabs keep their first parameters, and a home may be created again.
  followNotification({ notyData, module_Name: 'Fees' }, { navigate })
  expect(opened).toEqual(expected)
  if (expected[0] === 'navigate') expect(navigate).toHaveBeenCalledWith('Fees', notyData)
})
