/*
 * Five stories of daily school life, each played through the phone helper against the sample
 * school. An account opens a screen, presses what stands there by its visible words, and the story
 * passes once the expected words appear. Where two people are involved, the phone is opened anew
 * under the other account, so what one has written must have reached the school before the other
 * can find it. Dates are reckoned from today by day(), which keeps the stories valid on any date.
 */
import { day } from '../sample/school/time'
import type { Journey, Phone } from './phone'

/**
 * Playwright refuses to click a locator that matches several elements, so hidden matches are
 * dropped and the first of the rest is taken.
 */
const first = (phone: Phone, text: string) =>
  phone.page.getByText(text, { exact: true }).filter({ visible: true }).first()

export const journeys: Record<string, Journey> = {
  'a daycare teacher notes a nap for three children, and sees who has read it': async phone => {
    // Used once after posting and once after the parent has read the note, so both looks take the
    // same way. It ends on the opened class, where the marks of the families can be read.
    const openNap = async () => {
      await phone.tap('Filter', 'Select for', 'Daycare', 'Apply Filters')
      await phone.sees('Medication')
      await first(phone, 'Naps').click()
      await phone.sees('Slept like a log')
      await phone.tap('After School Care')
      await phone.sees('Aarav Sharma')
    }
    await phone.open({ as: 'teacher', open: 'SchoolDiary' })
    await phone.tap('Add', 'Naps', 'Select Sleep Time', 'Done', 'Long nap - 2 hours')
    await phone.type('Enter Message', 'Slept like a log')
    await phone.tap('Next', 'Daycare', 'After School Care', 'Aarav Sharma')
    // A locator is looked up afresh at each use. The first click ticks a box, which then no longer
    // matches checked: false, so the same line ticks the next child the second time. With Aarav
    // that makes three.
    const others = phone.page.getByRole('checkbox', { checked: false }).filter({ hasNotText: 'Students' })
    await others.first().click()
    await others.first().click()
    await phone.tap('POST', 'OK')
    await openNap()
    const unseen = await phone.page.getByText('Unseen').count()
    if (unseen !== 3) throw new Error(`The nap waits for ${unseen} families, not for three.`)

    await phone.open({ as: 'parent', open: 'DiaryScreen' })
    // The wait is set up before the tap, or a quick answer could pass unnoticed. Awaiting it makes
    // sure the reading is recorded before the teacher looks again.
    const logged = phone.page.waitForResponse(/update-log/)
    await first(phone, 'Naps').click()
    await logged

    await phone.open({ as: 'teacher', open: 'SchoolDiary' })
    await openNap()
    await phone.sees(/^Seen$/)
  },

  'a teacher corrects a word; time, file and recipients stay': async phone => {
    await phone.open({ as: 'teacher', open: 'SchoolDiary' })
    await phone.hold(first(phone, 'Attachment'))
    await phone.tap('More options', 'Edit')
    await phone.type('Enter Message', 'The consent slip for the zoo trip is attached.')
    await phone.tap('Next')
    await phone.sees('With nobody chosen, the recipients stay as they are.')
    await phone.tap('POST', 'OK')
    await phone.seesNo('Post Activity')
    await first(phone, 'Attachment').click()
    // One look at the reopened post covers the new wording, the old time, the file and the class.
    for (const text of [/for the zoo trip/, '11:30 AM', 'consent-slip.pdf', 'III']) await phone.sees(text)
  },

  'a teacher reads the diary back to its oldest day': async phone => {
    // day() counts in seconds, Date in milliseconds. A date string such as "Tue Mar 04 2025"
    // splits into four words, of which the weekday is skipped, and the diary's heading becomes "04
    // Mar, 2025".
    const [, month, date, year] = new Date(day(-35) * 1000).toDateString().split(' ')
    await phone.open({ as: 'teacher', open: 'SchoolDiary' })
    await phone.sees('Yesterday')
    await phone.scrollTo(`${date} ${month}, ${year}`)
  },

  'a parent opens new homework, downloads the worksheet and hands in two photos': async phone => {
    await phone.open({ as: 'parent', open: 'WorkDetails' })
    await phone.tap('Workbook page 34', 'worksheet.pdf')
    await phone.sees('File Downloaded successfully!!')
    await phone.tap('OK', 'Upload Homework')
    await phone.pickFiles('Take a photo', 'assets/brands/sample.png')
    await phone.tap('Add another page')
    await phone.pickFiles('Take a photo', 'assets/brands/sample.png')
    await phone.sees('Page 2')
    await phone.tap('Submit')
    await phone.sees('Submitted')
    await phone.tap('Back, Mathematics')
    await phone.scrollTo('Completed')
  },

  'a student marks in, looks back a month, and checks next week and the next event': async phone => {
    await phone.open({ as: 'student', open: 'AttandanceX' })
    await phone.tap('Mark In')
    await phone.type('Type the code', 'YWxwaGEtMQ==')
    await phone.tap('Use')
    // Either answer will do, so the story also passes for a student who is marked in already.
    await phone.sees(/is marked in\.$|^Already marked in/)
    await phone.tap('OK', 'Previous month')
    await phone.seesNo('Loading...')
    await phone.sees('Present')

    await phone.open({ as: 'student', open: 'TimeTable' })
    await phone.tap('Next week')
    await phone.page.getByLabel(/^Tue \d/).click()
    await phone.sees(/^\d+:\d\d AM$/)

    await phone.open({ as: 'student', open: 'Events' })
    // The event lies two days ahead. On 30 April that is 2 May, and the calendar has to be turned
    // one page first.
    if (new Date(day(2) * 1000).getMonth() !== new Date().getMonth()) await phone.tap('Next month')
    await phone.tap('Parent Teacher Meeting')
    await phone.sees('9:30 AM')
  },
}
