import type { Visit } from './ask'
import { contents } from './contents'
import type { School } from './school'

/** One call of the service, as `GET /control/requests` lists it. */
export interface Call {
  method: string
  path: string
  params: Record<string, unknown>
  headers: Record<string, unknown>
  status: number
}

export interface Fault {
  /** A row's name ("get parent/dashboard") or "*" for every call. */
  on: string
  /** "Success" is no failure: the service spells its yes in two ways. */
  as?: 'refuse' | 'drop' | 'hang' | 'Success' | '401' | '500' | '503' | keyof typeof contents
  message?: string
  delay?: number
  times?: number
}

const KINDS = ['refuse', 'drop', 'hang', 'Success', '401', '500', '503', ...Object.keys(contents), undefined]
const REMEMBERED = 5000

/** What the journeys and reviewers turn: the calls made, faults to come, the school's and the accounts' data. */
export class Controls {
  private calls: Call[] = []
  private faults: Fault[] = []
  private hanging: (() => void)[] = []
  school: School
  /** Rows that a test answers in the school's place. */
  readonly given: Record<string, ((visit: Visit) => unknown) | undefined> = {}

  constructor(private readonly open: () => School) {
    this.school = open()
  }

  record(call: Call) {
    this.calls.push(call)
    if (this.calls.length > REMEMBERED) this.calls.shift()
    return call
  }

  /** The fault set last for this row, counted down. */
  faultFor(row: string) {
    const fault = this.faults.findLast(({ on }) => on === '*' || on === row)
    if (fault?.times && --fault.times === 0) this.faults.splice(this.faults.indexOf(fault), 1)
    return fault
  }

  /** Keeps a call waiting until all that hang are broken off. */
  hang = () => new Promise<undefined>(end => this.hanging.push(() => end(undefined)))

  turn(control: string, given: Record<string, unknown>): unknown {
    switch (control) {
      case 'GET requests':
        return this.calls
      case 'DELETE requests':
        this.calls = []
        return 'The list of requests is empty.'
      case 'POST faults':
        this.faults.push(asFault(given))
        return 'The fault is set.'
      case 'DELETE faults':
        this.faults = []
        return 'All faults are cleared.'
      case 'DELETE hanging':
        for (const end of this.hanging.splice(0)) end()
        return 'The calls that hung are broken off.'
      case 'POST school':
        Object.assign(this.school.appData, given)
        return this.school.appData
      case 'POST attendance':
        return Object.assign(this.school.attendanceSettings.switches, given)
      case 'POST shop':
        return Object.assign(this.school.shop.settings, given)
      case 'POST account': {
        const { username, ...fields } = given
        const account = this.school.accounts.find(each => each.username === username)
        if (!account) throw new TypeError(`No account is named "${username}".`)
        return Object.assign(account.user, fields)
      }
      case 'POST list': {
        const list = this.school.lists[String(given.name)]
        if (!list) throw new TypeError(`The school keeps no list "${given.name}".`)
        const { rows } = list
        list.rows = Array.from({ length: Number(given.rows) }, (_, index) => {
          const row = rows[index % rows.length]
          return { ...row, id: index + 1, name: `${row.name} ${index + 1}` }
        })
        return `The list has ${list.rows.length} rows.`
      }
      case 'POST reset':
        this.school = this.open()
        return 'The sample data are restored.'
      default:
        return undefined
    }
  }
}

function asFault(given: Record<string, unknown>): Fault {
  const fault = { ...given, as: given.as === undefined ? undefined : String(given.as) } as Fault
  if (typeof fault.on !== 'string')
    throw new TypeError('"on" names a call, like "get parent/dashboard", or "*".')
  if (!KINDS.includes(fault.as)) throw new TypeError(`"as" is one of ${KINDS.filter(Boolean).join(', ')}.`)
  return fault
}
