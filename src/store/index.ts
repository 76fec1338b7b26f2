import { useSyncExternalStore } from 'react'
import { AppDataReducer } from './appData'
import { BusTrackingReducer } from './busQueue'
import { CommonCMPTReducer, ofAccount } from './common'
import { KitOrderingParentReducer, KitOrderingReducer } from './kitCart'
import { sameId } from './records'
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

export type Action = NonNullable<Slices[SliceName]['action']> | { type: Reserved }

const names = Object.keys(slices) as SliceName[]
let state = Object.fromEntries(names.map(name => [name, slices[name].initial])) as RootState
const listeners = new Set<() => void>()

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
  merge(saved: { [Name in SliceName]?: Partial<RootState[Name]> }) {
    replace(
      Object.fromEntries(
        names.map(name => [name, saved[name] ? { ...state[name], ...saved[name] } : state[name]]),
      ) as RootState,
    )
  },
}

/** Changes the store: when it returns, every reader sees the new state. */
export function send(action: Action) {
  const next = Object.fromEntries(
    names.map(name => [name, (slices[name] as Slice<object, unknown>).reduce(state[name], action)]),
  ) as RootState
  const [before, after] = [state.UserReducer.userId, next.UserReducer.userId]
  if (before !== after && !sameId(before, after))
    next.CommonCMPTReducer = { ...next.CommonCMPTReducer, ...ofAccount }
  replace(next)
}

/**
 * Reads one value of the store; the component is drawn again only when that value changes. The selector
 * picks what is there: one that builds a new list or record at each call would never settle.
 */
export function useStore<Value>(select: (state: RootState) => Value): Value {
  const read = () => select(state)
  return useSyncExternalStore(store.subscribe, read, read)
}
