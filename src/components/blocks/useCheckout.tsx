import { useCallback, useEffect } from 'react'
import { useLatest } from '@/components/base/useLatest'
import { chooseMethod } from '@/components/payments/chooseMethod'
import type { Choice, Gateway, Payment } from '@/components/payments/payment'
import { alone, type Failure, payOnline } from '@/components/payments/payOnline'
import { onBooked, reloadScreens, settle } from '@/components/payments/unsettled'
import { covered, pause, soon } from '@/components/payments/waiting'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { useRecord } from './useRecord'

interface Options<Item> {
  /** The module whose payment methods are offered. */
  module?: string
  /** The methods, for a screen that has them already. */
  gateways?: Gateway[]
  payment(item: Item, choice: Choice): Payment
  /** The service has booked the payment. */
  paid(item: Item): void
  failed?(failure: Failure, item: Item): void
  /** Takes the order without a payment when the payer chooses cash on delivery. */
  cash?(item: Item): unknown
  /** Fees were paid elsewhere, or had been waiting to be booked and are now. */
  reload?(): void
}

export interface Checkout<Item> {
  /** Lets the payer choose a method and pay; ends when all has been said about it. */
  pay(item: Item): Promise<void>
  gateways: Gateway[]
}

const none: Gateway[] = []
const listOf = (module_id?: string) => Services.paymentGatewayList<Gateway[]>({ module_id })

/**
 * Pays online: method, order, checkout, report. The screen says what is paid and what follows; a payment that the
 * service has not booked yet is kept, reported again and explained here.
 */
export function useCheckout<Item>(options: Options<Item>): Checkout<Item> {
  const latest = useLatest(options)
  const offered = useRecord(() => listOf(options.module), { skip: Boolean(options.gateways) })
  const gateways = options.gateways ?? offered.data ?? none

  const reload = useCallback(() => latest.current.reload?.(), [latest])
  useEffect(() => {
    settle()
    return onBooked(reload)
  }, [reload])

  const pay = useCallback(
    (item: Item) =>
      alone(async () => {
        const { module, payment, paid, failed = sayFailed, cash } = latest.current
        const choice = await choose(gateways, module)
        if (!choice) return
        if (choice.method === 'cod' && cash) return cash(item)
        const outcome = await payOnline(payment(item, choice), choice)
        if (outcome.end === 'unsettled') return
        // The loader has to be gone before anything is said.
        await pause(outcome.end === 'paid' ? 800 : 500)
        if (outcome.end === 'paid') {
          reloadScreens(reload)
          paid(item)
        } else if (outcome.end === 'failed') failed(outcome.failure, item)
        else alert(outcome.message)
      }),
    [gateways, latest, reload],
  )
  return { pay, gateways }
}

/** A list that could not be loaded with the screen is asked for again. */
async function choose(known: Gateway[], module?: string) {
  try {
    const gateways = known.length ? known : (await covered(soon(listOf(module)))).data
    return await chooseMethod(gateways)
  } catch (reason) {
    alert(failureText(reason))
  }
}

export function sayFailed({ isCancelled, description }: Failure) {
  const ok = [{ text: 'Ok' }]
  if (isCancelled) alert('cancelled', 'Payment cancelled by you.', ok)
  else alert('Payment Failed', description, ok)
}
