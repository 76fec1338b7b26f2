/*
 * Renders the three bars and checks that each press reaches the right callback and that the counts
 * follow the store. The tests go through accessible names, so renaming a control breaks them. The
 * store is shared by the tests of this file, so what one test sends can still be there in the
 * next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { send } from '@/store'
import { Header, type HeaderProps } from './Header'
import { HeaderWithCart } from './HeaderWithCart'
import { SimpleHeader } from './SimpleHeader'

// The menu passes a choice on after a 400 ms timer, which the tests move forward by hand.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Wrapped in act so that a mounted bar has rendered the new count before the next check.
 */
const unread = (counter: number) =>
  act(() => send({ type: 'ADD_COUNTERS', payload: { type: 'insta', counter } }))

// Each row switches on one control, names it as it is announced, and gives the callback it must
// reach. "Settings" appears twice because two flags show the same icon with different callbacks.
test.each<[string, HeaderProps, string]>([
  ['Back, Fees', { isBack: true }, 'onBack'],
  ['Download', { showDownloadButton: true }, 'download'],
  ['End selection', { isSelection: true }, 'onStats'],
  ['Alerts', { isRight: true }, 'onRightPress'],
  ['Scan QR', { isQR: true }, 'onRightPress'],
  ['My QR code', { myQr: true }, 'showMyQr'],
  ['Settings', { isSetting: true }, 'onSetting'],
  ['Settings', { isVisible: true }, 'onStats'],
])('%s calls its screen', (name, flags, callback) => {
  const called = jest.fn()
  render(<Header title="Fees" {...flags} {...{ [callback]: called }} />)
  fireEvent.press(screen.getByRole('button', { name }))
  expect(called).toHaveBeenCalledTimes(1)
})

test('unread alerts are counted on the bell alone', () => {
  unread(11)
  const view = render(<Header isRight />)
  expect(screen.getByText('10+')).toBeOnTheScreen()
  // 11 and 10 sit on either side of the badge's limit.
  unread(10)
  expect(screen.getByText('10')).toBeOnTheScreen()
  // Any icon but the bell must drop the badge, though the store still holds 10.
  view.rerender(<Header isRight rightIcon="Add" />)
  expect(screen.queryByText('10')).toBeNull()
})

test.each([Header, HeaderWithCart, SimpleHeader])(
  'a choice in the menu reaches the screen as it was given, and once for a double tap',
  Bar => {
    const choose = jest.fn()
    const menuData = [{ id: '1', name: 'Accept All' }, { name: 'Delete' }]
    render(<Bar isMenu menuData={menuData} onMenu={choose} />)
    fireEvent.press(screen.getByRole('button', { name: 'More options' }))
    fireEvent.press(screen.getByText('Accept All'))
    // The second tap falls within the wait, so it clears the first timer and starts its own; one
    // call is left.
    fireEvent.press(screen.getByText('Accept All'))
    expect(choose).not.toHaveBeenCalled()
    act(() => jest.advanceTimersByTime(400))
    // One call with one argument, its id included: the menu hands over the whole row, not just the
    // name.
    expect(choose.mock.calls).toEqual([[menuData[0]]])
  },
)

test('the cart shows its products as they come and go', () => {
  render(<HeaderWithCart isRightKit />)
  act(() => send({ type: 'ADD_TO_CART', payload: { id: 3 } }))
  expect(screen.getByText('1')).toBeOnTheScreen()
  // Takes out what was added, so the cart is left as it was found.
  act(() => send({ type: 'REMOVE_FROM_CART', payload: { id: 3 } }))
  expect(screen.queryByText('1')).toBeNull()
})
