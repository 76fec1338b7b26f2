import * as device from '@/platform/device'
import { APP_CONFIG, WhiteLabelConfig } from '@/sdk/config'
import { unknownFailure } from '@/sdk/http'
import { Services, setToken } from '@/services'
import { inTime } from '@/services/inTime'
import { send, store } from '@/store'
import { sameId, type UserRecord } from '@/store/records'
import { getDataFromStorage, StorageKeys } from '@/store/storageKeys'

interface SignedIn {
  user_data: UserRecord
  userType: string
}

const patience = 30_000

/** Asks the service for an account. It is in use only once `signIn` has been told of it. */
export async function askForAccount(username: string, password: string): Promise<UserRecord> {
  const { AppDataReducer, CommonCMPTReducer } = store.getState()
  const [unique_device_id, device_token] = await Promise.all([
    device.uniqueId(),
    getDataFromStorage(StorageKeys.PUSH_TOKEN),
  ])
  const request = Services.Login<SignedIn>({
    username,
    password,
    unique_device_id,
    device_token,
    // The service tells parents, staff and administrators apart by itself.
    user_type: '3',
    school_id: AppDataReducer.appData?.school_id,
    device_type: device.kind,
    appId: APP_CONFIG.IS_UNIVERSAL ? CommonCMPTReducer.AppId : WhiteLabelConfig.APP_ID,
  })
  const { data } = await inTime(request, patience)
  if (!data?.user_data?.authentication_key) throw unknownFailure
  // The screens read `userType`, and may open before the start has fetched a fresh record.
  return { ...data.user_data, user_type: data.userType, userType: data.userType }
}

/** Makes an account the one in use. The other accounts stay on the phone. */
export function signIn(userData: UserRecord) {
  setToken(userData.authentication_key)
  const { userGroups, userId, isloggedIn } = store.getState().UserReducer
  const payload = { userGroups, userId: userData.user_id, isloggedIn: true, userData }
  send({ type: 'ADD_USER_DATA', payload })
  // Whoever signs in anew where the sign-in had ended goes on with what the phone holds.
  if (isloggedIn && sameId(userId, userData.user_id)) return
  // What the account before had unread, owed and planned is none of this one's business.
  send({ type: 'CLEAR_COUNTERS' })
  send({ type: 'CLEAR_DASHBOARD_DATA' })
}
