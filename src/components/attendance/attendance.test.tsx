/*
 * Checks three things about attendance: how the parent chart splits its total from the rest, how
 * the service's words for a day turn into a status and two colours, and how many absences the
 * preview lists. Each is a table of cases, run against the real components and functions.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { attendanceLook } from '../dates/attendanceLook'
import { AbsencePreview } from './AbsencePreview'
import { AttendanceParentChart } from './AttendanceParentChart'
import { dayMarks, statusOf } from './dayMarks'

const present = (Amount: number | string) => ({ title: 'Present', color: 'green', Amount })
const workingDays = { title: 'Working Days', color: '#fff', Amount: 22 }

// The month of zeros keeps its Present row and its total of 22, and only the empty list falls back
// to 0.
test.each([
  ['nothing', [], '0', 0],
  ['a month in which nobody was marked', [present(0), workingDays], '22', 1],
  ['a month', [present(21), workingDays], '22', 1],
])('the chart of %s has its total in the middle and the rest beside it', (_case, chartData, total, rows) => {
  render(<AttendanceParentChart title="Overall" days={[]} chartData={chartData} />)
  expect(screen.getByText(total)).toBeOnTheScreen()
  // Legend rows are found by their accessibility label, which `ChartCard` builds as title, colon
  // and amount.
  expect(screen.queryAllByLabelText(/^Present: /)).toHaveLength(rows)
  expect(screen.queryByLabelText(/^Working Days/)).toBeNull()
})

// The two colours differ where a day was also late. "Not Taken" is a known word without a status,
// whereas "On Duty" is unknown and gets the fallback colour of `dayMarks`.
test.each([
  ['Present-late', 'Present', '#A8E6CF', '#FFD3B6'],
  ['Half-late', 'Present', '#FFF9B0', '#FFD3B6'],
  ['Late Days', 'Present', '#FFD3B6', '#FFD3B6'],
  ['Weekly holiday', 'Holiday', '#B3E5FC', '#B3E5FC'],
  ['Not Taken', undefined, '#fff', '#fff'],
  ['On Duty', undefined, '#f2f3f7', '#f2f3f7'],
])('a day that the service calls "%s"', (word, status, left, right) => {
  // A date without a time is kept as its own key, so the lookup below holds in every time zone.
  const marks = dayMarks({ '2026-05-01': word })
  expect(statusOf(word)).toBe(status)
  expect(attendanceLook(marks['2026-05-01'])).toMatchObject({ left, right })
})

// Up to three rows are shown, and the link to all of them appears for five.
test.each([
  [0, 0, 0],
  [3, 3, 0],
  [5, 3, 1],
])('of %i absences %i are shown', (count, rows, links) => {
  const absences = Array.from({ length: count }, () => ({
    name: 'Kavita Joshi',
    start_date: 1777800000,
    end_date: 1777800000,
    attachment: '/leave.pdf',
  }))
  const download = jest.fn()
  render(<AbsencePreview absences={absences} onOpen={() => {}} onDownload={download} onAll={() => {}} />)
  expect(screen.queryAllByText('Kavita Joshi')).toHaveLength(rows)
  expect(screen.queryAllByText('See All')).toHaveLength(links)
  // Without absences there is no button to press, so this case ends here.
  if (count === 0) return expect(screen.getByText('No result found')).toBeOnTheScreen()
  // Index 2 is the third row, which also proves that the last visible row has its button.
  fireEvent.press(screen.getAllByLabelText('Download')[2])
  expect(download).toHaveBeenCalledWith('/leave.pdf')
})
