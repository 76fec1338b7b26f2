import { useSyncExternalStore } from 'react'
import { AppDataReducer, ofAccount as listsOfAccount } from './appData'
import { BusTrackingReducer } from './busQueue'
import { CommonCMPTReducer, ofAccount } from './common'
import { KitOrderingParentReducer, KitOrderingReducer } from './kitCart'
import { type Id, sameId } from './records'
import type { Slice } from './slice'
import { UserReducer } from './user'

export const slices = {
  AppDataReducer,
  KitOrderingReducer,
  CommonCMPTReducer,
  UserReducer,
  BusTrackingReducer,
  KitOrderingParentReducer,
}
type Slices = typeof slices
export type SliceName = keyof Slices
export type RootState = { [Name in SliceName]: Slices[Name]['initial'] }

/** Names that are reserved and change nothing. */
type Reserved =
  | 'UPDATE_STORE_DATA'
  | 'ADD_PRODUCT'
  | 'UPDATE_TIME'
  | 'UPDATE_OPTIONS'
  | 'UPDATE_PICKUP_ADDRESS'
  | 'INSERT_PRODUCT'
  | 'RESET_LISTING'
  | 'UPDATE_KITCHEN_LIST'
  | 'UPDATE_USER_LOCATION'
  | 'UPDATE_ORDERS_DATA'
  | 'DELETE_INSTA_COUNTERS'

type Fields = { [Name in SliceName]?: Partial<RootState[Name]> }

/** How every account starts when it comes into use. What lies in storage beside it goes in `leftovers.ts`. */
const withoutAccount: Required<Fields> = {
  AppDataReducer: listsOfAccount,
  CommonCMPTReducer: ofAccount,
  KitOrderingReducer: KitOrderingReducer.initial,
  KitOrderingParentReducer: KitOrderingParentReducer.initial,
  UserReducer: { isAdmin: false },
  // Marks that wait for the network are unsent work.
  BusTrackingReducer: {},
}

export type Action = NonNullable<Slices[SliceName]['action']> | { type: Reserved }

const names = Object.keys(slices) as SliceName[]
let state = Object.fromEntries(names.map(name => [name, slices[name].initial])) as RootState
const listeners = new Set<() => void>()

const merged = (base: RootState, fields: Fields) =>
  Object.fromEntries(
    names.map(name => [name, fields[name] ? { ...base[name], ...fields[name] } : base[name]]),
  ) as RootState

function replace(next: RootState) {
  if (names.every(name => next[name] === state[name])) return
  state = next
  for (const listener of [...listeners]) listener()
}

export const store = {
  getState: () => state,
  /** Calls the listener after every change. */
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
  /** Puts saved fields over the present ones. */
  merge: (saved: Fields) => replace(merged(state, saved)),
}

const isInUse = (userId?: Id) =>
  userId === state.UserReducer.userId || sameId(userId, state.UserReducer.userId)

/** Changes the store: when it returns, every reader sees the new state. */
export function send(action: Action) {
  const next = Object.fromEntries(
    names.map(name => [name, (slices[name] as Slice<object, unknown>).reduce(state[name], action)]),
  ) as RootState
  replace(isInUse(next.UserReducer.userId) ? next : merged(next, withoutAccount))
}

/**
 * A `send` for what a reply brings, taken before the service is asked. It does nothing once another account has come
 * into use.
 */
export function senderOfAccount(): typeof send {
  const { userId } = state.UserReducer
  return action => {
    if (isInUse(userId)) send(action)
  }
}

/**
 * Reads one value of the store; the component is drawn again only when that value changes. The selector
 * picks what is there: one that builds a new list or record at each call would never settle.
 */
export function useStore<Value>(select: (state: RootState) => Value): Value {
  const read = () => select(state)
  return useSyncExternalStore(store.subscribe, read, read)
}
