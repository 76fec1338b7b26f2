export interface StoreAnswer {
  needsUpdate: boolean
  url: string
  version: string
}

export const check = async (): Promise<StoreAnswer> => ({ needsUpdate: false, url: '', version: '' })
