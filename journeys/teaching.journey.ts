import { day, dayText } from '../sample/school/time'
import type { Journey, Phone } from './phone'

async function taps(phone: Phone, ...all: string[]) {
  for (const words of all) await phone.tap(words)
}

/** Ticks entries of a field's menu, and closes it. */
async function tick(phone: Phone, field: string, ...entries: string[]) {
  await taps(phone, field, ...entries)
  await phone.page.keyboard.press('Escape')
  await phone.seesNo(/^(Des|S)elect All$/)
}

async function pickDate(phone: Phone, field: string, kind: 'Date' | 'Date and time', text: string) {
  await phone.page
    .getByLabel(new RegExp(`^${field} `))
    .last()
    .click()
  await phone.page.getByLabel(kind, { exact: true }).fill(text)
  await phone.tap('Done')
}

const mark = (phone: Phone, text: string) =>
  phone.page.getByText(text).filter({ visible: true }).click({ delay: 700 })

const worksheet = (name: string) => ({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') })
const withoutFilms = (phone: Phone) =>
  phone.context.route(/youtube\.com|vimeo\.com/, route =>
    route.fulfill({ contentType: 'text/html', body: '' }),
  )

export const journeys: Record<string, Journey> = {
  'teaching: a tutorial is filed under a new category, and its teacher sees who has watched': async phone => {
    await withoutFilms(phone)
    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await taps(phone, 'Add', 'Select Class', 'IX', 'Select', 'A', 'Done', 'Select Subject', 'Mathematics')
    await phone.type('Enter Category Name', 'Circles')
    await phone.tap('Save')
    await phone.sees('Fractions')

    await taps(phone, 'Tutorial', 'Add', 'Select Class', 'IX')
    await tick(phone, 'Select Section', 'A')
    await tick(phone, 'Select Subject', 'Mathematics')
    await taps(phone, 'Select Category', 'Circles')
    await phone.type('Enter Title', 'Chords')
    await phone.type('Enter Video Url', 'https://youtu.be/aqz-KE-bpKQ')
    const picker = phone.page.waitForEvent('filechooser')
    await taps(phone, 'Add Attachments', 'Choose file')
    await (await picker).setFiles([worksheet('easy.pdf'), worksheet('hard.pdf')])
    await phone.sees('hard.pdf')
    await phone.tap('Save')
    await phone.sees('Mathematics | Circles')

    await phone.open({ as: 'student', open: 'E_learning' })
    await taps(phone, 'Mathematics', 'Circles', 'Chords', 'Attachments')
    await phone.sees('File name : hard.pdf')

    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await taps(phone, 'Tutorial', 'Chords', 'IX', 'A')
    await phone.sees(/^Ananya MehtaSeen$/)
  },

  'teaching: an assessment is set and sat, and its teacher reads the marks and the grade': async phone => {
    await phone.open({ as: 'teacher', open: 'E_Learning' })
    await taps(phone, 'Assessment', 'Add', 'Select Class', 'IX', 'Select Section', 'A')
    await taps(phone, 'Select Subject', 'Science', 'Select Material', 'Reading a graph')
    await pickDate(phone, 'End Date', 'Date', dayText(day(1)))
    await phone.type('Enter Title', '15')
    await phone.tap('Save')
    await phone.sees(/^15$/)

    await phone.open({ as: 'student', open: 'E_learning' })
    await taps(
      phone,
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
    await taps(phone, 'Assessment', 'IX', 'Question 3')
    await phone.sees('+2')
    await taps(phone, 'Results', 'IX', 'A')
    await phone.sees(/^Ananya MehtaSeenCompleted42C\+$/)
  },

  'teaching: the office schedules an online class, moves it, and looks up who missed another':
    async phone => {
      await phone.open({ as: 'admin', open: 'VirtualClass' })
      await taps(phone, 'Add', 'Zoom Meeting', 'Class Select', 'III', 'IV', 'Done')
      await taps(phone, 'Section Select', 'Select All', 'Done')
      await taps(phone, 'Select Hours', '01:00', 'Select Minutes', '00:10', 'Schedule')
      await pickDate(phone, 'Schedule', 'Date and time', `${dayText(day(1))}T10:15`)
      await phone.type('Enter Meeting Name', 'Quiz hour')
      await phone.type('Enter Meeting Url', 'meet.example.com/quiz')
      await phone.tap('Create Meeting')
      await phone.sees(/10:15 AM/)

      await mark(phone, 'Quiz hour')
      await taps(phone, 'More options', 'Edit')
      await pickDate(phone, 'Schedule', 'Date and time', `${dayText(day(2))}T11:45`)
      await phone.tap('Update Meeting')
      await phone.sees('Upcoming')
      await phone.sees(/11:45 AM/)

      await phone.page.getByRole('tab').filter({ visible: true }).last().click()
      await taps(phone, 'Hindi: poems by h...', 'III', 'A')
      await phone.page.getByLabel('Not Attended').first().waitFor()

      await phone.open({ as: 'parent', open: 'VirtualClassRoom' })
      await phone.sees('Quiz hour')
    },

  'teaching: a subtopic is taught and evaluated, and the principal finds the progress': async phone => {
    await withoutFilms(phone)
    await phone.open({ as: 'teacher' })
    await phone.scrollTo('Curriculum')
    await taps(phone, 'Curriculum', 'Numbers and shapes', 'Shapes', '02: In daily life')
    await taps(phone, 'Start Topic', 'OK', 'End Topic', 'OK', 'Completed', 'Preview')
    await phone.sees('Teachers Notes')
    await phone.tap('Video/vimeo')
    await phone.page.locator('iframe[src*="video/1084537"]').waitFor()
    await taps(phone, 'Back', 'View Progress', 'Select all', 'Confident')
    const saved = phone.page.waitForResponse(/curriculum-evaluate$/)
    await phone.tap('Save')
    await saved
    const [{ params }] = await phone.requests('teacher/curriculum-evaluate')
    const remarks = JSON.parse(`${params.student_data}`).map(
      ({ remark_id }: { remark_id: number }) => remark_id,
    )
    if (`${remarks}` !== '11,11,11,11,11,11,11,11,13') throw new Error(`Other remarks were sent: ${remarks}`)

    await phone.open({ as: 'admin', open: 'CurriculumTeacherList' })
    await phone.tap('Kavita Joshi')
    await phone.sees('44% complete')
  },
}
