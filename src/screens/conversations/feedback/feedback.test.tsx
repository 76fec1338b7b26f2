/*
 * Drives the feedback screens by pressing, typing and reading what is drawn. The groups follow a
 * thread with its reply, then the form, then the staff's inbox. Where something is sent,
 * `service.sent` gives the requests, so their exact shape is held fast. `pass` lets the wait
 * before a reply run out.
 */
import { goBack, longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pdfOf, pickFiles } from '@test/picking'
import { brand } from '@/platform/brand'

/**
 * A function, so that each call looks at the screen as it is by then. A missing input gives null
 * instead of an error.
 */
const input = () => screen.queryByPlaceholderText('Type here...')

describe('a feedback’s thread', () => {
  test.each(['DetailFeedBack', 'ReplyFeed'] as const)(
    '%s shows feedback, files and reply once each',
    async name => {
      await open(name, { params: { chatId: 9102 } })
      for (const text of [/loose chain/, /chain was replaced/, 'note-to-the-office.pdf'])
        expect(screen.getAllByText(text)).toHaveLength(1)
      // A family never gets an input, and staff get none here because this feedback has its reply
      // already.
      expect(input()).toBeNull()
    },
  )

  test('takes one reply, also when the screen is left during the wait', async () => {
    await open('ReplyFeed')
    await press('Send')
    expect(screen.getByText('Can not leave empty !')).toBeTruthy()
    await press('OK')
    await type('Type here...', ' We will ask him.')
    await press('Send')
    expect(screen.getByText('Sending...')).toBeTruthy()
    expect(screen.getByLabelText('Send')).toBeDisabled()
    // Leaves before the three seconds are over, so the request has to go out with the screen gone.
    await goBack()
    await pass(3000)
    // Comparing the whole list also shows that nothing went out twice. The leading space shows
    // that the text is sent untrimmed.
    expect(service.sent('replyFeedbackAdmin')).toEqual([{ id: '9101', reply_msg: ' We will ask him.' }])
  })

  test('has no input without its detail, and gives a refused reply back', async () => {
    service.fail('getFeedbackDetailAdmin')
    await open('ReplyFeed')
    expect(input()).toBeNull()
    service.mend()
    await press('Retry')
    service.refuse('replyFeedbackAdmin', 'Not now')
    await type('Type here...', 'Thank you')
    await press('Send')
    await pass(3000)
    expect(screen.getByText('Not now')).toBeTruthy()
    await press('OK')
    // The words have to be back in the input, or staff would need to write them again.
    expect(input()?.props.value).toBe('Thank you')
  })
})

describe('the form', () => {
  const choose = ['Choose file to upload', 'Choose file']
  // Makes `useCategories` ask for its settings instead of skipping them. It has to run before the
  // screen opens, and `restoreAllMocks` puts the property back after each test.
  const inCategoryBuild = () => jest.replaceProperty(brand, 'developmentSchoolId', brand.schoolId)
  afterEach(() => jest.restoreAllMocks())

  test('sends the last accepted pick, which outlasts a failure', async () => {
    await open('GlobalFeedback')
    await pickFiles(choose, pdfOf('old.pdf'))
    await pickFiles(choose, pdfOf('a.pdf'), pdfOf('b.pdf'), pdfOf('c.pdf', 15728640))
    // 15728640 bytes is 15 × 1024 × 1024, the limit itself, and passed in the pick before. One
    // byte more turns this pick down together with small.pdf, so a, b and c stay.
    await pickFiles(choose, pdfOf('small.pdf'), pdfOf('large.pdf', 15728641))
    expect(screen.getByText('File size exceeds 15MB limit. Please select smaller files.')).toBeTruthy()
    // With a.pdf gone the others move up, and b.pdf goes out as `attachment[0]`.
    await press('OK', 'Remove a.pdf')
    await type('Write your feedback here...', '\nWell done')
    service.fail('addFeedbackParent')
    await press('Submit Feedback', 'OK')
    service.mend()
    await press('Submit Feedback')
    expect(service.sent('addFeedbackParent').at(-1)).toEqual({
      comment: '\nWell done',
      category_id: '',
      'attachment[0]': pdfOf('b.pdf'),
      'attachment[1]': pdfOf('c.pdf', 15728640),
    })
    // Outside the category build not even the settings are asked for.
    expect(service.sent('getFeedbackCategorySettingsDetails')).toEqual([])
  })

  test('asks for a category in the build that has them', async () => {
    inCategoryBuild()
    await open('GlobalFeedback')
    await press('Submit Feedback')
    expect(screen.getByText('Category is required')).toBeTruthy()
    expect(screen.getByText('Feedback is required')).toBeTruthy()
    await press('Select Category', 'Meals')
    await type('Write your feedback here...', 'More fruit')
    // Each mark goes as its field is filled, without a second press of Submit.
    expect(screen.queryByText(/is required/)).toBeNull()
    await press('Submit Feedback')
    expect(service.sent('addFeedbackParent')).toEqual([
      { comment: 'More fruit', category_id: '2', category: '2' },
    ])
  })

  test('does without a category when none has come', async () => {
    inCategoryBuild()
    // Without options `isShown` ends as false, so the comment alone is enough and `category` stays
    // out of the request.
    service.fail('getFeedbackCategoryDropdown')
    await open('GlobalFeedback')
    await type('Write your feedback here...', 'More fruit')
    await press('Submit Feedback')
    expect(service.sent('addFeedbackParent')).toEqual([{ comment: 'More fruit', category_id: '' }])
  })
})

describe('the inbox', () => {
  test('writes noon as twelve, and leaves out what a feedback lacks', async () => {
    // Built from local time, so the expected text holds in any time zone. Months count from 0, so
    // 2 is March.
    const created_at = `${new Date(2026, 2, 5, 12, 7).getTime() / 1000}`
    service.answer('getFeedbackListAdmin', [
      { feedback_id: 1, sender_name: 'Diya', created_at, class: 'III', section: 'A' },
      { feedback_id: 2, sender_name: null, created_at: null },
    ])
    await open('Feedback')
    // `getByText` fails on more than one match, so a single "Grade" also shows that the second row
    // has no such line.
    for (const text of ['05 March 2026, 12:07 pm', '--', /Grade/]) expect(screen.getByText(text)).toBeTruthy()
  })

  test('keeps further pages under its search, and a tap only ends a marking', async () => {
    await open('Feedback')
    await type('Search Feedback', 'aarav sharma')
    await scrollToEnd()
    // A row with a class has one grade line, so equal counts mean that scrolling has let in no
    // other sender's rows.
    expect(screen.getAllByText(/^Grade/)).toHaveLength(screen.getAllByText('Aarav Sharma').length)
    await longPress('Aarav Sharma')
    // This press meets a marked row and only ends the marking; the same press again opens the
    // thread.
    await press('Transport')
    expect(route().name).toBe('Feedback')
    await press('Transport')
    expect(route()).toMatchObject({ name: 'ReplyFeed', params: { name: 'Aarav Sharma', chatId: 9101 } })
  })
})
