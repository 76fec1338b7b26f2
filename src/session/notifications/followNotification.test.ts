import { send } from '@/store'
import { followNotification } from './followNotification'
import { _RouteChecker } from './router'

jest.mock('./router', () => ({ _RouteChecker: jest.fn() }))

const signIn = (userType: 'lv_staff' | 'lv_parent') =>
  send({
    type: 'ADD_USER_DATA',
    payload: { userGroups: [], userId: 2, isloggedIn: true, userData: { user_id: 2, userType } },
  })

test.each([
  ['of the account in use opens its screen', 'lv_staff', {}, ['navigate']],
  ['that changed the account goes by the staff’s modules', 'lv_staff', { user_id: 2 }, ['router']],
  ['that changed the account to a child opens its screen', 'lv_parent', { user_id: 2 }, ['navigate']],
  ['that changed to a child who is gone opens nothing', 'lv_parent', { user_id: 9 }, []],
  [
    'of an account that was in use and is gone opens nothing',
    'lv_parent',
    { notification_data: { user_id: 9 } },
    [],
  ],
] as const)('a notification %s, once', (_case, userType, about, expected) => {
  // One object serves both calls, because followNotification remembers payloads by identity: a
  // copy in the second call would open the screen again. A fresh object per case keeps the cases
  // apart.
  const notyData = { ...about, fromNoti: true }
  signIn(userType)
  const opened: string[] = []
  jest.mocked(_RouteChecker).mockImplementation(async () => void opened.push('router'))
  const navigate = jest.fn(() => opened.push('navigate'))
  followNotification({ notyData, module_Name: 'Fees' }, { navigate })
  // The tabs keep their first parameters, and a home may be created again.
  followNotification({ notyData, module_Name: 'Fees' }, { navigate })
  expect(opened).toEqual(expected)
  if (expected[0] === 'navigate') expect(navigate).toHaveBeenCalledWith('Fees', notyData)
})

// The name is looked up only in the table of the account's side, so 'BusRoutes' finds nothing for
// a parent.
test.each([
  ['nobody knows', 'lv_parent', 'SportsDay'],
  ['only staff have', 'lv_parent', 'BusRoutes'],
  ['only families have', 'lv_staff', 'Bustracking'],
  ['no module has', 'lv_staff', 'ChatX'],
] as const)('a screen that %s is not opened', (_case, userType, module_Name) => {
  signIn(userType)
  const navigate = jest.fn()
  followNotification({ notyData: { fromNoti: true }, module_Name }, { navigate })
  expect(navigate).not.toHaveBeenCalled()
})
