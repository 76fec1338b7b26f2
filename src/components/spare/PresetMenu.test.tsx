import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { MultiDropdown, setDefaultClasses } from './MultiDropdown'
import type { PresetMenuHandle } from './PresetMenu'

const classes = [
  { id: 1, name: 'Nursery' },
  { id: '2', name: 'Class I' },
]
const menu = createRef<PresetMenuHandle>()
const open = () => act(() => menu.current?.showMenu())

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('ticking, ticking all and clearing are each reported as JSON text', () => {
  const told = jest.fn()
  render(<MultiDropdown ref={menu} data={classes} _onItemPress={told} />)
  open()
  fireEvent.press(screen.getByText('Class I'))
  fireEvent.press(screen.getByText('Nursery'))
  fireEvent.press(screen.getByText('Deselect All'))
  fireEvent.press(screen.getByText('Select All'))
  fireEvent.press(screen.getByText('Nursery'))
  expect(told.mock.calls.flat()).toEqual(['["2"]', '["2",1]', '[]', '[1,"2"]', '["2"]'])
})

test('a preset reaches the last menu on the screen, and other options end it', () => {
  const told = jest.fn()
  const gone = render(<MultiDropdown data={classes} />)
  const view = render(<MultiDropdown ref={menu} data={classes} _onItemPress={told} />)
  gone.unmount()
  act(() => setDefaultClasses(['1', '2']))
  open()
  expect(screen.getByText('Deselect All')).toBeTruthy()
  view.rerender(
    <MultiDropdown
      ref={menu}
      data={[
        { id: 3, name: 'Class II' },
        { id: 4, name: 'Class III' },
      ]}
      _onItemPress={told}
    />,
  )
  expect(screen.getByText('Select All')).toBeTruthy()
  fireEvent.press(screen.getByText('Class III'))
  expect(told.mock.calls).toEqual([['[4]']])
})
