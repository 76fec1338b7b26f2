import { type OpenRoute, routes } from '@/app/lookAround'
import { phone } from './phone'

/** The two signed-in sides are opened by signing in. */
const frames = ['Parent', 'Admin']
const names = process.env.WALK_ROUTES?.split(' ').filter(Boolean) ?? []

const wanted = routes.filter(({ name }) => (names.length ? names.includes(name) : !frames.includes(name)))

/** Opens every route, as these accounts on their sides. */
export function openEveryRoute(accounts: Record<string, string>) {
  const unknown = names.filter(name => !wanted.some(route => route.name === name))
  if (unknown.length) throw new Error(`No registered route has the name ${unknown.join(' or ')}.`)

  test('the app starts', async () => {
    await phone.start()
    expect(phone.takeFindings()).toEqual([])
    expect(phone.route()).toBe('GuestLogin')
  })

  for (const [account, side] of Object.entries(accounts)) {
    const own = wanted.filter(route => route.side.replace('Tabs', '') === side)
    if (own.length)
      describe(account, () => {
        test('arrives', async () => {
          await phone.enter(account)
          expect(phone.takeFindings()).toEqual([])
        })

        test.each(own)('opens $name', async route => {
          await phone.open(route)
          expect(phone.takeFindings()).toEqual([])
        })
      })
  }

  afterAll(phone.closeWindow)
}

/** What opens over the app, by the buttons of the page of all components. */
const windows = {
  Overlays: [
    'Loader',
    'Error banner',
    'School closed',
    'Maintenance',
    'No internet',
    'Update',
    'New version',
    'Permission',
  ],
  Base: ['Open a sheet', 'Ask about a year', 'Show documents'],
  Dates: ['Open the date card'],
  Dialogs: ['Question', 'Terms', 'Checkout'],
  Files: ['Attach files', 'Preview pictures'],
  'Gate and cameras': ['Watch', 'Open the pass'],
  Payments: ['Choose a method', 'Pay an instalment'],
}

/** What only shows once something is pressed. */
export function pressOn() {
  test('an assessment runs', async () => {
    await phone.enter('parent')
    await phone.open({ side: 'parent', name: 'E_learning' })
    await phone.press('Assessment')
    await phone.press('Start')
    await phone.press('Yes')
    await phone.rest(() => phone.texts().includes('Complete'))
    expect(phone.takeFindings()).toEqual([])
  })

  describe.each(Object.entries(windows))('%s', (only, buttons) => {
    test.each(buttons)('opens "%s"', async button => {
      await phone.open({ side: 'root', name: 'Components', example: { only } })
      await phone.press(button)
      expect(phone.takeFindings()).toEqual([])
    })
  })

  // The last one: its bus moves on under whatever opens next, and nothing would rest.
  test('a sheet of its screen opens wholly', async () => {
    await phone.open(routes.find(({ name }) => name === 'LiveTracking') as OpenRoute)
    await phone.press('Show more')
    expect(phone.takeFindings()).toEqual([])
  })
}

const accounts = [
  'parent',
  'parent2',
  'student',
  'applicant',
  'applicant.late',
  'teacher',
  'newteacher',
  'admin',
  'accountant',
  'franchise',
  'attendant',
]

/** Signs everybody in, and waits for what greets them a moment later. */
export function greetEverybody() {
  test.each(accounts)('%s comes home', async account => {
    await phone.enter(account)
    for (let left = 5; left > 0; left--) {
      let looks = 0
      await phone.rest(() => ++looks > 150)
      if (!(await phone.closeModals())) break
    }
    expect(phone.takeFindings()).toEqual([])
  })
}
