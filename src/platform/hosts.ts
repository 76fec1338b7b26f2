import { brand } from './brand'

/** The roots of the school service's two servers. */
export const hosts = brand.hosts
