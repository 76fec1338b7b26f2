/*
 * Runs the office's enquiries, events and holidays, and checks that a teacher with limited rights
 * can read but not change them. The helpers open a row's menu, set a date and tick entries, and
 * the latter two wait for their sheet to close before the next step. Dates are reckoned from the
 * day of the run, so the journeys don't age. What is created early in a journey is edited or
 * dropped later under the same name.
 */
import { staffRights } from '../sample/school/rights'
import { dayText } from '../sample/school/time'
import type { Journey, Phone } from './phone'

/**
 * A long press marks the row, and only then is the entry taken from the menu of options. The row
 * is found by its text, so this has to be distinct on the screen.
 */
async function choose(phone: Phone, row: string, entry: string) {
  await phone.hold(row)
  await phone.tap('More options', entry)
}

/**
 * Opens a date field and fills the browser's own input. A plain text is tapped; a pattern is
 * matched against labels, for fields whose label also holds a changing value.
 */
async function pick(phone: Phone, field: string | RegExp, value: string) {
  await (typeof field === 'string' ? phone.tap(field) : phone.page.getByLabel(field).click())
  // The type is matched by its beginning, which covers both date and datetime-local. The value
  // must suit the one in use: "2023-04-02" for the first, with "T11:30" added for the second.
  await phone.page.locator('input[type^=date]').fill(value)
  await phone.tap('Done')
  // Without this wait, a second date set right afterwards could land in the input that is just
  // closing.
  await phone.page.locator('input[type^=date]').waitFor({ state: 'detached' })
}

/**
 * Ticks entries of a field that is still empty, as the label ends in Select only then. It returns
 * once Done has gone, so the next field isn't tapped behind an open sheet.
 */
async function tick(phone: Phone, field: string, ...entries: string[]) {
  await phone.tap(`${field} Select`, ...entries, 'Done')
  await phone.page.getByText('Done', { exact: true }).waitFor({ state: 'detached' })
}

/**
 * Read once when the module loads, so the dates of a run all refer to the same day.
 */
const today = new Date()
/**
 * Gives a day as text, counted in months from now. Date carries overflow along: month 12 becomes
 * January of the next year, and day 35 of April becomes 5 May. The division turns milliseconds
 * into the seconds that dayText is given.
 */
const dayOf = (months: number, date: number) =>
  dayText(new Date(today.getFullYear(), today.getMonth() + months, date).getTime() / 1000)
/**
 * On 28 April, seven days ahead is day 35 of that month, which dayOf turns into 5 May.
 */
const inDays = (days: number) => dayOf(0, today.getDate() + days)

export const journeys: Record<string, Journey> = {
  'the office completes a guest’s enquiry, follows it up and drops it for a new reason': async phone => {
    await phone.open({ as: 'guest' })
    await phone.tap('Enquiry', 'Select State', 'Maharashtra', 'Select City', 'Pune', 'Select Branch')
    await phone.tap('Alpha School, Koregaon Park (main school)', 'Select For', 'Daycare')
    await phone.page.keyboard.press('Escape')
    await phone.type('Enter Student Name', 'Kabir Rao')
    await phone.type('Enter Mobile Number', '9822011223')
    await pick(phone, 'Select Date of Birth', '2023-04-02')
    await phone.tap('Send Enquiry')
    const code = await phone.page.getByLabel('Code to type').innerText()
    await phone.type('Enter captcha code', code.replace(/\s/g, ''))
    await phone.tap('Verify Captcha', 'Ok')

    await phone.open({ as: 'admin', open: 'Enquiry' })
    await choose(phone, 'Kabir Rao', 'Edit')
    await phone.type('Enter Father’s Name', 'Anil Rao')
    await phone.type('Enter Father’s Mobile', '9822011223')
    // Narrowing the list to today keeps the new enquiry and must hide the older one of Mira Sen.
    await phone.tap('Save', 'Ok', 'Today')
    await phone.seesNo('Mira Sen')
    await phone.tap('Lead status Cold', 'Warm')
    await choose(phone, 'Kabir Rao', 'Update Followup')
    await pick(phone, 'Select date', `${inDays(7)}T11:30`)
    await phone.type('Comment', 'Call about the visit')
    await phone.tap('Save', 'Ok')
    // The figure includes the follow-ups that the sample school already has, so it changes if that
    // data does; the same goes for the dropped enquiries below.
    await phone.sees('Follow Up : 8')
    await phone.tap('Kabir Rao')
    for (const text of ['Anil Rao', 'Daycare', '11:30 AM', 'Comment : Call about the visit'])
      await phone.sees(text)

    await phone.open({ as: 'admin', open: 'Enquiry' })
    await phone.tap('Drop Reasons', 'Add')
    await phone.type('Enter Reason', 'Moving abroad')
    await phone.tap('Save')
    await phone.sees('Fees too high')
    // The reasons are kept in a tab of their own, so the way leads back to the enquiries before
    // one is dropped.
    await phone.tap('Enquiry')
    await choose(phone, 'Kabir Rao', 'Drop Enquiry')
    await phone.tap('Select Drop Reason', 'Moving abroad', 'Save', 'Ok')
    await phone.sees('Dropped : 5')
  },

  'the office publishes an event of three days in a new category, and corrects its title': async phone => {
    await phone.open({ as: 'admin', open: 'Events' })
    await phone.tap('Category', 'Add')
    await phone.type('Enter Category', 'Outings')
    await phone.tap('Save')
    await phone.tap('View Event', 'Add')
    // The misspelt title is intended: it is what the edit below corrects.
    await phone.type('Enter Event Title', 'Farm Vsit')
    await tick(phone, 'Class', 'LKG', 'UKG')
    await tick(phone, 'Section', 'Select All')
    await phone.tap('Select Category', 'Outings')
    // The 10th to the 12th are three days, counting both ends. They lie in the next month whatever
    // today's date is, so the filter for next month finds the event.
    await pick(phone, 'Select Start Date', dayOf(1, 10))
    await pick(phone, 'Select End Date', dayOf(1, 12))
    // Hour and minutes are chosen apart, and 03:00 with 00:05 has to come out as 3:05 AM.
    await phone.tap('Select Hours', '03:00', 'Select Minutes', '00:05')
    await pick(phone, 'Select Reminder Date', `${dayOf(1, 9)}T18:00`)
    await phone.tap('Save', 'Next month')
    await choose(phone, 'Farm Vsit', 'Edit')
    await phone.type('Enter Event Title', 'Farm Visit')
    await phone.tap('Update', 'Farm Visit')
    await phone.sees('3:05 AM')
    const [[added], [updated]] = await Promise.all(
      ['event-store', 'event-update'].map(path => phone.requests(path)),
    )
    // Only the title was changed, so these fields must be sent back exactly as they were first
    // stored; a form that fills one of them in wrongly would be caught here.
    for (const field of ['class_id', 'section_id', 'start_date', 'end_date', 'time_hour', 'reminder_date'])
      if (added.params[field] !== updated.params[field]) throw new Error(`The edit has changed ${field}.`)
  },

  'the office enters a holiday for school and daycare, and moves its last day': async phone => {
    await phone.open({ as: 'admin', open: 'HolidayCalender' })
    await phone.tap('Add')
    // Add is also the button that has just opened this menu, so the entry is looked up by its
    // role.
    await phone.page.getByRole('menuitem', { name: 'Add' }).click()
    await phone.type('Enter Holiday Title', 'Harvest Break')
    await pick(phone, 'Start Date', dayOf(0, 20))
    await pick(phone, 'End Date', dayOf(0, 21))
    await tick(phone, 'Users', 'Staff', 'Student')
    await tick(phone, 'For', 'School', 'Daycare')
    await tick(phone, 'Classes', 'LKG')
    await tick(phone, 'Category', 'Full Day Care')
    await phone.tap('Save', 'Ok')
    await choose(phone, 'Harvest Break', 'Edit')
    // The field is filled by now, so only the beginning of its label is matched and the date after
    // it is left open.
    await pick(phone, /^Holiday End Date/, dayOf(0, 23))
    await phone.tap('Save', 'Add', 'View')
    await phone.sees('View Holiday')
    await phone.scrollTo('Harvest Break')
    // Days and months run together in the entry's text, as in "20May23MayHarvest Break", and the
    // 23 shows that the last day has moved.
    await phone.sees(/^20\w+23\w+Harvest Break/)
  },

  'the office’s birthdays and events are open to a teacher who may only read, and stay as they are':
    async phone => {
      const modules = ['2', '14', '21']
      // The rights have to be set before the teacher signs in, since the app opens with them.
      await phone.school('account', { username: 'teacher', ...staffRights(modules, modules) })
      await phone.open({ as: 'teacher', open: 'BirthdayReminder' })
      await phone.tap('Father', 'Filter')
      await pick(phone, 'Start Date', inDays(0))
      // Today and the six days after it make a span of one week.
      await pick(phone, 'End Date', inDays(6))
      await phone.tap('Apply Filters')
      await phone.sees('Rohit Sharma')

      await phone.open({ as: 'teacher', open: 'Events' })
      await choose(phone, 'Art Week', 'Delete')
      // The entry can still be chosen from the menu; it is the attempt that must be refused.
      await phone.sees("Sorry! You don't have the permission to delete.")
      await phone.open({ as: 'teacher', open: 'HolidayCalender' })
      await phone.tap('Add')
      await phone.sees("Sorry! You don't have the permission to add.")
    },
}
