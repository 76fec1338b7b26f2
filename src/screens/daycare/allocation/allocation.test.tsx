/*
 * Drives the allocation screen through presses and checks what is shown, what is sent and what the
 * school's records hold afterwards. The first test follows two students in and one out again; the
 * second covers users who lack the right to allocate.
 */
import { longPress, open, press, screen, service } from '@test/app'

test('the chosen students get any category, and stay chosen when that fails', async () => {
  const [first, second] = service.school.students
  await open('AssignStudent')
  // The second student is marked first on purpose: the ids sent must still follow the list.
  await longPress(second.name)
  await longPress(first.name)
  await press('Allocate')
  expect(screen.getByText('Please select atleast one pack')).toBeOnTheScreen()

  service.refuse('addAllocateStudentAdmin', 'The room is full')
  await press('OK', 'Category Name', 'Sibling Plan', 'Allocate')
  expect(screen.getByText('The room is full')).toBeOnTheScreen()
  service.mend()
  const reloaded = service.hang('getAllocateStudentAdmin')
  await press('OK', 'Allocate')
  await reloaded()
  // Two equal requests, the refused one and its repeat, show that marks and category both outlived
  // the refusal.
  expect(service.sent('addAllocateStudentAdmin')).toEqual(
    Array(2).fill({ category_id: '12', student_id: `[${first.id},${second.id}]` }),
  )
  expect(screen.queryByText('Sibling Plan')).toBeNull()

  // The first press changes the tab, the later one hits the button.
  await press('Deallocate')
  await longPress(first.name)
  await press('Deallocate')
  expect([first.daycare, second.daycare]).toEqual(['', 'Sibling Plan'])
})

// The second case can mark a card, yet gets no picker for the category.
test.each([
  [['0'], "Sorry! You don't have the permission to allocate student."],
  [['0', '4'], '1 selected'],
])('with the rights %j nobody can be allocated', async (codes, text) => {
  await open('AssignStudent', { as: 'teacher', user: { crud_rights: { 4: { 185: { 41: codes } } } } })
  await longPress(service.school.students[0].name)
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(screen.queryByText('Category Name')).toBeNull()
})
