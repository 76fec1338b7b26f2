import { useEffect, useState } from 'react'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import type { Choice, Id } from '@/store/records'
import { readRecord, StorageKeys, setDataInStorage } from '@/store/storageKeys'

/**
 * The academic year of the fee screens: the service's own until another is chosen. The choice lasts until the
 * app starts anew.
 */
export function useFeeYear() {
  const [chosen, setChosen] = useState<Choice | null>()
  useEffect(() => {
    readRecord<Choice>(StorageKeys.FEES_YEAR).then(year => setChosen(year ?? null))
  }, [])
  const current = useRecord<{ active_year: Id }>(Services.getCurrentUserYear, { skip: chosen !== null })
  return {
    /** Nothing should be asked for before the choice has been read. */
    isKnown: chosen !== undefined,
    chosen: chosen?.id ?? '',
    active: current.data?.active_year,
    choose: async (year: Choice) => {
      await setDataInStorage(StorageKeys.FEES_YEAR, JSON.stringify(year))
      setChosen(year)
    },
  }
}
