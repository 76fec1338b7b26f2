import type { StoreAnswer } from './storeVersion'

export type { StoreAnswer }

/** No store brings an app to a browser. */
export const check = async (): Promise<StoreAnswer> => ({ needsUpdate: false, url: '', version: '' })
