/*
 * Checks the date rules behind the calendars without drawing anything: the weeks of a month, the
 * colours of attendance, the marks of events and the grouping of periods by day.
 */
import { attendanceLook, type DayMark } from './attendanceLook'
import { eventDays, eventMark } from './eventMark'
import { weeksOf } from './MonthGrid'
import { createEventMap, createWeekdays } from './week'

/**
 * Takes the month from 1 on. The stamp lies at 18:00 local time, so an event's days must be found
 * from a moment well inside them.
 */
const seconds = (year: number, month: number, day: number) =>
  new Date(year, month - 1, day, 18).getTime() / 1000
const coloured = (backgroundColor: string): DayMark => ({ customStyles: { container: { backgroundColor } } })

// From Monday on, Sunday 1 February 2026 needs (0 - 1 + 7) % 7 = 6 leading days, so the grid
// begins on 26 January.
test.each([
  ['a month that begins on a Sunday', new Date(2026, 1, 20), 0, '2026-02-01', '2026-03-14'],
  ['weeks from Monday on', new Date(2026, 1, 1), 1, '2026-01-26', '2026-03-08'],
  ['the change to summer time', new Date(2026, 2, 31), 0, '2026-03-01', '2026-04-11'],
])('%s is six whole weeks', (_case, month, weekStart, first, last) => {
  const days = weeksOf(month, weekStart).flat()
  // The set would shrink if a day appeared twice, as can happen when days are counted in hours
  // across a clock change.
  expect([days.length, new Set(days.map(day => day.dateString)).size]).toEqual([42, 42])
  expect([days[0].dateString, days[41].dateString]).toEqual([first, last])
})

test.each<[string, DayMark | undefined, string, string]>([
  ['present', coloured('#A8E6CF'), '#A8E6CF', '#A8E6CF'],
  ['half and late, whatever its colour', { ...coloured('#A8E6CF'), halfLate: true }, '#FFF9B0', '#FFD3B6'],
  ['half and late by its status', { status: 'Half-late' }, '#FFF9B0', '#FFD3B6'],
  ['present and late', { presentLate: true }, '#A8E6CF', '#FFD3B6'],
  ['not taken', coloured('#B7C3F3'), '#fff', '#fff'],
  ['of another colour', coloured('#123456'), '#f2f3f7', '#f2f3f7'],
  ['without a mark', undefined, '#f2f3f7', '#f2f3f7'],
])('a day that is %s', (_case, mark, left, right) => {
  // The ink isn't compared here.
  expect(attendanceLook(mark)).toMatchObject({ left, right })
})

test('events mark their days; the later one wins, and today wins over all', () => {
  const events = eventDays([
    { start_date: seconds(2026, 3, 5), end_date: seconds(2026, 4, 5) },
    { start_date: seconds(2026, 3, 20), end_date: seconds(2026, 3, 20) },
    { start_date: seconds(2026, 3, 9), end_date: seconds(2026, 3, 8) },
    { start_date: seconds(2026, 3, 1) },
    // An end in milliseconds lies in a far century.
    { start_date: seconds(2026, 5, 1), end_date: seconds(2026, 5, 2) * 1000 },
  ])
  const marks = [
    '2026-03-01',
    '2026-03-05',
    '2026-03-09',
    '2026-03-20',
    '2026-04-05',
    '2026-04-06',
    '2026-05-30',
  ]
  // The 20th lies inside the first event too, but the later one makes it an edge. The 9th would be
  // a middle day if it weren't today.
  expect(marks.map(day => eventMark(day, events, '2026-03-09'))).toEqual([
    undefined,
    'edge',
    'today',
    'edge',
    'edge',
    undefined,
    'middle',
  ])
})

test('a time table week keeps the periods of each day in their order', () => {
  const period = (start: string, period_name: string) => ({ start, duration: start, period_name })
  // The second period is given first to show that nothing sorts them. "undefined" is what
  // `eventOf` writes for a missing start date; it can't be read, so that period is dropped.
  const days = createEventMap([
    period('2026-03-09 10:00:00', 'Second'),
    period('2026-03-09 09:00:00', 'First'),
    period('undefined 09:00:00', 'Lost'),
  ])
  expect(Object.entries(days).map(([day, each]) => [day, each.map(one => one.period_name)])).toEqual([
    ['2026-03-09', ['Second', 'First']],
  ])
  const week = (startWeekday?: number) =>
    createWeekdays(new Date(2026, 2, 11), startWeekday).map(date => date.getDate())
  // 11 March 2026 is a Wednesday, day 3: 11 - 3 + 7 - 7 = 8, and with 1 it is 11 - 3 + 1 - 7 = 2.
  expect([week(), week(1)]).toEqual([
    [8, 9, 10, 11, 12, 13, 14],
    [2, 3, 4, 5, 6, 7, 8],
  ])
})
