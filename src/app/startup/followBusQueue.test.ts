import { open, pass, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { Services } from '@/services'
import { send, store } from '@/store'
import { followBusQueue } from './followBusQueue'

const setOnline = (status: boolean) => act(() => send({ type: 'TOGGLE_INTERNET', status }))
const tries = async () => {
  await pass()
  return service.sent('StudentAttendanceDropAtSchool').length
}

test('what an earlier run has left is tried at each chance until it arrives, without a bus screen', async () => {
  await open('MapScreen', { as: 'attendant' })
  await Services.BusJourneystore({ route_id: 1, journey_type: '1' })
  const { userData } = store.getState().UserReducer
  const payload = { route_id: 1, drop_time: Math.floor(Date.now() / 1000), attender_id: userData?.user_id }
  send({ type: 'SET_DROP_SCHOOL', payload })
  service.fail('StudentAttendanceDropAtSchool')
  const listen = jest.spyOn(AppState, 'addEventListener')

  await followBusQueue()
  expect(await tries()).toBe(1)
  listen.mock.lastCall?.[1]('active')
  expect(await tries()).toBe(2)

  act(() => store.merge({ UserReducer: { userData: undefined } }))
  expect(await tries()).toBe(2)
  act(() => store.merge({ UserReducer: { userData } }))
  expect(await tries()).toBe(3)

  setOnline(false)
  service.mend()
  expect(await tries()).toBe(3)
  setOnline(true)
  expect(await tries()).toBe(4)
  expect(store.getState().BusTrackingReducer.dropToSchool).toBeUndefined()
})
