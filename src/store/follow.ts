import { type RootState, store } from '.'

/** Writes a value of the store away whenever it changes, one change after the other; nobody waits for it. */
export function follow<Value>(
  select: (state: RootState) => Value,
  write: (value: Value) => Promise<unknown>,
) {
  let known = select(store.getState())
  let writing: Promise<unknown> = Promise.resolve()
  return store.subscribe(() => {
    const value = select(store.getState())
    if (value === known) return
    known = value
    writing = writing.then(() => write(value)).catch(failure => console.error('Storage error:', failure))
  })
}
