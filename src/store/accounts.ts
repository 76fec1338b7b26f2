import * as secureStorage from '@/platform/secureStorage'
import { follow } from './follow'
import type { Account, Id, UserRecord } from './records'
import { readRecord, SessionStore, StorageKeys, setDataInStorage, textWithoutTokens } from './storageKeys'

// An account lies in two places: what is known of it in the key-value store, the token that opens it in the
// phone's secure storage. In memory a record always carries its token.

const entryOf = ({ user_id }: UserRecord) => `account.${user_id}`
/** What secure storage holds, as far as this run knows. */
const kept = new Map<string, string>()

async function readToken(entry: string) {
  try {
    const token = await secureStorage.get(entry)
    if (token) kept.set(entry, token)
    return token ?? undefined
  } catch (failure) {
    console.error('Secure storage error:', failure)
  }
}

/** A record with its token. Earlier versions of the app left it in the record: it moves with the next change. */
async function withToken<Owner extends { authentication_key?: string }>(entry: string, owner: Owner) {
  return { ...owner, authentication_key: (await readToken(entry)) ?? owner.authentication_key }
}

async function keepToken(entry: string, token?: string) {
  if (!token || kept.get(entry) === token) return
  await secureStorage.set(entry, token)
  kept.set(entry, token)
}

/** Gives stored accounts their tokens back. An entry that names nobody is dropped. */
export async function withTokens(accounts: unknown): Promise<Account[]> {
  const known = Array.isArray(accounts) ? accounts.filter(account => account?.userData?.user_id != null) : []
  return Promise.all(
    known.map(async (account: Account) => ({
      ...account,
      userData: await withToken(entryOf(account.userData), account.userData),
    })),
  )
}

/** The list that lies beside the saved store. */
export const readAccounts = async () => withTokens(await readRecord(StorageKeys.USER_DATA))

async function keepAccounts(accounts: Account[]) {
  const entries = accounts.map(account => entryOf(account.userData))
  const left = [...kept.keys()].filter(entry => entry.startsWith('account.') && !entries.includes(entry))
  await Promise.all([
    SessionStore.setUserData(accounts),
    ...accounts.map(({ userData }) => keepToken(entryOf(userData), userData.authentication_key)),
    ...left.map(entry => secureStorage.remove(entry).then(() => kept.delete(entry))),
  ])
}
export const followAccounts = () => follow(state => state.UserReducer.userGroups, keepAccounts)

/** How the service knows a visitor who has not signed in. */
export interface Guest {
  authentication_key?: string
  school_id?: Id
  unique_device_id?: string
  user_id?: Id
  user_type?: string
}

export async function readGuest(): Promise<Guest | undefined> {
  const guest = await readRecord<Guest>(StorageKeys.GUEST)
  return guest && withToken('guest', guest)
}

export async function keepGuest(guest: Guest) {
  await Promise.all([
    setDataInStorage(StorageKeys.GUEST, textWithoutTokens(guest)),
    keepToken('guest', guest.authentication_key).catch(failure =>
      console.error('Secure storage error:', failure),
    ),
  ])
}
