/*
 * Pays school fees under good and bad conditions and proves that a fee is ordered once and booked
 * once. Most journeys go to the checkout, disturb the confirmation that tells the school about the
 * payment, and then expect the app to report it later. A shared check restarts the app and
 * compares the logged orders and confirmations. Others look at what the parent is told or may do
 * while the outcome is unknown or the figures are old.
 */
import { pauseIn } from '../scripts/browser'
import type { Journey, Phone } from './phone'

/**
 * Used both to look up the logged requests and to set faults, so the two always mean the same
 * request.
 */
const confirmation = 'process-additonal-fee-payment'

/** Wants to pay the first fee that is due. */
async function choosePayment(phone: Phone) {
  await phone.page.getByRole('button', { name: 'Pay Now' }).first().click()
  await phone.tap('UPI')
  await phone.tap('Continue')
}

/**
 * Stops at the checkout with the order made but nothing paid, so a fault set afterwards meets only
 * the later steps.
 */
async function goToCheckout(phone: Phone) {
  await phone.open({ as: 'parent2' })
  await choosePayment(phone)
  await phone.sees('No money moves.')
}

/** The fee was ordered once and booked once, and is no longer due. */
async function isPaidOnce(phone: Phone, { refusals = 0 } = {}) {
  await phone.open()
  // Waits until the home screen is filled; the absent fee would otherwise prove nothing.
  await phone.sees('Upcoming Events')
  await phone.seesNo('Annual Day Costume')
  const orders = await phone.requests('payment-order-store')
  // A refusal is also answered with status 200, so the caller says how many to expect. With three
  // refusals and one booking, four answers minus three leave one. Dropped confirmations get no
  // such status and need not be counted.
  const answered = (await phone.requests(confirmation)).filter(({ status }) => status === 200)
  const booked = answered.length - refusals
  if (orders.length !== 1 || booked !== 1)
    throw new Error(`${orders.length} orders were made, and ${booked} payments booked.`)
}

export const journeys: Record<string, Journey> = {
  'a parent pays a fee and sees it paid': async phone => {
    await goToCheckout(phone)
    await phone.tap('Pay')
    await phone.sees(/We have successfully received your payment/)
    await phone.tap('Ok')
    await isPaidOnce(phone)
  },

  'a parent turns back from the methods by the arrow and by the phone’s key, and then pays': async phone => {
    await phone.open({ as: 'parent2' })
    // Kept as functions, so that neither turn happens before the loop has opened the payment
    // methods again.
    const turns = [() => phone.tap('Back, Payment Method'), () => phone.page.keyboard.press('Escape')]
    for (const turnBack of turns) {
      await phone.page.getByRole('button', { name: 'Pay Now' }).first().click()
      await phone.sees('Payment Method')
      await turnBack()
      // Also watches for the start of a JavaScript error, in case going back leaves the screen
      // without its data.
      await phone.seesNo(/Payment Method|Cannot read/)
    }
    await choosePayment(phone)
    await phone.tap('Pay')
    await phone.sees(/We have successfully received your payment/)
    await phone.tap('Ok')
    await isPaidOnce(phone)
  },

  'a parent who has paid an instalment can’t pay it again while the fees can’t be loaded anew':
    async phone => {
      phone.allows(/Failed to load resource/)
      await phone.open({ as: 'parent', open: 'Fees' })
      await phone.page.getByRole('button', { name: 'Pay now' }).first().click()
      await phone.tap('Pay Now', 'UPI', 'Continue')
      await phone.sees('No money moves.')
      await phone.tap('Pay')
      await phone.sees(/We have successfully received your payment/)
      // Set between paying and Ok, because closing the message makes the app load the fees anew.
      // The list from before the payment must not offer the instalment again.
      await phone.school('faults', { on: 'get student/fee', as: 'drop' })
      await phone.tap('Ok')
      await phone.sees('Retry')
      // Retry is already on the screen at this point, so the missing button is not just a slow
      // one.
      await phone.seesNo('Pay now')
      await phone.school('faults', { on: 'get student/fee', delay: 0 })
      await phone.tap('Retry')
      await phone.sees('Pay now')
    },

  'a payment whose confirmation is lost is recorded at the next start': async phone => {
    phone.allows(/Failed to load resource/)
    await goToCheckout(phone)
    // Loses every confirmation until the fault is replaced, so the app's own repeats can't get
    // through while the checkout is open.
    await phone.school('faults', { on: `post ${confirmation}`, as: 'drop' })
    await phone.tap('Pay')
    await phone.sees(/The school has not recorded it yet/)
    await phone.school('faults', { on: `post ${confirmation}`, delay: 0 })
    // The restart alone must send the confirmation again; nobody taps Pay a second time.
    await phone.open()
    await phone.sees(/₹1249.50 for Annual Day Costume has been recorded/)
    await phone.tap('Ok')
    await isPaidOnce(phone)
  },

  'a parent pays while the school is busy, and finds the fee booked after a restart': async phone => {
    await goToCheckout(phone)
    await phone.school('faults', {
      on: `post ${confirmation}`,
      as: 'refuse',
      message: 'Server is busy',
      times: 1,
    })
    await phone.tap('Pay')
    await phone.sees(/the school did not confirm it: Server is busy/)
    await phone.tap('Ok')
    await phone.open()
    await phone.sees(/₹1249.50 for Annual Day Costume has been recorded/)
    await phone.tap('Ok')
    await isPaidOnce(phone, { refusals: 1 })
  },

  'a parent is asked before signing out with an unrecorded payment, which is booked at the next sign-in':
    async phone => {
      // Goes only as far as the warning and signs nobody out. The caller decides there: Cancel
      // stays signed in the first time, and Logout leaves the second time.
      const logOut = async () => {
        await phone.tap('Log Out')
        await phone.tap('Yes')
        await phone.sees(/If you log out, the app can’t report it/)
      }
      await goToCheckout(phone)
      // All three refusals have to be used up before the new sign-in, whose attempt must succeed;
      // the check at the end counts on exactly three.
      await phone.school('faults', { on: `post ${confirmation}`, as: 'refuse', times: 3 })
      await phone.tap('Pay')
      await phone.sees(/the school did not confirm it/)
      await phone.tap('Ok')
      await phone.tap('Profile')
      await logOut()
      await phone.tap('Cancel')
      await logOut()
      await phone.tap('Logout')
      await phone.seesNo('Log Out')
      await phone.tap('Profile')
      await phone.type('Enter username', 'parent2')
      await phone.type('Password', 'school')
      await phone.tap('Login')
      await phone.sees(/₹1249.50 for Annual Day Costume has been recorded/)
      await phone.tap('Ok')
      await phone.seesNo('Annual Day Costume')
      await isPaidOnce(phone, { refusals: 3 })
    },

  'a parent whose app ended at the checkout is warned before paying again': async phone => {
    await goToCheckout(phone)
    // The app is restarted before the checkout has given any result, so it can't know whether
    // money was taken and has to say so.
    await phone.open()
    const warning = /If your bank has taken the money, please don’t pay again/
    await phone.sees(warning)
    await phone.tap('Ok')
    await choosePayment(phone)
    // The warning must come back when paying again, even though it has been dismissed once.
    await phone.sees(warning)
    await phone.tap('Pay again')
    await phone.sees('No money moves.')
  },

  'a parent whose bank has not decided is not told that the payment failed': async phone => {
    await goToCheckout(phone)
    await phone.tap('No answer')
    await phone.sees(/If your bank has taken the money, please don’t pay again/)
    await phone.tap('Ok')
    // Looked for after the message is closed, so a failure reported behind it would be found too.
    await phone.seesNo('Payment Failed')
  },

  'a fee that was paid elsewhere can’t be paid from the figures that the phone kept': async phone => {
    phone.allows(/Failed to load resource/)
    await phone.open({ as: 'parent2' })
    // The button must be there first, which shows that the figures kept by the phone include a fee
    // that can be paid.
    await phone.sees('Pay Now')
    // The request neither fails nor answers, so the screen after the restart rests on the kept
    // figures alone.
    await phone.school('faults', { on: 'get parent/dashboard', as: 'hang' })
    await phone.open()
    await phone.sees('Annual Day Costume')
    // The app doesn't come to rest while the school hangs.
    await pauseIn(phone.page, 1000)
    // Counting doesn't wait, so it tells what is on the screen after the pause: the fee may be
    // shown, but not the button to pay it.
    if (await phone.page.getByText('Pay Now').count()) throw new Error('The kept fee can be paid.')
  },
}
