/*
 * Plays one school day on a single phone that passes between four accounts, the teacher's twice.
 * The shifts run strictly one after another, because each leaves something in the school that a
 * later one looks for. The ride and the diary entry reach the parent's feed, the parent's gate
 * pass is accepted and marked out by the admin, and the parent's question is answered by the
 * teacher at the end. `noted` and `question` are shared so that writer and reader look for the
 * same words.
 */
import type { Journey, Phone } from './phone'

const noted = 'We built a bridge of blocks.'
const question = 'May he bring his own blocks?'

/**
 * Goes by the tab role, so that a button with the same word, such as Search, is not pressed
 * instead.
 */
const turnTo = (phone: Phone, tab: string) => phone.page.getByRole('tab', { name: tab }).click()

/** One phone goes from hand to hand: each signs in from the school's first page, and signs out again. */
async function as(username: string, phone: Phone, work: (phone: Phone) => Promise<void>) {
  await phone.school('account', { username, birthday: 0 })
  await phone.sees('About Us')
  await phone.tap('Profile')
  await phone.type('Enter username', username)
  await phone.type('Password', 'school')
  await phone.tap('Login')
  await work(phone)
  // The tabs must be in reach here, which is why each shift ends with its own Back or Close taps.
  await turnTo(phone, 'Profile')
  await phone.tap('Log Out', 'Yes')
}

async function bringTheChildren(phone: Phone) {
  await phone.tap('Bus Tracking', 'Lake View Road', 'Pickup', 'Start Journey', 'Ok')
  await phone.tap('Current stop: Lake View Colony', 'Scan')
  // The code on Aarav's card.
  await phone.type('Type the code', btoa('student-1091'))
  await phone.tap('Use')
  await phone.sees('Student picked up!')
  await phone.tap('OK', 'Drop All At School', 'Yes')
  await phone.sees('Absent')
  await phone.seesNo('still to be sent')
  await phone.tap('Back, Lake View Road', 'Back, Routes')
}

async function markAndWrite(phone: Phone) {
  await phone.tap(
    'Attendance',
    'Select Class',
    'III',
    'Select Section',
    'A',
    'Date Select Date',
    'Done',
    'Search',
  )
  await phone.sees('Not taken: 9')
  await phone.tap('Mark All Present', 'Select All Students', 'Update', 'Ok', 'Back, Attendance')

  await phone.tap('School Diary', 'Add')
  await phone.sees('Activity Options')
  await phone.tap('Activity', 'I am playing')
  await phone.type('Enter Message', noted)
  await phone.tap('Next', 'III', 'Section: A', 'Select All Students', 'POST')
  await phone.sees('The diary entry has been posted.')
  await phone.tap('OK', 'Back, School Diary')
}

async function readAskAndPay(phone: Phone) {
  // The home asks about next year at every visit.
  await phone.tap('Close')
  await turnTo(phone, 'Feed')
  // One trace of each earlier shift: the teacher's diary text and attendance, and the attendant's
  // bus ride.
  for (const text of [noted, 'Attendance: Present', 'got on the bus at Lake View Colony'])
    await phone.sees(text)

  await turnTo(phone, 'Search')
  await phone.tap('Teacher Comments', 'Add', 'Start a Conversation', 'Start')
  await phone.type('Enter Message', question)
  await phone.tap('Add')
  // Waits until the message form has left the page, so that the question found next is the posted
  // one and not the one being written.
  await phone.page.getByPlaceholder('Enter Message').waitFor({ state: 'detached' })
  await phone.sees(question)
  await phone.tap('Back, Teacher Comments')

  await phone.tap('Gate Pass', 'Add', 'Select accompined by', 'Other')
  await phone.type('Write Purpose here', 'His grandfather is visiting')
  // Without `exact`, every label that merely contains "name" would match too.
  await phone.page.getByLabel('Name', { exact: true }).fill('Mohan Sharma')
  await phone.type('Relatonship', 'Grandfather')
  await phone.tap('Generate Gate Pass', 'Ok')
  await phone.sees('GP-1824')
  await phone.tap('Back, Gate Pass')

  await turnTo(phone, 'Home')
  await phone.tap('Close')
  // Several fees may offer this button, and a click on more than one match would fail.
  await phone.page.getByRole('button', { name: 'Pay Now' }).first().click()
  await phone.tap('UPI', 'Continue', 'Pay')
  await phone.sees(/We have successfully received your payment/)
  await phone.tap('Ok')
  await phone.sees('Generate Consolidated Receipt')
  await phone.tap('Back, Fees', 'Close')
}

async function countAndLetGo(phone: Phone) {
  await turnTo(phone, 'Search')
  await phone.tap('Fees')
  await phone.type('Search student', 'Aarav Sharma')
  await phone.tap('Aarav Sharma')
  // Anchored at both ends, so that an amount like 17300.50 does not pass.
  await phone.sees(/^7300\.50$/)
  await phone.tap('Back, Aarav Sharma', 'Back, Fees')

  await phone.tap('Gate Pass', 'Pending', 'GP-1824')
  await phone.sees('Mohan Sharma')
  // Accepting moves the pass from Pending to Issued, so it is opened a second time there.
  await phone.tap('Accept', 'Ok', 'Issued', 'GP-1824', 'Mark out')
  await phone.sees('Marked Out Successfully')
  await phone.tap('Ok', 'Close', 'Back, Gate Pass')
}

async function answer(phone: Phone) {
  await turnTo(phone, 'Chat')
  await phone.tap(question)
  // The wait begins before Send is tapped, or a quick response could be missed. It is awaited
  // before leaving the chat, so the reply has arrived before signing out.
  const sent = phone.page.waitForResponse(/teacher-comment-reply/)
  await phone.type('Type here...', 'Of course.')
  await phone.tap('Send')
  await sent
  await phone.tap('Back, Aarav Sharma')
}

export const journeys: Record<string, Journey> = {
  'one school day, from the morning bus to the grandfather at the gate': async phone => {
    await phone.open()
    await phone.tap('English', 'Confirm')
    await as('attendant', phone, bringTheChildren)
    await as('teacher', phone, markAndWrite)
    await as('parent', phone, readAskAndPay)
    await as('admin', phone, countAndLetGo)
    await as('teacher', phone, answer)
  },
}
