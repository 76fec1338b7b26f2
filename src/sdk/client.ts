import { Commons } from './commons'
import { domains } from './domains'
import type { Endpoints } from './endpoint'
import type { Method, Params } from './http'
import { Utils } from './utils'

/** Calls back once: with the failure and the answer's status, if there was one, or with false and the reply. */
export type RequestFunction = (
  done: (failure: unknown, reply?: unknown, status?: number) => void,
  request: { params?: Params; auth?: string },
) => void

type Domains = typeof domains
type Client = { readonly Utils: typeof Utils } & {
  readonly [Domain in keyof Domains]: { [Name in keyof ReturnType<Domains[Domain]>]: RequestFunction }
}

/** They sign somebody in: the last account's token has no business there. */
const anonymous = ['userLogin', 'guestLogin']

/** Asked for with "get", they change something, or make a report or a file: the school may take its time. */
const slow = [
  'addGuestUser',
  'getAssessmentEndParent',
  'getAssessmentStartParent',
  'getStaffAttendanceReportAdmin',
  'getStudentAttendanceReportAdmin',
  'guestLogin',
  'staffGenerateImportCsvAdmin',
  'studentFeeReceiptDataAdmin',
  'userLogout',
  'verifyGuestOtp',
]

/**
 * Posted, but given up like a load, as nothing is lost by it: an answer is sent again until one has arrived, and what
 * isn't marked as read now is marked when it is next opened.
 */
const dispensable = ['assessmentSubmitParent', 'studentUpdateLog', 'teacherCommentReadStatusAdmin']

const requestFunction =
  (name: string, endpoint: string): RequestFunction =>
  (done, { params, auth }) => {
    const [method, path] = endpoint.split(' ')
    Commons.httpHandler(
      (error, status, _headers, body) => (error ? done(error, undefined, status) : done(false, body)),
      path,
      method as Method,
      params,
      anonymous.includes(name) ? undefined : auth,
      method === 'get' ? !slow.includes(name) : dispensable.includes(name),
    )
  }

const requestFunctions = (endpoints: Endpoints) =>
  Object.fromEntries(
    Object.entries(endpoints).map(([name, endpoint]) => [name, requestFunction(name, endpoint)]),
  )

/** The client of the school service: `VK_SDK.Staff.getStaffListAdmin(done, { params, auth })`. */
export const VK_SDK = { Utils } as Client

for (const [domain, endpoints] of Object.entries(domains)) {
  let functions: Record<string, RequestFunction> | undefined
  Object.defineProperty(VK_SDK, domain, {
    enumerable: true,
    get: () => (functions ??= requestFunctions(endpoints())),
  })
}
