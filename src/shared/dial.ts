import { openUrl } from '@/platform/app'

/** Opens the phone at a number, whatever stands between its digits. Leading zeros and a "+" are part of it. */
export const dial = (phone: unknown) => {
  const number = `${phone ?? ''}`.trim().replace(/(?!^\+)\D/g, '')
  if (number) openUrl(`tel:${number}`)
}
