import { CommonActions } from '@react-navigation/native'
import * as storage from '@/platform/storage'
import { askForAccount, signIn } from '@/screens/welcome/signIn/signIn'
import { setToken } from '@/services'
import { navigationRef } from '@/session/navigator'
import { pause } from '@/shared/pause'
import { send } from '@/store'
import { lookAround, routes } from './lookAround'
import { watchSchool } from './watchSchool'

/**
 * Opens any screen from the address bar, for people who look at the app and for the tools that take its
 * pictures: `/?as=parent&open=Fees&with={"tab":"fee"}`, or `&with=example` for the route's own. Only a build that
 * speaks to the sample school has it.
 *
 * Runs once, after the saved state is restored and before the first screen is drawn.
 */
export async function look() {
  watch()
  const wish = new URLSearchParams(location.search)
  const [account, screen, parameters] = [wish.get('as'), wish.get('open'), wish.get('with')]
  if (!account && !screen) return
  await storage.set('Language', wish.get('lang') ?? (await storage.get('Language')) ?? 'en')
  if (account) await use(account).catch(failure => console.error(`Nobody signed in as ${account}:`, failure))
  arrive(screen, parameters, wish.get('fault'))
}

/** Lets tools and developers follow what the app does. */
export function watch() {
  if (typeof location === 'undefined' || globalThis.looking) return
  lookAround({ enter })
  watchSchool()
}

async function use(account: string) {
  send({ type: 'REMOVE_USERS' })
  setToken()
  if (account !== 'guest') signIn(await askForAccount(account, 'school'))
}

/** Goes on as another account, or as the same one after its token has been refused. */
export async function enter(account: string) {
  await use(account)
  navigationRef.resetRoot({ index: 0, routes: [{ name: 'SplashScreen' }] })
  await landed()
}

/** Waits until the start has chosen its first screen; gives that screen's name. */
async function landed() {
  // Looks are counted, not seconds: a busy machine is no fault of the app.
  for (let left = 1200; left > 0; left--) {
    await pause(50)
    const first = navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)
    if (!first || first.name === 'SplashScreen') continue
    // The screens of a side can be opened once its own navigator stands.
    if ((first.name !== 'Parent' && first.name !== 'Admin') || first.state) return first.name
  }
  throw new Error('The app does not get past its start.')
}

/** Both sides may have a route of one name, and the root stack a third. */
function exampleOf(screen: string, first: string) {
  const own = { Parent: 'parent', Admin: 'staff' }[first]
  const on = (wanted?: string) => routes.find(({ side, name }) => side === wanted && name === screen)
  return (on(own) ?? on('root'))?.example
}

/** Once the app has started, opens the screen that was asked for. */
async function arrive(screen: string | null, given: string | null, fault: string | null) {
  const first = await landed()
  if (fault) await fetch('/control/faults', { method: 'POST', body: JSON.stringify({ on: '*', as: fault }) })
  if (screen && screen !== 'main' && !routes.some(({ name }) => name === screen))
    console.error(`No route is called "${screen}". The routes.ts of each area tells the names.`)
  else if (screen && screen !== first) {
    const parameters = given === 'example' ? exampleOf(screen, first) : given ? JSON.parse(given) : undefined
    navigationRef.dispatch(CommonActions.navigate(screen, parameters))
  }
  document.documentElement.dataset.looking = 'there'
}
