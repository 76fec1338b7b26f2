import { routes } from '@/app/lookAround'
import { phone } from './phone'

/** Who walks on which side. */
const accounts = { guest: 'root', parent: 'parent', teacher: 'staff', admin: 'staff' }
/** The two signed-in sides are opened by signing in. */
const frames = ['Parent', 'Admin']
const names = process.env.WALK_ROUTES?.split(' ').filter(Boolean) ?? []

const wanted = routes.filter(({ name }) => (names.length ? names.includes(name) : !frames.includes(name)))

test('the app starts', async () => {
  const unknown = names.filter(name => !wanted.some(route => route.name === name))
  if (unknown.length) throw new Error(`No registered route has the name ${unknown.join(' or ')}.`)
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
