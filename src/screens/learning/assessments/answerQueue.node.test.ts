import { type Answer, AnswerQueue } from './answerQueue'

interface Save {
  id: unknown
  answer: Answer
  take(): void
  fail(message?: string): void
}

/** A service whose replies come when the test lets them. */
function setUp() {
  const held = new Map<unknown, Answer>()
  const open: Save[] = []
  const refusals: unknown[] = []
  const queue = new AnswerQueue({
    save: (id, answer) =>
      new Promise<void>((resolve, fail) =>
        open.push({ id, answer, fail, take: () => resolve(void held.set(id, answer)) }),
      ),
    onChange: () => {},
    onRefused: message => refusals.push(message),
  })
  return { queue, held, open, refusals }
}
const replies = () => new Promise(resolve => setImmediate(resolve))

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['setImmediate'] }))
afterEach(() => void jest.useRealTimers())

test('a question has one save on its way, and only its newest answer follows', async () => {
  const { queue, open } = setUp()
  for (const answer of [[1], [2], [3]]) queue.choose(7, answer, [])
  expect(open).toHaveLength(1)
  open[0].take()
  await replies()
  expect(open.map(({ answer }) => answer)).toEqual([[1], [3]])
  expect(queue.answerTo(7)).toEqual([3])
  open[1].take()
})

test('a refused answer is told once, not repeated, and the ticks go back to the last one taken', async () => {
  const { queue, open, refusals } = setUp()
  queue.choose(7, [2], [1])
  open[0].take()
  await replies()
  queue.choose(7, [3], [1])
  queue.choose(8, [4], [])
  for (const save of open.slice(1)) save.fail('The time is over.')
  expect(await queue.settle()).toBe(true)
  expect([queue.answerTo(7), queue.answerTo(8)]).toEqual([[2], []])
  expect(refusals).toEqual(['The time is over.'])
  expect(open).toHaveLength(3)
})

test.each([
  ['arrives', ({ take }: Save) => take(), [[1], [2], [2]]],
  ['may have arrived', ({ fail }: Save) => fail(), [[1], [2], [2]]],
  ['is refused', ({ fail }: Save) => fail('Too late'), [[1], [2]]],
])(
  'when a save %s after it was given up, the newest answer stays or goes once more',
  async (_case, end, sent) => {
    const { queue, open, refusals } = setUp()
    queue.choose(7, [1], [])
    jest.advanceTimersByTime(8000)
    await replies()
    expect(queue.isUnsaved(7)).toBe(true)
    queue.choose(7, [2], [])
    open[1].take()
    await replies()
    expect(queue.isUnsaved(7)).toBe(false)

    end(open[0])
    await replies()
    expect(open.map(({ answer }) => answer)).toEqual(sent)
    expect([queue.answerTo(7), refusals]).toEqual([[2], []])
  },
)

test('a late answer proves nothing for the same choice, made again after another one', async () => {
  const { queue, open } = setUp()
  queue.choose(7, [1], [])
  jest.advanceTimersByTime(8000)
  await replies()
  queue.choose(7, [2], [])
  open[1].take()
  await replies()
  queue.choose(7, [1], [])
  open[2].fail()
  await replies()
  open[0].take()
  await replies()
  expect(open.map(({ answer }) => answer)).toEqual([[1], [2], [1], [1]])
  expect(queue.isUnsaved(7)).toBe(true)
})

test('a save that is answered after it was given up does not go again', async () => {
  const { queue, open } = setUp()
  queue.choose(7, [1], [])
  jest.advanceTimersByTime(8000)
  await replies()
  open[0].take()
  await replies()
  expect(await queue.settle()).toBe(true)
  expect(open).toHaveLength(1)
})

test('with 50 questions, quick presses and a connection that comes and goes, the service holds what is shown', async () => {
  const { queue, held, open } = setUp()
  let seed = 7
  const below = (end: number) => {
    seed = (seed * 48_271) % 2_147_483_647
    return seed % end
  }
  for (let step = 0; step < 600; step++) {
    queue.choose(below(50), [1 + below(4)], [])
    for (let count = below(6); count > 0 && open.length > 0; count--) {
      const [save] = open.splice(below(open.length), 1)
      const luck = below(3)
      // A save may arrive and only its reply be lost.
      if (luck === 1) held.set(save.id, save.answer)
      if (luck === 0) save.take()
      else save.fail()
    }
    if (below(9) === 0) jest.advanceTimersByTime(8000)
    await replies()
  }
  expect(queue.unsaved).toBeGreaterThan(0)

  const settled = queue.settle()
  while (open.length > 0) {
    open.pop()?.take()
    await replies()
  }
  expect(await settled).toBe(true)
  for (let id = 0; id < 50; id++) expect(held.get(id)).toEqual(queue.answerTo(id))
})
