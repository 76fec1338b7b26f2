import * as secureStorage from '@/platform/secureStorage'
import { store } from '.'
import { follow } from './follow'
import { type Account, sameId } from './records'
import { AccountKeys, removeDataFromStorage, StorageKeys } from './storageKeys'

/** Another account is in use, or none: what the last one chose or signed in to is not for it. */
const forgetChoices = () =>
  Promise.all([
    ...[StorageKeys.FEES_YEAR, StorageKeys.SUBJECTS, StorageKeys.EXAM_TYPES].map(removeDataFromStorage),
    secureStorage.remove('refreshToken'),
  ])

/** The account has left the phone. */
const forget = ({ userData }: Account) =>
  Promise.all([
    ...Object.values(AccountKeys).map(keyOf => removeDataFromStorage(keyOf(userData.user_id))),
    // The home of the account that takes over sets its own reminders.
    import('@/platform/localNotifications').then(reminders => reminders.cancelAll()),
  ])

/** Clears away what an account has on the phone outside the store, by whichever road it goes. */
export function followLeftovers() {
  follow(state => String(state.UserReducer.userId), forgetChoices)

  let known = store.getState().UserReducer.userGroups
  follow(
    state => state.UserReducer.userGroups,
    accounts => {
      const gone = known.filter(
        ({ userData }) => !accounts.some(account => sameId(account.userData.user_id, userData.user_id)),
      )
      known = accounts
      return Promise.all(gone.map(forget))
    },
  )
}
