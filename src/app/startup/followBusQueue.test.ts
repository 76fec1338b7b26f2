/*
 * Runs the queue of bus marks against the test service and counts the hand-over calls that reach
 * it. The first test walks through the events that start a sending: the follower's own start, the
 * app coming to the front, a new day, a change of account and the network's return. The second
 * lets calls hang and checks that the crew still gets an answer.
 */
import { open, pass, press, screen, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { queueMark } from '@/screens/bus/journey/queue'
import { Services } from '@/services'
import { send, store } from '@/store'
import { day } from '../../../sample/school/time'
import { followBusQueue } from './followBusQueue'

const setOnline = (status: boolean) => act(() => send({ type: 'TOGGLE_INTERNET', status }))
const tries = async () => {
  await pass()
  return service.sent('StudentAttendanceDropAtSchool').length
}

test('what an earlier run has left is tried at each chance until it arrives, without a bus screen, and older days seldom', async () => {
  await open('MapScreen', { as: 'attendant' })
  await Services.BusJourneystore({ route_id: 1, journey_type: '1' })
  const { userData } = store.getState().UserReducer
  // Two hand-overs of the same route, one from yesterday and one from now: the first goes among
  // the later ones, the second is the current one.
  const [old, payload] = [day(-1, 8), Math.floor(Date.now() / 1000)].map(drop_time => ({
    route_id: 1,
    drop_time,
    attender_id: userData?.user_id,
  }))
  send({ type: 'SET_DROP_SCHOOL', payload })
  send({ type: 'SET_LATER_HAND_OVERS', payload: { dropToSchool: [old] } })
  service.refuse('StudentAttendanceDropAtSchool', 'Not today')
  // Spied on before the follower starts, so that the last call holds its listener and the test can
  // bring the app to the front by hand.
  const listen = jest.spyOn(AppState, 'addEventListener')

  await followBusQueue()
  expect(await tries()).toBe(2)
  // On the same day only the current hand-over is tried, 2 to 3; after the date changes both are,
  // 3 to 5.
  listen.mock.lastCall?.[1]('active')
  expect(await tries()).toBe(3)
  jest.setSystemTime(day(1, 7) * 1000)
  listen.mock.lastCall?.[1]('active')
  expect(await tries()).toBe(5)

  // Without an account nothing goes out; when its key comes back both are tried again, 5 to 7.
  act(() => store.merge({ UserReducer: { userData: undefined } }))
  expect(await tries()).toBe(5)
  act(() => store.merge({ UserReducer: { userData } }))
  expect(await tries()).toBe(7)

  setOnline(false)
  // Mended while offline, so the next two calls, 7 to 9, are the ones that arrive and empty both
  // places.
  service.mend()
  expect(await tries()).toBe(7)
  setOnline(true)
  expect(await tries()).toBe(9)
  expect(store.getState().BusTrackingReducer).toMatchObject({
    dropToSchool: undefined,
    laterHandOvers: { dropToSchool: [] },
  })
})

test('where calls hang, a press has its answer in a few minutes, though somebody looks at the phone each minute', async () => {
  await open('BusRoutesStops', { as: 'attendant', params: { id: 1, name: 'Lake View Road', rtype: '2' } })
  await press('Start Journey', 'Ok')
  const listen = jest.spyOn(AppState, 'addEventListener')
  await followBusQueue()
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_address, init) =>
      new Promise((_, reject) => {
        // The call settles only when its caller aborts it, so an answer on the screen proves that
        // the waiting was cut short.
        init?.signal?.addEventListener('abort', () => reject(new Error('given up')))
      }),
  )
  act(() => queueMark('drop', { student_id: 1, stop_id: 1, route_id: 1, different_stop: '0' }))
  await press('End Journey', 'Yes')
  for (let minute = 0; minute < 4; minute++) {
    await pass(60_000)
    listen.mock.lastCall?.[1]('active')
  }
  expect(screen.getByText(/have not reached the school yet/)).toBeOnTheScreen()
  expect(screen.getByText(/still to be sent: 1/)).toBeOnTheScreen()
})
