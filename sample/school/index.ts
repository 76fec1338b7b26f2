import type { IncomingHttpHeaders } from 'node:http'
import { type Account, guest, openAccounts } from './accounts'

export type { Account } from './accounts'
export { PASSWORD } from './accounts'

/** Everything the sample school knows; it lives in memory and starts afresh with the server. */
export interface School {
  appData: Record<string, unknown>
  accounts: Account[]
}

export function openSchool(): School {
  return {
    accounts: openAccounts(),
    appData: {
      app_status: '1',
      app_name: 'Alpha School',
      app_title: 'Alpha School',
      app_skin_color: '#584064',
      school_id: '1',
      franchiser_id: '1',
      guest_screen: '3',
      gallery: [],
    },
  }
}

export const tokenOf = (headers: IncomingHttpHeaders) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? String(headers.authentication_key ?? '')

/** The account that a token belongs to, as long as the token is alive. */
export const accountOf = (school: School, token: string) =>
  token.startsWith('guest-') ? guest() : school.accounts.find(({ tokens }) => tokens.alive(token))
