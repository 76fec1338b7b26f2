export const PASSWORD = 'school'

/** The tokens of one account. They outlive the server, so that a restart signs nobody out. */
export class Tokens {
  private given = 0
  private readonly dead = new Set<string>()
  /** Changes with the password: every token given before is dead then. */
  private generation = 1

  constructor(private readonly username: string) {}

  next() {
    this.given += 1
    return `${this.username}-${this.generation}-${this.given.toString(36)}-${Date.now().toString(36)}`
  }

  alive(token: string) {
    return token.startsWith(`${this.username}-${this.generation}-`) && !this.dead.has(token)
  }

  end(token: string) {
    this.dead.add(token)
  }

  endAll() {
    this.generation += 1
  }
}

export type UserType =
  'lv_parent' | 'lv_student' | 'lv_staff' | 'lv_schooladmin' | 'lv_franchisee' | 'lv_guest'

export interface User {
  user_id: number
  userType: UserType
  name: string
  [field: string]: unknown
}

export interface Account {
  username: string
  password: string
  tokens: Tokens
  /** The record that the service gives out about the account. */
  user: User
}

const people: [string, UserType, string][] = [
  ['parent', 'lv_parent', 'Priya Sharma'],
  ['parent2', 'lv_parent', 'Rahul Nair'],
  ['student', 'lv_student', 'Arjun Mehta'],
  ['teacher', 'lv_staff', 'Kavita Joshi'],
  ['admin', 'lv_schooladmin', 'Meera Iyer'],
  ['franchise', 'lv_franchisee', 'Vikram Rao'],
  ['applicant', 'lv_parent', 'Sneha Kulkarni'],
  ['newteacher', 'lv_staff', 'Anita Desai'],
]

export const openAccounts = (): Account[] =>
  people.map(([username, userType, name], index) => ({
    username,
    password: PASSWORD,
    tokens: new Tokens(username),
    user: {
      user_id: 101 + index,
      userType,
      name,
      school_id: 1,
      franchiser_id: 1,
      rights: userType === 'lv_staff' ? '{"18":["68"],"17":["62"]}' : '["6","18","32","17","21","14","22"]',
    },
  }))

export const guest = (): Account => ({
  username: 'guest',
  password: '',
  tokens: new Tokens('guest'),
  user: { user_id: 900, userType: 'lv_guest', name: 'Guest' },
})
