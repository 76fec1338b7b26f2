/*
 * Checks the numbers of the staff home in two places: what a ring card shows for given counts, and
 * how `readFigures` turns a raw reply into figures of a known shape. The cards get their data
 * directly, so the two groups of tests don't depend on each other.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { DashboardRingCard } from './DashboardRingCard'
import { readFigures } from './schoolFigures'

// Rings fill for longer than a test lasts.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const day = (presentDays: number | string, absentDays: number | string) => ({
  day: { presentDays, absentDays },
})
/**
 * The 7 students are a decoy: a staff ring must reckon with `staffs`, so a 7 in its total would be
 * wrong.
 */
const staff = { type: 'STAFF', value1: 'Present', value2: 'Absent', students: 7 } as const
const daycare = { type: 'DAYCARE', value1: 'Total', value2: 'Active' } as const

// With 20 staff, 12 present and 3 absent, the ring is 12 / 20 = 60% and 20 - 12 - 3 = 5 are not
// taken. Where the attendance or the head count is missing, the label stays but its value is
// empty, and the ring stands at 0%.
test.each<[string, Omit<ComponentProps<typeof DashboardRingCard>, 'mainText'>, string[]]>([
  [
    'a school day',
    { ...staff, data: day(12, 3), staffs: 20 },
    ['60%', 'Present: 12', 'Absent: 3', 'Total: 20', 'Not Taken: 5'],
  ],
  ['counts as texts', { ...staff, data: day('12', '3'), staffs: '20' }, ['60%', 'Not Taken: 5']],
  ['a day without attendance', { ...staff, data: {}, staffs: 20 }, ['0%', 'Present: ', 'Not Taken: ']],
  ['a school without a head count', { ...staff, data: day(12, 3) }, ['0%', 'Present: 12', 'Not Taken: ']],
  [
    'an empty daycare',
    { ...daycare, total: '8', active: '0' },
    ['0%', 'Total: 8', 'Active: 0', 'Not Taken: 8'],
  ],
])('the ring of %s', (_case, card, [percent, ...rows]) => {
  render(<DashboardRingCard {...card} mainText="Today" />)
  expect(screen.getByText(percent)).toBeOnTheScreen()
  for (const row of rows) expect(screen.getByLabelText(row)).toBeOnTheScreen()
})

test.each([
  ['nothing', undefined],
  ['sections of the wrong kind', { feeData: [], studentAttendance: 3, dayCare: null, eventData: {} }],
])('figures of %s are empty', (_case, data) => {
  expect(readFigures(data)).toMatchObject({
    feeData: {},
    studentAttendance: {},
    staffAttendance: {},
    dayCare: { total: '0', active: '0' },
    eventData: [],
    holidayData: [],
  })
})

// Fees keep their decimals and counts lose them: '125.50' gives 125.5, while a monthly '12.7'
// gives 12. A text that is no number gives 0. The counts of the day are left as texts.
test('figures that come as texts become numbers, and those that the phone kept stay as they are', () => {
  const figures = readFigures({
    feeData: { total_fee: '125.50', discount: 'none' },
    studentAttendance: { day: { presentDays: '4' }, month: { presentDays: '12.7' } },
    dayCare: { total: '12.7', active: 'x' },
  })
  expect(figures).toMatchObject({
    feeData: { total_fee: 125.5, discount: 0 },
    studentAttendance: { day: { presentDays: '4' }, month: { presentDays: 12 } },
    dayCare: { total: '12', active: '0' },
  })
  // Reading figures a second time must change nothing, because kept figures go through the same
  // function.
  expect(readFigures(figures)).toEqual(figures)
})
