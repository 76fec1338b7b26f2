import type { Route } from 'playwright-core'
import { pauseIn } from '../scripts/browser'
import type { Journey, Phone } from './phone'

const photo = 'assets/brands/sample.png'
const letter = { name: 'letter.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') }

async function write(phone: Phone, text: string, path: string) {
  const answer = phone.page.waitForResponse(response => response.url().endsWith(path))
  await phone.type('Type here...', text)
  await phone.tap('Send')
  await answer
  await phone.sees(text)
}

export const journeys: Record<string, Journey> = {
  'a parent begins a conversation with a photo; the teacher answers and ends it': async phone => {
    await phone.open({ as: 'parent', open: 'StartConversation' })
    await phone.tap('Start')
    await phone.type('Enter Message', 'Is this his cap?')
    await phone.tap('Add Attachment')
    await phone.pickFiles('Choose from gallery', photo)
    await phone.sees('sample.jpg')
    await phone.tap('Add')
    await phone.page.getByPlaceholder('Enter Message').waitFor({ state: 'hidden' })

    await phone.open({ as: 'teacher', open: 'Chat' })
    await phone.tap('Is this his cap?')
    await phone.page.getByLabel('Open sample.jpg').waitFor()
    await write(phone, 'Yes, it is.', 'teacher-comment-reply')
    await phone.tap('Back, Aarav Sharma')
    await phone.page.getByPlaceholder('Type here...').waitFor({ state: 'detached' })
    await phone.sees('Yes, it is.')
    await phone.page.getByRole('button', { name: 'End Chat' }).first().click()
    const list = phone.page.waitForResponse(/teacher-comment-table-data/)
    await phone.tap('Yes')
    await list
    await phone.page.evaluate(() => looking.quiet())
    await phone.tap('Yes, it is.')
    await phone.sees(/^This Chat was marked as completed on .* by Kavita Joshi$/)
  },

  'a conversation’s older messages come without moving what is read': async phone => {
    await phone.open({ as: 'parent', open: 'Chat', with: { chatId: 6000, chat_end: '0' } })
    await phone.sees('reading-list.pdf')
    const held: Route[] = []
    const older = /teacher-comment\/detail.*page=1/
    await phone.page.route(older, route => void held.push(route))
    await phone.page.mouse.move(200, 400)
    await phone.page.mouse.wheel(0, -1100)
    await phone.page.getByLabel('Loading').waitFor({ state: 'attached' })
    const place = async () => (await phone.page.getByLabel('Play film.mp4').boundingBox())?.y
    await pauseIn(phone.page, 500)
    const before = await place()
    await held[0].continue()
    await phone.page.getByLabel('Loading').waitFor({ state: 'detached' })
    if ((await place()) !== before) throw new Error('The messages have moved.')
    await phone.tap('To the newest message')
    await phone.page.getByLabel('To the newest message').waitFor({ state: 'detached' })
  },

  'a conversation by feedback: a parent sends a document, the office answers, the parent reads it':
    async phone => {
      await phone.open({ as: 'parent', open: 'StudentsFeedback' })
      await phone.tap('Add')
      await phone.choose('Select Category', 'Facilities')
      await phone.type('Write your feedback here...', 'The gate opens too late.')
      await phone.tap('Choose file to upload')
      await phone.pickFiles('Choose file', letter)
      await phone.sees('letter.pdf')
      await phone.tap('Submit Feedback')
      await phone.page.getByPlaceholder('Write your feedback here...').waitFor({ state: 'hidden' })

      await phone.open({ as: 'admin', open: 'Feedback' })
      await phone.page.getByText('Aarav Sharma').filter({ visible: true }).first().click()
      await phone.sees('letter.pdf')
      await write(phone, 'From Monday it opens at eight.', 'feedback-reply')

      await phone.open({ as: 'parent', open: 'StudentsFeedback' })
      await phone.tap('The gate opens too late.')
      await phone.sees('From Monday it opens at eight.')
    },

  'a parent finds an unread planner in its folder, reads it and opens its file': async phone => {
    await phone.open({ as: 'parent', open: 'ListCats' })
    await phone.tap('Circulars')
    await phone.tap('Fees of the second term')
    await phone.sees('Friday: show and tell')
    await phone.tap('View 14.png')
    await phone.page.getByLabel('Back, 14.png').waitFor()
    const [{ params }] = await phone.requests('student/update-log')
    if (params.id !== '9314') throw new Error(`Another planner counts as read: ${JSON.stringify(params)}`)
  },

  'a conversation in a meeting room: the office founds it and adds a colleague, who writes in it':
    async phone => {
      await phone.open({ as: 'admin', open: 'Meet' })
      await phone.tap('Add')
      await phone.type('Enter group name', 'Choir')
      await phone.tap('Select')
      await phone.tap('Farah Khan')
      await phone.tap('Done')
      await phone.type('Write a comment here...', 'Who sings?')
      await phone.tap('Create group')
      await phone.tap('Choir')
      await phone.tap('More options')
      await phone.tap('Add Staff')
      await phone.tap('1 selected')
      await phone.tap('Kavita Joshi')
      await phone.tap('Done')
      await phone.tap('Save')
      await phone.page.getByText('Manage staff').waitFor({ state: 'hidden' })

      await phone.open({ as: 'teacher', open: 'Meet' })
      await phone.tap('Choir')
      await write(phone, 'I do.', 'meeting-room-reply')
    },

  'a conversation on WhatsApp: the office hears a voice message and answers with a picture': async phone => {
    await phone.open({ as: 'admin', open: 'Search' })
    await phone.scrollTo('WhatsApp')
    await phone.tap('WhatsApp')
    await phone.tap('Sunita Kulkarni')
    await phone.tap('Load the audio')
    await phone.sees('00:08')
    await phone.tap('Play')
    await phone.sees(/^00:0[1-7]$/)
    await phone.tap('Attach a file')
    await phone.pickFiles('Image', photo)
    await phone.tap('Upload Images')
    await phone.tap('Yes')
    await phone.page.getByLabel('Open the picture').nth(1).waitFor()
  },
}
