import * as SecureStore from 'expo-secure-store'

// A push message can start the app while the phone is locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }
// The phone's store takes only letters, digits, ".", "-" and "_" in a key.
const safe = (key: string) => key.replace(/[^\w.-]/g, '_')

// The phone's store doesn't tell what it holds, so an entry of its own lists the others.
const contents = 'contents'
const listed = async () =>
  (await SecureStore.getItemAsync(contents, options))?.split(' ').filter(Boolean) ?? []
const list = (keys: string[]) =>
  keys.length
    ? SecureStore.setItemAsync(contents, keys.join(' '), options)
    : SecureStore.deleteItemAsync(contents, options)

let changes: Promise<unknown> = Promise.resolve()

/** One change after the other: two at once would each write a list that lacks the other's key. */
function inTurn(change: (keys: string[]) => Promise<void>) {
  const done = changes.then(listed).then(change)
  changes = done.catch(() => {})
  return done
}

export const get = (key: string): Promise<string | null> =>
  changes.then(() => SecureStore.getItemAsync(safe(key), options))

export const set = (key: string, text: string): Promise<void> =>
  inTurn(async keys => {
    if (!keys.includes(safe(key))) await list([...keys, safe(key)])
    await SecureStore.setItemAsync(safe(key), text, options)
  })

export const remove = (key: string): Promise<void> =>
  inTurn(async keys => {
    await SecureStore.deleteItemAsync(safe(key), options)
    if (keys.includes(safe(key))) await list(keys.filter(other => other !== safe(key)))
  })

/** Removes every entry, those of an earlier installation included. */
export const clear = (): Promise<void> =>
  inTurn(async keys => {
    await Promise.all(keys.map(key => SecureStore.deleteItemAsync(key, options)))
    await list([])
  })
