/*
 * Plays the payment of fees from start to receipt, for a parent, for an applicant and at the
 * office. The parts that recur are payByUpi, which goes through the payment page, and openFeesOf,
 * which finds a student in the office's list. The story of the daycare cuts the connection just
 * when the payment is reported, and shows that the app makes up for it later without a second
 * order.
 */
import type { Journey, Phone } from './phone'

/**
 * Starts on the choice of payment methods and ends with the press on Pay. What follows differs,
 * with a receipt in one story and a lost connection in another, so the caller checks it.
 */
async function payByUpi(phone: Phone) {
  await phone.tap('UPI')
  await phone.tap('Continue')
  await phone.sees('No money moves.')
  await phone.tap('Pay')
}

/**
 * Waits for the student's own page, so that the next step doesn't act on the list.
 */
async function openFeesOf(phone: Phone, student: string) {
  await phone.open({ as: 'admin', open: 'Fees' })
  await phone.type('Search student', student)
  await phone.tap(student)
  await phone.sees('Reciepts')
}

export const journeys: Record<string, Journey> = {
  'a parent pays part of the fees, and the office finds the payment': async phone => {
    await phone.open({ as: 'parent', open: 'Fees' })
    await phone.tap('View structure')
    await phone.sees('computer lab')
    await phone.tap('Back, Fee Structure')
    await phone.page.getByRole('button', { name: 'Pay now' }).first().click()
    await phone.type('Enter amount', '1234')
    await phone.tap('Pay Now')
    await payByUpi(phone)
    await phone.sees(/We have successfully received your payment/)
    await phone.tap('Ok')
    await phone.tap('Payment')
    await phone.sees('₹1234')
    await phone.tap('Download')
    await phone.sees('File Downloaded Successfully')

    await openFeesOf(phone, 'Aarav Sharma')
    await phone.sees(/^1234$/)
    // The office must find the sum twice, on the student's page as 1234 and in the report as Rs
    // 1234.
    await phone.open({ as: 'admin', open: 'ReportFee', with: { hasListAccessCollection: true } })
    await phone.sees('Rs 1234')
  },

  'a parent pays the daycare’s fees over a bad connection, and is never asked again': async phone => {
    // The browser reports a dropped request as an error, which is expected here and is allowed
    // before it happens.
    phone.allows(/Failed to load resource/)
    const on = 'post process-daycare-payment'
    await phone.open({ as: 'parent', open: 'DayCareMain' })
    await phone.sees('Total Extra Hours')
    await phone.tap('Billing')
    await phone.tap('Pay now')
    // Set only now, so that the screens before it load undisturbed. The fault names the one call
    // that reports the payment.
    await phone.school('faults', { on, as: 'drop' })
    await payByUpi(phone)
    await phone.sees(/The school has not recorded it yet/)
    await phone.tap('Ok')
    await phone.sees('Payment sent')
    // The money has been sent although the school doesn't know of it. A button to pay again would
    // invite a second payment.
    await phone.seesNo('Pay now')

    // The app repeats by itself what was lost: it must not get through before it is opened again.
    await phone.page.goto('about:blank')
    await phone.school('faults', { on, delay: 0 })
    // Opened without an account or a screen, the app has to remember the unreported payment by
    // itself.
    await phone.open()
    await phone.sees(/has been recorded by the school/)
    await phone.open({ as: 'parent', open: 'DayCareMain' })
    await phone.tap('Billing')
    await phone.seesNo(/Pay now|Payment sent/)
    // Counts over the whole story, including the repetition: the payment may be reported twice,
    // but ordered only once.
    const orders = await phone.requests('payment-order-store')
    if (orders.length !== 1) throw new Error(`${orders.length} orders were made.`)
  },

  'an applicant pays one of the fees and stands in the home': async phone => {
    await phone.open({ as: 'applicant' })
    await phone.open()
    await phone.tap('Next')
    await phone.tap('Installment 1')
    // An amount of 10 lies under the minimum of 5000 and must bring up the notice. 6000 passes
    // further down.
    await phone.type('Amount', '10')
    await phone.sees('Amount cannot be less than ₹5000')
    // Force skips Playwright's checks of whether the button can be clicked, and the delay holds it
    // down for a tenth of a second. The press must not open the payment methods.
    await phone.page.getByText('Pay Now').click({ force: true, delay: 100 })
    await phone.seesNo(/Amount cannot|Payment Method/)
    await phone.type('Amount', '6000')
    await phone.tap('Pay Now')
    await payByUpi(phone)
    await phone.sees('Payment successful!')
    await phone.tap('Continue')
    await phone.sees('Upcoming Events')
  },

  'the office clears a cheque for fees and mails its receipt': async phone => {
    await openFeesOf(phone, 'Ananya Mehta')
    await phone.tap('Clear')
    // The question about the cheque has to be gone before the receipt is mailed.
    await phone.seesNo('Cheque Status')
    await phone.page.getByLabel('Email receipt').first().click()
    await phone.sees('Email sent successfully')
  },
}
