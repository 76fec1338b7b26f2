import type { Choice, Gateway } from './payment'

/** The known methods: their key in the checkouts, which also names their icon, and what the gateway charges. */
const methods: Record<string, { key: string; rates?: string }> = {
  EMI: { key: 'emi' },
  'Net Banking': { key: 'netbanking', rates: '₹50 + GST Extra' },
  'IMPS / NEFT / RTGS': { key: 'netbanking' },
  UPI: { key: 'upi' },
  'Credit Card': { key: 'card', rates: '1.80% + GST Extra' },
  'Debit card': { key: 'card', rates: '0.90% (Below 2000 INR) 1.40%(Above 2000 INR)' },
  Wallet: { key: 'wallet', rates: '2.25% + GST Extra' },
  'Pay Later': { key: 'paylater' },
  'Cash On Delivery': { key: 'cod' },
}
const methodOf = (name: string) => (Object.hasOwn(methods, name) ? methods[name] : undefined)

export const labelOf = ({ name }: Gateway) => (name === 'wallet' ? 'Wallet' : name)
export const _getIconName = (name: string) => methodOf(name === 'wallet' ? 'Wallet' : name)?.key ?? name
export const _getRates = (label: string) => methodOf(label)?.rates

/** Bank transfers and later payments are only hidden from the checkouts, not offered. */
export const isOffered = (gateway: Gateway) =>
  gateway.name !== 'IMPS / NEFT / RTGS' && _getIconName(gateway.name) !== 'paylater'

export const isCash = ({ name }: Gateway) => _getIconName(name) === 'cod'
/** The choice of whoever orders without seeing the chooser. */
export const byCash: Choice = {
  gateway: { name: 'Cash On Delivery', payment_gateway_id: '' },
  hide: [],
  method: 'cod',
}

export function choiceOf(gateways: Gateway[], chosen: Gateway): Choice {
  const method = _getIconName(chosen.name)
  const others = new Set(gateways.map(({ name }) => _getIconName(name)))
  // Credit and debit cards share a key: the chosen method never hides itself.
  others.delete(method)
  return { gateway: { ...chosen }, hide: [...others].map(key => ({ method: key })), method }
}
