import { messagesOf, requestOf, stayOf } from './stay'

const at = (day: number, hour: number) => new Date(2026, 2, day, hour).getTime() / 1000
const came = { in_out_id: 7, in_date: at(10, 18), in_time: '01:00 pm' }

test.each([
  ['no going out', {}, []],
  ['a zero for the day of going out', { out_date: '0' }, []],
  ['equal times, whatever the hours of the stamps', { out_date: at(10, 6), out_time: '01:00 pm' }, []],
  ['an earlier time on the next day', { out_date: at(11, 0), out_time: '11:00 am' }, []],
  ['an earlier time', { out_date: at(10, 23), out_time: '11:00 am' }, [/^Out Time cannot be before/]],
  ['an earlier day', { out_date: at(9, 23), out_time: '05:00 pm' }, [/^Out Date cannot be before/]],
  ['a time without its day', { out_time: '05:00 pm' }, [/^Out Date is required if/]],
  [
    'a day without its time',
    { out_date: at(10, 9) },
    [/^Out Hour is required if/, /^Out Minute is required if/],
  ],
  ['a stamp that is no date', { out_date: 5, out_time: '05:00 pm' }, [/^Invalid date format/]],
  ['a 24-hour clock', { in_time: '14:60' }, [/between 1-12/, /between 0-59/]],
  ['nothing', { in_date: '', in_time: '' }, [/^In Date is/, /^In Hour is/, /^In Minute is/]],
])('a stay with %s', (_case, change, said) => {
  const { In, Out } = messagesOf(stayOf({ ...came, ...change }))
  expect([...Object.values(In), ...Object.values(Out)]).toEqual(said.map(text => expect.stringMatching(text)))
})

test.each([
  ['12:15 am', 0, 15],
  ['12:15 pm', 12, 15],
  ['01:05 PM', 13, 5],
])('%s is sent as hour %i and minute %i', (in_time, in_hour, in_minute) => {
  const record = { ...came, in_time }
  const notOut = { out_date: '', out_hour: '', out_minute: '' }
  expect(requestOf(record, stayOf(record))).toEqual({
    in_out_id: 7,
    in_date: came.in_date,
    in_hour,
    in_minute,
    ...notOut,
  })
})
