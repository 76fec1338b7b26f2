/*
 * Runs the expense type screens inside the test app against a simulated service, from opening a
 * route to the requests sent. The service's state is set up before or between the presses, and its
 * record of sent calls is checked along with what the screen shows.
 */
import { longPress, open, press, route, screen, scrollToEnd, service, type } from '@test/app'

const water = { id: 4, name: 'Watr', created_at: 1777800000 }
/**
 * Replaces the rows of the simulated school's list, so that a test starts from known types.
 */
const keepTypes = (rows: (typeof water)[]) => Object.assign(service.school.lists['expenses-type'], { rows })

test('a new type needs a name, and then stands in the list', async () => {
  await open('ListExType')
  await press('Add')
  // The first "Add" opens the form from the list; this one submits it with the name still empty.
  await press('Add')
  expect(screen.getByText('Please enter name!')).toBeOnTheScreen()
  await press('OK')

  await type('Expense Type', 'Piano tuning')
  await press('Add')
  expect(service.sent('addExpensesTypeAdmin')).toEqual([{ name: 'Piano tuning' }])
  expect(screen.getByText('Expense type added successfully')).toBeOnTheScreen()
  await press('Ok')
  expect(route().name).toBe('ListExType')
  expect(screen.getByText('Piano tuning')).toBeOnTheScreen()
})

test('a refused name stays in its field, and is sent once however often it is pressed', async () => {
  keepTypes([{ ...water }])
  await open('AddExtType', { params: water })
  await type('Expense Type', 'Water')
  service.refuse('updateExpensesTypeAdmin', 'Closed for the year')
  await press('Update')
  expect(screen.getByText(/Closed for the year/)).toBeOnTheScreen()
  await press(/^ok$/i)

  service.mend()
  // The answer is held back so that the second press falls while the first request is still open.
  const answer = service.hang('updateExpensesTypeAdmin')
  await press('Update', 'Update')
  await answer()
  // Two calls in all: the refused one, and a single one for the double press.
  expect(service.sent('updateExpensesTypeAdmin')).toEqual(Array(2).fill({ id: '4', name: 'Water' }))
  expect(screen.getByText('Expense type Updated successfully')).toBeOnTheScreen()
  await press('Ok')
  // The form was opened directly, not from the list, so going back ends at the main screen.
  expect(route().name).toBe('main')
})

test('a type is deleted after a "Yes", and all others still show', async () => {
  // Names run from "Type 1" to "Type 25", with ids to match, so "Type 2" has the id 2.
  keepTypes(Array.from({ length: 25 }, (_, at) => ({ ...water, id: at + 1, name: `Type ${at + 1}` })))
  await open('ListExType')
  await longPress('Type 2')
  await press('More options', 'Delete', 'Yes', 'Ok')
  expect(service.sent('deleteExpensesTypeAdmin')).toEqual([{ id: '2' }])
  // Scrolling to the end brings in the rows that aren't loaded at first; 25 less the deleted one
  // leaves 24.
  await scrollToEnd()
  await scrollToEnd()
  expect(screen.queryByText('Type 2')).toBeNull()
  expect(screen.getAllByText(/^Type \d+$/)).toHaveLength(24)
})

test('a list that failed to load says so, and comes at the next try', async () => {
  service.answer('getExpensesTypeListAdmin', [water])
  // The failure takes the place of the prepared answer until `mend` lifts it, so the retry finds
  // the type.
  service.fail('getExpensesTypeListAdmin')
  await open('ListExType')
  expect(screen.queryByText('Watr')).toBeNull()
  service.mend()
  await press(/retry|try again/i)
  expect(screen.getByText('Watr')).toBeOnTheScreen()
})
