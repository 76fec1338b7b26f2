import * as Updates from 'expo-updates'

/** A package of the app's code. */
export interface Package {
  packageHash: string
}
/** What the update service may be told. Its packages are always installed at the next start. */
export interface SyncOptions {
  installMode?: 'onNextRestart'
  mandatoryInstallMode?: 'onNextRestart'
  minimumBackgroundDuration?: number
  rollbackRetryTimeout?: number
  /** The build sends it with every question, as a header from the app's settings. */
  deploymentKey?: string
}
export type SyncStatus = 'updateAvailable' | 'upToDate' | 'downloading' | 'installing' | 'installed' | 'error'

/** The package that runs now, if it isn't the one that the app came with, and one that waits for the next start. */
export async function current(): Promise<{ running?: Package; pending?: Package }> {
  const { isUpdatePending, downloadedManifest } = Updates.latestContext
  return {
    running: packageOf(!Updates.isEmbeddedLaunch && Updates.updateId),
    pending: packageOf(isUpdatePending && (downloadedManifest?.id ?? 'embedded')),
  }
}
const packageOf = (id?: string | false | null) => (id ? { packageHash: id } : undefined)

/** Looks for newer code and downloads it. */
export async function sync(
  _options: SyncOptions,
  onStatus: (status: SyncStatus) => void,
  onProgress: (received: number, total: number) => void,
): Promise<void> {
  if (!Updates.isEnabled) return onStatus('upToDate')
  const watch = Updates.addUpdatesStateChangeListener(({ context }) => {
    // The last step is told once, below.
    if (context.isDownloading && context.downloadProgress < 1)
      onProgress(Math.floor(context.downloadProgress * 100), 100)
  })
  try {
    const found = await Updates.checkForUpdateAsync()
    if (!found.isAvailable && !found.isRollBackToEmbedded) return onStatus('upToDate')
    onStatus('updateAvailable')
    onStatus('downloading')
    await Updates.fetchUpdateAsync()
    onProgress(100, 100)
    onStatus('installed')
  } catch (error) {
    onStatus('error')
    throw error
  } finally {
    watch.remove()
  }
}
