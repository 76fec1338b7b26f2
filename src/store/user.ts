import { type Account, type Id, sameId, type UserRecord } from './records'
import { type Setters, slice } from './slice'

/** The accounts that are stored on this phone, and the one in use. */
export interface UserState {
  userGroups: Account[]
  userId?: Id
  isloggedIn: boolean
  userData: UserRecord
  isAdmin: boolean
}

const nobody = { userGroups: [], userId: undefined, isloggedIn: false, userData: {} }
const initial: UserState = { ...nobody, isAdmin: false }

interface AccountChange {
  payload: {
    /** The list as the store holds it now: the new one is built from it. */
    userGroups: Account[]
    userId?: Id
    isloggedIn: boolean
    userData: UserRecord
  }
}

const isOf = (userId?: Id) => (account: Account) => sameId(account.userData.user_id, userId)

/** What opens an account now. It changes whenever its user signs in anew. */
export const tokenOf = ({ userGroups }: UserState, userId?: Id) =>
  userGroups.find(isOf(userId))?.userData.authentication_key

const exchange = (accounts: Account[], userId: Id | undefined, fresh: Account) =>
  accounts.map(account => (isOf(userId)(account) ? fresh : account))

/** The list with one account marked as signed in, and that account as the one in use. */
export function inUse(accounts: Account[], chosen: Account) {
  return {
    userGroups: accounts.map(account => {
      const isloggedIn = account === chosen
      return account.isloggedIn === isloggedIn ? account : { ...account, isloggedIn }
    }),
    userId: chosen.userData.user_id,
    isloggedIn: true,
    userData: chosen.userData,
  }
}

const setters = { SET_USER_TYPE: { isAdmin: 'payload' } } as const satisfies Setters<UserState>

export const UserReducer = slice(initial, setters, {
  UPDATE_USER_DATA: (_state, { payload: { userGroups, userId, userData } }: AccountChange) => {
    if (!userGroups.some(isOf(userId))) return {}
    const fresh = { isloggedIn: true, userData }
    return { ...inUse(exchange(userGroups, userId, fresh), fresh), userId }
  },
  ADD_USER_DATA: (_state, { payload: { userGroups, userId, userData } }: AccountChange) => {
    const fresh = { isloggedIn: true, userData }
    const accounts = userGroups.some(isOf(userId))
      ? exchange(userGroups, userId, fresh)
      : [...userGroups, fresh]
    return { ...inUse(accounts, fresh), userId }
  },
  REMOVE_USER_DATA: (_state, { payload: { userGroups, userId } }: Pick<AccountChange, 'payload'>) => {
    const left = userGroups.filter(account => !isOf(userId)(account))
    if (left.length === userGroups.length) return {}
    // The account that was last in the list takes over.
    left.reverse()
    return left.length ? inUse(left, left[0]) : nobody
  },
  REMOVE_USERS: () => nobody,
})

/** The side of the app that a user belongs to. */
export function getRootNavigator(_accounts: unknown, userId?: Id | null, user?: UserRecord) {
  if (userId == null) return 'Login'
  const types = [user?.userType, user?.user_type]
  if (types.some(type => type === 'lv_schooladmin' || type === 'lv_staff' || type === 'lv_franchisee'))
    return 'Admin'
  return types.some(type => type === 'lv_student' || type === 'lv_parent') ? 'Parent' : 'Login'
}
