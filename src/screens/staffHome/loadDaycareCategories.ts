/*
 * Fetches the daycare's categories into the store. The sender is taken before the wait, and a
 * failure is only logged, so callers need not catch anything.
 */
import { failureText, Services } from '@/services'
import { senderOfAccount } from '@/store'
import type { Choice } from '@/store/records'

/** The daycare's categories, which its forms offer. */
export async function loadDaycareCategories() {
  const send = senderOfAccount()
  try {
    const { data } = await Services.daycareDropdownCategoryAdmin<Choice[]>()
    send({ type: 'SET_DAYCARE_CATS', payload: data })
  } catch (reason) {
    console.log('The daycare’s categories could not be loaded:', failureText(reason))
  }
}
