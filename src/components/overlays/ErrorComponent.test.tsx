/*
 * Feeds the banner from the real store on fake time, to see when a message leaves.
 */
import { act, render, screen } from '@testing-library/react-native'
import { send, useStore } from '@/store'
import { ErrorComponent } from './ErrorComponent'

function App() {
  const { isAlert, responseObject } = useStore(state => state.CommonCMPTReducer)
  return <ErrorComponent isAlert={isAlert} responseObject={responseObject} />
}
const tell = (message: string) =>
  act(() =>
    send({ type: 'SHOWERROR', isAlert: true, responseObject: { type: 'error', title: 'Error', message } }),
  )
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

test('each message has its own three seconds, whatever came before it', () => {
  jest.useFakeTimers()
  render(<App />)
  tell('Failed to Delete')
  pass(2500)
  tell('Failed to Save')
  pass(2500)
  // A store change without a new message mustn't restart the time. The second message came at
  // 2500, so it starts leaving at 5500 and is gone 200 ms later, before the 6000 reached below.
  act(() => send({ type: 'TOGGLE_LOADER', status: true }))
  screen.getByText('Failed to Save')
  pass(1000)
  expect(screen.queryByText('Failed to Save')).toBeNull()
})
