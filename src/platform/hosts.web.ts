import { brand } from './brand'

const here = (address: string) =>
  new URL(new URL(address).pathname, globalThis.location?.href ?? address).href

// The sample school serves the app itself, at whatever port it was given.
export const hosts = brand.sample
  ? { main: here(brand.hosts.main), node: here(brand.hosts.node) }
  : brand.hosts
