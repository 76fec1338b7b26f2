import { longPress, open, press, route, screen, service, type } from '@test/app'

test('the search takes its text literally, and only the office ends rooms', async () => {
  service.answer('meetingRoomTableDataAdmin', [
    { id: 1, name: 'Maths (III)', chat_end: '0' },
    { id: 2, name: null, chat_end: '0' },
  ])
  await open('Meet', { as: 'teacher' })
  expect(screen.getByText('No Name')).toBeTruthy()
  expect(screen.queryByText('End')).toBeNull()
  await type(/Search/, 'S (I')
  expect(screen.getByText('Maths (III)')).toBeTruthy()
  expect(screen.queryByText('No Name')).toBeNull()
})

test('the office ends a room, and opens none while one is marked', async () => {
  await open('Meet')
  await type(/Search/, 'Sports Day')
  await press('End')
  expect(screen.getByText('Are you sure want to end the conversation with Sports Day?')).toBeTruthy()
  await press('Yes')
  expect(screen.queryByText('End')).toBeNull()
  await longPress('Sports Day, last term')
  await press('Sports Day')
  expect(route().name).toBe('Meet')
  await press('More options', 'Delete', 'Yes')
  expect(service.sent('meetingRoomDestroyAdmin')).toEqual([{ id: '9208' }])
})

test('a room needs a teacher and a comment', async () => {
  await open('AddGroup')
  const isRefused = async () => {
    await press('Create group')
    expect(screen.getByText('Please fill all details!')).toBeTruthy()
    await press('OK')
  }
  await type('Enter group name', 'Choir')
  await type('Write a comment here...', '  ')
  await press('Select', 'Farah Khan', 'Done')
  await isRefused()
  await type('Write a comment here...', ' Who sings? ')
  await press('1 selected', 'Farah Khan', 'Done')
  await isRefused()
  await press('Select', 'Farah Khan', 'Done', 'Create group')
  expect(service.sent('meetingRoomStoreAdmin')).toEqual([
    { name: 'Choir', document_file: '', msg: 'Who sings?', staff_id: '[106]' },
  ])
})

test.each([['[102,103]'], ['["102","103"]'], ['102,103']])(
  'the staff %s is saved untouched as digits',
  async staffId => {
    await open('ManageStaff', { params: { chatId: 9201, staffId } })
    await press('Save')
    expect(service.sent('meetingRoomAssignStaffAdmin')).toEqual([{ id: '9201', staff_id: '["102","103"]' }])
  },
)

test('members who are not on offer stay in the room', async () => {
  await open('ManageStaff', { params: { chatId: 9201, staffId: '[102,999]' } })
  await press('1 selected', 'Farah Khan', 'Done', 'Save', 'OK')
  await open('ManageStaff', { params: { chatId: 9201, staffId: '[102,999]' } })
  await press('Reset', 'Yes', 'Save')
  expect(service.sent('meetingRoomAssignStaffAdmin').map(({ staff_id }) => staff_id)).toEqual([
    '["102","106","999"]',
    '["999"]',
  ])
})

test('a second change of the staff begins with the first, and nobody is no staff', async () => {
  await open('ChatX', { params: { chatId: 9201, chat_end: '0', fromMeet: true, staffId: '[102]' } })
  await press('More options', 'Add Staff', '1 selected', 'Farah Khan', 'Done', 'Save')
  expect(screen.getByText('Saved')).toBeOnTheScreen()
  await press('More options', 'Add Staff', 'Save')
  await press('More options', 'Add Staff', 'Reset', 'Yes', 'Save')
  expect(screen.getByText('Please select teachers!')).toBeTruthy()
  expect(service.sent('meetingRoomAssignStaffAdmin').map(({ staff_id }) => staff_id)).toEqual([
    '["102","106"]',
    '["102","106"]',
  ])
})
