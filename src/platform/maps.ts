/** What to show on a map: a place by its position, or else by its address. */
export interface Spot {
  name?: string
  latitude?: string | number
  longitude?: string | number
  address?: string
}

/** The address that opens the phone's map at a place; none where nothing tells where it is. */
export function mapAddress({ name = '', latitude, longitude, address }: Spot) {
  if (Number(latitude) && Number(longitude))
    return `geo:0,0?q=${Number(latitude)},${Number(longitude)}(${encodeURIComponent(name)})`
  return address && `geo:0,0?q=${encodeURIComponent(address)}`
}
