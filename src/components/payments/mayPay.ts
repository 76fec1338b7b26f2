import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { store } from '@/store'
import type { Id } from '@/store/records'
import { covered, pause, soon } from './waiting'

/**
 * Instalments are paid in their order. The service answers with success when an earlier one is due, and that
 * answer is shown; a refusal, or no answer, lets the payment go on.
 */
export async function mayPay(student_fee_schedule_id: Id, year?: unknown) {
  const { student_id } = store.getState().UserReducer.userData
  const check = Services.feePaymentCheckPastInstallment({ student_fee_schedule_id, student_id, year })
  const earlier = await covered(soon(check)).catch(() => undefined)
  if (!earlier) return true
  await pause(500)
  alert(earlier.message ?? 'An earlier instalment is due first.')
  return false
}
