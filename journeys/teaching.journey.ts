/*
 * Plays lessons from both sides: a teacher or the office sets something up, a student or parent
 * finds it, and the results are read by those who teach. One phone plays all the parts in turn by
 * opening the app under another account, while the school keeps what was done before. The helpers
 * deal with menus that stay open, with date fields and with films from elsewhere. Later steps look
 * for titles and categories made in earlier ones, so neither can change alone.
 */
import { day, dayText } from '../sample/school/time'
import type { Journey, Phone } from './phone'

/** Ticks entries of a field's menu, and closes it. */
async function tick(phone: Phone, field: string, ...entries: string[]) {
  // The menu stays open while entries are ticked, so Escape closes it. The pattern fits "Select
  // All" and "Deselect All"; once neither is there, the menu no longer covers the next field.
  await phone.tap(field, ...entries)
  await phone.page.keyboard.press('Escape')
  await phone.seesNo(/^(Des|S)elect All$/)
}

/**
 * The label goes on with the field's value, so only its beginning is matched, and the space after
 * it leaves out a button that is called just "Schedule". The field becomes part of a pattern and
 * has to be plain words. The text is a day, or a day and time joined by T, as in "T10:15".
 */
async function pickDate(phone: Phone, field: string, kind: 'Date' | 'Date and time', text: string) {
  await phone.page
    .getByLabel(new RegExp(`^${field} `))
    .last()
    .click()
  await phone.page.getByLabel(kind, { exact: true }).fill(text)
  await phone.tap('Done')
}

const worksheet = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') })
/**
 * Answers for the film services with an empty page, so that no journey depends on them. It has to
 * be in place before the app opens, and it holds for the whole context, whichever account is in
 * use.
 */
const withoutFilms = (phone: Phone) =>
  phone.context.route(/youtube\.com|vimeo\.com/, route =>
    route.fulfill({ contentType: 'text/html', body: '' }),
  )

export const journeys: Record<string, Journey> = {
  'teaching: a tutorial is filed under a new category, and its teacher sees who has watched': async phone => {
    await withoutFilms(phone)
    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await phone.tap('Add', 'Select Class', 'IX', 'Select', 'A', 'Done', 'Select Subject', 'Mathematics')
    await phone.type('Enter Category Name', 'Circles')
    await phone.tap('Save')
    await phone.sees('Fractions')

    await phone.tap('Tutorial', 'Add', 'Select Class', 'IX')
    await tick(phone, 'Select Section', 'A')
    await tick(phone, 'Select Subject', 'Mathematics')
    await phone.tap('Select Category', 'Circles')
    await phone.type('Enter Title', 'Chords')
    await phone.type('Enter Video Url', 'https://youtu.be/aqz-KE-bpKQ')
    await phone.tap('Add Attachments')
    // Both files answer a single chooser; seeing the second one shows that the app took more than
    // the first.
    await phone.pickFiles('Choose file', [worksheet('easy.pdf'), worksheet('hard.pdf')])
    await phone.sees('hard.pdf')
    await phone.tap('Save')
    await phone.sees('Mathematics | Circles')

    // The student's screen is spelled with a small l, "E_learning", the teacher's with a capital
    // one.
    await phone.open({ as: 'student', open: 'E_learning' })
    await phone.tap('Mathematics', 'Circles', 'Chords', 'Attachments')
    await phone.sees('File name : hard.pdf')

    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await phone.tap('Tutorial', 'Chords', 'IX', 'A')
    // Name and mark stand side by side without a space in the row's text. "Seen" is there because
    // the student opened the tutorial above.
    await phone.sees(/^Ananya MehtaSeen$/)
  },

  'teaching: an assessment is set and sat, and its teacher reads the marks and the grade': async phone => {
    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await phone.tap('Assessment', 'Add', 'Select Class', 'IX', 'Select Section', 'A')
    await phone.tap('Select Subject', 'Science', 'Select Material', 'Reading a graph')
    // The end lies a day ahead, so the assessment is still open when the student sits it.
    await pickDate(phone, 'End Date', 'Date', dayText(day(1)))
    await phone.type('Enter Title', '15')
    await phone.tap('Save')
    // Anchored at both ends, because a plain "15" would be found inside other texts as well, such
    // as a date or a time.
    await phone.sees(/^15$/)

    await phone.open({ as: 'student', open: 'E_learning' })
    await phone.tap(
      'Assessment',
      'Reading a graph',
      'Yes',
      'Question 3',
      'Option A',
      'Option C',
      'Complete',
      'Yes',
    )
    await phone.sees('Your assessment is submitted.')

    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await phone.tap('Assessment', 'IX', 'Question 3')
    await phone.sees('+2')
    await phone.tap('Results', 'IX', 'A')
    // The whole row read as one text: name, Seen, Completed, the figures and the grade, with
    // nothing between them. The plus is escaped, as it has a meaning of its own in a pattern.
    await phone.sees(/^Ananya MehtaSeenCompleted42C\+$/)
  },

  'teaching: the office schedules an online class, moves it, and looks up who missed another':
    async phone => {
      await phone.open({ as: 'admin', open: 'VirtualClass' })
      await phone.tap('Add', 'Zoom Meeting', 'Class Select', 'III', 'IV', 'Done')
      await phone.tap('Section Select', 'Select All', 'Done')
      await phone.tap('Select Hours', '01:00', 'Select Minutes', '00:10', 'Schedule')
      await pickDate(phone, 'Schedule', 'Date and time', `${dayText(day(1))}T10:15`)
      await phone.type('Enter Meeting Name', 'Quiz hour')
      await phone.type('Enter Meeting Url', 'meet.example.com/quiz')
      await phone.tap('Create Meeting')
      await phone.sees(/10:15 AM/)

      // Given as a locator, the name may be part of a longer text; given as a word, hold would
      // want the whole text to match.
      await phone.hold(phone.page.getByText('Quiz hour'))
      await phone.tap('More options', 'Edit')
      // Another day and another hour, so that 11:45 AM can only come from the change and not from
      // the first entry.
      await pickDate(phone, 'Schedule', 'Date and time', `${dayText(day(2))}T11:45`)
      await phone.tap('Update Meeting')
      await phone.sees('Upcoming')
      await phone.sees(/11:45 AM/)

      await phone.page.getByRole('tab').filter({ visible: true }).last().click()
      // The list shortens long names, and tap needs the text as it stands there, dots included.
      await phone.tap('Hindi: poems by h...', 'III', 'A')
      await phone.page.getByText('Not Attended').first().waitFor()

      // The class was set for all sections of III and IV, and the parent has to find it after the
      // move.
      await phone.open({ as: 'parent', open: 'VirtualClassRoom' })
      await phone.sees('Quiz hour')
    },

  'teaching: a subtopic is taught and evaluated, and the principal finds the progress': async phone => {
    await withoutFilms(phone)
    await phone.open({ as: 'teacher' })
    await phone.scrollTo('Curriculum')
    await phone.tap('Curriculum', 'Numbers and shapes', 'Shapes', '02: In daily life')
    await phone.tap('Start Topic', 'OK', 'End Topic', 'OK', 'Completed', 'Preview')
    await phone.sees('Teachers Notes')
    await phone.tap('Video/vimeo')
    // The film itself is answered with an empty page, so it is the frame's address that shows the
    // right one was asked for.
    await phone.page.locator('iframe[src*="video/1084537"]').waitFor()
    await phone.tap('Back', 'View Progress', 'Select all', 'Confident')
    // Listening starts before the press, so a quick reply isn't missed, and the request is read
    // only after the school has answered.
    const saved = phone.page.waitForResponse(/curriculum-evaluate$/)
    await phone.tap('Save')
    await saved
    const [{ params }] = await phone.requests('teacher/curriculum-evaluate')
    // The marks for the students travel as JSON inside a single field, so they are parsed a second
    // time here.
    const remarks = JSON.parse(`${params.student_data}`).map(
      ({ remark_id }: { remark_id: number }) => remark_id,
    )
    // An array in a template is joined with commas: nine students, eight with remark 11 and the
    // last with 13, in this order.
    if (`${remarks}` !== '11,11,11,11,11,11,11,11,13') throw new Error(`Other remarks were sent: ${remarks}`)

    await phone.open({ as: 'admin', open: 'CurriculumTeacherList' })
    await phone.tap('Kavita Joshi')
    // The principal's list has to count the topic the teacher has just completed.
    await phone.sees('44% complete')
  },
}
