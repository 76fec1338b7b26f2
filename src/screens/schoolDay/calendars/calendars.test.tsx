/*
 * Exercises the meal and holiday calendars through their opened screens, and holidayOn directly.
 * Each test scripts what the service replies, refuses or holds back, then compares what is drawn
 * and which parameters were sent. The clock stands at nine on 14 May 2026, so the calendars open
 * on May and "Next month" leads to June.
 */
import { open, press, screen, service } from '@test/app'
import { holidayOn } from './holidayMarks'

const at = (month: number, day: number, ...time: number[]) =>
  new Date(2026, month - 1, day, ...time).getTime() / 1000
beforeEach(() => jest.setSystemTime(at(5, 14, 9) * 1000))

test('the meals are those of the day that was chosen last', async () => {
  service.answer('getMealCalendarParent', ({ params }) =>
    params.date === String(at(5, 17))
      ? [{ isHoliday: 1, menu_name: 'Unserved', meal_calendar_type: '1' }]
      : [
          {
            isHoliday: '0',
            menu_name: `Menu ${params.date}`,
            meal_calendar_type: params.date < String(at(6, 1)) ? 2 : 7,
          },
        ],
  )
  await open('MealCalender', { as: 'parent' })
  // The held answer comes only after the 15th has been chosen. If the screen still took it, the
  // holiday of the 17th would replace the menu of the 15th.
  const answerLate = service.hang('getMealCalendarParent')
  await press('2026-05-17', '2026-05-15')
  await answerLate()
  expect(screen.getByText(`Menu ${at(5, 15)}`)).toBeOnTheScreen()
  expect(screen.queryByText('-: School Meals :-')).toBeNull()
  await press('2026-05-17')
  expect(screen.getByText(/^Hey its a holiday!/)).toBeOnTheScreen()
  await press('Next month')
  expect(service.sent('getMealCalendarParent').at(-1)).toEqual({ date: String(at(6, 1)) })
  expect(screen.getByText('No Meals Available')).toBeOnTheScreen()
})

test('a month’s holidays are listed without the weekly ones, and a failed month says so', async () => {
  await open('HolydayCalender')
  expect(screen.getByText('Maharashtra Day')).toBeOnTheScreen()
  expect(screen.queryByText('Weekly holiday')).toBeNull()
  service.refuse('getHolidayCalendarParent', 'Not published yet')
  await press('Next month')
  expect(service.sent('getHolidayCalendarParent').at(-1)).toEqual({
    start_date: String(at(6, 1)),
    end_date: String(at(6, 30, 23, 59, 59)),
  })
  expect(screen.getByText('Not published yet')).toBeOnTheScreen()
  expect(screen.queryByText('Maharashtra Day')).toBeNull()
})

// Both ends of a span count by calendar day: 23:00 on 5 February does not reach the 6th. Where two
// spans cover 11 January, the later, one-day span wins. An end of 0 leaves a holiday of one day,
// while a start of 0 matches no day.
test.each([
  ['2026-02-05', [[at(1, 5), at(2, 5)]], 'several'],
  ['2026-02-06', [[at(1, 5), at(2, 5, 23)]], undefined],
  ['2026-01-05', [[at(1, 5), at(1, 5, 18)]], 'single'],
  [
    '2026-01-11',
    [
      [at(1, 5), at(2, 5)],
      [at(1, 11), at(1, 11)],
    ],
    'single',
  ],
  ['2026-01-05', [[at(1, 5), 0]], 'single'],
  ['2026-01-05', [[0, at(1, 9)]], undefined],
])('%s among %j is marked as %s', (day, spans, mark) => {
  expect(
    holidayOn(
      day,
      spans.map(([start_date, end_date]) => ({ start_date, end_date })),
    ),
  ).toBe(mark)
})
