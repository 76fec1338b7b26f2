import { useMemo } from 'react'
import { rowsOf } from '@/components/blocks/pages'
import { useRecord } from '@/components/blocks/useRecord'
import { isCash } from '@/payments/methods'
import type { Gateway } from '@/payments/payment'
import { senderOfAccount, useStore } from '@/store'
import { listKitGateways } from './useCartPayment'

const cashOnDelivery = {
  payment_gateway_name: 'Easebuzz',
  payment_gateway_id: '2',
  name: 'Cash On Delivery',
  payment_mode: 'COD',
}

/** Brings the service's own list into the store. */
export async function loadSchoolGateways() {
  const send = senderOfAccount()
  const reply = await listKitGateways()
  send({ type: 'SET_GETWAY_LIST', payload: rowsOf(reply) })
  return reply
}

/** How the school may pay: on delivery in any case, and by what the service lists. */
export function useSchoolGateways() {
  const { failure, reload } = useRecord(loadSchoolGateways)
  const listed = useStore(state => state.KitOrderingReducer.payMentGatways) as Gateway[]
  const gateways = useMemo(() => [cashOnDelivery, ...listed.filter(each => !isCash(each))], [listed])
  return { gateways, failure: listed.length === 0 ? failure : undefined, reload }
}
