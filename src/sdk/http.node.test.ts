/*
 * Tests how long requests may wait, by running the real HttpHandler against a simulated phone with
 * few connections. The network call is mocked and time is faked, so minutes pass at once. A test
 * opens a phone, asks for named pages, lets time pass and compares what was asked, sent, answered
 * and given up.
 */
import { exchange, type Question } from '@/platform/exchange'
import { VK_SDK } from './client'
import { HttpHandler } from './http'

jest.mock('@/platform/exchange', () => ({ exchange: jest.fn() }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/** What is asked beyond a phone's connections waits until one is free. */
function openPhone(connections = 5) {
  // Requests that wait for a connection, the oldest first.
  const line: (() => void)[] = []
  let free = connections
  const moveUp = () => {
    for (; free > 0 && line.length > 0; free--) line.shift()?.()
  }
  const outcomes: Record<'asked' | 'sent' | 'answered' | 'givenUp', string[]> = {
    asked: [],
    sent: [],
    answered: [],
    givenUp: [],
  }
  jest.mocked(exchange).mockImplementation((url, { signal, heard }: Question) => {
    // The address carries the plan: "sections 7000" is answered 7000 ms after it is sent, and one
    // without a second word never is.
    const [name, takes = 'never'] = url.split(' ')
    return new Promise((resolve, reject) => {
      const send = () => {
        outcomes.sent.push(name)
        const answer = () => {
          heard(1)
          leave()
          resolve({ ok: true, status: 200, headers: new Headers(), text: '{}' })
        }
        if (takes !== 'never') setTimeout(answer, Number(takes))
      }
      // A request still in line gives up its place; one already sent gives its connection back.
      const leave = () => {
        const place = line.indexOf(send)
        if (place < 0) free++
        else line.splice(place, 1)
        moveUp()
      }
      signal.addEventListener('abort', () => {
        leave()
        reject(new Error('The request was given up.'))
      })
      line.push(send)
      moveUp()
    })
  })
  return {
    outcomes,
    ask(name: string, count: number, takes: number | 'never') {
      for (let number = 0; number < count; number++) {
        outcomes.asked.push(name)
        const done = (error: unknown) => outcomes[error ? 'givenUp' : 'answered'].push(name)
        HttpHandler.fetchJSON(done, `${name} ${takes}`, 'get')
      }
    },
  }
}
const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms)

test.each([
  ['an iPhone', 4],
  ['Android', 5],
])(
  'a slow school answers all that %s has asked, however long it waits for a connection',
  async (_phone, count) => {
    const { ask, outcomes } = openPhone(count)
    // Answers after 7 s stay below the 8 s that a load has once something newer waits. With four
    // connections the 61 requests need 16 rounds, or 112 s.
    ask('sections', 60, 7000)
    await pass(2000)
    ask('event', 1, 7000)
    await pass(120_000)
    expect(outcomes.answered).toEqual(outcomes.asked)
  },
)

// At 8 s the four oldest home loads are given up, which lets counters and feed through. With so
// few left, the fifth home keeps its full 30 s.
test('a silent page gives way to the next one, but for what has never been sent', async () => {
  const { ask, outcomes } = openPhone()
  ask('home', 5, 'never')
  ask('counters', 5, 500)
  await pass(3000)
  ask('feed', 1, 500)
  await pass(7000)
  expect(outcomes.answered).toEqual([...Array(5).fill('counters'), 'feed'])
  await pass(20_000)
  expect(outcomes.givenUp).toEqual(Array(5).fill('home'))
})

// Those sent at 8 s have shared the silence since the start, so some are given up at 9 s already,
// and feed is sent then.
test('a school that is silent to all holds the next page up for about eight seconds', async () => {
  const { ask, outcomes } = openPhone()
  ask('home', 10, 'never')
  await pass(3000)
  ask('feed', 1, 'never')
  await pass(8000)
  expect(outcomes.sent).toContain('feed')
  await pass(31_000)
  expect(outcomes.givenUp).toHaveLength(11)
})

test.each([
  ['a row', VK_SDK.Dropdown.studentUpdateLog],
  ['a conversation', VK_SDK.TeacherComment.teacherCommentReadStatusAdmin],
])(
  '%s that is marked as read by a silent school holds the next page up no longer than a load',
  async (_what, mark) => {
    const { ask, outcomes } = openPhone()
    // If these marks had the 120 s of a change, feed would still be waiting after 10 s.
    for (const id of [1, 2, 3, 4, 5]) mark(() => {}, { params: { id } })
    await pass(3000)
    ask('feed', 1, 500)
    await pass(7000)
    expect(outcomes.answered).toEqual(['feed'])
    // Lets the last mark run out, since the requests under way are shared by all tests of this
    // module.
    await pass(30_000)
  },
)

test('an app that was in the background hears what the school has answered meanwhile', async () => {
  const { ask, outcomes } = openPhone()
  ask('home', 5, 60_000)
  await pass(2000)
  const { clock } = setTimeout as unknown as { clock: { jump(ms: number): void } }
  // A jump fires a repeating timer at most once, as on a phone that wakes up, so the silence grows
  // by one step and not by 58 s.
  clock.jump(57_999)
  await pass(1)
  expect(outcomes.answered).toEqual(outcomes.asked)
})
