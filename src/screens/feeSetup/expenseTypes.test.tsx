/*
 * Tests the expense type form and list with the service's operations replaced by spies and the
 * navigation by a plain mock. Each test renders one page beside the dialog host, acts on it as a
 * user would, and lets time pass so that promises and timers settle before the next look at the
 * screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement, type ReactElement } from 'react'
import { DialogHost } from '@/platform/dialogs'
import { type Reply, Services } from '@/services'
import { ExpenseTypeForm } from './ExpenseTypeForm'
import { ExpenseTypes } from './ExpenseTypes'

const reply = (data?: unknown) => ({ status: 'success', data, page: 0 }) as Reply<never>
const navigation = { navigate: jest.fn(), goBack: jest.fn() }
/**
 * The async form of the timer call also lets pending promises resolve between timers, and `act`
 * applies the state updates they cause.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(600))

/**
 * Questions and messages are looked up on the same screen as the page, so the host that draws them
 * has to be rendered with it.
 */
const open = (page: ReactElement) =>
  render(
    <>
      {page}
      <DialogHost />
    </>,
  )

// `navigation` is shared by all tests, so its calls are cleared here; otherwise the second saved
// case would count two `goBack` calls instead of one.
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

test.each([
  [
    'a new type',
    undefined,
    'Add',
    'addExpensesTypeAdmin',
    { name: 'Water' },
    'Expense type added successfully',
  ],
  [
    'a renamed type',
    { id: 4, name: 'Watr', created_at: 1 },
    'Update',
    'updateExpensesTypeAdmin',
    { id: 4, name: 'Water' },
    'Expense type Updated successfully',
  ],
] as const)('%s is saved', async (_case, params, button, operation, sent, words) => {
  const save = jest.spyOn(Services, operation).mockResolvedValue(reply())
  open(createElement(ExpenseTypeForm, { navigation, route: { params } } as never))
  // The renamed type starts with a name, so the field is emptied first to make both cases meet the
  // same complaint.
  fireEvent.changeText(screen.getByLabelText('Expense Type'), '')
  fireEvent.press(screen.getByText(button))
  expect(screen.getByText('Please enter name!')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('OK'))
  await pass()

  fireEvent.changeText(screen.getByLabelText('Expense Type'), 'Water')
  fireEvent.press(screen.getByText(button))
  await pass()
  // One call in total proves that the empty attempt sent nothing, and the exact match that
  // `created_at` stays out of an update.
  expect(save.mock.calls).toEqual([[sent]])
  expect(screen.getByText(words)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Ok'))
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
})

test('a type is deleted after a "Yes", and the list comes anew', async () => {
  const water = { id: 4, name: 'Water', created_at: 1777800000 }
  const list = jest.spyOn(Services, 'getExpensesTypeListAdmin').mockResolvedValue(reply([water]))
  const remove = jest.spyOn(Services, 'deleteExpensesTypeAdmin').mockResolvedValue(reply())
  open(createElement(ExpenseTypes, { navigation } as never))
  await pass()
  fireEvent(screen.getByText('Water'), 'longPress')
  fireEvent.press(screen.getByLabelText('More options'))
  await pass()
  fireEvent.press(screen.getByText('Delete'))
  await pass()
  fireEvent.press(screen.getByText('Yes'))
  await pass()
  expect(remove).toHaveBeenCalledWith({ id: 4 })
  // The emptied list must be in place before "Ok", because closing the success message is what
  // fetches the list again.
  list.mockResolvedValue(reply([]))
  fireEvent.press(screen.getByText('Ok'))
  await pass()
  expect(screen.queryByText('Water')).toBeNull()
})
