import { render, screen } from '@testing-library/react-native'
import { send, store } from '@/store'
import { Holydays } from './Holydays'
import { applyModuleLog, parentCounters, staffCounters } from './moduleLog'
import { type FeeFigures, PieChartX } from './PieChartX'

// Rings fill and icons jump for longer than a test lasts.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each<[string, FeeFigures, string]>([
  ['nothing is charged', { total_fee: 0, collect_fee: 50 }, '0%'],
  ['halves go up', { total_fee: '1000', collect_fee: '125.00' }, '13%'],
  ['more was paid than charged', { total_fee: 1000, collect_fee: 1200 }, '120%'],
])('collected fees: %s', (_case, figures, percent) => {
  render(<PieChartX text1="Fees" Data={figures} />)
  expect(screen.getByText(percent)).toBeOnTheScreen()
})

test('large amounts are written short, and the discount shows where the school allows it', () => {
  const figures = { total_fee: 10_000_001, collect_fee: 10_000_000, pending_fee: '1500.50', discount: 5 }
  render(<PieChartX text1="Fees" Data={figures} />)
  expect(screen.getByLabelText('Total Fees: ₹1 Cr')).toBeOnTheScreen()
  expect(screen.getByLabelText('Collected Fees: ₹10000000')).toBeOnTheScreen()
  expect(screen.getByLabelText('Pending Fees: ₹1500.50')).toBeOnTheScreen()
  expect(screen.queryByLabelText(/Discount/)).toBeNull()
  render(<PieChartX admin text1="Fees" Data={figures} />)
  expect(screen.getByLabelText('Discount: ₹5')).toBeOnTheScreen()
})

test('four holidays show, each with its days', () => {
  const at = (day: number) => new Date(2027, 2, day).getTime() / 1000
  const data = [5, 6, 7, 8, 9].map(day => ({
    title: `Holiday ${day}`,
    start_date: at(day),
    end_date: at(day === 6 ? 20 : day),
  }))
  render(<Holydays data={data} />)
  expect(screen.getAllByText(/Holiday/)).toHaveLength(4)
  expect(screen.getAllByText('05')).toHaveLength(1)
  expect(screen.getByText('20')).toBeOnTheScreen()
})

test('the log of unread items sets the counters it knows and leaves the others', () => {
  const counters = () => store.getState().CommonCMPTReducer
  send({ type: 'ADD_COUNTERS', payload: { type: 'diary', counter: 7 } })
  applyModuleLog({ 32: '4', 5: 9, 122: 3 }, parentCounters)
  expect(counters()).toMatchObject({ homeWorkCounters: 4, diaryCounters: 7, plannerResourcesCounters: 0 })
  applyModuleLog({ 66: '2', 56: 3 }, staffCounters)
  applyModuleLog({ 66: '2', 56: 3 }, staffCounters)
  expect(counters()).toMatchObject({ staffAbsenteeCount: 2, studentAbsenteeCount: 3, attendanceCounter: 5 })
})
