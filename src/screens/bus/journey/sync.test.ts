import { open, pass, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { Services } from '@/services'
import { send, store } from '@/store'
import { day, daysUntil, midnightOf } from '../../../../sample/school/time'
import { maker, queueDropAtSchool, queueMark, queuePickUpFromSchool, waitingOf } from './queue'
import { sendDue, sync } from './sync'

const childrenOf = (route: number) =>
  service.school.buses[route - 1].stops.flatMap(stop =>
    stop.children.map(({ id }) => ({ student_id: id, stop_id: stop.id })),
  )
const pickUp = (place: number, route_id = 1) =>
  queueMark('pickUp', { ...childrenOf(route_id)[place], route_id, different_stop: '0' })
const statusOf = (place: number) =>
  service.school.buses[0].journeys.at(-1)?.marks.get(childrenOf(1)[place].student_id)?.status
const waiting = () => waitingOf(maker()).map(({ kind, record }) => `${kind} ${record.route_id}`)
/** How many days from today a mark was made. */
const daysAfter = ({ pickup_time }: Record<string, unknown>) => daysUntil(midnightOf(Number(pickup_time)))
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

/** A mark of this child, and nobody else’s, is answered with this status at every try; without one it gets no answer. */
function troubleWith(place: number, status?: number) {
  const ask = globalThis.fetch
  const id = `[${childrenOf(1)[place].student_id}]`
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (...request) => {
    if ((request[1]?.body as FormData | undefined)?.get('student_id') !== id) return ask(...request)
    if (!status) throw new TypeError('Network request failed')
    return new Response('', { status })
  })
}

test.each([
  [422, ['pickUp 1']],
  [404, ['pickUp 1']],
  [401, ['pickUp 1', 'dropAtSchool 1']],
  [408, ['pickUp 1', 'dropAtSchool 1']],
  [429, ['pickUp 1', 'dropAtSchool 1']],
  [500, ['pickUp 1', 'dropAtSchool 1']],
  [undefined, ['pickUp 1', 'dropAtSchool 1']],
])(
  'while one child’s mark is answered %p at every try, %j wait, and no other child',
  async (status, left) => {
    await setOff()
    troubleWith(0, status)
    pickUp(0)
    pickUp(1)
    queueDropAtSchool(1)
    queueDropAtSchool(2)
    await sync()
    expect(waiting()).toEqual(left)
    expect(statusOf(1)).toBe('1')
  },
)

test('another child’s mark doesn’t wait while a call hangs, but the drop at school does', async () => {
  await setOff()
  const answer = service.hang('StudentAttendancePickupStore')
  pickUp(0)
  sendDue()
  await pass()
  pickUp(1)
  queueDropAtSchool(1)
  sendDue()
  await pass()
  expect(statusOf(1)).toBe('1')
  expect(waiting()).toEqual(['pickUp 1', 'dropAtSchool 1'])
  await answer()
  expect(waiting()).toEqual([])
  expect(service.sent('StudentAttendancePickupStore')).toHaveLength(2)
})

/** A mark whose call fails only when the connection is good again. */
async function markInDeadSpot() {
  service.fail('StudentAttendancePickupStore')
  const answer = service.hang('StudentAttendancePickupStore')
  pickUp(0)
  sendDue()
  await pass()
  service.mend()
  return answer
}

test('the last pick-up fails after the drop at school was made, and both arrive by themselves', async () => {
  await setOff()
  const answer = await markInDeadSpot()
  queueDropAtSchool(1)
  sendDue()
  await answer()
  expect(waiting()).toEqual(['pickUp 1', 'dropAtSchool 1'])
  await pass(30_000)
  expect(waiting()).toEqual([])
  expect([0, 1].map(statusOf)).toEqual(['1', '2'])
})

test('a press waits for a try of its own when a call from before it fails', async () => {
  await setOff()
  const answer = await markInDeadSpot()
  const tried = sync()
  await answer()
  await tried
  expect(waiting()).toEqual([])
})

test('where calls hang, marks leave connections to others, and a press has its answer in a few minutes', async () => {
  await setOff()
  const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_address, init) =>
      new Promise((_, reject) => {
        init?.signal?.addEventListener('abort', () => reject(new Error('given up')))
      }),
  )
  for (let place = 0; place < 9; place++) {
    pickUp(place)
    sendDue()
    await pass(20_000)
    if (place === 4) expect(ask).toHaveBeenCalledTimes(3)
  }
  const answered = jest.fn()
  sync().then(answered)
  await pass(240_000)
  expect(answered).toHaveBeenCalled()
  ask.mockRestore()
  await pass(300_000)
  expect(waiting()).toEqual([])
})

test.each(['drop', '500'] as const)(
  'while every call ends in "%s", a mark brings along none that wait, and a press only a few',
  async trouble => {
    await setOff()
    service.fail('StudentAttendancePickupStore', trouble)
    for (let place = 0; place < 10; place++) {
      pickUp(place)
      sendDue()
      await pass()
    }
    expect(service.sent('StudentAttendancePickupStore')).toHaveLength(10)
    await sync()
    expect(service.sent('StudentAttendancePickupStore').length).toBeLessThan(16)

    service.mend()
    await pass(60_000)
    expect(waiting()).toEqual([])
  },
)

test('marks that the school fails to take at every try keep no others from it', async () => {
  await setOff()
  await Services.BusJourneystore({ route_id: 1, journey_type: '2' })
  service.fail('StudentAttendancePickupStore', '500')
  for (let place = 0; place < 6; place++) pickUp(place)
  for (let press = 0; press < 3; press++) await sync()
  setOnline(false)
  for (const child of childrenOf(1).slice(6))
    queueMark('drop', { ...child, route_id: 1, different_stop: '0' })
  setOnline(true)
  await sync()
  expect(waiting()).not.toContain('drop 1')
})

test.each([
  ['never answered goes before the drops', undefined, ['pickUpFromSchool 1', 'drop 1']],
  ['answered 500 holds back no drop', '500', ['pickUpFromSchool 1']],
] as const)('a pick-up from school that is %s', async (_case, trouble, left) => {
  await setOff('2')
  service.fail('StudentAttendancePickupFromSchool', trouble)
  const [child] = childrenOf(1)
  queuePickUpFromSchool(1, [child])
  queueMark('drop', { ...child, route_id: 1, different_stop: '0' })
  await sync()
  expect(waiting()).toEqual(left)
})

test('what earlier days have left goes after today’s marks, one after another, and not with each of them', async () => {
  await setOff()
  const now = Date.now()
  for (const past of [day(-40, 8), day(-30, 8)]) {
    jest.setSystemTime(past * 1000)
    pickUp(0)
  }
  jest.setSystemTime(now)
  const days = () => service.sent('StudentAttendancePickupStore').map(daysAfter)
  pickUp(1)
  const answer = service.hang('StudentAttendancePickupStore')
  sendDue()
  await pass()
  expect(days()).toEqual([0])
  await answer()
  expect(days()).toEqual([0, -40, -30])

  pickUp(2)
  await sync()
  await pass()
  expect(days()).toEqual([0, -40, -30, 0])
})

test('a mark that is on its way at midnight isn’t sent a second time', async () => {
  await setOff()
  const answer = service.hang('StudentAttendancePickupStore')
  const lastMoment = new Date().setHours(23, 59, 59)
  jest.setSystemTime(lastMoment)
  pickUp(0)
  sendDue()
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
  sendDue()
  pickUp(1)
  sync()
  await answer()
  expect(service.sent('StudentAttendancePickupStore')).toHaveLength(2)
  expect(waiting()).toEqual([])
})

test('an entry that stays from yesterday neither blocks the child’s next mark nor leaves in its place', async () => {
  await setOff()
  const now = Date.now()
  jest.setSystemTime(day(-30, 8) * 1000)
  pickUp(0)
  jest.setSystemTime(now)
  pickUp(0)
  await sync()
  await pass()
  expect(statusOf(0)).toBe('1')
  expect(waitingOf(maker()).map(({ record }) => daysAfter(record))).toEqual([-30])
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
  queueDropAtSchool(1)
  sendDue()
  const userData = { ...store.getState().UserReducer.userData, user_id: 7 }
  act(() => store.merge({ UserReducer: { userId: 7, userData: userData as never } }))
  await answer()
  expect(service.sent('StudentAttendanceDropAtSchool')).toEqual([])
  expect(waitingOf(userId)).toHaveLength(1)
})

test('another user’s marks are not sent', async () => {
  await setOff()
  send({ type: 'SET_DROP_SCHOOL', payload: { route_id: 1, drop_time: 1, attender_id: 7 } })
  await sync()
  expect(service.sent('StudentAttendanceDropAtSchool')).toEqual([])
  expect(store.getState().BusTrackingReducer.dropToSchool).toBeDefined()
})
