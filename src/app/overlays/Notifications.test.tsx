/*
 * Answers the question in `Notifications` against the real store, with the platform's modules
 * mocked, and checks whether the settings open and whether the question is still asked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import * as app from '@/platform/app'
import * as permissions from '@/platform/permissions'
import { send, store } from '@/store'
import { Notifications } from './Notifications'

/**
 * Jest lifts the mocks above the imports and lets their factories use only outer variables whose
 * names begin with `mock`. The getter reads `os` at each access, so a test can change the system
 * after the import.
 */
const mockDevice = { os: 'android' }
jest.mock('@/platform/device', () => ({
  get os() {
    return mockDevice.os
  },
}))
jest.mock('@/platform/app', () => ({ openSettings: jest.fn(async () => {}) }))
jest.mock('@/platform/permissions', () => ({ request: jest.fn() }))

const isAsking = () => store.getState().AppDataReducer.askForNotification

test.each([
  ['android', 'granted', 0],
  ['android', 'denied', 0],
  ['android', 'blocked', 1],
  ['ios', 'granted', 1],
] as const)(
  'a yes on %s, where the system says %s, opens the settings %i times',
  async (os, answer, times) => {
    mockDevice.os = os
    // Calls add up over the rows unless cleared: the one from 'blocked' would count for 'ios' too.
    // `mockClear` keeps the implementation, whose promise `agree` needs.
    jest.mocked(app.openSettings).mockClear()
    jest.mocked(permissions.request).mockResolvedValue(answer)
    send({ type: 'ASK_PERMISSION', payload: true })
    render(<Notifications />)
    await act(async () => fireEvent.press(screen.getByText('Sure, I’d Like that')))
    expect(app.openSettings).toHaveBeenCalledTimes(times)
    expect(isAsking()).toBe(false)
  },
)

test('a question that fails stays open, and can be declined', async () => {
  // The failure is logged on purpose; this keeps it out of the test's output.
  jest.spyOn(console, 'error').mockImplementation()
  mockDevice.os = 'android'
  jest.mocked(permissions.request).mockRejectedValue(new Error('The system does not answer.'))
  send({ type: 'ASK_PERMISSION', payload: true })
  render(<Notifications />)
  await act(async () => fireEvent.press(screen.getByText('Sure, I’d Like that')))
  expect(isAsking()).toBe(true)
  fireEvent.press(screen.getByText('Not now'))
  expect(isAsking()).toBe(false)
})
