/*
 * Opens the timetable with scripted periods on Saturday 16 May 2026 and checks which of them each
 * day shows, and which weeks are asked for. The tests change days and weeks by pressing, as a
 * parent would.
 */
import { open, press, screen, service } from '@test/app'

const at = (day: number) => new Date(2026, 4, day).getTime() / 1000
/**
 * The defaults make a usable free period: it has no subject, and "9:5" must still be read as 9:05
 * AM.
 */
const period = (period_name: string, rest?: object) => ({
  start_date: '2026-05-16',
  end_date: '2026-05-16',
  time_start: '9:5',
  time_end: '10:30:00',
  period_name,
  ...rest,
})
// A Saturday.
beforeEach(() => jest.setSystemTime((at(16) + 3600) * 1000))

/** What a phone has drawn: a view that React has lost sight of stays there, and no query finds it. */
const drawn = () => JSON.stringify(screen.toJSON())

test('the day shows its usable periods, free ones and breaks', async () => {
  service.answer('timeTableDataAdminMobile', [
    period('First'),
    null,
    period('Lunch', { routine_type: 0, subject_name: 'Hidden', time_start: '12:00' }),
    period('Hidden', { time_start: '9' }),
    period('Hidden', { time_end: null }),
    period('Hidden', { end_date: null }),
    period('Friday', { start_date: '2026-05-15' }),
  ])
  await open('TimeTable')
  for (const text of ['9:05 AM', 'Free Period', 'Lunch']) expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.queryByText(/^Hidden|^Friday/)).toBeNull()
  await press('Fri 15')
  expect(screen.getByText('Friday')).toBeOnTheScreen()
})

// French and Sanskrit differ in nothing but their subject. A React key built from dates, times and
// name would therefore repeat, and views with repeated keys can outlive their day.
test('the groups of one class that share a period leave with their day', async () => {
  service.answer('timeTableDataAdminMobile', [
    period('Languages', { subject_name: 'French' }),
    period('Languages', { subject_name: 'Sanskrit' }),
    period('Languages', { subject_name: 'Tamil', start_date: '2026-05-15' }),
  ])
  await open('TimeTable')
  await press('Fri 15')
  expect(drawn()).toMatch(/Tamil/)
  expect(drawn()).not.toMatch(/French|Sanskrit/)
})

test('weeks run from Sunday to Saturday, and a failed one says so', async () => {
  await open('TimeTable')
  service.refuse('timeTableDataAdminMobile', 'Not planned yet')
  await press('Next week')
  // A week's end is the midnight at which its Saturday begins, not that day's last second.
  expect(service.sent('timeTableDataAdminMobile')).toEqual([
    { start_date: `${at(10)}`, end_date: `${at(16)}` },
    { start_date: `${at(17)}`, end_date: `${at(23)}` },
  ])
  expect(screen.getByText('Not planned yet')).toBeOnTheScreen()
})
