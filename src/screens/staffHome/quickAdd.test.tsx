import { open, press, route, screen, type } from '@test/app'

const refusal = "Sorry! You don't have the permission to add."

test('the list is searched by any part of a name', async () => {
  await open('NewTab')
  await type('Search Modules', 'VIDEO')
  expect(screen.queryByText('Photo')).toBeNull()
  await press('Video')
  expect(route()).toMatchObject({ name: 'AddVideo', params: undefined })
})

test.each([
  ['Add Events', 'Save'],
  ['New Student', 'Save'],
  ['New Student', 'Import'],
])('without the right to add, "%s" refuses "%s"', async (entry, button) => {
  await open('NewTab', { as: 'attendant' })
  await press(entry, button)
  expect(screen.getByText(refusal)).toBeOnTheScreen()
})

test.each([
  ['New Student', 'with the right to add', { 12: { 164: { 58: ['2'] } } }, /Please fill in the following/],
  ['Add Subject', 'which asks for no right', {}, 'Please fill require detail.'],
])('"%s", %s, goes on to its own checks', async (entry, _right, crud_rights, complaint) => {
  await open('NewTab', { as: 'attendant', user: { crud_rights } })
  await press(entry, 'Save')
  expect(screen.getByText(complaint)).toBeOnTheScreen()
})
