/*
 * Checks the phone's store after mounting and keeps an answer only if it calls for an update;
 * `NewVersion` then shows until closing clears it.
 */
import { useEffect, useState } from 'react'
import * as appStore from '@/platform/appStore'
import { Late } from './Late'

const newVersion = async () => (await import('./NewVersion')).NewVersion

/** Asks the phone's store once whether it holds a newer app. */
export function UpdateApp() {
  const [newest, setNewest] = useState<appStore.StoreAnswer>()
  useEffect(() => {
    // A failed check is only logged, and no window appears.
    appStore.check().then(
      answer => {
        console.log('info about the version', answer)
        if (answer.needsUpdate) setNewest(answer)
      },
      failure => console.log('The store could not be asked:', failure),
    )
  }, [])
  return (
    newest && (
      <Late
        load={newVersion}
        version={newest.version}
        url={newest.url}
        onClose={() => setNewest(undefined)}
      />
    )
  )
}
