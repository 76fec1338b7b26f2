/*
 * Answers for the update module in a browser: no package is named as running or waiting, and
 * `sync` reports `upToDate` at once, with no progress before it.
 */
import type { Package, SyncOptions, SyncStatus } from './updates'

export type { Package, SyncOptions, SyncStatus }

/** A browser always loads the newest code. */
export const current = async (): Promise<{ running?: Package; pending?: Package }> => ({})
export const sync = async (
  _options: SyncOptions,
  onStatus: (status: SyncStatus) => void,
  _onProgress: (received: number, total: number) => void,
) => onStatus('upToDate')
