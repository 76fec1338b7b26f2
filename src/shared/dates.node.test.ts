import { execFileSync } from 'node:child_process'
import {
  dateToUnix,
  getDisplayDate,
  getFormattedDate,
  getMonthStartEndTimeStamps,
  getPrevious10DaysTimestamps,
  getTransaltedMonthName,
  mergeDateAndTime,
  UnixToDate,
  UnixToDateX,
} from './dates'

/** A local time: "2024-03-05T14:07". */
const at = (text: string) => new Date(text)
const stamp = (text: string) => dateToUnix(at(text))

const afternoon = stamp('2024-03-05T14:07')

test.each([
  ['dat', '05 Mar, 2024'],
  ['long', 'Tuesday, 5 Mar, 2024'],
  ['cus', '05 Mar'],
  ['slash', '05 Mar, 2024 | 2:07 PM'],
  ['dateonly', '05'],
  ['monthonly', 'Mar'],
  ['time', '2:07 PM'],
  ['AMPM', [2, '07', 'PM']],
  ['diary', '2:07 PM, 05 Mar'],
  ['daydate', '2:07 PM, 05 Mar'],
  ['passable', '2024-03-05'],
  ['withSlash', '05/03/2024'],
  ['insta', '2:07 PM, 05 Mar 2024'],
  ['withDash', '2024-3-05'],
  ['passablex', '2024-05-03'],
  [undefined, '05 Mar, 2:07 PM'],
  ['Dat', '05 Mar, 2:07 PM'],
  ['toString', '05 Mar, 2:07 PM'],
])('a time of the service in the style %s', (style, shown) => {
  expect(UnixToDate(afternoon, style as 'dat')).toEqual(shown)
  expect(UnixToDate(String(afternoon), style as 'dat')).toEqual(shown)
})

test.each([0, undefined, null, '', 'abc', stamp('1970-06-01T00:00')])(
  '%p is no time of the service',
  missing => {
    expect([UnixToDate(missing, 'dat'), UnixToDate(missing, 'AMPM'), UnixToDate(missing)]).toEqual([
      '--',
      '--',
      '--',
    ])
  },
)

test.each([
  ['just after midnight', '00', '12:30 AM'],
  ['morning', '09', '9:30 AM'],
  ['noon', '12', '12:30 PM'],
  ['night', '23', '11:30 PM'],
])('the clock at %s', (_when, hour, shown) => {
  expect(UnixToDate(stamp(`2024-10-05T${hour}:30`), 'time')).toBe(shown)
})

test.each([
  ['dat', '05 Oct, 2024'],
  ['passable', '2024-10-05'],
  ['AMPM', [2, '07', 'PM']],
  ['yearonly', 2024],
  ['slash', '05 Oct, 2024'],
  [undefined, '05 Oct, 2024'],
])('a picked date in the style %s', (style, shown) => {
  expect(UnixToDateX(at('2024-10-05T14:07'), style as 'dat')).toEqual(shown)
})

test.each([
  ['2:07 PM', [2, '07', 'PM']],
  ['12:05 am', [12, '05', 'AM']],
  ['21:05', [9, '05', 'PM']],
  ['Select Time', undefined],
  ['', undefined],
])('the parts of the stored time "%s"', (time, parts) => {
  expect(dateToUnix(time, 'date')).toEqual(parts)
})

test.each([
  ['9:05 PM', '21:05'],
  ['12:05 AM', '00:05'],
  ['12:05 PM', '12:05'],
  ['14:30', '14:30'],
])('a day at %s', (time, time24) => {
  expect(mergeDateAndTime(String(afternoon), time)).toBe(stamp(`2024-03-05T${time24}`))
})

test('a month goes from its first to its last day, in a leap year too', () => {
  const day = at('2024-02-10T08:00')
  expect(getMonthStartEndTimeStamps('Start', day)).toBe(String(stamp('2024-02-01T00:00')))
  expect(getMonthStartEndTimeStamps('End', day)).toBe(String(stamp('2024-02-29T00:00')))
})

test('just after midnight the minutes before it were yesterday', () => {
  jest.useFakeTimers({ now: at('2024-03-01T00:05') })
  expect(getFormattedDate(at('2024-03-01T00:01'))).toBe('Today')
  expect(getFormattedDate(at('2024-02-29T23:55'))).toBe('Yesterday')
  expect(getFormattedDate(at('2024-02-28T23:55'))).toBe('28 Feb, 2024')
  jest.useRealTimers()
})

test('west of Greenwich, and where clocks change', () => {
  // A running process keeps its time zone.
  const inNewYork = (expressions: string[]) =>
    execFileSync(
      process.execPath,
      [
        require.resolve('tsx/cli'),
        '--eval',
        `import { getFormattedDate, UnixToDate } from './src/shared/dates'
        const on = (now, day) => (Date.now = () => +new Date(now), getFormattedDate(new Date(day)))
        console.log([${expressions}].join('; '))`,
      ],
      { env: { ...process.env, TZ: 'America/New_York' }, encoding: 'utf8' },
    ).trim()

  expect(
    inNewYork([
      'UnixToDate(5)',
      "UnixToDate(new Date('1969-12-30T00:00') / 1000, 'dat')",
      // The 10th of March had 23 hours, the 3rd of November 25.
      "on('2024-03-11T00:30', '2024-03-10T12:00')",
      "on('2024-11-03T23:30', '2024-11-02T12:00')",
    ]),
  ).toBe('--; 30 Dec, 1969; Yesterday; Yesterday')
})

test('reminders go out on the ten days before a date', () => {
  const times = getPrevious10DaysTimestamps(String(afternoon), 18, 0)
  expect([times.length, times[0], times[9]]).toEqual([
    10,
    stamp('2024-02-24T18:00'),
    stamp('2024-03-04T18:00'),
  ])
})

test('dates for people and for calendars', () => {
  expect(getDisplayDate(at('2024-10-05T00:00'))).toBe('05/10/2024')
  expect([getTransaltedMonthName('07'), getTransaltedMonthName('7'), getTransaltedMonthName('13')]).toEqual([
    'July',
    undefined,
    undefined,
  ])
})
