/*
 * Drives the conversation screens through the whole app against a service held in the test. Each
 * test opens a route as some kind of user, presses and types as a person would, then reads the
 * screen and the requests that were sent. The service can be told to refuse, fail or hang an
 * operation, and mend ends such a fault. Requests are compared in the form they were sent in,
 * where numbers have become strings.
 */
import { goBack, longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pdfOf, pickFiles } from '@test/picking'
import { send } from '@/store'

/**
 * Reads the input's value, since text typed into a field is not found by a search for text.
 */
const field = () => screen.getByPlaceholderText('Type here...').props.value
const attach = (name: string, size?: number) => pickFiles(['Attach a file', 'Choose file'], pdfOf(name, size))

describe('a thread', () => {
  test('pages back to its first message, and opens its files', async () => {
    await open('Chat', { as: 'parent' })
    expect(screen.getByText(/initiated by Aarav Sharma with Kavita Joshi/)).toBeTruthy()
    await scrollToEnd()
    await scrollToEnd()
    // Pages count from 0. Opening loads the first, and each scroll to the end loads one more.
    expect(service.sent('getTeacherCommentDetailParent').map(({ page }) => page)).toEqual(['0', '1', '2'])
    expect(screen.getAllByText(/^\d{4}-\d\d-\d\d$/)).toHaveLength(3)
    await press('Play film.mp4')
    expect(route()).toMatchObject({
      name: 'FullVideoPlayer',
      params: { uri: expect.stringMatching(/film.mp4$/) },
    })
  })

  test.each([
    ['Chat', {}, 'TeacherCommentReplyParent', { teacher_comment_id: '6000', attachment: { name: 'a.pdf' } }],
    [
      'ChatX',
      {},
      'replyTeacherCommentAdmin',
      { id: '6000', reply_msg: '\nHello', attachment: { name: 'a.pdf' } },
    ],
    [
      'ChatX',
      { chatId: 9201, fromMeet: true },
      'meetingRoomReplyAdmin',
      { id: '9201', reply_msg: '\nHello', document_file: { name: 'a.pdf' } },
    ],
  ] as const)('%s %o shows a message at once and sends it by %s', async (name, more, operation, fields) => {
    // The params in more come last, so the meeting's chatId of 9201 replaces 6000.
    await open(name, {
      as: name === 'Chat' ? 'parent' : 'teacher',
      params: { chatId: 6000, chat_end: '0', ...more },
    })
    // 15728640 bytes are 15 * 1024 * 1024, exactly the limit, which is still accepted.
    await attach('a.pdf', 15728640)
    await type('Type here...', '\nHello')
    // Holds the answer back until answer() is called, so the next check sees the thread while the
    // message is still on its way.
    const answer = service.hang(operation)
    await press('Send')
    // The input is already empty and the message stands once, though nothing has been answered.
    expect([field(), screen.getAllByText('Hello').length]).toEqual(['', 1])
    await answer()
    // The leading line break must arrive as typed. The staff's operations carry the text as
    // reply_comment and as reply_msg, so this one check fits all three cases.
    expect(service.sent(operation)).toMatchObject([{ ...fields, reply_comment: '\nHello' }])
  })

  test('takes a refused message out, and gives back its text and its file', async () => {
    await open('Chat', { as: 'parent' })
    await attach('note.pdf')
    await type('Type here...', 'First')
    service.refuse('TeacherCommentReplyParent', 'Not now')
    // Together with the refusal above, this delays the "no" until a second text has been typed.
    const answer = service.hang('TeacherCommentReplyParent')
    await press('Send')
    await type('Type here...', 'Second')
    await answer()
    // The refused text comes back before what was typed meanwhile, on a line of its own, so
    // neither is lost.
    expect(field()).toBe('First\nSecond')
    expect(screen.queryByText('First')).toBeNull()
    expect(screen.getByLabelText('Remove note.pdf')).toBeTruthy()
    expect(screen.getByText('Not now')).toBeTruthy()
  })

  test('sends no file without a text, and attaches none that is too large', async () => {
    await open('Chat', { as: 'parent' })
    // One byte over the limit.
    await attach('large.pdf', 15728641)
    expect(screen.getByText('File size exceeds 15MB limit. Please select a smaller file.')).toBeTruthy()
    await press('OK')
    await attach('note.pdf')
    // Spaces and line breaks alone count as blank, even with a file attached.
    await type('Type here...', ' \n')
    await press('Send')
    expect(screen.getByText('Please add a comment !')).toBeTruthy()
    await press('OK')
    expect(service.sent('TeacherCommentReplyParent')).toEqual([])
    // The refusal to send leaves the file in place for the next try.
    expect(screen.getByLabelText('Remove note.pdf')).toBeTruthy()
  })

  test('shows a message once that was sent before the first page came', async () => {
    // With the first page failed, no loaded message exists whose time could serve as after.
    service.fail('getTeacherCommentDetailParent')
    await open('Chat', { as: 'parent' })
    await type('Type here...', 'Hello')
    await press('Send')
    service.mend()
    // The service's clock is behind the phone's.
    for (const message of service.school.threads.flatMap(({ messages }) => messages)) message.at -= 60
    // The record is now a minute older than the phone's time for the message, so linesOf can't
    // match the two: it accepts one second at most. The message shows once only because loading
    // page 0 forgets the accepted ones.
    await press('Retry')
    expect(screen.getAllByText('Hello')).toHaveLength(1)
  })

  test('that has ended says so in place of its input', async () => {
    await open('Chat', { as: 'parent', params: { chatId: 6100, chat_end: '1', chatEndedBy: 'Kavita Joshi' } })
    // The dashes stand where the date would be, as no chatEndedDate was passed.
    expect(screen.getByText('This Chat was marked as completed on -- by Kavita Joshi')).toBeTruthy()
    expect(screen.queryByPlaceholderText('Type here...')).toBeNull()
  })
})

describe('the staff’s list', () => {
  const row = { id: 6000, student_name: 'Aarav', comment: 'Hello', unread_msg: '11', chat_end: '0' }
  // The rights come as JSON text, while crud_rights lists codes under the same two keys. A thread
  // opens with the codes 0 and 1, and is refused with 0 alone.
  const withRights = (codes: string[], rights: unknown = '{"19":["88"]}') =>
    open('Chat', { as: 'teacher', user: { rights, crud_rights: { 19: { 88: codes } } } as object })

  test('opens a thread as read, and comes back once and without its search', async () => {
    service.answer('getTeacherCommentListAdmin', [row])
    await withRights(['0', '1'])
    await type(/Search/, 'aa')
    await press('Aarav')
    expect(route()).toMatchObject({ name: 'ChatX', params: { name: 'Aarav', chatId: 6000, chat_end: '0' } })
    expect(service.sent('teacherCommentReadStatusAdmin')).toEqual([{ comment_id: '6000' }])
    await goBack()
    // One load each for the opening, the search and the return. A fourth would mean that the
    // search was cleared and the visit counted in separate renders.
    expect(service.sent('getTeacherCommentListAdmin').map(({ search }) => search)).toEqual(['', 'aa', ''])
  })

  test('without further rights opens, adds and deletes nothing', async () => {
    service.answer('getTeacherCommentListAdmin', [row])
    await withRights(['0'])
    await press('Aarav')
    expect(screen.getByText("Sorry! You don't have the permission to view.")).toBeTruthy()
    // Eleven unread messages show as 10+. The mark still stands because the refused opening never
    // reached the step that clears it.
    expect(screen.getByText('10+')).toBeTruthy()
    expect(service.sent('teacherCommentReadStatusAdmin')).toEqual([])
    await pass(3000)
    await press('Add')
    expect(screen.getByText("You don't have access for add a new comment")).toBeTruthy()
    await pass(3000)
    await longPress('Aarav')
    await press('More options', 'Delete')
    expect(screen.getByText("You don't have access for delete this record")).toBeTruthy()
  })

  // The three cases are JSON that holds null, text that is no JSON, and rights without the key 19.
  // Each must close the list and not crash it.
  test.each([['null'], ['{broken'], ['{"17":[]}']])('is closed under the modules %s', async rights => {
    await withRights(['0', '1'], rights)
    expect(screen.getByText("Sorry! You don't have the permission to access the list.")).toBeTruthy()
    expect(service.sent('getTeacherCommentListAdmin')).toEqual([])
  })

  test('keeps a thread marked whose deletion has failed, and drops it at the next try', async () => {
    service.answer('getTeacherCommentListAdmin', [row])
    await open('Chat', { as: 'admin' })
    service.refuse('deleteTeacherCommentAdmin', 'Kept for the records')
    await longPress('Aarav')
    await press('More options', 'Delete', 'Yes')
    expect(screen.getByText(/Failed to Delete\sKept for the records/)).toBeTruthy()
    service.mend()
    // Needs no second long press: the row has stayed marked since the failure.
    await press('More options', 'Delete', 'Yes')
    expect(screen.queryByText('Aarav')).toBeNull()
  })
})

describe('a new conversation', () => {
  test('of a parent needs a message, and can be sent again after a failure', async () => {
    await open('StartConversation')
    await press('Start', 'Add')
    expect(screen.getByText('please enter message')).toBeTruthy()
    await press('OK')
    await type('Enter Message', ' Hello ')
    service.fail('classTeacherCommentStoreParent')
    // The OK closes the notice of the failure, and the form keeps its values for the next press.
    await press('Add', 'OK')
    service.mend()
    await press('Add')
    // Looks at the last request, since the failed one may stand before it. The spaces around the
    // text are kept.
    expect(service.sent('classTeacherCommentStoreParent').at(-1)).toMatchObject({
      teacher_id: '102',
      comment: ' Hello ',
    })
    expect(route().name).toBe('main')
  })

  test('of the staff never goes to a student of the section chosen before', async () => {
    await open('Comment')
    send({ type: 'ADD_CLASSES', classes: service.school.classes.map(({ id, name }) => ({ id, name })) })
    await pass()
    await type('Write a comment here...', ' Well done ')
    await press('Select Class', 'III', 'Select Section', 'A', 'Select', 'Aarav Sharma', 'Done')
    // Changes the section from A to B after a student of A was picked. That choice must fall away,
    // so sending is refused until a student of B is chosen.
    await press('A', 'B', 'Send')
    expect(screen.getByText('Please fill all details !')).toBeTruthy()
    await press('OK')
    const child = service.school.students.find(({ section }) => section.id === 62)
    await press('Select', `${child?.name}`, 'Done', 'Send')
    // Exactly one request: the refused press sent none. Here the comment is trimmed, the student's
    // id stands in a list written as text, and a missing file is an empty string.
    expect(service.sent('addTeacherCommentAdmin')).toEqual([
      {
        class_id: '6',
        section_id: '62',
        student_id: `[${child?.id}]`,
        comment: 'Well done',
        document_file: '',
      },
    ])
  })
})
