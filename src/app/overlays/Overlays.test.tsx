/*
 * Brings the store into a state, renders both groups of overlays and counts how often the expected
 * text appears.
 */
import { act, render, screen } from '@testing-library/react-native'
import { type Action, send } from '@/store'
import { LastingOverlays, Overlays } from './Overlays'

// This promise never settles, so `UpdateApp` gets no answer and draws nothing.
jest.mock('@/platform/appStore', () => ({ check: () => new Promise(() => {}) }))

/**
 * The mark may be of any type, since only its truth counts: "0" is a text that is not empty and
 * covers the app, while 0 and '' do not.
 */
const upgrade = (server_maintenance_status: unknown): Action => ({
  type: 'UPDATE_APP_DATA',
  payload: { appData: { app_phone: '020 4123 4567', server_maintenance_status } },
})
const offlineOn = (payload: string): Action[] => [
  { type: 'SET_ACTIVE_SCREEN', payload },
  { type: 'TOGGLE_INTERNET', status: false },
]

test.each<[string, Action[], string | RegExp, boolean]>([
  ['a school that is closed', [upgrade(''), { type: 'CLOSE_SCHOOL' }], /020 4123 4567/, true],
  ['a service under maintenance', [upgrade('1')], 'Inconvenience Regretted!', true],
  ['the text "0" as its mark', [upgrade('0')], 'Inconvenience Regretted!', true],
  ['the number 0 as its mark', [upgrade(0)], 'Inconvenience Regretted!', false],
  ['a home without a network', offlineOn('Home'), 'No Internet Connection', true],
  ['a bus without a network', offlineOn('BusRoutesStops'), 'No Internet Connection', false],
])('%s: "%s" covers the app: %s', async (_case, actions, text, isShown) => {
  for (const action of actions) send(action)
  render(
    <>
      <Overlays />
      <LastingOverlays />
    </>,
  )
  // Gives overlays that load their code time to appear; a count taken at once would miss them.
  await act(async () => {})
  expect(screen.queryAllByText(text)).toHaveLength(isShown ? 1 : 0)
  // The store outlives each row, so a closed school or a lost network would reach into the next
  // one.
  act(() => {
    send({ type: 'CLOSE_SCHOOL', payload: false })
    send({ type: 'TOGGLE_INTERNET', status: true })
  })
})
