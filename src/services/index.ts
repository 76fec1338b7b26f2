export type Params = Record<string, unknown>

/** The service's answer: its own fields, and whatever else a list or a form reads beside `data`. */
export interface Reply<Data = unknown> {
  status: string
  message?: string
  data: Data
  page?: number
}

export type Operation = <Data = unknown>(params?: Params) => Promise<Reply<Data>>

let token: string | undefined

export const getToken = () => token
export const setToken = (key?: string) => {
  token = key || undefined
}

export const failureText = (_reason: unknown): string => 'Something Went Wrong!'

// Stands in until the operations are in place.
export const Services = {} as Record<string, Operation>
