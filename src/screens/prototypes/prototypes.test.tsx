/*
 * Drives the prototype screens by name: a test opens one, presses what a user would see there, and
 * then checks which route was reached or which ticks survived the moves.
 */
import { goBack, open, press, route, screen } from '@test/app'
import { fireEvent } from '@testing-library/react-native'

// The const assertion keeps the names as literal types, so open gets a known screen name and not
// just any string.
test.each([
  ['BusTrack', 'Details', 'AddBus'],
  ['BusTrack', 'Assign', 'AssignBus'],
  ['BusTrack', 'Route', 'AddRoute'],
  ['ManageBus', 'Add Details', 'AddManageDoc'],
  ['ManageBus', 'Deallocate', 'AddAllocateStudent'],
  ['YearManagement', 'Permote Student', 'AddPermoteStudent'],
] as const)('the add button of %s on "%s" opens %s', async (name, tab, form) => {
  await open(name)
  await press(tab, 'Add')
  expect(route().name).toBe(form)
})

test('the sheet of services is still open, with its tick, after its form', async () => {
  await open('SmsEmail')
  await press('Riya Kapoor')
  fireEvent.press(screen.getByLabelText('SMS'))
  await press('Continue')
  expect(route().name).toBe('SendStaff')
  await goBack()
  expect(screen.getByLabelText('SMS')).toBeChecked()
})

test('a step of the allocation forgets its ticks only when it is left', async () => {
  // A function, so each check queries the tree as it is after the latest press. The query form
  // returns an empty list where getAllByRole would throw, which the last check needs.
  const ticked = () => screen.queryAllByRole('checkbox', { checked: true })
  await open('AddAllocateStudent')
  await press('Next', 'Next')
  fireEvent.press(screen.getAllByRole('checkbox')[1])
  // Two presses of Next have already led to step 3, so this presses the step that is showing, and
  // the tick must stay.
  await press('Step 3')
  expect(ticked()).toHaveLength(1)
  await press('Step 2', 'Step 3')
  expect(ticked()).toHaveLength(0)
})

test('the accepted terms outlive a visit to the year’s other tab', async () => {
  await open('YearManagement')
  fireEvent.press(screen.getByRole('checkbox'))
  await press('Permote Student', 'Academic Year')
  expect(screen.getByRole('checkbox')).toBeChecked()
})
