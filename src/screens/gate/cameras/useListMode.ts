import { useState } from 'react'
import { useChoice } from '@/components/blocks/useChoice'
import { useReturn } from '@/components/blocks/useReturn'
import type { Id } from '@/store/records'

type Mode = 'browse' | 'edit' | 'select'

/** A list whose "+" menu turns taps into editing or into selecting. Unmarking the last row ends the selection. */
export function useListMode<Row extends { id: Id }>(rows: Row[]) {
  const [mode, setMode] = useState<Mode>('browse')
  const choice = useChoice(rows, row => row.id)
  const turnTo = (next: Mode) => {
    choice.all(false)
    setMode(next)
  }
  const end = () => turnTo('browse')
  const toggle = (row: Row) => (choice.has(row) && choice.ids.length === 1 ? end() : choice.toggle(row))
  useReturn(end)
  return {
    mode,
    ids: choice.ids,
    turnTo,
    end,
    toggle,
    /** Spread it over the row's card. */
    marks: (row: Row) => ({ isMarked: choice.has(row), onUnmark: () => toggle(row) }),
  }
}
