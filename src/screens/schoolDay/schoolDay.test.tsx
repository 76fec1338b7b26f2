import { goBack, open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { act } from '@testing-library/react-native'
import { send, store } from '@/store'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

test('an absence is sent for the child, without a file too', async () => {
  const day = new Date(2040, 0, 10, 9)
  await open('Leave')
  await pick(/^Start Date /, day)
  await type("Enter Applicant's Name", 'Priya')
  await type('Write reason here', 'Fever')
  await press('Submit Form')
  expect(screen.getByText('Required all fields !')).toBeOnTheScreen()
  await press('OK')
  await pick(/^End Date /, day)
  await press('Submit Form')
  const stamp = String(day.getTime() / 1000)
  expect(service.sent('postAbsentFormParent')).toEqual([
    { name: 'Priya', start_date: stamp, end_date: stamp, reason: 'Fever', attachment: '' },
  ])
  expect(route().name).toBe('main')
  expect(screen.getByText('Your leave request has been sent.')).toBeOnTheScreen()
})

test.each([
  ['parent', 14],
  ['teacher', 3],
])('the history of %s reaches all %d requests', async (as, count) => {
  await open('AbsentHistory', { as })
  if (count > 10) await scrollToEnd()
  expect(screen.getAllByText('Start date :')).toHaveLength(count)
})

test('opening a conversation lowers the counter by its unread messages, and the list comes anew afterwards', async () => {
  const thread = { teacher_comment_id: 5000, added_by: 'Asha  Devi Rao', unread_msg: '11', comment: null }
  service.answer('getTeacherCommentListParent', [thread])
  await open('TeacherComments')
  act(() => void send({ type: 'ADD_COUNTERS', payload: { type: 'chatParent', counter: 13 } }))
  await press('10+')
  expect(store.getState().CommonCMPTReducer.chatCountersParent).toBe(2)
  expect(service.sent('teacherCommentReadStatusAdmin')[0]).toEqual({ comment_id: '5000' })
  expect(route()).toMatchObject({ name: 'Chat', params: { name: 'Asha Rao', chatId: 5000 } })

  service.answer('teacherCommentSettingsEditAdmin', { allow_parent_conversation: 'no' })
  await goBack()
  expect(service.sent('getTeacherCommentListParent')).toHaveLength(2)
  expect(screen.queryByLabelText('Add')).toBeNull()
})

test('packages that failed to load say so, and come at the next try', async () => {
  service.answer('getDaycarePackageParent', [{ name: 'Full day care with meals', rate: 9500, unit: '9' }])
  service.fail('getDaycarePackageParent')
  await open('DayCarePack')
  service.mend()
  await press('Retry')
  for (const text of ['Full day care wit...', '9500/Mth', '9 hours'])
    expect(screen.getByText(text)).toBeOnTheScreen()
})
