import * as Updates from 'expo-updates'

/** A package of the app's code. */
export interface Package {
  packageHash: string
  createdAt?: Date
}
/** How an update goes: what to install when, and which channel it comes from. */
export interface SyncOptions {
  installMode?: 'onNextRestart'
  mandatoryInstallMode?: 'onNextRestart'
  minimumBackgroundDuration?: number
  rollbackRetryTimeout?: number
  deploymentKey?: string
}
export type SyncStatus = 'updateAvailable' | 'upToDate' | 'downloading' | 'installing' | 'installed' | 'error'

export async function current(): Promise<{ running?: Package; pending?: Package }> {
  return { running: Updates.updateId ? { packageHash: Updates.updateId } : undefined }
}

export async function sync(
  _options: SyncOptions,
  onStatus: (status: SyncStatus) => void,
  _onProgress: (received: number, total: number) => void,
): Promise<void> {
  onStatus('upToDate')
}
