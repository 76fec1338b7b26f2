import type { ParentScreen } from '@/app/routes'
import { restart, showSplash } from '@/platform/app'
import { freshAccount } from '@/session/landing'
import { dial } from '@/shared/dial'
import { store } from '@/store'
import { sameId, type UserRecord } from '@/store/records'

export function restartApp() {
  showSplash()
  return restart()
}

export const contactAdmin = () => dial(store.getState().AppDataReducer.appData?.app_phone)

type Navigation = Pick<ParentScreen<'FeeSelection'>['navigation'], 'reset'>

/** The page replaces the stack: behind it the fee could be paid again. */
export function showPaid(navigation: Navigation, amount: string) {
  const date = new Date().toLocaleDateString('en-US', {
    weekday: 'long',
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  })
  navigation.reset({
    index: 0,
    routes: [{ name: 'PaymentSuccess', params: { paymentDetails: { amount, date } } }],
  })
}

/**
 * Asks the school how the admission stands, and gives the fresh record while its offer holds. An admitted child's app
 * starts anew, and a lapsed offer leads to the page that says so.
 */
export async function standingOffer(navigation: Navigation): Promise<UserRecord | undefined> {
  const user = await freshAccount()
  const isInUse = sameId(user.user_id, store.getState().UserReducer.userId)
  if (!isInUse || user.userType === 'lv_guest') return undefined
  if (user.status === 'Active') restartApp()
  else if (user.pre_admission_status !== 'active')
    navigation.reset({ index: 0, routes: [{ name: 'AdmissionRejected' }] })
  else return user
}
