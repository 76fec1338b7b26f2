/*
 * Runs the loader on fake time over a request that never ends, and reads its words every 15
 * seconds. The mocked exchange stands for the upload by reporting what was sent, second by second.
 */
import { pass } from '@test/time'
import { render, screen } from '@testing-library/react-native'
import { exchange } from '@/platform/exchange'
import { HttpHandler } from '@/sdk/http'
import { covered, goOn, notYet, onItsWay } from '@/store/loader'
import { Preloader } from './Preloader'

jest.mock('@/platform/exchange', () => ({ exchange: jest.fn() }))
afterEach(() => {
  // The covered promises never settle, so each case has to leave them before the next begins.
  goOn()
  jest.useRealTimers()
})

/** What the loader says after 15, 30, 45 and 60 seconds, while the school never answers. */
test.each([
  ['a small file', false, 3, [notYet, notYet, notYet, notYet]],
  ['a file that takes half a minute', false, 31, [onItsWay, onItsWay, onItsWay, notYet]],
  ['a file that takes longer', false, 90, [onItsWay, onItsWay, onItsWay, onItsWay]],
  ['what follows a file that was left', true, 90, [notYet, notYet, notYet, notYet]],
])('behind %s the loader tells how it stands, and can be left', async (_case, isLeft, takes, words) => {
  jest.useFakeTimers()
  jest.mocked(exchange).mockImplementation((_url, { sent }) => {
    // With 31 the last report comes just after the look at 30 seconds: the one at 45 still says
    // onItsWay, the one at 60 notYet.
    for (let second = 1; second <= takes; second++) setTimeout(() => sent(second === takes), second * 1000)
    return new Promise(() => {})
  })
  covered(HttpHandler.fetchJSON(() => {}, 'https://school.example', 'post', {}))
  // Left at 20 seconds with its file still going; the wait that follows mustn't speak of that
  // file.
  if (isLeft) {
    await pass(20_000)
    goOn()
    covered(new Promise(() => {}))
  }
  render(<Preloader visible sendsEntries onGoOn={() => {}} />)
  for (const text of words) {
    await pass(15_000)
    expect(screen.getByText(text)).toBeOnTheScreen()
    expect(screen.getByText('Leave this page')).toBeOnTheScreen()
  }
})
