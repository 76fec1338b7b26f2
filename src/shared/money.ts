/** Rupees as the service sends them. */
export type Amount = number | string | null | undefined

/** An amount in whole paise: sums of rupees as fractions drift. Texts with commas count as the number they show. */
export const paise = (amount: unknown) => Math.round(Number(`${amount ?? ''}`.replace(/,/g, '')) * 100)

/** An amount with two decimals, as an order wants it. */
export const money = (amount: unknown) => (paise(amount) / 100).toFixed(2)

/** An amount as people read it: paise only where there are any. */
export const rupees = (amount: unknown) => {
  const value = paise(amount)
  if (Number.isNaN(value)) return '0'
  return value % 100 === 0 ? `${value / 100}` : (value / 100).toFixed(2)
}

/** An amount just as the service writes it; dashes where it gives none. */
export const price = (amount: unknown) => `₹${amount ?? '--'}`
