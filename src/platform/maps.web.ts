/*
 * Builds the OpenStreetMap address for a place.
 */
import type { Spot } from './maps'

export type { Spot }

export function mapAddress({ latitude, longitude, address }: Spot) {
  const at = 'https://www.openstreetmap.org'
  // A position gets a marker with the map centred on it; otherwise `address` is searched for.
  if (Number(latitude) && Number(longitude))
    return `${at}/?mlat=${Number(latitude)}&mlon=${Number(longitude)}#map=17/${Number(latitude)}/${Number(longitude)}`
  return address && `${at}/search?query=${encodeURIComponent(address)}`
}
