import { useStore } from '@/store'
import { getRootNavigator } from '@/store/user'

/** A screen that both sides have takes its side from the account in use, not from the stack that shows it. */
export const useSide = () =>
  useStore(({ UserReducer: { userGroups, userId, userData } }) =>
    getRootNavigator(userGroups, userId, userData),
  )
