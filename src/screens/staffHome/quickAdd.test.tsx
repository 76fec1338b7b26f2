/*
 * Drives the staff's NewTab and the forms it leads to through the whole app, from the search to
 * the saved video. Most cases are about the right to add: an entry refuses before its form opens,
 * and a form opened directly refuses at its button.
 */
import { open, press, route, screen, service, type } from '@test/app'

const refusal = "Sorry! You don't have the permission to add."

test('the list is searched by any part of a name', async () => {
  await open('NewTab')
  await type('Search Modules', 'VIDEO')
  expect(screen.queryByText('Photo')).toBeNull()
  await press('Video')
  expect(route()).toMatchObject({ name: 'AddVideo', params: undefined })
})

// The route must still be NewTab, so the refusal comes instead of the form and not on top of it.
test.each(['Video', 'School Diary', 'Add Enquiry', 'New Student'])(
  'without the right to add, "%s" says so before a form is filled in',
  async entry => {
    await open('NewTab', { as: 'attendant' })
    await press(entry)
    expect(screen.getByText(refusal)).toBeOnTheScreen()
    expect(route().name).toBe('NewTab')
  },
)

// These forms are opened without passing NewTab, so its check can't have stopped them.
test.each([
  ['AddEvents', 'Save'],
  ['AddStudent', 'Save'],
  ['AddStudent', 'Import'],
] as const)('without the right to add, %s refuses "%s" too', async (form, button) => {
  await open(form, { as: 'attendant', params: undefined })
  await press(button)
  expect(screen.getByText(refusal)).toBeOnTheScreen()
})

// The last number tells how often 'Saved' is on the screen: once after NewTab, not at all after
// Gallery.
test.each([
  ['tells that it is saved where no list shows it', 'NewTab', 'Video', 1],
  ['goes back without a word to the list that does', 'Gallery', 'Add', 0],
] as const)('a form %s', async (_case, opener, entry, words) => {
  await open(opener, { as: 'admin', params: { module_id: '26' } })
  await press(entry, 'Class Select', 'IV', 'Done', 'Section Select', 'A', 'Done')
  await type('Enter Title', 'Sports Day')
  await type('Enter Youtube Video link', 'https://youtu.be/abc')
  await press('Save')
  expect(service.sent('addVideoAdmin')).toHaveLength(1)
  expect(route().name).toBe(opener)
  expect(screen.queryAllByText('Saved')).toHaveLength(words)
})

// The complaint about empty fields proves that the check of rights was passed.
test.each([
  ['New Student', 'with the right to add', { 12: { 164: { 58: ['2'] } } }, /Please fill in the following/],
  ['Add Subject', 'which asks for no right', {}, 'Please fill require detail.'],
])('"%s", %s, goes on to its own checks', async (entry, _right, crud_rights, complaint) => {
  await open('NewTab', { as: 'attendant', user: { crud_rights } })
  await press(entry, 'Save')
  expect(screen.getByText(complaint)).toBeOnTheScreen()
})
