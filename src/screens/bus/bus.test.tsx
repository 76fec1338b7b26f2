/*
 * Drives the bus screens of attendant, crew and family against a simulated service, and checks
 * both what is on the screen and which calls were sent. A journey test opens the page with
 * `openJourney` or `start`, presses by label, and moves the clock with `pass`. Failures, refusals
 * and held answers are set on `service` before the press that is to meet them. Journey type '1' is
 * the morning's pick-up, '2' the afternoon's drop. The tables for `scanned`, `journeyMessage` and
 * `isLive` call those functions directly, without a screen.
 */
import { goBack, open, pass, press, route, screen, service, type } from '@test/app'
import { turn } from '@test/front'
import { loseAnswer } from '@test/lostAnswer'
import { act, within } from '@testing-library/react-native'
import { Scanner } from '@/platform/camera'
import { Services } from '@/services'
import { store } from '@/store'
import { day } from '../../../sample/school/time'
import { isLive, journeyMessage } from './family/journeyMessage'
import { queueDropAtSchool, queueMark } from './journey/queue'
import { scanned } from './journey/scanned'
import type { JourneyKind } from './records'
import { NEXT, stepName } from './stops'

// Jest lifts the mocks above the imports, so the `Scanner` imported here is the very one that the
// screen draws. That lets `scan` find it by its type and call its `onCode`.
jest.mock('@/platform/camera', () => ({ Scanner: () => null }))
jest.mock('@/platform/permissions', () => ({ request: async () => 'granted' }))

/**
 * A function, so that the stops are read from the school at the moment of asking and not when the
 * tests are loaded.
 */
const stops = () => service.school.buses[0].stops
/**
 * The second child of the twelfth stop, far enough along the route that the stop is still ahead
 * while the bus stands at an early one.
 */
const lastChild = () => stops()[11].children[1]

const openJourney = (rtype: JourneyKind) =>
  open('BusRoutesStops', { as: 'attendant', params: { id: 1, name: 'Lake View Road', rtype } })

/**
 * Ends before the 'Ok' that follows a start, so that a test can first put a failure or a mark in
 * place.
 */
async function start(rtype: JourneyKind) {
  await openJourney(rtype)
  await press('Start Journey')
}

/**
 * Takes the text just as a camera would read it, so a valid code has to be passed in base64.
 */
async function scan(text: string) {
  await press('Scan')
  act(() => screen.UNSAFE_getByType(Scanner).props.onCode(text))
  await pass()
}

test('a child of the last stop is marked after the question and the countdown, unless that is closed', async () => {
  await start('1')
  await press('Ok', 'Current stop: Boat Club', 'Pick Up')
  expect(screen.getByText(`Pickup ${lastChild().name} from Boat Club`)).toBeOnTheScreen()
  expect(screen.getByText("The student's own stop is Park Avenue.")).toBeOnTheScreen()
  // 'Close' calls off the countdown that 'Confirm' began. The 20 seconds after it are longer than
  // a whole countdown, so a mark that had survived would turn up in the check for an empty list
  // below.
  await press('Confirm', 'Close')
  await pass(20_000)
  await press('Pick Up', 'Confirm')
  await pass(16_000)
  // In the list, and with the countdown.
  expect(screen.getAllByText(lastChild().name)).toHaveLength(2)
  // At 16 seconds the display has come down to 0 but the mark has not gone out. It does so within
  // the next 1.6 seconds.
  expect(screen.getByText('Please wait...(0 seconds)')).toBeOnTheScreen()
  expect(service.sent('StudentAttendancePickupStore')).toEqual([])
  await pass(1600)
  expect(within(screen.getByLabelText('Student picked up!')).getByText(lastChild().name)).toBeOnTheScreen()
  // `different_stop` is '1' because the bus stands at Boat Club and the child belongs to Park
  // Avenue. The id travels as the text of a list.
  expect(service.sent('StudentAttendancePickupStore')).toMatchObject([
    { student_id: `[${lastChild().id}]`, different_stop: '1' },
  ])
})

test('a phone that is locked during the countdown marks at once: it would stop counting', async () => {
  await start('2')
  await press('Ok', 'Select Aarav Sharma', 'Pick Up All')
  await turn('background')
  await press('Drop', 'Confirm')
  await turn('background')
  expect(service.sent('StudentAttendancePickupFromSchool')).toHaveLength(1)
  expect(service.sent('StudentAttendanceDropAtStop')).toHaveLength(1)
  // Forty seconds outlast the countdown: a timer still alive after the early mark would show as a
  // second call.
  await pass(40_000)
  expect(service.sent('StudentAttendancePickupFromSchool')).toHaveLength(1)
})

test('a scanned child stays on the bus through a reload, accepted or not, and the drop at school closes the journey', async () => {
  await start('1')
  await press('Ok')
  // Counted before the scans. Two children are scanned, so two buttons fewer are expected after
  // the reload, and as many absentees as are left.
  const open = screen.getAllByText('Pick Up').length
  await scan(btoa(`student-${stops()[0].children[0].id}`))
  // Set between the scans: the first mark is accepted and the second fails, yet both rows have to
  // lose their button.
  service.fail('StudentAttendancePickupStore')
  await scan(btoa(`student-${lastChild().id}`))
  await press('OK', 'OK', 'Next stop: Boat Club')
  expect(screen.getAllByText('Pick Up')).toHaveLength(open - 2)

  await press('Drop All At School')
  const question = screen.getByText(/will be marked absent/)
  // The question counts and names those without a mark. The last child must not be among them,
  // though her mark has not been accepted.
  expect(question).toHaveTextContent(new RegExp(`^${open - 2} students will .* Diya Sharma, `))
  expect(question).not.toHaveTextContent(new RegExp(lastChild().name))
  await press('Yes')
  expect(screen.getAllByText('Absent')).toHaveLength(open - 2)
  expect(screen.queryByText('Scan')).toBeNull()
  // The page already shows the journey as closed, while the drop at school is not yet among the
  // calls sent.
  expect(service.sent('StudentAttendanceDropAtSchool')).toEqual([])
})

test('the drop journey goes on when the network goes right after its start, and ends only once all has arrived', async () => {
  await start('2')
  service.fail('*')
  await press('Ok', 'Pick Up All')
  expect(screen.getByText('Please select student for pickup!')).toBeOnTheScreen()
  // The two who are selected next are taken off. `others` is thus the number told as absent at
  // first, and the number that gets on when 'Select All' is pressed later.
  const others = screen.getAllByLabelText(/^Select /).length - 2
  await press('OK', 'Select Aarav Sharma', `Select ${lastChild().name}`, 'Pick Up All')
  expect(screen.getByText(`2 get on, ${others} will be marked absent`)).toBeOnTheScreen()
  // The countdown runs out without a network, and the two children must still turn into rows that
  // can be dropped.
  await pass(32_000)
  expect(screen.getAllByText('Drop')).toHaveLength(2)
  // Children told as absent can still get on: 'Select All' takes just them, as the other two are
  // on the bus already.
  await press('Select All', 'Pick Up All')
  expect(screen.getByText(`${others} get on`)).toBeOnTheScreen()
  await press('Close', 'Select All')
  // Of the two on board one is dropped by this scan, which leaves the 1 student of the question.
  await scan(btoa(`student-${lastChild().id}`))
  await press('OK', 'End Journey')
  expect(screen.getByText('1 student has not been dropped. Continue?')).toBeOnTheScreen()
  await press('Yes')
  expect(screen.getByText(/have not reached the school/)).toBeOnTheScreen()
  // The yes is not enough: while marks wait for the network, the end is held back. After `mend`
  // the same presses go through.
  expect(service.sent('BusJourneyEndAdmin')).toEqual([])

  service.mend()
  await press('OK', 'End Journey', 'Yes')
  // One drop in all: ending the journey does not drop the child who stayed on board.
  expect(service.sent('StudentAttendanceDropAtStop')).toMatchObject([
    { student_id: `${lastChild().id}`, route_type: '2' },
  ])
  expect(screen.queryByText('End Journey')).toBeNull()
})

test('a child scanned as she gets on at school is dropped only on a yes', async () => {
  await start('2')
  await press('Ok')
  const dropped = () => service.sent('StudentAttendanceDropAtStop').length
  await scan(btoa(`student-${lastChild().id}`))
  // The 'No' must leave the child as she was, so that the same code asks again at the next scan.
  await press('No')
  expect(dropped()).toBe(0)
  await scan(btoa(`student-${lastChild().id}`))
  await press('Yes')
  expect(screen.getByText('Student dropped at stop!')).toBeOnTheScreen()
  expect(dropped()).toBe(1)
})

// The middle column serves the title alone, hence `_done`.
test.each([
  ['1', 'was picked up', 'StudentAttendancePickupStore'],
  ['2', 'was dropped', 'StudentAttendanceDropAtStop'],
] as const)('on journey %s, a scanned child who is marked absent %s on a yes', async (rtype, _done, call) => {
  await start(rtype)
  const { id, name } = lastChild()
  // Writes the absence, status '2', straight into the newest journey of the school, before 'Ok'
  // takes the page on. No press on this page has made it.
  service.school.buses[0].journeys.at(-1)?.marks.set(id, { status: '2' })
  await press('Ok')
  await scan(btoa(`student-${id}`))
  expect(screen.getByText('This student has been marked absent.')).toBeOnTheScreen()
  await press('No')
  expect(service.sent(call)).toEqual([])
  await scan(btoa(`student-${id}`))
  await press('Yes', 'OK')
  expect(service.sent(call)).toHaveLength(1)
  // The yes replaces the absence: the child has neither the badge nor a box to be selected by.
  expect(screen.queryByText('Absent')).toBeNull()
  expect(screen.queryByLabelText(`Select ${name}`)).toBeNull()
})

test('a journey that is ended before anyone has boarded is over on a yes only, and the page shows it', async () => {
  await start('2')
  await press('Ok', 'End Journey', 'No')
  expect(service.sent('BusJourneyEndAdmin')).toEqual([])
  await press('End Journey', 'Yes')
  expect(service.sent('BusJourneyEndAdmin')).toHaveLength(1)
  expect(screen.getByText('Journey over')).toBeOnTheScreen()
  expect(screen.queryByText('End Journey')).toBeNull()
  expect(screen.queryByLabelText(/^Select /)).toBeNull()
})

test('a journey is over though the answer to its end was lost', async () => {
  await start('2')
  await press('Ok', 'End Journey')
  // Called after the start, so that it is the call of the end whose answer gets lost. The service
  // has ended the journey, and the page must show that instead of offering the end again.
  loseAnswer()
  await press('Yes')
  expect(screen.getByText('Journey over')).toBeOnTheScreen()
})

test('a journey that runs already is gone on with, though its start is refused', async () => {
  // They don't tell whether it runs.
  service.answer('StudentAttendanceGetRouteDETAILS', {})
  await openJourney('1')
  // The answer to the first press was lost.
  await Services.BusJourneystore({ route_id: 1, journey_type: '1' })
  // The start above went past the page, which therefore still offers the button. This press is the
  // second start, the one that is refused.
  await press('Start Journey', 'Ok')
  expect(screen.getByText('Drop All At School')).toBeOnTheScreen()
})

test.each([
  ['Drop All At School', 'today', 0],
  ['Start Journey', 'yesterday', -1],
])('"%s" stands below a pick-up journey on which a child was marked %s', async (button, _day, offset) => {
  const pickup_time = day(offset, 7)
  const student_list = [{ student_id: 1, attendance_status: '1', pickup_time }]
  // Today's row gives no time for the route and no status for the stop, so the child's own
  // `pickup_time` has to show that the journey runs. Yesterday's row has times and statuses left
  // over, which must not pass for a running journey.
  service.answer('StudentAttendanceGetRouteDETAILS', { time: offset < 0 ? pickup_time : null })
  const left = [
    { stop_id: 1, student_list, status: '1', arrival_time: pickup_time },
    // The bus was on its way there when all were dropped at school.
    { stop_id: 2, student_list: [], status: '3', arrival_time: null },
  ]
  service.answer('StudentAttendanceGetRouteStop', offset < 0 ? left : [{ stop_id: 1, student_list }])
  await openJourney('1')
  expect(screen.getByText(button)).toBeOnTheScreen()
})

test('a page that was left open overnight shows the new day', async () => {
  await start('1')
  await press('Ok')
  // `day` gives seconds and Jest wants milliseconds. Setting the clock runs no timers, so it is
  // the return to the front that has to renew the page.
  jest.setSystemTime(day(1, 7) * 1000)
  await turn('active')
  expect(screen.getByText('Start Journey')).toBeOnTheScreen()
})

test.each([
  ['1', 'BusJourneyStopStatus', ['Next stop: Boat Club']],
  ['2', 'BusJourneyEndAdmin', ['End Journey', 'Yes']],
] as const)(
  'on journey %s, a hanging %s soon frees the screen, and its failure is told',
  async (...given) => {
    const [rtype, call, buttons] = given
    const isCovered = () => store.getState().CommonCMPTReducer.loader
    await start(rtype)
    await press('Ok')
    service.fail(call)
    // With both set, the call stays open until `answer` is called, and then fails.
    const answer = service.hang(call)
    await press(...buttons)
    expect(isCovered()).toBe(true)
    // Four seconds are past the 3000 ms for which `brieflyCovered` covers the screen, while the
    // call is still open.
    await pass(4000)
    expect(isCovered()).toBe(false)
    // The failure arrives when the cover has long gone. It can still be told because
    // `brieflyCovered` returns the call itself and not the race against the pause.
    await answer()
    await pass(1000)
    expect(screen.getByText('Something Went Wrong!')).toBeOnTheScreen()
  },
)

test.each([
  ['what stays from an earlier day', day(-1, 8), () => queueDropAtSchool(1)],
  ['the morning’s drop at school', undefined, () => queueDropAtSchool(1)],
  [
    'a mark that the school can’t take',
    undefined,
    () => queueMark('drop', { student_id: lastChild().id, stop_id: 1, route_id: 1, different_stop: '0' }),
  ],
])('%s doesn’t keep a journey from its end', async (_what, time, queue) => {
  const now = Date.now()
  await start('2')
  await press('Ok')
  // The clock is turned back just for the moment of queueing, so that the entry bears the earlier
  // day, and is then set to `now` again. Rows without a time queue at `now`.
  jest.setSystemTime(time ? time * 1000 : now)
  act(queue)
  jest.setSystemTime(now)
  // Neither leftover can be delivered, one call failing outright and the other with a '500', and
  // still the end has to be sent, once.
  service.fail('StudentAttendanceDropAtSchool')
  service.fail('StudentAttendanceDropAtStop', '500')
  await press('End Journey', 'Yes')
  expect(service.sent('BusJourneyEndAdmin')).toHaveLength(1)
})

// The number is found in the second or third part of the decoded text. 58 is well formed but not
// on this route, and '%% no code' can't be decoded: both are 'invalid'. Text that decodes but has
// no such number, like '57' alone or 'student-', gives undefined.
test.each([
  [btoa('student-57'), '57'],
  [btoa('a-57-b'), '57'],
  [btoa('a-b-57-c'), '57'],
  [btoa('student-58'), 'invalid'],
  ['%% no code', 'invalid'],
  [btoa('57'), undefined],
  [btoa('student-'), undefined],
])('the code %s names %s', (text, expected) => {
  // A child who is found comes as an object, with the id as text although the stop holds the
  // number 57. Other results are compared as they are.
  const found = scanned(text, [{ stop_id: 1, student_list: [{ student_id: 57 }] }])
  expect(typeof found === 'object' ? found.id : found).toBe(expected)
})

test('a route asks which journey to start, a running one opens at once, and the routes outlast a return without network', async () => {
  await open('BusRoutes', { as: 'attendant' })
  await press('Hill Road', 'Drop', 'Start Journey', 'Ok')
  await goBack()
  // No question this time: the type '2' in the parameters comes from the journey that already
  // runs.
  await press('Hill Road')
  expect(route().params).toEqual({ id: 3, name: 'Hill Road', rtype: '2' })
  // From here each call fails, so the list seen after the return can't have been loaded anew.
  service.fail('*')
  await goBack()
  expect(screen.getByText('Hill Road')).toBeOnTheScreen()
})

test('while the morning’s drop at school is refused, the route leads into the afternoon journey', async () => {
  await open('BusRoutes', { as: 'attendant' })
  await press('Hill Road', 'Pickup', 'Start Journey', 'Ok')
  // The morning's drop is not booked, and the route must nevertheless ask for the journey again
  // instead of leading back into the morning's.
  service.refuse('StudentAttendanceDropAtSchool', 'Not today')
  await press('Drop All At School', 'Yes')
  await goBack()
  await press('Hill Road', 'Drop', 'Start Journey', 'Ok')
  expect(screen.getByText('End Journey')).toBeOnTheScreen()
})

test('once the morning’s drop at school has arrived, the route offers the afternoon journey', async () => {
  await open('BusRoutes', { as: 'attendant' })
  await press('Hill Road', 'Pickup', 'Start Journey', 'Ok')
  service.fail('StudentAttendanceDropAtSchool')
  await press('Drop All At School', 'Yes')
  service.mend()
  const answer = service.hang('StudentAttendanceDropAtSchool')
  // The third bus is the one of Hill Road, the route with id 3.
  const [journey] = service.school.buses[2].journeys.slice(-1)
  // The list is answered before the school has booked the drop.
  service.answer('StudentAttendanceDropAtSchool', [])
  await goBack()
  await pass(30_000)
  // The order matters: the list was read while the journey still ran, then the flag falls, and
  // then the held answer is let go. 'Pickup' is offered only if the arrival of the drop renews the
  // list.
  journey.isRunning = false
  await answer()
  await press('Hill Road')
  expect(screen.getByText('Pickup')).toBeOnTheScreen()
})

test('an alert names all that it lacks, and "Both" is a choice', async () => {
  await open('BusRoutes', { as: 'attendant' })
  await press('Students', 'Send Alert', 'Submit')
  // One message for each of the four empty fields, all in one alert.
  expect(screen.getAllByText(/^Please (select|enter) a/)).toHaveLength(4)
  await press('Select Transport Route', 'Hill Road', 'Select Service', 'Both')
  await type('Enter Title', ' Late ')
  await type('Enter Description', 'By ten minutes')
  await press('Submit')
  // 'Both' is sent as '0', which must not count as nothing chosen. The title keeps the spaces
  // around it.
  expect(service.sent('BusSendAlertAdmin')).toEqual([
    { route_id: '3', service_type: '0', title: ' Late ', body: 'By ten minutes' },
  ])
})

test('on the crew’s map a mark that fails is taken back', async () => {
  await open('BusLiveTracking')
  service.refuse('StudentAttendancePickupStore', 'Not today')
  await press(/^ETA : 7:00/, 'Mark', 'Confirm')
  expect(screen.getByText('Not today')).toBeOnTheScreen()
  // The refusal comes after 'Confirm', so neither the message of success nor the mark may remain,
  // and the button is back for another try.
  expect(screen.queryByText('Student picked up!')).toBeNull()
  expect(screen.getByText('Mark')).toBeOnTheScreen()
})

test.each([
  ['Skip', '0'],
  ['Confirm', '1'],
])('on the crew’s map, "%s" marks a child whose stop is still ahead', async (button, different_stop) => {
  const student_list = [{ student_id: 1, student_name: 'Diya' }]
  service.answer('StudentAttendanceGetRouteStop', [
    { stop_id: 1, stop_name: 'Mill', status: '2', student_list: [] },
    { stop_id: 2, stop_name: 'Bridge', student_list },
  ])
  await open('BusLiveTracking')
  await press('Bridge', 'Mark')
  expect(screen.getByText('Change Current Stop To Bridge?')).toBeOnTheScreen()
  await press(button)
  // Either answer marks the child, once. The button decides nothing but `different_stop`.
  expect(service.sent('StudentAttendancePickupStore')).toMatchObject([{ student_id: '1', different_stop }])
})

test('a late position never moves the bus back, and leaving ends the asking', async () => {
  const places = [
    { latitude: '18.521', longitude: '73.842' },
    { latitude: '18.54', longitude: '73.85' },
    { latitude: null },
  ]
  // Each ask takes the next place. The third has no latitude, and when the places are used up the
  // answer is empty: neither may move the bus.
  service.answer('BusTrackingGpsLocationData', () => places.shift() ?? {})
  const late = service.hang('BusTrackingGpsLocationData')
  await open('LiveTracking')
  await pass(20_000)
  const before = screen.getByLabelText('Bus').props.style
  // The first ask was held back while later ones were answered. Its answer is now the oldest, and
  // the bus has to stay where it is.
  await late()
  await pass(8000)
  expect(screen.getByLabelText('Bus').props.style).toEqual(before)

  await goBack()
  // Counted after leaving, so twelve more seconds must add nothing.
  const asked = service.sent('BusTrackingGpsLocationData').length
  await pass(12_000)
  expect(service.sent('BusTrackingGpsLocationData')).toHaveLength(asked)
})

/**
 * Built from local hours, so that 7 reads as 7:00 AM in whatever time zone the tests run. Divided
 * by 1000, as the service counts in seconds.
 */
const [morning, noon] = [7, 15].map(hour => new Date(2026, 5, 1, hour).getTime() / 1000)
// Flags come as numbers or as text, and 1 and '1' mean the same. The text '0' is a no, and as a
// time it is none: a drop journey that is over with a `student_drop_time` of '0' reads as an
// absence. In the first row the 7:00 is `pickup_time`, not the child's own time.
test.each([
  [
    { journey_type: '1', pickup_time: morning, student_pickup_time: noon },
    'Bus will arrive at your stop at 7:00 AM',
  ],
  [{ journey_type: 1, student_stop: 1, bus_reached_at: morning }, 'Bus has reached your stop at 7:00 AM'],
  [{ journey_type: '1', journey_over: 1 }, 'Your child was absent in bus.'],
  [
    { journey_type: '1', journey_over: '0', drop_time: '0', student_stop: '0', pickup_time: morning },
    'Bus will arrive at your stop at 7:00 AM',
  ],
  [{ journey_type: '2', journey_over: '1', student_drop_time: '0' }, 'Your child was absent in bus.'],
  [
    { journey_type: '1', journey_over: 1, student_pickup_time: morning },
    'Bus has picked your child from stop Mill at 7:00 AM',
  ],
  [{ journey_type: '2', drop_time: noon }, 'Bus has left school at 3:00 PM'],
  [{ journey_type: '2', student_drop_time: noon }, 'Bus has dropped your child to stop Mill at 3:00 PM'],
  [{ journey_type: '2', journey_over: 1 }, 'Your child was absent in bus.'],
  [
    { journey_type: '2', journey_over: 1, student_pickup_time: noon },
    'Bus has picked your child from school at 3:00 PM',
  ],
])('a family reads of %j: %s', (stop, expected) => {
  // The sentence comes in parts and the time apart from it. An absence has no time, hence the
  // default and the `trim`.
  const { sentence, time = '' } = journeyMessage({ ...stop, stop_name: 'Mill' })
  expect(`${sentence.join('')} ${time}`.trim()).toBe(expected)
})

// A drop journey needs more than its start: until `school_picked` is '1' the bus does not count as
// started for the family.
test.each([
  [{ journey_started: '0', stop_data: { journey_type: '1' } }, false],
  [{ journey_started: '1', stop_data: { journey_type: '2', school_picked: '0' } }, false],
  [{ journey_started: '1', stop_data: { journey_type: '2', school_picked: '1' } }, true],
])('of %j the bus has started: %p', (journey, expected) => expect(isLive(journey)).toBe(expected))

// Without a name the colon goes too, which 'Next stop: Boat Club' has.
test('a stop without a name leaves no "null"', () =>
  expect(stepName(NEXT, { stop_name: null } as never)).toBe('Next stop'))
