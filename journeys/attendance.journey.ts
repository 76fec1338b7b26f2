import { Register } from '../sample/school/attendance'
import { openHolidays } from '../sample/school/calendar'
import { day, dayText } from '../sample/school/time'
import type { Journey, Phone } from './phone'

/** The last day before today on which the school was open. */
function lastSchoolDay() {
  const register = new Register(openHolidays())
  let offset = -1
  while (/holiday/i.test(register.of(0, day(offset)))) offset -= 1
  return day(offset)
}

async function pick(phone: Phone, field: string | RegExp, kind: 'Date' | 'Time', text: string) {
  await phone.page.getByLabel(field).filter({ visible: true }).first().click()
  await phone.page.getByLabel(kind, { exact: true }).fill(text)
  await phone.tap('Done')
}

async function edit(phone: Phone, row: string) {
  await phone.hold(row)
  await phone.tap('More options', 'Edit')
}

export const journeys: Record<string, Journey> = {
  'a teacher marks a section of 60, corrects an arrival, and finds the day in the report': async phone => {
    const marked = new Date(lastSchoolDay() * 1000)
    await phone.open({ as: 'teacher', open: 'Attendance' })
    await phone.tap('Select Class', 'III', 'Select Section', 'C')
    await pick(phone, 'Date Select Date', 'Date', dayText(lastSchoolDay()))
    await phone.tap('Search', 'Mark All Present', 'Select All Students')
    await phone.sees('Present: 60')
    await pick(phone, /: In Time/, 'Time', '07:45')
    const absent = phone.page.getByRole('radio', { name: /: Absent$/ }).nth(1)
    const [name] = `${await absent.getAttribute('aria-label')}`.split(':')
    await absent.click()
    await phone.tap('Update', 'Ok', 'Search')
    await phone.sees('Present: 59')
    await phone.sees('7:45 AM')

    await phone.tap('Back, Search Again', 'Add', 'Report', name)
    // In the first days of April the marked day belongs to the year before.
    if (marked.getMonth() === 2 && new Date().getMonth() === 3) return
    await phone.page.getByLabel(`${marked.getDate()}: Absent`, { exact: true }).waitFor()
  },

  'a second tap answers no message and marks nobody, and the next one counts': async phone => {
    await phone.page.clock.install()
    await phone.open({ as: 'teacher', open: 'Attendance' })
    await phone.tap('Select Class', 'III', 'Select Section', 'A')
    await pick(phone, 'Date Select Date', 'Date', dayText(lastSchoolDay()))
    await phone.tap('Search', 'Mark All Present')
    await phone.sees('Absent: 0')
    await phone.page.clock.pauseAt(Date.now() + 60_000)
    await phone.tap('Update')
    await phone.tapAtOnce('OK')
    await phone.page.clock.fastForward(250)
    await phone.tap('OK')
    await phone.tapAtOnce('Mark All Absent')
    await phone.sees('Absent: 0')
    await phone.page.clock.fastForward(250)
    await phone.tap('Mark All Absent')
    await phone.sees('Present: 0')
    await phone.tap('Update')
    await phone.page.getByRole('alertdialog').press('Enter')
    await phone.seesNo('Please select atleast one student!')
  },

  'the office adds a weekly holiday and an hour rule, and edits both': async phone => {
    await phone.open({ as: 'admin', open: 'Attendance' })
    await phone.tap('Settings')
    await phone.sees('Saturday')
    await phone.tap('Add', 'Weekly Holiday', 'Monday', 'For', 'Staff', 'Save')
    await phone.seesNo('Add Holiday')
    await edit(phone, 'Monday')
    await phone.tap('Weekly Holiday', 'Tuesday', 'Save')
    await phone.seesNo('Edit Holiday')
    await phone.sees('Monday, Tuesday')

    await phone.tap(
      'Hour Setting',
      'Add',
      'Select Day Type',
      'Half Day',
      'Select Operator',
      '> ( Greater Than )',
    )
    await phone.tap('Select Join', '&& ( AND )', 'Select Second Operator', '< ( Less Than )')
    await phone.page.getByPlaceholder('Enter Value').first().fill('1')
    await phone.type('Enter Value', '4')
    await phone.tap('Save')
    await edit(phone, 'Hours > 1 and hours < 4')
    await phone.type('Enter Value', '6')
    await phone.tap('Save')
    await phone.sees('Hours > 1 and hours < 6')
  },

  'the office marks the staff for the last school day, and scans a card': async phone => {
    await phone.school('attendance', { staff_mark_attendance: 'no' })
    await phone.open({ as: 'admin', open: 'Attendance' })
    await phone.tap('Staff', 'Mark In')
    await phone.type('Type the code', btoa('staff-102-1'))
    await phone.tap('Use')
    await phone.sees(/^Marked in at/)
    await phone.tap('OK', 'Add', 'Manual Attendance')
    await phone.sees('Select All Staff')
    await pick(phone, /^Select Date \d/, 'Date', dayText(lastSchoolDay()))
    await phone.tap('Mark All Present', 'Kavita Joshi: Absent', 'Select All Staff', 'Update Attendace')
    await phone.sees('Attendace updated sucessfully !')
    const [{ params }] = await phone.requests('staff-attendance-store')
    if (params.date !== String(lastSchoolDay())) throw new Error(`The marks went to the day ${params.date}.`)
  },

  'the office gives a child a new card': async phone => {
    await phone.open({ as: 'admin', open: 'Attendance' })
    await phone.tap('Add', 'RFID', 'Filter')
    await phone.type('Enter Student Name', 'Aarav Sharma')
    await phone.tap('Search')
    await phone.sees('Aarav Sharma')
    await phone.tap('Assign card number')
    await phone.type('Enter Card Number', '5550123')
    await phone.tap('Device Type', 'Main gate', 'Save')
    await phone.sees('Card number assigned successfully')
    await phone.sees('5550123')
  },
}
