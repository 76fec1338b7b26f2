/*
 * Builds the Apple Maps address for a place.
 */
import type { Spot } from './maps'

export type { Spot }

// iOS opens no "geo:" addresses.
export function mapAddress({ name = '', latitude, longitude, address }: Spot) {
  const at = 'https://maps.apple.com/?q='
  // Text that is no number gives `NaN` and falls through to `address`.
  if (Number(latitude) && Number(longitude))
    return `${at}${encodeURIComponent(name)}&ll=${Number(latitude)},${Number(longitude)}`
  return address && `${at}${encodeURIComponent(address)}`
}
