/*
 * Checks how linesOf orders messages, dates the first of each day, and drops a written message
 * once its record is loaded.
 */
import { linesOf, type Message } from './thread'

/**
 * Seconds in the phone's own time zone. Months count from 0, so at(5, 9) is 9:00 on 5 March 2026.
 */
const at = (day: number, hour: number, minute = 0) => new Date(2026, 2, day, hour, minute).getTime() / 1000
const shown = (loaded: Message[], written: Message[] = []) =>
  linesOf(loaded, written).map(({ key, date }) => [key, date].filter(Boolean).join(' '))

// Ids compare as numbers: as text, "10" would come before "9". A missing time counts as 0 and so
// as the oldest.
test('messages stand newest first, those of one second by id, under the phone’s own days', () => {
  expect(
    shown([
      { id: '10', created_at: at(5, 0, 10) },
      { id: 3, created_at: at(4, 23, 50) },
      { id: 9, created_at: `${at(5, 0, 10)}` },
      { id: 1, created_at: null },
    ]),
  ).toEqual(['10', '9 2026-03-05', '3 2026-03-04', '1 --'])
})

test.each([
  ['its own record', at(5, 9), ['7 2026-03-05']],
  ['an earlier message of the same words', at(5, 8), ['new', '7 2026-03-05']],
])('a sent message, when a page brings %s', (_case, created_at, lines) => {
  // Has no after, so a record must be later than 8:59:59 to match. The one of 8:00 is not.
  const written = {
    user_id: 4,
    reply_comment: 'Yes',
    created_at: at(5, 9),
    local: { key: 'new', isAccepted: true },
  }
  expect(shown([{ id: 7, user_id: '4', reply_comment: 'Yes', created_at }], [written])).toEqual(lines)
})

test.each([
  [
    'is behind, and the same words stand there already',
    at(5, 7),
    at(5, 9),
    ['second', 'first', '7 2026-03-05'],
  ],
  ['is ahead, and a page brings the first of them', at(5, 11), at(5, 8), ['second', '7 2026-03-05']],
])('two sent messages show once each when the phone’s clock %s', (_case, created_at, after, lines) => {
  // Behind: the record of 9:00 is not later than 9:00, so both stay. Ahead: the first takes the
  // record, and the second finds none left.
  const yes = { user_id: 4, reply_comment: 'Yes' }
  const written = ['first', 'second'].map(key => ({
    ...yes,
    created_at,
    local: { key, after, isAccepted: true },
  }))
  expect(shown([{ ...yes, id: 7, created_at: at(5, 9) }], written)).toEqual(lines)
})
