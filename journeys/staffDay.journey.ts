/*
 * Takes staff through marking attendance, asking for leave and looking up fees. The leave form is
 * the thread: it is refused, given a photo, interrupted by a lost sign-in and given up, and what
 * was typed is checked against what the school received. Faults are set just before the step they
 * are meant for, so that opening the app and filling the form go undisturbed.
 */
import type { Journey, Phone } from './phone'

/** The text of the code that hangs in the sample school. */
const schoolCode = 'YWxwaGEtMQ=='
/**
 * Faults are named by method and path, requests by path alone, so slice(5) below cuts off "post ".
 */
const leave = 'post staff-absentee-form'

const reason = 'A wedding in the family'
/**
 * Expects the form to be open and leaves it filled but not sent, so each journey can arrange its
 * own trouble before the press on Submit Form.
 */
async function fillLeave(phone: Phone) {
  for (const date of ['Leave Start Date Select Date', 'Leave End Date Select Date']) {
    await phone.tap(date)
    await phone.tap('Done')
  }
  await phone.type('Enter your name', 'Priya Nair')
  await phone.type('Write reason here', reason)
}

export const journeys: Record<string, Journey> = {
  'a teacher marks the own attendance with the school’s code': async phone => {
    await phone.open({ as: 'teacher', open: 'MyAttendance' })
    await phone.tap('Mark In')
    // Any code other than the school's is refused, and the screen has to allow another try
    // afterwards.
    await phone.type('Type the code', 'c29tZXdoZXJl')
    await phone.tap('Use')
    await phone.sees('Invalid QR Code')
    await phone.tap('OK')

    await phone.tap('Mark In')
    await phone.type('Type the code', schoolCode)
    await phone.tap('Use')
    await phone.sees(/^Marked in at/)
    await phone.tap('OK')
  },

  'a leave request that is refused once loses nothing': async phone => {
    await phone.open({ as: 'teacher', open: 'MyAttendance' })
    await phone.tap('Add')
    // An empty form has to be stopped in the app; the count of requests below would show it if it
    // were sent.
    await phone.tap('Submit Form')
    await phone.sees('Required all fields !')
    await phone.tap('OK')

    await fillLeave(phone)
    // With times at 1 only the first request is refused, and the same press goes through the
    // second time.
    await phone.school('faults', { on: leave, as: 'refuse', times: 1 })
    await phone.tap('Submit Form')
    await phone.tap('OK')
    await phone.tap('Submit Form')
    await phone.sees('Overall Attendance')
    const sent = (await phone.requests(leave.slice(5))).map(({ params }) => params)
    // Exactly two requests: the refused one and its repeat, alike in every field. Three would mean
    // that the empty form went out as well.
    if (sent.length !== 2 || JSON.stringify(sent[0]) !== JSON.stringify(sent[1]))
      throw new Error(`The second request differs from the first: ${JSON.stringify(sent)}`)
  },

  'a photo from the camera goes with a leave request': async phone => {
    await phone.open({ as: 'teacher', open: 'MyAttendance' })
    await phone.tap('Add')
    await fillLeave(phone)
    await phone.tap('Add Attachment')
    await phone.pickFiles('Take a photo', 'assets/brands/sample.png')
    await phone.sees('sample.jpg')
    await phone.tap('Submit Form')
    await phone.sees('Overall Attendance')
    const [{ params }] = await phone.requests(leave.slice(5))
    if (!params.attachment) throw new Error(`The request has no attachment: ${JSON.stringify(params)}`)
  },

  'whoever has to sign in anew finds a form as it was': async phone => {
    await phone.open({ as: 'teacher', open: 'MyAttendance' })
    await phone.tap('Add')
    await fillLeave(phone)
    phone.allows(/401/)
    // Both the form and the question about the user get a 401, once each, after which the new
    // sign-in can succeed.
    for (const on of [leave, 'get get-user-data']) await phone.school('faults', { on, as: '401', times: 1 })
    await phone.tap('Submit Form')
    await phone.tap('OK')
    await phone.sees('Please sign in again.')
    await phone.tap('Ok')
    await phone.type('Enter username', 'teacher')
    await phone.type('Password', 'school')
    await phone.tap('Login')
    await phone.tap('Submit Form')
    await phone.sees('Overall Attendance')
    const sent = await phone.requests(leave.slice(5))
    // The last request counts, since the first was refused. If there is none at all, the
    // comparison fails too and reports an empty list.
    if (sent.at(-1)?.params.reason !== reason) throw new Error(`Not what was typed: ${JSON.stringify(sent)}`)
  },

  'whoever does not sign in anew does not get back either': async phone => {
    await phone.open({ as: 'teacher', open: 'MyAttendance' })
    await phone.tap('Add')
    await fillLeave(phone)
    phone.allows(/401/)
    // Without times the refusals go on, so there is no way back into the account except through
    // the login.
    for (const on of [leave, 'get get-user-data']) await phone.school('faults', { on, as: '401' })
    await phone.tap('Submit Form')
    await phone.tap('OK')
    await phone.tap('Ok')
    await phone.tap('Back, Login')
    await phone.sees('About Us')
  },

  'the office looks up what a class was to pay last year': async phone => {
    await phone.open({ as: 'admin', open: 'Fees' })
    // A locator is looked up anew at each use. At first only the field shows a year; once it is
    // open there are more, and nth(1) is the second on the page.
    const years = phone.page.getByText(/^20\d\d-20\d\d$/)
    await years.click()
    await years.nth(1).click()
    await phone.tap('Confirm')
    await phone.tap('Filter')
    await phone.tap('Select Class Select Class')
    await phone.tap('IV')
    await phone.tap('Apply Filters')
    await phone.sees('IV | A')
    await phone.seesNo('Nursery | A')
    // The table was asked for before the filter was set as well, so only the latest request tells
    // which year was chosen.
    const [asked] = (await phone.requests('student-fee-table-data')).slice(-1)
    // The year travels as an id in text form, not as the words on the screen.
    if (asked.params.year !== '1') throw new Error(`The year was not asked for: ${JSON.stringify(asked)}`)
  },
}
