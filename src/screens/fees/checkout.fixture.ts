import { pass, press } from '@test/app'
import * as checkouts from '@/components/payments/checkouts'

/** Lets the gateway's checkout end with this result, and gives its calls. */
export const checkoutEnds = (result = 'payment_successfull') =>
  jest.spyOn(checkouts, 'openEasebuzz').mockResolvedValue({ result, payment_response: { txnid: 'T1' } })

/** Chooses a method and waits for all that follows: order, checkout, report. */
export async function payBy(method: string) {
  await press(method, 'Continue')
  await pass(2400)
}
