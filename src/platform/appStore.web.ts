import type { StoreAnswer } from './appStore'

export type { StoreAnswer }

export const check = async (): Promise<StoreAnswer> => ({ needsUpdate: false, url: '', version: '' })
