import { useEffect, useState } from 'react'
import { listOf } from '@/shared/replies'
import { store } from '@/store'
import {
  fullAmount,
  keyOf,
  type PreAdmissionFeeItem,
  settledAmount,
  typedAmount,
  validateAmount,
} from './seatFee'

export function offeredFees() {
  const fees = store.getState().UserReducer.userData.pre_admission_fee_data
  return listOf<PreAdmissionFeeItem>(fees)
}

/** The fees on offer, the chosen one and its amount. There are none for the first second. */
export function useSeatFees() {
  const [fees, setFees] = useState<PreAdmissionFeeItem[]>()
  const [fee, setFee] = useState<PreAdmissionFeeItem>()
  const [typed, setTyped] = useState<Record<string, string>>({})
  useEffect(() => {
    const timer = setTimeout(() => setFees(offeredFees()), 1000)
    return () => clearTimeout(timer)
  }, [])

  const chosen = fee && { ...fee, editingAmount: typed[keyOf(fee)] ?? fullAmount(fee) }
  const put = (amount: string) => fee && setTyped(old => ({ ...old, [keyOf(fee)]: amount }))
  const leave = () => chosen && put(settledAmount(chosen.editingAmount, chosen))
  return {
    fees,
    chosen,
    message: chosen && validateAmount(chosen.editingAmount, chosen),
    type: (text: string) => put(typedAmount(text)),
    leave,
    choose: (other: PreAdmissionFeeItem) => {
      leave()
      setFee(other)
    },
  }
}
