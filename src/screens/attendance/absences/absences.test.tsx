import { open, press, route, screen, service, type } from '@test/app'

test('a note is answered once, and a refused answer stays in its box', async () => {
  await open('AbsenteeForm', { as: 'teacher' })
  await press('Ananya Mehta')
  expect(screen.getByText(/^Replied by Kavita Joshi : Get well/)).toBeOnTheScreen()
  expect(screen.queryByLabelText('Send')).toBeNull()

  await press(/^Back, Absentee Details/, 'We travel to a family function.')
  await type('Reply', ' \n')
  await press('Send')
  expect(screen.getByText('Please enter reply message')).toBeOnTheScreen()
  await press('OK')
  await type('Reply', 'Safe travels ')
  service.refuse('absenteeFormReplyAdmin', 'Try later')
  await press('Send')
  expect(screen.getByText('Try later')).toBeOnTheScreen()
  service.mend()
  await press('OK', 'Send')
  expect(service.sent('absenteeFormReplyAdmin')).toEqual(
    Array(2).fill({ id: '733', reply_msg: 'Safe travels ' }),
  )
  expect(route().name).toBe('AbsenteeForm')
  expect(screen.getByText('Your reply has been sent.')).toBeOnTheScreen()
})
