import { refusalOf, windowText } from './mayWatch'

const stamp = (hour: number) => new Date(2024, 0, 1, hour).getTime() / 1000
const today = (hour: number, minute = 0) => new Date(2026, 5, 9, hour, minute, 59).getTime()
const schoolHours = JSON.stringify({ startTime: stamp(9), end_time: stamp(17) })
const [absent, closed] = ['😔 Sorry, Your student is not present today', 'Camera is not active!']

test.each([
  ['before its start', schoolHours, today(8, 59), closed],
  ['at its start', schoolHours, today(9), undefined],
  ['in its last minute', schoolHours, today(16, 59), undefined],
  ['at its end', schoolHours, today(17), closed],
  [
    'in a list, by its other name',
    JSON.stringify([{ startTime: 0, start_time: `${stamp(9)}`, end_time: stamp(17) }]),
    today(12),
    undefined,
  ],
  ['over midnight', JSON.stringify({ startTime: stamp(22), end_time: stamp(6) }), today(23), closed],
  ['without an end', JSON.stringify({ startTime: stamp(9) }), today(12), closed],
  ['that can’t be read', '{"start', today(12), closed],
])('a window %s', (_case, timeLimit, now, refusal) => {
  expect(refusalOf({}, timeLimit, now)).toBe(refusal)
})

test.each([
  ['2', '2', absent],
  [2, 2, absent],
  ['2', 0, absent],
  ['2', '', absent],
  ['2', '1', undefined],
  ['2', null, undefined],
  ['1', '2', undefined],
])('with the tie %p and the attendance %p', (cctv_link_attendance, status, refusal) => {
  expect(refusalOf({ cctv_access_setting: { cctv_link_attendance }, status }, schoolHours, today(12))).toBe(
    refusal,
  )
})

test('a row shows its window, or dashes', () => {
  expect([schoolHours, null].map(windowText)).toEqual(['9:00 AM | 5:00 PM', '--'])
})
