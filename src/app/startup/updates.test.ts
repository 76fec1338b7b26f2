/*
 * Takes the update check through its whole life on fake timers: a failed download, an installed
 * update, an offer put off and made again, and a restart that fails. The steps build on each
 * other, because the offer in the store and the running interval carry over.
 */
import * as app from '@/platform/app'
import * as updates from '@/platform/updates'
import { store } from '@/store'
import { _delayedRestart, _skipUpdate, followUpdates } from './updates'

jest.mock('@/platform/app', () => ({ showSplash: jest.fn(), hideSplash: jest.fn(), restart: jest.fn() }))
jest.mock('@/platform/updates', () => ({ current: jest.fn(), sync: jest.fn() }))

const { current, sync } = jest.mocked(updates)
const isOffered = () => store.getState().CommonCMPTReducer.isCodePushAvailble
/**
 * As long as the interval between two checks. The async variant also lets promises settle between
 * timers.
 */
const fiveMinutes = () => jest.advanceTimersByTimeAsync(300_000)

test('an update is offered when it is there, can be put off, and a failed download is tried again', async () => {
  jest.useFakeTimers()
  jest.spyOn(console, 'error').mockImplementation()
  current.mockResolvedValue({})
  // Only 'installed' makes an offer, so a download that breaks off leaves none. The next check
  // must still be able to sync.
  sync.mockImplementationOnce(async (_options, onStatus) => {
    onStatus('downloading')
    throw new Error('The network is gone.')
  })
  await followUpdates()
  expect(isOffered()).toBe(false)

  sync.mockImplementationOnce(async (_options, onStatus) => onStatus('installed'))
  await fiveMinutes()
  expect(isOffered()).toBe(true)

  _skipUpdate()
  expect(isOffered()).toBe(false)
  // With an update pending, the check offers it without another sync, so the count below stays at
  // 2.
  current.mockResolvedValue({ pending: { packageHash: 'newer' } })
  await fiveMinutes()
  expect(isOffered()).toBe(true)
  expect(sync).toHaveBeenCalledTimes(2)

  // Without a restart the start picture must not stay over the app.
  jest.mocked(app.restart).mockRejectedValue(new Error('No restart'))
  const restarted = _delayedRestart()
  // As long as the pause before the restart.
  await jest.advanceTimersByTimeAsync(2000)
  await restarted
  expect(app.hideSplash).toHaveBeenCalled()
})
