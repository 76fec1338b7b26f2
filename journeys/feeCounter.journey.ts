/*
 * Plays the office's fee counter: cash for an instalment, a deleted payment, an extra fee for an
 * outing, and expenses with their report. For the instalment, the family's debt is read before and
 * after from the student's own screen, and the difference is held against what the counter took.
 * Sums are read off the screen and not written down here, so these stories don't depend on what
 * exactly is owed. collectFromAnanya and owedByAnanya each open the phone under their own account,
 * so they can follow each other in any order.
 */
import type { Locator } from 'playwright-core'
import type { Journey, Phone } from './phone'

/** The sum in a line of the screen, once there is one. */
const sumIn = async (line: Locator) =>
  Number((await line.filter({ hasText: /[1-9]/, visible: true }).innerText()).replace(/[^\d.]/g, ''))

/** Takes what is due of Ananya's overdue instalment and this much more, in cash, and tells the sum. */
async function collectFromAnanya(phone: Phone, advance: number) {
  await phone.open({ as: 'admin', open: 'Fees' })
  await phone.type('Search student', 'Ananya Mehta')
  await phone.tap('Ananya Mehta')
  await phone.sees('Reciepts')
  await phone.tap(
    'Add',
    'Select Receipt Date',
    'Done',
    'Select Schedule',
    'Installment 3',
    'Select Payment Mode',
    'Cash',
  )
  // The parent element holds both the label and the sum. sumIn waits for a digit from 1 to 9, so a
  // zero shown while loading isn't taken, and then keeps only digits and points: "₹4,500.00"
  // becomes 4500.
  const due = await sumIn(phone.page.getByText('Amount due', { exact: true }).locator('..'))
  // With 4500 due and an advance of 2000 this gives "6500.00". It stays a text, so that the caller
  // can look for the same words on the receipt.
  const amount = (due + advance).toFixed(2)
  await phone.type('Enter Amount', amount)
  // An advance of 0 is not looked for. Otherwise the sum must stand alone in its line, as "₹2000".
  if (advance) await phone.sees(new RegExp(`^₹${advance}$`))
  await phone.tap('Collect')
  await phone.sees('AS-1001')
  return amount
}

/**
 * Leaves the phone on the student's fees, where the first story goes on to the payments. Something
 * must still be pending, because sumIn waits in vain for a sum of zero.
 */
async function owedByAnanya(phone: Phone) {
  await phone.open({ as: 'student', open: 'Fees' })
  await phone.sees('View structure')
  return sumIn(phone.page.getByLabel(/^Pending\s:/))
}

export const journeys: Record<string, Journey> = {
  'the counter takes an overdue instalment and an advance, and the family has the receipt': async phone => {
    const before = await owedByAnanya(phone)
    const amount = await collectFromAnanya(phone, 2000)
    // The check below allows less than one rupee. If 30000 were owed and 6500.50 paid, the exact
    // rest of 23499.50 might be shown as 23499 or as 23500, and both would pass.
    const after = await owedByAnanya(phone)
    // The chart leaves the paise out.
    if (Math.abs(before - Number(amount) - after) >= 1)
      throw new Error(`Of ${before}, ${after} are left after ${amount}.`)
    await phone.tap('Payment')
    await phone.sees(`₹${amount}`)
  },

  'the counter deletes a payment of the wrong child, and it is owed again': async phone => {
    const before = await owedByAnanya(phone)
    // Without an advance, exactly the due sum of the instalment is booked.
    await collectFromAnanya(phone, 0)
    await phone.open({ as: 'admin', open: 'DeleteFee' })
    await phone.hold(phone.page.getByText('Ananya Mehta').filter({ visible: true }).first())
    await phone.tap('More options', 'Delete', 'Yes')
    await phone.type('Enter Reason...', 'Booked for the wrong child')
    // A tap beside the card closes it, and the reason waits for the next try.
    await phone.page.mouse.click(20, 100)
    await phone.sees('Modal has been closed.')
    await phone.tap('OK', 'More options', 'Delete', 'Yes', 'Submit')
    await phone.seesNo('Enter Reason')
    // Both sums come from the same chart and are cut in the same way, so here they must be equal
    // to the rupee.
    const after = await owedByAnanya(phone)
    if (after !== before) throw new Error(`${after} are owed in place of ${before}.`)
  },

  'the counter bills an outing, lowers it for one child and hands out the receipt': async phone => {
    await phone.open({ as: 'admin', open: 'ListAdditionalFees' })
    await phone.tap('Add', 'Add Category')
    await phone.sees('Summer Camp')
    await phone.tap('Add')
    // The category has to exist before the fee, whose form offers it for choice.
    await phone.type('Enter Category Name', 'Outings')
    await phone.tap('Add', 'Ok', 'Back, Categories', 'Add', 'Add Fees')
    await phone.sees('Science Museum Trip')
    await phone.tap('Add')
    await phone.type('Fees Name', 'Zoo Outing')
    await phone.type('Enter Amount', '800')
    await phone.tap(
      'Select Category',
      'Outings',
      'Select Date',
      'Done',
      'One Time',
      'No',
      'Save',
      'Ok',
      'Zoo Outing',
    )
    await phone.sees("Student's Data")
    await phone.tap('Add', 'Select Fee Name')
    // The fee's name also stands on the screen behind, so the search is kept to the dialog.
    await phone.page.getByRole('dialog').getByText('Zoo Outing').click()
    const boxes = phone.page.getByRole('checkbox')
    // The name is read from the first box and not written down, so the story works with whichever
    // child comes first. That child is the one whose amount is lowered.
    const child = `${await boxes.first().getAttribute('aria-label')}`
    // Three children are billed 800 each. Only the first is changed to 555, and that sum leads to
    // the right bill at the counter afterwards.
    for (const place of [0, 1, 2]) await boxes.nth(place).click()
    await phone.tap('Allocate')
    await phone.page.getByLabel(`Amount of ${child}`, { exact: true }).fill('555')
    await phone.tap(`${child}: Save amount`)
    await phone.sees('Saved successfully!')

    await phone.open({ as: 'admin', open: 'ListAdditionalFees' })
    await phone.page.getByText(child).first().click()
    await phone.tap(
      'Amount: 555',
      'Select Payment Mode',
      'Cash',
      'Select Receipt Date',
      'Done',
      'Collect',
      'Ok',
    )
    // The same fee must now be marked as collected before its receipt is opened.
    await phone.page.getByRole('button', { name: /Zoo Outing.*Collected/ }).click()
    await phone.sees('AS-1001')
    // The wait begins before the tap, and the answer must be a success: a refused file would also
    // be a response.
    const file = phone.page.waitForResponse(/files\/receipt/)
    await phone.tap('Download')
    if (!(await file).ok()) throw new Error('The receipt has not come.')
  },

  'the counter enters expenses and reads what one type has cost': async phone => {
    await phone.open({ as: 'admin', open: 'ListExManager' })
    // Two types are entered so that the report has something to leave out.
    for (const [name, type, amount] of [
      ['Registers', 'Stationery', '640'],
      ['Tanker', 'Water', '1900'],
    ]) {
      await phone.tap('Add', 'Add Expense')
      await phone.type('Expense Name', name)
      await phone.type('Enter Amount', amount)
      await phone.tap(
        'Select Category',
        type,
        'Select Payment Type',
        'Online',
        'Select Payment Date',
        'Done',
        'Save',
        'Ok',
      )
      await phone.sees(`₹${amount}`)
    }
    await phone.tap('Add', 'Report', 'Filter', 'Select Category')
    // The choice of categories lies above the filter, which is a dialog as well, so the last one
    // is meant.
    await phone.page.getByRole('dialog').last().getByText('Stationery').click()
    await phone.tap('Select Start Date', 'Done', 'Select End Date', 'Done', 'Apply Filters')
    await phone.sees('₹640')
    // The tanker was booked under Water. If it still appears, the filter has not been applied.
    await phone.seesNo(/Tanker|Chart paper/)
  },
}
