import * as secureStorage from '@/platform/secureStorage'
import * as storage from '@/platform/storage'
import { type RootState, type SliceName, slices, store } from '.'
import { followAccounts, readAccounts, withTokens } from './accounts'
import { follow } from './follow'
import { followLeftovers } from './leftovers'
import { sameId } from './records'
import { readRecord, textWithoutTokens } from './storageKeys'
import { inUse, type UserState } from './user'

const names = Object.keys(slices) as SliceName[]
// One entry for each slice: Android can't read an entry of more than 2 MB back.
const keyOf = (name: SliceName) => `primary.${name}`

/** These open the school's Google account, so they lie in secure storage. */
const googleTokens = ['googleToken', 'serverAuthCode', 'refreshToken'] as const

/** What tells of a moment that the next start knows nothing of, and what is kept elsewhere. */
const unsaved: { [Name in SliceName]?: (keyof RootState[Name])[] } = {
  AppDataReducer: ['askForNotification'],
  CommonCMPTReducer: [
    'loader',
    'isAlert',
    'responseObject',
    'isBroken',
    'pickerStatus',
    'isSchoolClosed',
    'isCompressingImages',
    'isCodePushAvailble',
    'hasInternet',
    'activeScreen',
    'Lang',
    ...googleTokens,
  ],
}
const isSaved = (name: SliceName, field: string) => !(unsaved[name] as string[] | undefined)?.includes(field)

/** Each slice as it was last written. */
const written = {} as Record<SliceName, object>
let writing = Promise.resolve()

/** The texts of lists and records: a slice whose counter has gone up must not spell out its dashboards again. */
const texts = new WeakMap<object, string | undefined>()

function textOf(value: unknown) {
  if (typeof value !== 'object' || value === null) return JSON.stringify(value)
  if (!texts.has(value)) texts.set(value, textWithoutTokens(value))
  return texts.get(value)
}

function recordOf(fields: [string, unknown][]) {
  const entries = fields.flatMap(([field, value]) => {
    const text = textOf(value)
    return text === undefined ? [] : [`${JSON.stringify(field)}:${text}`]
  })
  return `{${entries.join(',')}}`
}

/** Writes the slices that have changed. A loader that comes and goes changes nothing that is saved. */
function save() {
  for (const name of names) {
    const slice = store.getState()[name]
    const fields = Object.entries(slice).filter(([field]) => isSaved(name, field))
    const before = written[name] as Record<string, unknown> | undefined
    if (before && fields.every(([field, value]) => before[field] === value)) continue
    written[name] = slice
    const text = recordOf(fields)
    writing = writing
      .then(() => storage.set(keyOf(name), text))
      .catch(failure => {
        // The next change writes it again.
        delete (written as Partial<typeof written>)[name]
        console.error('Storage error:', failure)
      })
  }
}

let due: ReturnType<typeof setTimeout> | undefined

/** Doesn't wait for further changes: the app may be about to end. */
export function saveNow() {
  clearTimeout(due)
  due = undefined
  save()
}

/** Only fields that the slice still has, and lists only where it expects lists. */
async function readSlice(name: SliceName) {
  const saved = (await readRecord<Record<string, unknown>>(keyOf(name))) ?? {}
  const fields = Object.entries(slices[name].initial).filter(
    ([field, initial]) =>
      field in saved && isSaved(name, field) && (!Array.isArray(initial) || Array.isArray(saved[field])),
  )
  return Object.fromEntries(fields.map(([field]) => [field, saved[field]]))
}

async function readUser(): Promise<Partial<UserState>> {
  const saved = (await readSlice('UserReducer')) as Partial<UserState>
  const known = await withTokens(saved.userGroups)
  // The list on its own outlives a saved store that can't be read.
  const accounts = known.length ? known : await readAccounts()
  const active =
    accounts.find(({ userData }) => sameId(userData.user_id, saved.userId)) ??
    accounts.find(({ isloggedIn }) => isloggedIn) ??
    accounts[0]
  return active ? { ...inUse(accounts, active), isAdmin: saved.isAdmin ?? false } : {}
}

async function readGoogle() {
  try {
    return JSON.parse((await secureStorage.get('google')) ?? '{}')
  } catch {
    return {}
  }
}

/** Brings the saved state back, field by field, and from then on saves what changes. */
export async function restore() {
  const read = (name: SliceName) => (name === 'UserReducer' ? readUser() : readSlice(name))
  const [google, ...saved] = await Promise.all([
    readGoogle(),
    ...names.map(async name => [name, await read(name)] as const),
  ])
  store.merge(Object.fromEntries(saved))
  store.merge({ CommonCMPTReducer: google })
  Object.assign(written, store.getState())
  store.subscribe(() => {
    due ??= setTimeout(saveNow, 500)
  })
  // An account's token goes at once: a saved state that still named it would open on the sign-in page.
  follow(
    ({ UserReducer }) => `${UserReducer.userId} of ${UserReducer.userGroups.length}`,
    async () => saveNow(),
  )
  followAccounts()
  followLeftovers()
  follow(
    state => JSON.stringify(googleTokens.map(field => state.CommonCMPTReducer[field])),
    async () => {
      const { googleToken, serverAuthCode, refreshToken } = store.getState().CommonCMPTReducer
      await secureStorage.set('google', JSON.stringify({ googleToken, serverAuthCode, refreshToken }))
    },
  )
  console.log('---> restored reducers')
}
