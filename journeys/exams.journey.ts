/*
 * Plays the work around lessons and marks: homework, the time table, tests and progress reports.
 * Each story fills in a form by the labels of its fields, saves it, and then looks for the result
 * in the list or the screen that follows. For the marks of a test it also reads the request that
 * was sent, because the order of the rows matters there. Later steps rely on what earlier ones
 * have saved, such as the template that the time table is built on.
 */
import type { Journey, Phone } from './phone'

/**
 * Opens the field's picker, sets the time and closes it. A time input takes 24 hours with leading
 * zeros, so nine in the morning must be given as "09:00".
 */
async function pickTime(phone: Phone, field: string, time: string) {
  await phone.tap(field)
  await phone.page.locator('input[type=time]').fill(time)
  await phone.tap('Done')
}

export const journeys: Record<string, Journey> = {
  'a teacher posts homework with a worksheet': async phone => {
    await phone.open({ as: 'teacher', open: 'HomeWork' })
    await phone.tap('Add', 'Assignment', 'Class Select Class', 'III', 'Done')
    await phone.tap(
      'Section Select Section',
      'A',
      'Done',
      'Select Subject Select',
      'Science',
      'Done',
      'Instant',
    )
    await phone.type('Enter Name', 'Seeds that fly')
    await phone.type('Enter Notes', 'Draw three of them.')
    await phone.tap('Upload Document')
    // The file is made up in memory, so nothing has to lie on the disk. The same name is looked
    // for on the form afterwards.
    await phone.pickFiles('Choose file', {
      name: 'seeds.pdf',
      mimeType: 'application/pdf',
      buffer: Buffer.from('%PDF-1.4'),
    })
    await phone.sees('seeds.pdf')
    // Tapping the new name shows that the homework stands in the list, and opens it.
    await phone.tap('Add Homework', 'Ok', 'Seeds that fly')
    await phone.sees('Download Homework :')
    await phone.tap('III', 'A')
    await phone.sees('Aarav Sharma')
  },

  'a teacher downloads the homework that was handed in and verifies it': async phone => {
    await phone.open({ as: 'teacher', open: 'ViewSubject', with: { id: 913 } })
    await phone.tap('III', 'A')
    // The download is awaited from before the tap, since it may begin at once.
    const download = phone.page.waitForEvent('download')
    await phone.tap('Submitted file')
    await download
    await phone.tap('Verify Aditya Patel')
    await phone.type('Enter Remark', 'A lovely letter.')
    await phone.tap('Send', 'OK')
    // Once verified, the child leaves the open list. The class and section are then opened again
    // to find the remark.
    await phone.seesNo('Aditya Patel')
    await phone.tap('III', 'A')
    await phone.sees('A lovely letter.')
  },

  'the office lays out a day of periods and builds a time table on it': async phone => {
    await phone.open({ as: 'admin', open: 'ListTimeTable' })
    await phone.tap('Period Routine', 'Add Period Routine')
    await phone.type('Enter template Name', 'Exam week')
    await phone.type('Enter period name', 'Paper')
    await pickTime(phone, 'Start time Select start time', '09:00')
    await pickTime(phone, 'End time Select end time', '13:05')
    await phone.tap('New break')
    await phone.type('Enter Break name', 'Lunch')
    // The break begins at 13:05, the minute in which the paper ends, so the two touch without
    // overlapping.
    await pickTime(phone, 'Start time Select start time', '13:05')
    await pickTime(phone, 'End time Select end time', '13:45')
    await phone.tap('Confirm', 'Ok')
    await phone.sees('Exam week')

    // The template Exam week has to be saved by now, as the class routine picks it by its name.
    await phone.tap('Class Routine', 'Add Class Routine', 'Select Class', 'III', 'Select Section', 'A')
    await phone.tap(
      'Select start date',
      'Done',
      'Select end date',
      'Done',
      'Select template name',
      'Exam week',
    )
    // Hiding five days leaves Monday and Tuesday, and both get an entry below. The times entered
    // as 09:00 and 13:05 appear here as 9:00 AM and 1:05 PM.
    await phone.tap('Next', 'Hide days', 'Sunday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Confirm')
    await phone.tap('Paper - 9:00 AM | 1:05 PM', 'Monday Select Subject', 'Hindi')
    await phone.tap('Tuesday Select Subject', 'Free Peroid')
    await phone.sees('Lunch - 1:05 PM | 1:45 PM')
    await phone.tap('Confirm')
    await phone.sees('Added successfully')
  },

  'a teacher adds a test, enters its marks and publishes them': async phone => {
    await phone.open({ as: 'teacher', open: 'TestReport' })
    await phone.tap('Add', 'Add Test', 'Select Class', 'III', 'Select Section', 'A')
    await phone.tap('Select Subject', 'Physical Education', 'DD/MM/YY', 'Done', 'Select Exam Type', 'Annual')
    await phone.type('Enter Total Marks', '20')
    await phone.tap('Add Test')
    // Waits until the form is gone. Physical Education was chosen in it, and the next tap is meant
    // for the new test in the list.
    await phone.seesNo('Total Marks')
    await phone.tap('Physical Education')
    await phone.sees('Annual')
    // The first mark is typed key by key into a named field. The second goes to whichever field
    // has the focus after Enter, so it only arrives if Enter moves on to the next child.
    await phone.page.getByLabel('Marks of Aarav Sharma').pressSequentially('17')
    await phone.page.keyboard.press('Enter')
    await phone.page.keyboard.type('15')
    await phone.tap('Select Aarav Sharma', 'Select Nisha Khan', 'Save', 'Ok')
    // The marks travel as JSON text within the parameters. Joined, they read "17,15", which fails
    // on a lost mark as well as on two that changed places.
    const [{ params }] = await phone.requests('test-report-data-update')
    const marks = JSON.parse(String(params.obtain_marks)).map(
      (row: { marks_obtained: string }) => row.marks_obtained,
    )
    if (`${marks}` !== '17,15') throw new Error(`The marks 17 and 15 arrived as ${marks}.`)

    // The story ends only when the school has answered the change of status, not with the tap.
    const published = phone.page.waitForResponse(/test-report-change-status/)
    await phone.page.getByText('Un-Published').first().click()
    await published
  },

  'a teacher fills in a progress report and looks at her own time table': async phone => {
    await phone.open({ as: 'teacher', open: 'ProgressReport' })
    await phone.tap('III | A', 'Aarav Sharma', 'Term 2', 'Annual')
    await phone.type('Mathematics', '74')
    await phone.tap('Save', 'OK')
    await phone.sees('Marks updated successfully')
    await phone.tap('OK')

    await phone.open({ as: 'teacher', open: 'ListTimeTable' })
    await phone.tap('Add', 'View my schedule')
    // The button's label goes on with a date, so it is found by the day and the digit after it.
    await phone.page.getByRole('button', { name: /^Sat \d/ }).click()
    await phone.sees('Free Period')
  },
}
