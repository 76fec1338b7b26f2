import { type Answer, AnswerQueue } from './answerQueue'

/** A service whose replies come when the test lets them. */
function setUp() {
  const held = new Map<unknown, Answer>()
  const open: { id: unknown; answer: Answer; take(): void; fail(message?: string): void }[] = []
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
