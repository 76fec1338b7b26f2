import { useRef, useState } from 'react'
import { tell } from '@/components/blocks/notes'
import { noRecord, recordIn } from '@/components/blocks/useRecord'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { failureText, Services } from '@/services'
import type { BillFigures, BillValues } from './bill'

/** The service's figures for a bill. Only the answer to the last question counts, and none once it is forgotten. */
export function useBillFigures() {
  const [figures, setFigures] = useState<BillFigures>()
  const [busy, setBusy] = useState(false)
  const turn = useRef(0)
  const whileShown = useWhileShown()

  const forget = () => {
    turn.current += 1
    setFigures(undefined)
    setBusy(false)
  }
  const ask = async ({ receipt_date, student_id, from_date, to_date }: BillValues) => {
    const mine = ++turn.current
    const { monthly_charge = null, extra_charge = null, category_name } = figures ?? {}
    // The category is still the child's; without its charges nothing can be saved meanwhile.
    setFigures({ category_name })
    setBusy(true)
    try {
      const asked = { receipt_date, student_id, name: null, from_date, to_date, monthly_charge, extra_charge }
      const found = recordIn((await Services.getStudentBillDataAdmin<BillFigures>(asked)).data)
      if (!found) throw new Error(noRecord)
      if (mine === turn.current) setFigures(found)
    } catch (reason) {
      if (mine === turn.current) whileShown(tell)(failureText(reason))
    }
    if (mine === turn.current) setBusy(false)
  }
  return { figures, busy, ask, forget }
}
