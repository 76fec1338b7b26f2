/*
 * Exercises the list components through what a user sees and presses, with the clipboard and the
 * opening of links replaced by recorders. Most parents here hold fixed props, so a test rerenders
 * to play the part of a parent that has taken a change in. The class tree is the exception: its
 * hook keeps real state between presses. The store is the real one, and the last test reads its
 * message there.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text'
import { store } from '@/store'
import { Accordion } from './Accordion'
import { AppImage } from './AppImage'
import { ReadMoreComponent } from './ReadMoreComponent'
import { RowWithPopover } from './RowWithPopover'
import { useClassTree } from './useClassTree'

/**
 * The prefix `mock` is needed: Jest lifts `jest.mock` above these lines and lets its factories
 * refer only to outer names that begin so. The arrow functions below put off reading them until a
 * call.
 */
const mockCopy = jest.fn(async (_text: string) => {})
const mockOpen = jest.fn(async (_url: string) => {})
jest.mock('@/platform/clipboard', () => ({ copy: (text: string) => mockCopy(text) }))
jest.mock('@/platform/app', () => ({ openUrl: (url: string) => mockOpen(url) }))

test('a picture that failed gives way to the next one', () => {
  // Looked up anew at each call, because the props differ after an error or a rerender.
  const picture = () => screen.UNSAFE_getByProps({ contentFit: 'cover' })
  const view = render(<AppImage url="https://school.example/old.jpg" />)
  // No picture is loaded in a test, so the failure is raised by hand.
  act(() => picture().props.onError())
  expect(picture().props.source).not.toHaveProperty('uri', 'https://school.example/old.jpg')
  // A new address must clear the failure that belonged to the old one.
  view.rerender(<AppImage url="https://school.example/new.jpg" />)
  expect(picture().props.source).toEqual({ uri: 'https://school.example/new.jpg' })
})

test('the box over a list of names follows the names', () => {
  const report = jest.fn()
  // Each argument is one child's tick: `names(true, false)` gives "Child 0" ticked and "Child 1"
  // not.
  const names = (...ticked: boolean[]) => (
    <Accordion
      title="Students"
      List={ticked.map((isSelected, at) => ({ name: `Child ${at}`, isSelected }))}
      onSelectAll={report}
    />
  )
  const all = () => screen.getByRole('checkbox', { name: 'Select all' })
  const view = render(names(true, false))
  fireEvent.press(screen.getByText('Students'))
  expect(all()).not.toBeChecked()
  fireEvent.press(all())
  // The press on the upper box names no child, hence the two empty strings before 'All'.
  expect(report).toHaveBeenLastCalledWith('', '', 'All')
  view.rerender(names(true, true))
  expect(all()).toBeChecked()
  fireEvent.press(screen.getByRole('checkbox', { name: 'Child 1' }))
  // The child is reported as it stood before the press, still selected; changing it is left to the
  // parent.
  expect(report).toHaveBeenLastCalledWith({ name: 'Child 1', isSelected: true }, 1, 'Single')
})

/**
 * The roll ends in " 1", as in "Nursery B 1", which lets the tree test find students by that
 * ending.
 */
const classOf = (class_name: string) => ({
  class_name,
  section: ['A', 'B'].map(name => ({ name, students: [{ roll: `${class_name} ${name} 1` }] })),
})
const Tree = () => (
  <Accordion
    withStudents
    {...useClassTree([classOf('Nursery'), classOf('Prep')])}
    renderStudent={({ roll }) => <Text>{roll}</Text>}
  />
)

test('a tree draws the students of its open section only, and a class remembers which that was', () => {
  render(<Tree />)
  const after = (...names: string[]) => {
    for (const name of names) fireEvent.press(screen.getByText(name))
    return screen.queryAllByText(/ 1$/).map(({ props }) => props.children)
  }
  // B replaces A within Nursery, as one section of a class is open at a time.
  expect(after('Nursery', 'A', 'B')).toEqual(['Nursery B 1'])
  // Prep closes Nursery and has had no section opened yet, so no student is drawn.
  expect(after('Prep')).toEqual([])
  expect(after('Nursery')).toEqual(['Nursery B 1'])
})

test('only a text of more than four lines can be opened', () => {
  const text = 'Bring a hat.'
  render(<ReadMoreComponent msg="Note">{text}</ReadMoreComponent>)
  // The test renderer measures nothing, so the height is reported by hand.
  const grow = (height: number) =>
    fireEvent(screen.getByText(/Bring a hat/), 'layout', { nativeEvent: { layout: { height } } })
  grow(40)
  expect(screen.queryByText('Read more')).toBeNull()
  grow(400)
  fireEvent.press(screen.getByText('Read more'))
  expect(screen.getByText('Read less')).toBeOnTheScreen()
})

test('a telephone number can be copied and called', async () => {
  const row = <Text>Mobile</Text>
  render(
    <RowWithPopover
      shouldShowPopover
      fromContent={row}
      options={['Copy', 'Call']}
      textToUse="+91 98250-12345"
    />,
  )
  // The popover is opened afresh for each choice, and the asynchronous `act` lets the copying
  // finish before anything is checked.
  const choose = async (option: string) => {
    fireEvent.press(screen.getByText('Mobile'))
    await act(async () => fireEvent.press(screen.getByText(option)))
  }
  await choose('Copy')
  expect(mockCopy).toHaveBeenCalledWith('+91 98250-12345')
  expect(store.getState().CommonCMPTReducer.responseObject.message).toBe('Phone number copied to clipboard')
  await choose('Call')
  // The call drops the space and the hyphen but keeps the plus, whereas the copy above kept the
  // number as written.
  expect(mockOpen).toHaveBeenCalledWith('tel:+919825012345')
})
