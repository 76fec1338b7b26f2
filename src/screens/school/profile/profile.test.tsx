import { open, press, route, screen, service, type } from '@test/app'
import { pdfOf, pickFiles } from '@test/picking'
import { act } from '@testing-library/react-native'
import { BackHandler } from 'react-native'

const child = {
  name: 'Mira Rao',
  phone: 9822000001,
  email: 'mira@example.in',
  birthday: 1500000000,
  comment: null,
}
const submit = () => screen.getByLabelText('Submit')

test('only a real change can be sent, and a refused request keeps the form', async () => {
  service.answer('getMyProfile', child)
  service.refuse('updateProfile', 'A request is waiting already.')
  await open('EditProfileCommon')
  await type('Enter Mobile', '9822000001')
  expect(submit()).toBeDisabled()
  await type('Enter Mobile', '')
  await press('Submit')
  expect(screen.getByText('Please fill required details.')).toBeOnTheScreen()
  await type('Enter Mobile', '9822000002')
  await press('OK', 'Submit')
  expect(screen.getByText('A request is waiting already.')).toBeOnTheScreen()
  await press('Ok')
  expect(route().name).toBe('EditProfileCommon')
  expect(screen.getByDisplayValue('9822000002')).toBeOnTheScreen()
})

test.each([
  ['an empty list brings the school’s', '[]', expect.stringContaining('House')],
  ['unreadable text is left alone', '[{"attribute_na', undefined],
])('of the attributes, %s', async (_case, other_attributes_data, sent) => {
  service.answer('getMyProfile', { ...child, other_attributes_data })
  await open('EditProfileCommon')
  await type('Enter Name', 'Meera Rao')
  await press('Submit')
  expect(service.sent('updateProfile')[0].other_attributes_data).toEqual(sent)
})

test('the way back leads through the steps, and keeps what was typed', async () => {
  const keyListeners = jest.spyOn(BackHandler, 'addEventListener').mock.calls
  await open('EditProfileCommon')
  await type('Enter Mobile', '9822000002')
  await press('Next', 'Next')
  await type('Enter Current Address', '5, Hill Road')
  act(() => void keyListeners.at(-1)?.[1]({} as never))
  expect(screen.getByText('Parents Details')).toBeOnTheScreen()
  await press('Back, Edit Profile')
  expect(screen.getByDisplayValue('9822000002')).toBeOnTheScreen()
  await press('Contact Details')
  expect(screen.getByDisplayValue('5, Hill Road')).toBeOnTheScreen()
  await press('Necessary Details', 'Back, Edit Profile')
  expect(route().name).toBe('main')
})

test('a request holds only the new address and document as changes, and the profile waits for the office', async () => {
  await open('EditProfileCommon')
  await press('Contact Details')
  await type('Enter Current Address', '5, Hill Road')
  await press('Profile & Documents')
  await pickFiles(['Upload Allergy card', 'Choose file'], pdfOf('scan.pdf'))
  expect(screen.queryByText('Upload Allergy card')).toBeNull()
  await press('Submit')
  expect(service.sent('updateProfile')[0]).toMatchObject({ 'documentTitle[0]': 'Allergy card' })
  const [{ changes, person }] = service.school.profileRequests
  const changed = changes.filter(change => change.meta_value !== change.original_value)
  expect(changed.map(change => change.meta_key)).toEqual(['address', 'document_file'])
  expect(person.address).not.toBe('5, Hill Road')
})
