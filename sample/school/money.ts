/** Amounts are kept in paise; the service sends them as text, with paise only where there are any. */
export const amountText = (paise: number) => (paise % 100 ? (paise / 100).toFixed(2) : String(paise / 100))

/** Reads "1500", "1500.5" or "1,500.00"; anything else is no amount. */
export function paiseOf(text: string | undefined) {
  const plain = (text ?? '').replaceAll(',', '').trim()
  return /^\d+(\.\d+)?$/.test(plain) ? Math.round(Number(plain) * 100) : Number.NaN
}

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0)
