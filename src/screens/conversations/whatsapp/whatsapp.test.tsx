/*
 * Drives the list and a single conversation through their screens, with helpers standing in for
 * the service and the phone's pickers, and checks three wording functions directly. The screen
 * tests press and type by visible label, then look at the route, the texts on the screen or the
 * calls that the service got. Answers set up for a service call have to be in place before the
 * press that triggers it.
 */
import { open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pdfOf, pickFiles } from '@test/picking'
import * as files from '@/platform/files'
import { convertContent, playingTime, timeLeftOf } from './wording'

const field = 'Type Your Message...'

test('the twelfth conversation is reached by scrolling', async () => {
  const talks = Array.from({ length: 12 }, (_, at) => ({ id: at + 1, name: `Family ${at + 1}` }))
  service.answer('whatsAppConversationList', ({ page }) => page(talks))
  await open('Whatsapp')
  await scrollToEnd()
  await press('Family 12')
  expect(route()).toMatchObject({ name: 'Chatdetails', params: { item: { id: 12 } } })
})

test('the search finds among the conversations, also on a later page', async () => {
  const talks = Array.from({ length: 12 }, (_, at) => ({ id: at + 1, name: `Family ${at + 1}` }))
  service.answer('whatsAppConversationList', ({ page }) => page(talks))
  await open('Whatsapp')
  // The blank in front and the small letter check that neither counts. Nothing is scrolled here,
  // so the twelfth conversation has to turn up through the search alone.
  await type('Search', ' family 12')
  expect(screen.getAllByText(/^Family/)).toHaveLength(1)
  await type('Search', 'nobody')
  expect(screen.getByText('No result found')).toBeOnTheScreen()
  // Choosing a view moves the mark from "Layers", which is chosen at the start.
  await press('Chats')
  expect(screen.getByLabelText('Chats')).toBeChecked()
  expect(screen.getByLabelText('Layers')).not.toBeChecked()
})

test('who has turned to "Note" is told that the contact gets it', async () => {
  await open('Chatdetails')
  await type(field, 'Rather call her')
  // "Send" opens the question and "Cancel" leaves the text in its field, where the last step of
  // this test still finds it.
  await press('Note', 'Send', 'Cancel')
  // A file has to pass the same question as a text.
  await pickFiles(['Attach a file', 'Document'], pdfOf('her file.pdf'))
  await press('Cancel')
  expect(service.sent('whatsAppConversationSendMessage')).toEqual([])
  await press('Reply', 'Send')
  // The one message is the text, sent as a reply without a question. The cancelled file is not
  // kept.
  expect(service.sent('whatsAppConversationSendMessage')).toHaveLength(1)
})

test('a refused text comes back, and shows once it is sent', async () => {
  await open('Chatdetails')
  // A blank text must not reach the service; the exact list of sent messages below would show it.
  await type(field, '  ')
  await press('Send')
  await type(field, ' Yes, it is. ')
  service.refuse('whatsAppConversationSendMessage', 'Not now')
  await press('Send')
  expect(screen.getByText('Not now')).toBeTruthy()
  await press('OK')
  service.mend()
  await press('Send')
  const sent = { id: '9401', reply_to: '', message_type: 'text', text: ' Yes, it is. ' }
  // The refused attempt and the repeated one are equal, blanks included, so the field gave back
  // just what was typed.
  expect(service.sent('whatsAppConversationSendMessage')).toEqual([sent, sent])
  expect(screen.getByText('Yes, it is.')).toBeTruthy()
  expect(screen.getByPlaceholderText(field).props.value).toBe('')
})

test('a text that is written behind a late answer waits in its field, and the user hears why', async () => {
  await open('Chatdetails')
  await type(field, 'First')
  // The first message stays unanswered until answer() is called. After 15 seconds "Go on" lets the
  // user write again while it is still under way.
  const answer = service.hang('whatsAppConversationSendMessage')
  await press('Send')
  await pass(15_000)
  await press('Go on')
  await type(field, 'Second')
  await press('Send')
  expect(screen.getByText("The school hasn't answered yet.")).toBeOnTheScreen()
  await press('OK')
  await answer()
  expect(screen.getByText('First')).toBeOnTheScreen()
  // The late answer to "First" must not empty the field that now holds "Second", and the second
  // press must not have sent anything.
  expect(screen.getByPlaceholderText(field).props.value).toBe('Second')
  expect(service.sent('whatsAppConversationSendMessage')).toHaveLength(1)
})

test('without time left a file still goes out, and a dropped one can be sent again', async () => {
  await open('Chatdetails', { params: { item: { id: 9403 } } })
  // This conversation has no time left, so the text field is absent.
  expect(screen.queryByPlaceholderText(field)).toBeNull()
  service.fail('whatsAppConversationSendMessage')
  await pickFiles(['Attach a file', 'Document'], pdfOf('fees.pdf'))
  await press('OK')
  // The row of choices is still open from the first file, so the pin isn't pressed again.
  await pickFiles(['Document'], pdfOf('other.pdf'))
  service.mend()
  // The "OK" closes the notice about other.pdf. Removing that file leaves a single "Send again",
  // the one for fees.pdf.
  await press('OK', 'Remove other.pdf', 'Send again')
  expect(service.sent('whatsAppConversationSendMessage').at(-1)).toMatchObject({
    message_type: 'document',
    media: { name: 'fees.pdf' },
  })
  // The file is now a message of the reloaded conversation and no longer waits below it.
  expect(screen.getByLabelText('Download the PDF')).toBeTruthy()
  expect(screen.queryByText('Send again')).toBeNull()
})

test.each([
  ['pickDocuments', 'Document', 'No file could be picked.'],
  ['pickMedia', 'Image', 'Nothing could be picked from the gallery.'],
] as const)('a refusal by the phone is told: %s', async (picker, kind, text) => {
  jest.spyOn(console, 'warn').mockImplementation()
  // The picker rejects just once. For pictures the reason also goes to console.warn, which is
  // silenced above.
  jest.spyOn(files, picker).mockRejectedValueOnce(new Error('Failed to read what was picked.'))
  await open('Chatdetails')
  await press('Attach a file', kind)
  // This matches the pause of 500 before pickImage shows its alert.
  await pass(500)
  expect(screen.getByText(text)).toBeOnTheScreen()
})

test('a body loses its escapes and its stars, and a link ends at a blank', () => {
  // In the source a doubled backslash stands for one, so the body holds a backslash and an n,
  // which become a real line break. The link lands at place 1, where ChatMessage expects it.
  expect(convertContent('*Hi*\\nsee https:\\/\\/a.in\\/b now')).toEqual([
    'Hi\nsee ',
    'https://a.in/b',
    ' now',
  ])
})

// The share is of 24 hours: 5:07 is 307 of 1440 minutes, or 21 percent, and 12:30 is 750, or 52. A
// text instead of a list gives 0 and no words.
test.each([
  [[5, 7], 21, '05:07'],
  [['12', '30'], 52, '12:30'],
  ['5:07', 0, ''],
])('the time left %j fills %i%% and reads "%s"', (time, percent, text) => {
  expect(timeLeftOf(time)).toEqual({ percent, text })
})

test('a long sound counts on in minutes', () => {
  // Fractions are cut, not rounded, so 65.9 gives 01:05. There is no hour part: 3725 seconds are
  // 62 minutes and 5 seconds.
  expect([0, 65.9, 3725].map(playingTime)).toEqual(['00:00', '01:05', '62:05'])
})
