/*
 * Plays the office at its records: children, staff, leave, sections and designations. A journey
 * drives the one phone it is given, mostly by tapping words on the screen, and fails at the first
 * thing that doesn't turn up. What it saves it looks up again afterwards, in a list or on a screen
 * opened anew, so that a form which merely closes isn't enough. Steps build on the ones before
 * them, so their order matters. Both runners start a school for each journey, so nothing saved
 * here meets another one.
 */
import { readFileSync } from 'node:fs'
import type { Journey, Phone } from './phone'

/**
 * Either the path of a file on disk or a file made up in memory; the file chooser takes both.
 */
type File = string | { name: string; mimeType: string; buffer: Buffer }

/**
 * The button only brings up the choice of where a file comes from. The chooser opens with the
 * second press, and pickFiles listens for it before it presses.
 */
async function attach(phone: Phone, button: string, file: File) {
  await phone.tap(button)
  await phone.pickFiles('Choose file', file)
}

/**
 * Holding the row marks it, and the menu then acts on what is marked. Without the hold, Edit would
 * have no row to work on.
 */
async function edit(phone: Phone, row: string) {
  await phone.hold(row)
  await phone.tap('More options', 'Edit')
}

export const journeys: Record<string, Journey> = {
  'the office admits a child with a photo and a document, and corrects the phone number': async phone => {
    await phone.open({ as: 'admin', open: 'StudentInfo' })
    await phone.tap('Add', 'Add Student')
    await attach(phone, 'Change picture', 'assets/brands/sample.png')
    // A blob: address belongs to a picture the browser holds itself, so the chosen file has
    // arrived in the form by now. It needs to be in the page, not in view.
    await phone.page.locator('img[src^="blob:"]').first().waitFor({ state: 'attached' })
    await phone.type('Enter First Name', 'Mihika')
    await phone.type('Enter Last Name', 'Ranade')
    await phone.type('Enter Phone', '9822000001')
    await phone.type('Enter Email', 'ranade@example.in')
    await phone.tap('Select Birthday', 'Done', 'School', 'Select Academic Year')
    // The years on offer change with the calendar, so a pattern finds them, such as 2031-2032, and
    // the last one is taken.
    await phone.page
      .getByText(/^20\d\d-20\d\d$/)
      .last()
      .click()
    await phone.tap('Select Class', 'LKG', 'Select Section', 'B')
    await attach(phone, 'Attach Allergy card', {
      name: 'card.pdf',
      mimeType: 'application/pdf',
      buffer: Buffer.from('%PDF-1.4'),
    })
    // Saving waits until the attached card can be removed again, which shows that the form has it.
    await phone.sees('Remove')
    await phone.tap('Save', 'Ok')

    await phone.type('Search Student...', 'Mihika')
    await edit(phone, 'Mihika Ranade')
    await phone.type('Enter Phone', '9822000002')
    await phone.tap('Save', 'Ok')
    await phone.type('Search Student...', 'Mihika')
    await phone.tap('Mihika Ranade')
    await phone.sees('9822000002')
    await phone.sees('Allergy card')
    // The picture now has an address under the uploads, no longer a blob: one, so it was sent and
    // stored and isn't just the preview from the form.
    await phone.page.locator('img[src*="/files/upload/"]').last().waitFor({ state: 'attached' })
  },

  'the office adds a teacher, imports two more and sets one inactive': async phone => {
    await phone.open({ as: 'admin', open: 'StaffInfo' })
    await phone.tap('Add', 'Add Staff')
    await phone.type('Enter First Name', 'Uma Sathe')
    await phone.type('Enter Phone', '9822000003')
    await phone.type('Enter Email', 'uma@example.in')
    await phone.tap('Enter Birthday', 'Done', 'Select Designation', 'Teacher')
    await phone.type('Enter Qualification', 'B.Ed.')
    await phone.tap('Save')
    await phone.sees('Staff Info')
    // The form has to be gone before the next press on Add, which takes the last visible match.
    await phone.seesNo('Add Staff')

    await phone.tap('Add', 'Add Staff', 'Import')
    // The wait begins before the press and is awaited after it; a download that started earlier
    // than the wait would be missed.
    const download = phone.page.waitForEvent('download')
    await phone.tap('Download Template')
    const template = readFileSync(await (await download).path(), 'utf8')
    await phone.tap('OK', 'Select Designation', 'Teacher')
    // The rows go below the template's own heading. The second column stays empty, and
    // "Veda,,Sathe" has to show up as "Veda Sathe" in the list.
    const buffer = Buffer.from(`${template}\nVeda,,Sathe,9822000004\nYash,,Sathe,9822000005`)
    await attach(phone, 'Attach CSV File', { name: 'staff.csv', mimeType: 'text/csv', buffer })
    await phone.sees('staff.csv')
    await phone.tap('Import')

    await phone.type('Search Staff...', 'Sathe')
    for (const name of ['Uma Sathe', 'Veda Sathe', 'Yash Sathe']) await phone.sees(name)
    // Words are matched whole here, so this can't hit "Inactive"; of several matches the last
    // visible one is pressed.
    await phone.tap('Active')
    await phone.sees('Inactive')
  },

  'the office accepts a teacher’s new phone number and her leave': async phone => {
    await phone.open({ as: 'teacher', open: 'StaffUpdateProfile' })
    await phone.type('Enter Mobile', '9822000006')
    await phone.tap('Update', 'Ok')
    await phone.open({ as: 'teacher', open: 'AbsenteeStaffList' })
    await phone.tap('Add', 'Leave Start Date Select Date', 'Done', 'Leave End Date Select Date', 'Done')
    await phone.type('Enter your name', 'Mrs Joshi')
    await phone.type('Write reason here', 'A course in Mumbai')
    await phone.tap('Submit Form')
    await phone.sees('Mrs Joshi')

    // The same phone changes its account by opening the app as somebody else. The school stays the
    // same, so the teacher's two requests are waiting there.
    await phone.open({ as: 'admin', open: 'AbsenteeStaffList' })
    await phone.tap('Mrs Joshi', 'Accept')
    await phone.sees('Accepted')
    await phone.open({ as: 'admin', open: 'StaffInfo' })
    await phone.tap('Add', 'Profile Change Requests')
    await phone.sees('Today')
    await phone.tap('Kavita Joshi', 'Accept Phone', 'Update', 'Yes', 'Ok')
    await phone.sees('Change Requests')
    await phone.seesNo('Kavita Joshi')

    await phone.open({ as: 'teacher', open: 'StaffUpdateProfile' })
    // inputValue waits for the field but not for its content, so the app has to be done loading
    // before the number is read.
    await phone.page.evaluate(() => looking.quiet())
    const number = await phone.page.getByPlaceholder('Enter Mobile').inputValue()
    if (number !== '9822000006') throw new Error(`The profile still has ${number}.`)
  },

  'the office adds a section to a class and renames a designation': async phone => {
    await phone.open({ as: 'admin', open: 'Search' })
    await phone.tap('Configuration', 'Add', 'Add Section')
    await phone.type('Enter Section Name', 'Lotus')
    // "Select" opens the choice of teachers. It doesn't hit "Select Class", because tap wants the
    // whole text.
    await phone.tap(
      'Select Class',
      'Nursery',
      'Select',
      'Farah Khan',
      'Done',
      'Save',
      'Ok',
      'Manage Sections',
    )
    // The list joins class and section, which shows that Lotus went to the class that was chosen.
    await phone.sees('Nursery | Lotus')

    await phone.tap('Add', 'Designations', 'Settings')
    await edit(phone, 'Accountant')
    await phone.type('Enter Designation Name', 'Bursar')
    await phone.tap('Update', 'Ok', 'Settings')
    await phone.sees('Bursar')
  },
}
