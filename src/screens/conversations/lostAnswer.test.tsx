import { open, pass, press, screen, service, type } from '@test/app'
import { loseAnswer } from '@test/lostAnswer'

test.each([
  ['Chat', 'parent', 'TeacherCommentReplyParent', 'Type here...'],
  ['ChatX', 'teacher', 'replyTeacherCommentAdmin', 'Type here...'],
  ['Chatdetails', 'admin', 'whatsAppConversationSendMessage', 'Type Your Message...'],
] as const)(
  'a message of %s whose answer was lost stands in its thread, and what was typed comes back',
  async (name, as, operation, field) => {
    await open(name, { as })
    await type(field, 'Is the gate open?')
    loseAnswer()
    await press('Send')
    expect(screen.getByText(/may have been saved or sent all the same/)).toBeOnTheScreen()
    await press('OK')
    expect(screen.getAllByText('Is the gate open?')).toHaveLength(1)
    expect(screen.getByPlaceholderText(field).props.value).toBe('Is the gate open?')
    expect(service.sent(operation)).toHaveLength(1)
  },
)

test('a feedback’s one reply whose answer was lost is found, and can’t be sent twice', async () => {
  await open('ReplyFeed', { as: 'admin' })
  await type('Type here...', 'It is repaired.')
  await press('Send')
  loseAnswer()
  await pass(3000)
  expect(screen.getByText(/may have been saved or sent all the same/)).toBeOnTheScreen()
  expect(screen.getByText('It is repaired.')).toBeOnTheScreen()
  expect(screen.queryByPlaceholderText('Type here...')).toBeNull()
})

test('a thread that can’t be loaded anew says so where its newest messages belong', async () => {
  await open('Chat', { as: 'parent' })
  await type('Type here...', 'Is the gate open?')
  service.fail('*')
  await press('Send', 'OK')
  expect(screen.getByText('Retry')).toBeOnTheScreen()
  service.mend()
  await press('Retry')
  expect(screen.queryByText('Retry')).toBeNull()
  expect(screen.queryByLabelText('Loading')).toBeNull()
})
