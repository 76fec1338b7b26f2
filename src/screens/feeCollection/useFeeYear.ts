import { useEffect, useState } from 'react'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import type { Choice, Id } from '@/store/records'
import { readRecord, StorageKeys, setDataInStorage } from '@/store/storageKeys'

/** The year that was chosen on the fee list: `null` where there is none, and nothing until that is known. */
export function useStoredYear() {
  const [stored, setStored] = useState<Choice | null>()
  useEffect(() => {
    readRecord<Choice>(StorageKeys.FEES_YEAR).then(year => setStored(year ?? null))
  }, [])
  return stored
}

/**
 * The academic year of the fee screens: the service's own until another is chosen. The choice lasts until the
 * app starts anew or another account comes into use.
 */
export function useFeeYear() {
  const stored = useStoredYear()
  const [picked, setPicked] = useState<Choice>()
  const chosen = picked ?? stored

  const current = useRecord<{ active_year: Id }>(Services.getCurrentUserYear, { skip: stored !== null })
  return {
    /** Nothing should be asked for before the choice has been read. */
    isKnown: chosen !== undefined,
    chosen: chosen?.id ?? '',
    active: current.data?.active_year,
    choose: async (year: Choice) => {
      await setDataInStorage(StorageKeys.FEES_YEAR, JSON.stringify(year))
      setPicked(year)
    },
  }
}
