/*
 * Runs both request screens against a simulated service: first the decisions that are sent for
 * awkward values, then the way of one request from refusal to completion.
 */
import { open, press, route, screen, service } from '@test/app'
import { send, store } from '@/store'

/**
 * `row` isn't part of `ChangeRequestEntry`. It is there to show that unknown fields survive the
 * round trip.
 */
const entry = (meta_key: string, meta_value: string, original_value = '') => ({
  meta_key,
  meta_value,
  original_value,
  status: '0',
  row: 7,
})
/**
 * Reads the last call, whose entries travel as JSON text.
 */
const decisions = () => JSON.parse(`${service.sent('profileChangeRequestStaffStatus').at(-1)?.request_data}`)

test('"Accept All" takes no junk, and all entries go back as they came', async () => {
  const entries = [
    entry('phone', 'null', '98220'),
    entry('email', 'null', 'null'),
    entry('comment', '', 'old'),
    entry('document_file', '{"title":"Degree"}'),
    entry('document_file', '{"title'),
    entry('birthday', `${new Date(1970, 0, 20).getTime() / 1000}`),
  ]
  service.answer('profileChangeRequestStaffEdit', entries)
  service.answer('profileChangeRequestStaffStatus', [])
  await open('ViewChangeRequest', { params: { id: 1, viewOnly: false } })
  for (const text of ['Degree', '{"title', '20 Jan, 1970']) expect(screen.getByText(text)).toBeOnTheScreen()
  // Six entries, three cards: the two 'null' values and the empty comment have none.
  expect(screen.getAllByText('Pending')).toHaveLength(3)

  await press('More options', 'Accept All', 'Reject Document File', 'Update', 'Yes')
  // One digit per entry: phone is junk that differs, so 2; email is junk that equals its original,
  // so 1; the second document was rejected by hand after "Accept All", so 2.
  expect(decisions()).toEqual(entries.map((each, at) => ({ ...each, status: '211121'[at] })))
})

test('a refused decision stays on the screen; one that is taken lowers the counter and completes the request', async () => {
  const { person } = service.school.profileRequests[2]
  await open('ProfileChangeRequest')
  send({ type: 'ADD_COUNTERS', payload: { type: 'student', counter: 3 } })
  await press(person.name, 'Accept Father Name')
  service.refuse('profileChangeRequestStatus', 'Try later')
  await press('Update', 'Yes', 'OK')
  service.mend()
  await press('Update', 'Yes', 'Ok')
  expect(person).toMatchObject({ father: 'Sanjay R. Deshpande' })
  // Two attempts, but only the one that succeeded counts: 3 - 1 = 2.
  expect(store.getState().CommonCMPTReducer.studentCounters).toBe(2)
  expect(screen.queryByText(person.name)).toBeNull()

  await press('Completed', person.name)
  expect(route().params).toEqual({ id: 45, from: 'student', viewOnly: true })
  expect(screen.getByText('Accepted')).toBeOnTheScreen()
  expect(screen.queryByText('Update')).toBeNull()
})
