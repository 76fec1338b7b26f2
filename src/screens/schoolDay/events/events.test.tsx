import { open, press, screen, service } from '@test/app'

const at = (month: number, day: number, ...time: number[]) =>
  new Date(2026, month - 1, day, ...time).getTime() / 1000
beforeEach(() => jest.setSystemTime(at(1, 14, 9) * 1000))

test('events show their days and time, also without an end or a time', async () => {
  const time = { time_hour: '10', time_minute: '30', time_zone: 'AM' }
  service.answer('getEventParent', {
    eventCalander: [
      { id: 301, title: 'book fair', start_date: at(1, 28), end_date: at(2, 3), ...time },
      { id: 303, title: 'Sports', start_date: at(1, 6), time_hour: 9, time_minute: 5, time_zone: 'AM' },
      { id: 302, title: 'Picnic', start_date: at(1, 5), end_date: null },
    ],
  })
  await open('Events', { as: 'parent' })
  for (const text of ['28-03', 'Jan-Feb', '05', 'Event time: 10:30:AM', 'Event time: 9:05:AM'])
    expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.getAllByText(/^Event time/)).toHaveLength(2)
  await press('Book fair')
  expect(service.sent('getEventDetailParent')).toEqual([{ id: '301' }])
})

test('a late month never fills the one on show, and a failed one is not an empty one', async () => {
  service.answer('getEventParent', ({ params }) => ({
    eventCalander: [{ title: `From ${params.start_date}` }],
  }))
  await open('Events', { as: 'parent' })
  const answerLate = service.hang('getEventParent')
  await press('Next month', 'Next month')
  await answerLate()
  expect(screen.getByText(`From ${at(3, 1)}`)).toBeOnTheScreen()
  expect(service.sent('getEventParent').at(-1)).toMatchObject({ end_date: `${at(3, 31, 23, 59, 59)}` })
  service.fail('getEventParent')
  await press('Next month')
  expect(screen.getByText('Retry')).toBeOnTheScreen()
  expect(screen.queryByText('No events for this month')).toBeNull()
})

test.each([
  [6, 6],
  [7, 5],
])('an event of %i participants shows %i pictures', async (length, pictures) => {
  const participants = Array.from({ length }, () => ({}))
  service.answer('getEventDetailParent', [
    { start_date: at(1, 5), end_date: '0', description: ' ', participants },
  ])
  await open('Calebration', { as: 'parent' })
  expect(screen.getAllByLabelText('Participant')).toHaveLength(pictures)
  expect(screen.getAllByText('05 Jan, 2026')).toHaveLength(2)
  expect(screen.queryByText(/^Description|undefined/)).toBeNull()
})
