import { CommonActions } from '@react-navigation/native'
import { hosts } from '@/platform/hosts'
import * as storage from '@/platform/storage'
import { setToken } from '@/services'
import { send, store } from '@/store'
import type { UserRecord } from '@/store/records'
import { navigationRef } from './navigation'

/**
 * Opens any screen from the address bar, for people who look at the app and for the tools that take its
 * pictures: `/?as=parent&open=Fees&with={"tab":"fee"}`. Only a build that speaks to the sample school has it.
 *
 * Runs once, after the saved state is restored and before the first screen is drawn.
 */
export async function look() {
  if (typeof location === 'undefined') return
  const wish = new URLSearchParams(location.search)
  const [account, screen, parameters] = [wish.get('as'), wish.get('open'), wish.get('with')]
  if (!account && !screen) return
  await storage.set('Language', wish.get('lang') ?? (await storage.get('Language')) ?? 'en')
  if (account) {
    send({ type: 'REMOVE_USERS' })
    setToken()
    if (account !== 'guest') await signIn(account)
  }
  arrive(screen, parameters && JSON.parse(parameters), wish.get('fault'))
}

async function signIn(username: string) {
  const form = new FormData()
  for (const [field, value] of Object.entries({ username, password: 'school', user_type: '3' }))
    form.append(field, value)
  const reply = await fetch(`${hosts.main}/login`, { method: 'POST', body: form })
  const { data, message } = (await reply.json()) as {
    data?: { user_data: UserRecord; userType: string }
    message: string
  }
  if (!data) throw new Error(`The sample school refuses "${username}": ${message}`)
  const userData: UserRecord = { ...data.user_data, user_type: data.userType }
  setToken(userData.authentication_key as string)
  send({
    type: 'ADD_USER_DATA',
    payload: {
      userGroups: store.getState().UserReducer.userGroups,
      userId: userData.user_id,
      isloggedIn: true,
      userData,
    },
  })
}

/** Waits until the start has chosen its first screen, then opens the one that was asked for. */
function arrive(screen: string | null, parameters?: object, fault?: string | null) {
  const started = setInterval(async () => {
    const first = navigationRef.isReady() && navigationRef.getRootState()?.routes.at(-1)
    if (!first || first.name === 'SplashScreen') return
    // The screens of a side can be opened once its own navigator stands.
    if ((first.name === 'Parent' || first.name === 'Admin') && !first.state) return
    clearInterval(started)
    if (fault)
      await fetch('/control/faults', { method: 'POST', body: JSON.stringify({ on: '*', as: fault }) })
    if (screen && screen !== first.name) navigationRef.dispatch(CommonActions.navigate(screen, parameters))
    document.documentElement.dataset.looking = 'there'
  }, 50)
}
