import * as push from '@/platform/push'
import * as secureStorage from '@/platform/secureStorage'
import * as storage from '@/platform/storage'
import { StorageKeys } from '@/store/storageKeys'

/** Ends once the push token of an earlier installation is gone; a new one is asked for only then. */
export let oldTokenGone: Promise<void> = Promise.resolve()

/** On the first start of an installation, wipes what an earlier one may have left in the phone's storage. */
export async function initAppCleanup() {
  try {
    const [hasLaunched, accounts] = await Promise.all([
      storage.get(StorageKeys.HAS_LAUNCHED),
      storage.get(StorageKeys.USER_DATA),
    ])
    if (hasLaunched) return console.log('🟢 Not first install — skipping cleanup')
    if (accounts) {
      console.log('⚠️ Existing user detected. Setting launch flag without cleanup.')
      return await storage.set(StorageKeys.HAS_LAUNCHED, 'true')
    }
    console.log('🚨 First install detected. Performing full cleanup...')
    await storage.clear()
    // An iPhone keeps its secure storage when the app is removed.
    await secureStorage.clear().catch(failed)
    await storage.set(StorageKeys.HAS_LAUNCHED, 'true')
    // The network may be slow, and the first screen needs no token.
    oldTokenGone = push.deleteToken().catch(failed)
    console.log('✅ Cleanup complete on first install')
  } catch (failure) {
    failed(failure)
  }
}

const failed = (failure: unknown) => console.error('❌ Error during initAppCleanup:', failure)
