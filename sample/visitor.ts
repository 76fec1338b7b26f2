/*
 * Speaks HTTP to a server on this machine: get and post reach the API and add the HTTP status to
 * the JSON reply, while control returns the bare JSON. Signing in posts without a token, then
 * builds a second visitor around the key it got.
 */
import { PASSWORD } from './school'

interface Answer {
  http: number
  data?: unknown
  [field: string]: unknown
}

async function read(response: Response): Promise<Answer> {
  // The body is spread last, so a field of its own called http would replace the status.
  return { http: response.status, ...((await response.json()) as Record<string, unknown>) }
}

/** Somebody who speaks to a running school in tests. */
export function visitor(port: number, token = '') {
  const at = `http://127.0.0.1:${port}`
  const headers = token ? { authorization: `Bearer ${token}` } : undefined
  return {
    token,
    async get(path: string, params: Record<string, string> = {}) {
      const response = await fetch(`${at}/api/v2/${path}?${new URLSearchParams(params)}`, { headers })
      return read(response)
    },
    async post(path: string, fields: Record<string, string | File> = {}) {
      const body = new FormData()
      for (const [name, value] of Object.entries(fields)) body.append(name, value)
      const response = await fetch(`${at}/api/v2/${path}`, { method: 'POST', body, headers })
      return read(response)
    },
    async control(method: string, name: string, given?: Record<string, unknown>) {
      // Goes without the authorization header, even when the visitor has a token.
      const response = await fetch(`${at}/control/${name}`, { method, body: given && JSON.stringify(given) })
      return response.json()
    },
  }
}

export async function signIn(port: number, username: string, password = PASSWORD) {
  const { data } = await visitor(port).post('login', { username, password })
  // A reply without data.user_data makes this throw, so a refused login of that form rejects here.
  return visitor(port, (data as { user_data: { authentication_key: string } }).user_data.authentication_key)
}
