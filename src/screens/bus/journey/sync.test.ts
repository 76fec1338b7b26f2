import { open, pass, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { Services } from '@/services'
import { send, store } from '@/store'
import { maker, queueDropAtSchool, queueMark, queuePickUpFromSchool, waitingOf } from './queue'
import { sync } from './sync'

const childrenOf = (route: number) =>
  service.school.buses[route - 1].stops.flatMap(stop =>
    stop.children.map(({ id }) => ({ student_id: id, stop_id: stop.id })),
  )
const pickUp = (place: number, route_id = 1) =>
  queueMark('pickUp', { ...childrenOf(route_id)[place], route_id, different_stop: '0' })
const statusOf = (place: number) =>
  service.school.buses[0].journeys.at(-1)?.marks.get(childrenOf(1)[place].student_id)?.status
const waiting = () => waitingOf(maker()).map(({ kind, record }) => `${kind} ${record.route_id}`)
const setOnline = (status: boolean) => act(() => send({ type: 'TOGGLE_INTERNET', status }))

async function setOff(journey_type = '1') {
  await open('MapScreen', { as: 'attendant' })
  for (const route_id of [1, 2]) await Services.BusJourneystore({ route_id, journey_type })
}

test('what is made without network is saved, and arrives once and in order when it is back', async () => {
  await setOff()
  setOnline(false)
  pickUp(0)
  pickUp(1)
  pickUp(0)
  queueDropAtSchool(1)
  await sync()
  await pass(8)
  const saved = JSON.parse(
    Object.entries(localStorage).find(([key]) => key.endsWith('BusTrackingReducer'))?.[1],
  )
  expect(saved).toMatchObject({ pendingToPickUp: [{}, {}], dropToSchool: { route_id: 1 } })

  setOnline(true)
  await sync()
  expect(waiting()).toEqual([])
  expect([0, 1, 2].map(statusOf)).toEqual(['1', '1', '2'])
  const [first] = childrenOf(1)
  expect(service.sent('StudentAttendancePickupStore')).toEqual([
    {
      student_id: `[${first.student_id}]`,
      route_id: '1',
      stop_id: `${first.stop_id}`,
      attender_id: `${maker()}`,
      pickup_time: expect.any(String),
      different_stop: '0',
      student_data: expect.stringContaining('attendance_date'),
      route_type: '1',
    },
    expect.anything(),
  ])
  expect(service.sent('StudentAttendanceDropAtSchool')).toEqual([
    { route_id: '1', drop_time: expect.any(String) },
  ])
})

test.each([
  [
    'silence holds back the rest of its route',
    () => service.fail('StudentAttendancePickupStore', '503'),
    ['pickUp 1', 'dropAtSchool 1'],
  ],
  [
    'a refusal stays and holds back nothing',
    () => service.refuse('StudentAttendancePickupStore', ''),
    ['pickUp 1'],
  ],
])('%s', async (_case, trouble, left) => {
  await setOff()
  trouble()
  pickUp(0)
  queueDropAtSchool(1)
  queueDropAtSchool(2)
  await sync()
  expect(waiting()).toEqual(left)
})

test.each([
  [422, ['pickUp 1']],
  [404, ['pickUp 1']],
  [401, ['pickUp 1', 'dropAtSchool 1']],
  [408, ['pickUp 1', 'dropAtSchool 1']],
  [429, ['pickUp 1', 'dropAtSchool 1']],
])('after a mark was answered %i, %j wait', async (status, left) => {
  await setOff()
  const ask = globalThis.fetch
  jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (...request) =>
      /pickup-from-stop/.test(`${request[0]}`) ? new Response('', { status }) : ask(...request),
    )
  pickUp(0)
  queueDropAtSchool(1)
  await sync()
  expect(waiting()).toEqual(left)
})

test('what an earlier day has left is tried, and today waits for none of its answers', async () => {
  await setOff()
  const now = Date.now()
  jest.setSystemTime(now - 86_400_000)
  queueDropAtSchool(1)
  jest.setSystemTime(now)
  pickUp(0)
  const answer = service.hang('StudentAttendanceDropAtSchool')
  await sync()
  expect(statusOf(0)).toBe('1')
  expect(service.sent('StudentAttendanceDropAtSchool')).toHaveLength(1)
  await answer()
})

test('a mark that is on its way at midnight isn’t sent a second time', async () => {
  await setOff()
  const answer = service.hang('StudentAttendancePickupStore')
  const lastMoment = new Date().setHours(23, 59, 59)
  jest.setSystemTime(lastMoment)
  pickUp(0)
  sync()
  jest.setSystemTime(lastMoment + 2000)
  sync()
  await pass()
  expect(service.sent('StudentAttendancePickupStore')).toHaveLength(1)
  await answer()
  expect(waiting()).toEqual([])
})

test('a mark made during a sync is neither lost nor sent twice', async () => {
  await setOff()
  const answer = service.hang('StudentAttendancePickupStore')
  pickUp(0)
  sync()
  pickUp(1)
  sync()
  await answer()
  expect(service.sent('StudentAttendancePickupStore')).toHaveLength(2)
  expect(waiting()).toEqual([])
})

test('an entry that stays from yesterday neither blocks the child’s next mark nor leaves in its place', async () => {
  await setOff()
  const now = Date.now()
  jest.setSystemTime(now - 30 * 86_400_000)
  pickUp(0)
  jest.setSystemTime(now)
  pickUp(0)
  await sync()
  expect(statusOf(0)).toBe('1')
  expect(waitingOf(maker()).map(({ record }) => Number(record.pickup_time) < now / 1000 - 86_400)).toEqual([
    true,
  ])
})

test('a second hand-over waits behind the first', async () => {
  await setOff('2')
  queuePickUpFromSchool(1, childrenOf(1).slice(0, 1))
  queuePickUpFromSchool(1, childrenOf(1).slice(1, 2))
  await sync()
  expect([0, 1, 2].map(statusOf)).toEqual(['1', '1', '2'])
  expect(store.getState().BusTrackingReducer.pickupfromschool).toBeUndefined()
})

test('a change of account during a sync leaves the rest to its maker', async () => {
  await setOff()
  const userId = maker()
  const answer = service.hang('StudentAttendancePickupStore')
  pickUp(0)
  pickUp(1)
  sync()
  const userData = { ...store.getState().UserReducer.userData, user_id: 7 }
  act(() => store.merge({ UserReducer: { userId: 7, userData: userData as never } }))
  await answer()
  expect(service.sent('StudentAttendancePickupStore')).toHaveLength(1)
  expect(waitingOf(userId)).toHaveLength(1)
})

test('another user’s marks are not sent', async () => {
  await setOff()
  send({ type: 'SET_DROP_SCHOOL', payload: { route_id: 1, drop_time: 1, attender_id: 7 } })
  await sync()
  expect(service.sent('StudentAttendanceDropAtSchool')).toEqual([])
  expect(store.getState().BusTrackingReducer.dropToSchool).toBeDefined()
})
