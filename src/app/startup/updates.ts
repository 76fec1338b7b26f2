import { AppState } from 'react-native'
import * as app from '@/platform/app'
import * as updates from '@/platform/updates'
import { WhiteLabelConfig } from '@/sdk/config'
import { pause } from '@/shared/pause'
import { send, store } from '@/store'

const checkEvery = 300_000

export const CodePushUtils = {
  async getCurrentUpdateInfo() {
    const { running, pending } = await updates.current().catch(failure => {
      console.error('Error getting update info:', failure)
      return {} as Awaited<ReturnType<typeof updates.current>>
    })
    return {
      runningUpdate: running,
      pendingUpdate: pending,
      hasRunningUpdate: Boolean(running),
      hasPendingUpdate: Boolean(pending),
      currentHash: running?.packageHash,
      pendingHash: pending?.packageHash,
    }
  },
  shouldShowUpdatePopup: async () => (await CodePushUtils.getCurrentUpdateInfo()).hasPendingUpdate,
  /** Nobody's work is cut off: an update waits for the next restart, even one that must be taken. */
  getSyncOptions: (): updates.SyncOptions => ({
    installMode: 'onNextRestart',
    mandatoryInstallMode: 'onNextRestart',
    minimumBackgroundDuration: 0,
    rollbackRetryTimeout: 10_000,
  }),
}

let isSyncing = false

const offer = (status: boolean) => send({ type: 'CODE_PUSH_AVAILBLE', status })
const isOffered = () => store.getState().CommonCMPTReducer.isCodePushAvailble

/** Looks for new code at once, every five minutes, and whenever the app comes back to the front. */
export async function followUpdates() {
  offer(false)
  await _checkForUpdate()
  AppState.addEventListener('change', state => state === 'active' && _checkForUpdateBackground())
  setInterval(_checkForUpdate, checkEvery)
}

async function _checkForUpdate() {
  // One that was loaded earlier, or put off, is offered again.
  if (await CodePushUtils.shouldShowUpdatePopup()) offer(true)
  else await _syncWithCodepush()
}

/** Coming back to the app doesn't bring back an offer that was just put off. */
async function _checkForUpdateBackground() {
  if (!(await CodePushUtils.shouldShowUpdatePopup())) await _syncWithCodepush()
}

async function _syncWithCodepush() {
  if (isOffered() || isSyncing) return
  isSyncing = true
  const options = { ...CodePushUtils.getSyncOptions(), deploymentKey: WhiteLabelConfig.CODE_PUSH_ID }
  const follow = (status: updates.SyncStatus) => status === 'installed' && offer(true)
  try {
    await updates.sync(options, follow, () => {})
  } catch (failure) {
    console.error('CodePush sync error:', failure)
  } finally {
    isSyncing = false
  }
}

/** The update stays ready: the next restart takes it, and the next check offers it again. */
export const _skipUpdate = () => offer(false)

export async function _delayedRestart() {
  offer(false)
  app.showSplash()
  await pause(2000)
  try {
    await app.restart()
  } catch (failure) {
    console.error('Error during delayed restart:', failure)
    app.hideSplash()
  }
}
