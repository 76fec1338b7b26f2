/*
 * Puts up each of the two cards and checks that one event, the app coming to the front or the
 * network returning, takes it away once the school answers well.
 */
import { open, pass, screen, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { type Action, send, store } from '@/store'
import { followSchool } from './followSchool'

/**
 * Spied on before followSchool runs, so the first recorded call is its listener, whatever the
 * opened app adds later.
 */
const listen = jest.spyOn(AppState, 'addEventListener')
beforeAll(followSchool)

const comeToFront = () => listen.mock.calls[0][1]('active')
const comeOnline = () => {
  // The follower acts on a change, so the status has to go off before it can come on.
  for (const status of [false, true]) send({ type: 'TOGGLE_INTERNET', status })
}
/**
 * Built when it is sent, since it copies the school's data that the store holds by then.
 */
const repair = (): Action => {
  const { appData } = store.getState().AppDataReducer
  return {
    type: 'UPDATE_APP_DATA',
    payload: { appData: { ...appData, server_maintenance_status: '1' } },
  }
}

test.each<[string, string, () => Action, () => void]>([
  [
    'the app comes to the front',
    'Please contact your school admin.',
    () => ({ type: 'CLOSE_SCHOOL' }),
    comeToFront,
  ],
  ['the network returns', 'Inconvenience Regretted!', repair, comeOnline],
])('when %s, "%s" goes if the school is well again', async (_event, card, cause, happen) => {
  const next = async () => {
    act(() => void happen())
    await pass()
    return screen.queryByText(card)
  }
  await open('GuestLogin')
  // With no card showing, the event must ask the service nothing.
  await next()
  expect(service.sent('getAppDataAdmin')).toHaveLength(0)

  act(() => send(cause()))
  service.fail('getAppDataAdmin')
  expect(await next()).toBeOnTheScreen()
  // Nothing is asked while there is no network: it could hang, and hold up what is asked next.
  expect(service.sent('getAppDataAdmin')).toHaveLength(1)
  service.mend()
  expect(await next()).toBeNull()
})
