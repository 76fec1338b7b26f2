/*
 * Presses buttons whose answer `loseAnswer` drops, and checks what the user is left with: a
 * warning, the same route with the form still filled in, or a row that already shows its new
 * state. The loss is armed once the screen is open, directly before the press it is meant for.
 */
import { open, press, route, screen, service } from '@test/app'
import { loseAnswer } from '@test/lostAnswer'
import { filledIn, forms } from './forms.fixture'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

test.each(Object.keys(forms) as (keyof typeof forms)[])(
  'when the answer to %s is lost, the user is warned of doing it twice, and the form stays filled in',
  async operation => {
    const button = await forms[operation]()
    const [{ name }, before] = [route(), filledIn()]
    loseAnswer()
    await press(button)
    expect(service.sent(operation)).toHaveLength(1)
    expect(screen.getByText(/may have been saved or sent all the same/)).toBeOnTheScreen()
    expect(route().name).toBe(name)
    // Two empty lists are equal as well, so without this line a form with nothing filled in would
    // pass.
    expect(before.length).toBeGreaterThan(0)
    expect(filledIn()).toEqual(before)
  },
)

test('after a lost answer the counter keeps its receipt number, so that the school takes no payment twice', async () => {
  const collect = await forms.addStudentFeeAdmin()
  loseAnswer()
  await press(collect)
  expect(screen.getByText('Something Went Wrong!')).toBeOnTheScreen()
  expect(screen.getByText(/The school gave no answer/)).toBeOnTheScreen()
  // The dialog is closed first, then the same button is pressed again. The refusal of AS-1001
  // shows that the second press carried the old number.
  await press('Ok', collect)
  expect(screen.getByText(/The receipt number AS-1001 has already been used/)).toBeOnTheScreen()
})

test.each([
  ['AdditionalFees', 'Active', 'In-Active'],
  ['TestReport', 'Published', 'Un-Published'],
  ['TestReport', 'Yes', 'No'],
] as const)(
  'on %s, a press on "%s" whose answer was lost shows "%s", so that nobody flips it back',
  async (name, before, after) => {
    await open(name)
    // Other rows may show this text already, so the rise is measured: 2 before the press must
    // become 3.
    const { length } = screen.getAllByText(after)
    loseAnswer()
    await press(before)
    expect(screen.getByText('Something Went Wrong!')).toBeOnTheScreen()
    expect(screen.getAllByText(after)).toHaveLength(length + 1)
  },
)
