import { type RequestFunction, VK_SDK } from '@/sdk/client'
import type { domains } from '@/sdk/domains'
import { noAnswer, type Params, unknownFailure } from '@/sdk/http'

/** The service's answer. */
export interface Reply<Data = unknown> {
  status: string
  message?: string
  data: Data
  page?: number
}

/**
 * `Extra` names what a screen reads beside `data`: `Services.getDiaryListAdmin<Row[], { total_unread: number }>()`.
 * `auth` is the token of another account than the one in use.
 */
export type Operation = <Data = unknown, Extra = unknown>(
  params?: Params,
  auth?: string,
) => Promise<Reply<Data> & Extra>

type Domains = typeof domains

interface Outcome {
  failure?: unknown
  /** Of an answer that was a failure. */
  status?: number
  reply?: Reply
}

export interface Variant {
  params?: (given?: Params) => Params
  succeeded?: (reply: Reply) => boolean
  /** What the operation rejects with. */
  reason?: (outcome: Outcome) => unknown
}

let token: string | undefined

export const getToken = () => token
/** The token of every call from now on; none after `setToken()`. */
export const setToken = (key?: string) => {
  token = key || undefined
}

let tokenRefused = () => {}
/** What is done when the service answers that nobody is signed in with the token in force. */
export const onTokenRefused = (act: () => void) => {
  tokenRefused = act
}

/** The service has understood the call, and wants none of it. */
const isRefused = (status = 0) => status >= 400 && status < 500

/**
 * Calls one endpoint with the token in force; resolves with the whole reply. It rejects with the words of a refusal,
 * which may be empty, and with nothing when no clear answer came.
 */
export const operation = <Domain extends keyof Domains>(
  domain: Domain,
  name: keyof ReturnType<Domains[Domain]>,
  {
    params: sent = given => given as Params,
    succeeded = ({ status }) => status === 'success' || status === 'Success',
    reason = ({ reply, status }) => (reply || isRefused(status) ? (reply?.message ?? '') : undefined),
  }: Variant = {},
): Operation => {
  const call = (params?: Params, auth = token) =>
    new Promise<Reply>((resolve, reject) => {
      const request = VK_SDK[domain][name as never] as RequestFunction
      request(
        (failure, answer, status) => {
          const reply = answer as Reply
          if (status === 401 && auth && auth === token) tokenRefused()
          if (failure) reject(reason({ failure, status }))
          else if (succeeded(reply)) resolve(reply)
          else reject(reason({ reply }))
        },
        { auth, params: sent(params) },
      )
    })
  return call as Operation
}

/** Operations that bear the names of their endpoints. */
export const operations = <Domain extends keyof Domains, Name extends keyof ReturnType<Domains[Domain]>>(
  domain: Domain,
  names: Name[],
  variant?: Variant,
) =>
  Object.fromEntries(names.map(name => [name, operation(domain, name, variant)])) as Record<Name, Operation>

/**
 * Tells a refusal from silence: without a clear answer the school may have done what it was asked all the same, and only
 * the answer was lost.
 */
export function isUnanswered(reason: unknown) {
  const text = reason instanceof Error ? reason.message : reason
  return reason === undefined || Object.values<unknown>(noAnswer).includes(text)
}

/** The failure of what creates or sends something: without a clear answer it warns of doing it again. */
export const warning = (reason: unknown) => (isUnanswered(reason) ? noAnswer.lost : reason)

let wordless = unknownFailure
/** What people read of a failure that has no words of its own, for as long as its cause is known. */
export const explainFailures = (text = unknownFailure) => {
  wordless = text
}

/** What to tell people when an operation rejects, whatever it rejects with. */
export function failureText(reason: unknown): string {
  if (typeof reason === 'string' && reason) return reason
  const message = (reason as { message?: unknown } | undefined)?.message
  return message ? failureText(message) : wordless
}
