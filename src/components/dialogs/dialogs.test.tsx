import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { alert, toast } from '@/platform/dialogs'
import { DialogHost } from './DialogHost'

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
const back = () => fireEvent(screen.getByText('Well?'), 'accessibilityEscape')

test('alerts wait for each other, and none is lost', () => {
  const answers: string[] = []
  alert('The fee is due', 'Pay by Monday')
  render(<DialogHost />)
  act(() => {
    alert('Delete this?', undefined, [{ text: 'Yes', onPress: () => answers.push('yes') }, { text: 'No' }])
    alert('Saved')
  })
  expect(screen.getByText('Pay by Monday')).toBeTruthy()
  expect(screen.queryByText('Delete this?')).toBeNull()
  press('OK')
  press('Yes')
  expect(answers).toEqual(['yes'])
  expect(screen.getByText('Saved')).toBeTruthy()
  press('OK')
  expect(screen.queryByRole('button')).toBeNull()
})

test('a button answers once, and its action may ask the next question', () => {
  const asked = jest.fn(() => alert('Really?'))
  render(<DialogHost />)
  act(() => alert('Pay now?', undefined, [{ text: 'Pay', onPress: asked }]))
  const { onClick } = screen.getByRole('button', { name: 'Pay' }).props
  act(() => {
    onClick({ stopPropagation() {} })
    onClick({ stopPropagation() {} })
  })
  expect(asked).toHaveBeenCalledTimes(1)
  press('OK')
})

test.each([
  ['takes the "No"', [{ text: 'Yes' }, { text: 'NO' }], 'NO'],
  [
    'takes the button that is marked',
    [{ text: 'Later', style: 'cancel' as const }, { text: 'Now' }],
    'Later',
  ],
  ['changes nothing where every button acts', [{ text: 'Go to settings' }], undefined],
])('leaving without an answer %s', (_case, buttons, taken) => {
  const answer = jest.fn()
  render(<DialogHost />)
  act(() =>
    alert(
      'Well?',
      undefined,
      buttons.map(button => ({ ...button, onPress: () => answer(button.text) })),
    ),
  )
  back()
  if (taken) expect(answer).toHaveBeenCalledWith(taken)
  else {
    expect(answer).not.toHaveBeenCalled()
    press(buttons[0].text)
  }
})

test.each([
  ['before the deed, wherever it was named', ['Yes', 'No'], ['No', 'Yes']],
  ['before all others', ['Now', 'Later', 'Cancel'], ['Cancel', 'Now', 'Later']],
])('the way out stands %s', (_case, named, shown) => {
  render(<DialogHost />)
  act(() =>
    alert(
      'Well?',
      undefined,
      named.map(text => ({ text, onPress() {} })),
    ),
  )
  expect(screen.getAllByText(RegExp(`^(${named.join('|')})$`)).map(({ props }) => props.children)).toEqual(
    shown,
  )
  press(shown[0])
})

test('toasts follow each other and leave by themselves', () => {
  jest.useFakeTimers()
  render(<DialogHost />)
  act(() => {
    toast('First', 3000)
    toast('Second', 1000)
  })
  expect(screen.getByText('First')).toBeTruthy()
  act(() => jest.advanceTimersByTime(3000))
  expect(screen.getByText('Second')).toBeTruthy()
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByText('Second')).toBeNull()
})
