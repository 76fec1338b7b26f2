import { toast } from '@/platform/dialogs'
import { type Right, rightIds } from './modules'
import { isRecord } from './replies'

const flagOfCode = {
  hasListAccess: '0',
  hasViewAccess: '1',
  hasAddAccess: '2',
  hasEditAccess: '3',
  hasUpdateAccess: '4',
  hasDeleteAccess: '5',
  hasDownloadAccess: '6',
  hasExportAccess: '7',
  hasImportAccess: '8',
  hasReplyAccess: '9',
  hasPrintAccess: '10',
  hasSendAccess: '12',
} as const

/** What the account in use may do in one module and sub-module. */
export type AccessFlags = Record<keyof typeof flagOfCode, boolean>

export function returnAccecibleModuleList(codes: unknown): AccessFlags {
  const granted: unknown[] = Array.isArray(codes) ? codes : []
  return Object.fromEntries(
    Object.entries(flagOfCode).map(([flag, code]) => [flag, granted.includes(code)]),
  ) as AccessFlags
}

/** No rights at all: what screens take when the lookup has no answer. */
export const defaultPermissions = returnAccecibleModuleList([])

let rights: unknown
let dateRestrictions: unknown

/** Keeps the rights of the account that is taken into use; an account without any leaves none. */
export function setCRUDS(map?: unknown) {
  rights = map
}

/** The ids of modules and third-level entries are compared as numbers: "017" is "17". */
const keyOf = (record: Record<string, unknown>, id: string) =>
  Object.keys(record).find(key => String(Number(key)) === String(id))

/**
 * The rights for a module and sub-module, or for a third-level entry below it. There is no answer when the
 * module is granted but the entry asked for isn't among its own.
 */
export function retriveCrudRightOfSingleModules(
  moduleId: string,
  subModuleId: string,
  thirdLevelId?: string,
): AccessFlags | undefined {
  const moduleKey = isRecord(rights) ? keyOf(rights, moduleId) : undefined
  if (!isRecord(rights) || moduleKey === undefined) return { ...defaultPermissions }
  const subModules = rights[moduleKey]
  if (!isRecord(subModules) || !Object.hasOwn(subModules, subModuleId)) return undefined
  const granted = subModules[subModuleId]
  if (thirdLevelId === undefined) return returnAccecibleModuleList(granted)
  const thirdKey = isRecord(granted) ? keyOf(granted, thirdLevelId) : undefined
  return isRecord(granted) && thirdKey !== undefined
    ? returnAccecibleModuleList(granted[thirdKey])
    : undefined
}

/** The rights to `students`, or to whatever else `rightIds` names. */
export function rightsTo(right: Right) {
  const ids: [string, string, string?] = rightIds[right]
  return retriveCrudRightOfSingleModules(...ids)
}

/** Whether the rights hold this entry at all, whatever it allows. */
export const holdsRight = (right: Right) =>
  isRecord(rights) && keyOf(rights, rightIds[right][0]) !== undefined && rightsTo(right) !== undefined

/** Tells the user why nothing happened. */
export const accessMessage = (text: string) => toast(text, 3000)

/** "yes" closes that side of a form's date picker at today; anything else leaves it open. */
interface DateRestriction {
  future_date_status: string
  past_date_status: string
}

export function manageDateRestriction(value?: unknown) {
  dateRestrictions = typeof value === 'string' ? parse(value) : value
}

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** The restriction of a sub-module's forms, whether the service keys them by its id or lists them with it. */
export function manageDateRestrictionModules(subModuleId: string): DateRestriction {
  const found = Array.isArray(dateRestrictions)
    ? dateRestrictions.find(entry => isRecord(entry) && String(entry.sub_module_id) === String(subModuleId))
    : isRecord(dateRestrictions) && dateRestrictions[subModuleId]
  return { future_date_status: 'no', past_date_status: 'no', ...(isRecord(found) ? found : {}) }
}
