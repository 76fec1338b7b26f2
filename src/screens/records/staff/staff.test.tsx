/*
 * Drives the staff screens by presses and typing, then checks what is on screen and which requests
 * reached the test service. Where a test needs special data or a failure, it sets this up on the
 * service before the step that loads or sends. The rules for ticking rights are also checked
 * without a screen, on a small tree.
 */
import { longPress, open, press, route, screen, service, type } from '@test/app'
import { allTexts } from './form/staffValues'
import { type Module, ticked, treeOf } from './rightsTree'

/**
 * This is the service's own object, so a change to its details reaches the screen that is opened
 * next. An unknown name gives undefined in spite of the cast.
 */
const member = (name: string) =>
  service.school.staff.find(each => each.name === name) as (typeof service.school.staff)[0]
const updated = () => service.sent('updateStaffAdmin')

test('the directory sends a status in lower case, takes a refused one back, and skips nobody after a deletion', async () => {
  // Read before the deletion, while index 10 is still the first member after a page of ten. Once
  // one of the ten is gone, this member has to move up into view.
  const eleventh = service.school.staff[10].name
  await open('StaffInfo')
  expect(service.sent('getStaffListAdmin')).toEqual([
    { designation_id: '', search: '', perPage: '10', page: '0' },
  ])
  service.refuse('changeStaffStatusAdmin', 'Leads a class')
  await press('Active')
  // The request goes out with the new status although the service refuses it; the screen must then
  // show the old status again.
  expect(service.sent('changeStaffStatusAdmin')).toMatchObject([{ status: 'inactive' }])
  expect(screen.getByText('Leads a class')).toBeOnTheScreen()
  expect(screen.queryByText('Inactive')).toBeNull()
  await press('Ok')
  await longPress('Farah Khan')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText(eleventh)).toBeOnTheScreen()
})

// The first text is wrapped twice: parsing gives "12" in quotes, then 12 without them. Parsing
// that gives a number, so the text 12 is kept. The school's name is no JSON and [1] is a list, so
// both stay as they are.
test.each([
  ['"\\"12\\""', '12'],
  ['Sunrise School', 'Sunrise School'],
  ['[1]', '[1]'],
])('an untouched edit sends the experience %s as %s, and the rest as it came', async (stored, sent) => {
  const driver = member('Ashok Jadhav')
  // 'Nepali' is not among the choices of the form, so this shows that an unlisted value survives
  // an untouched save.
  driver.details = { ...driver.details, previous_experience: stored, nationality: 'Nepali' }
  const { other_attributes_data } = driver.details
  await open('Addstaff', { params: { id: driver.id } })
  await press('Save')
  expect(updated()).toMatchObject([
    {
      previous_experience: sent,
      nationality: 'Nepali',
      other_attributes_data,
      profileImage: '',
      documentFile: '',
    },
  ])
  // Stored attributes are kept, so none are requested for the designation.
  expect(service.sent('getDesignationAttributeListJsonAdmin')).toEqual([])
})

test('after Reset an edit stays an edit, and saved documents stay in sight', async () => {
  service.answer('updateStaffAdmin', [])
  await open('Addstaff', { params: { id: 102 } })
  await press('Reset', 'Yes', 'Save')
  expect(screen.getByText('Please fill all the details')).toBeOnTheScreen()
  expect(screen.getByText('Degree certificate.pdf')).toBeOnTheScreen()
  // Saved documents are mere previews and no file has been picked, so nothing on the form can be
  // removed.
  expect(screen.queryByLabelText(/^Remove/)).toBeNull()
  // Birthday and designation are required and were emptied by the reset, so they are given again.
  // The last name is optional and goes out empty.
  await press('OK', 'Enter Birthday', 'Done', 'Select Designation', 'Accountant')
  await type('First Name', 'Kavita')
  await type('Enter Phone', '12345')
  await type('Email', 'k@alpha.in')
  expect(screen.getByText('A phone number has 10 digits.')).toBeOnTheScreen()
  await press('Save')
  // The id comes from the route and not from the values, so the reset can't turn the edit into an
  // addition. The short phone number is sent despite its hint.
  expect(updated()).toMatchObject([{ id: '102', phone: '12345', last_name: '' }])
})

test('another designation brings its attributes, and keeps the answers that both ask for', async () => {
  await open('Addstaff', { params: undefined })
  await press('Select Options', 'XL', 'Select Designation', 'Bus Driver')
  // The form asks once on opening, before a designation is chosen, and again for the chosen one.
  expect(service.sent('getDesignationAttributeListJsonAdmin')).toEqual([{}, { designation_id: '8' }])
  expect(screen.getByText('Licence number')).toBeOnTheScreen()
  expect(screen.getByText('XL')).toBeOnTheScreen()
})

test('the attributes of one designation never stand under another', async () => {
  await open('Addstaff', { params: undefined })
  await press('Select Designation', 'Bus Driver')
  // The failure starts only after the list for Bus Driver has arrived, so there is an old list
  // that could wrongly stay on screen.
  service.fail('getDesignationAttributeListJsonAdmin')
  // The picker now shows the chosen designation, so pressing 'Bus Driver' opens it again.
  await press('Bus Driver', 'Accountant')
  expect(screen.queryByText('Licence number')).toBeNull()
  expect(screen.getByText('Retry')).toBeOnTheScreen()
})

test('without the right an edit is not sent', async () => {
  await open('Addstaff', { as: 'teacher', params: { id: 103 } })
  await press('Save')
  expect(screen.getByText("Sorry! You don't have the permission to update.")).toBeOnTheScreen()
  expect(updated()).toEqual([])
})

test('the strict editor misses a field without a value, and takes an erased one', async () => {
  // Taking `salary` out leaves the record without that key, while the other fields hold an empty
  // text. Typing and erasing later gives it an empty text too, and the editor accepts that.
  const { salary, ...blanks } = allTexts('')
  member('Kavita Joshi').details = blanks as Record<string, string>
  await open('Editstaff')
  await press('Update')
  expect(screen.getByText('Please fill all the details')).toBeOnTheScreen()
  await press('OK')
  await type('Salary', '1')
  await type('Salary', '')
  await press('Update')
  // This editor sends the stored photo along, whereas an untouched save in Addstaff sends an empty
  // `profileImage`.
  expect(updated()).toMatchObject([{ salary: '', profileImage: expect.stringContaining('102.png') }])
  expect(updated()[0]).not.toHaveProperty('other_attributes_data')
})

test('the details show a birthday of 1970 and each named attribute, and download only a chosen document', async () => {
  const sunita = member('Sunita Menon')
  sunita.documents = [{ id: 1, title: 'Degree', file_name: '/files/document/degree.pdf' }]
  const attributes = [null, 'House'].map(attribute_name => ({ attribute_name, attribute_value: 'Raman' }))
  Object.assign(sunita.details ?? {}, { other_attributes_data: JSON.stringify(attributes) })
  await open('StaffView', { params: { item: { id: sunita.id, name: '' } } })
  expect(screen.getByText('15 Jun, 1970')).toBeOnTheScreen()
  expect(screen.getByText('House')).toBeOnTheScreen()
  // No document has been chosen at this point, so the press brings a message instead of a
  // download.
  await press('Download')
  expect(screen.getByText('Please select atleast one document')).toBeOnTheScreen()
})

test('who may update staff edits a member from the details, which then show the change', async () => {
  const { id, name } = member('Kavita Joshi')
  const item = { id, name }
  await open('StaffView', { as: 'teacher', params: { item } })
  expect(screen.queryByLabelText('More options')).toBeNull()
  // The same teacher opens the same member again; only `hasUpdateAccess` differs, and it brings
  // the menu.
  await open('StaffView', { as: 'teacher', params: { item, hasUpdateAccess: true } })
  await press('More options', 'Edit')
  await type('Job Title', 'Head of Sports')
  await press('Teacher', 'Accountant', 'Save')
  expect(route().name).toBe('StaffView')
  expect(screen.getByText('Head of Sports')).toBeOnTheScreen()
  expect(screen.getByText('Accountant')).toBeOnTheScreen()
})

test('leave is decided once, also when the request can’t be loaded anew', async () => {
  await open('AbsenteeStaffList')
  await press('Lakshmi Pillai')
  expect(route().name).toBe('StaffAbsenteeView')
  // Set after the request is on screen, so that the decision itself succeeds and only the loading
  // after it fails.
  service.fail('viewStaffAbsenteeAdmin')
  await press('Reject')
  expect(service.sent('updateStaffAbsenteeAdmin')).toEqual([{ id: '710', status: '2' }])
  // The decision has to remove the buttons by itself, without waiting for a fresh copy of the
  // request.
  expect(screen.queryByText('Accept')).toBeNull()
  service.mend()
  await press('Retry')
  expect(screen.getByText('Rejected')).toBeOnTheScreen()
})

test('a tick in the rights acts on its own branch', () => {
  // Both sub-modules offer codes 0 and 1. Only 7 is held, though code 1 is listed for 8 as well.
  const subs = [7, 8].map(id => ({ id, name: '', action_type: '[0,1]' }))
  const [module] = treeOf([{ type: '', module: [{ id: 3, name: '', sub_module: subs }] }], {
    rights: { 3: ['7'] },
    crud_rights: { 3: { 7: ['1'], 8: ['1'] } },
  })
  // Writes ticks as digits: the module, then each sub-module followed by its codes. In '1 101 000'
  // the module is ticked, 7 is ticked with code 1 but not 0, and 8 has nothing.
  const ticks = ({ isSelected, sub_module }: Module) =>
    [[isSelected], ...sub_module.map(sub => [sub, ...sub.actions].map(each => each.isSelected))]
      .map(row => row.map(Number).join(''))
      .join(' ')
  const [held, other] = module.sub_module
  expect(ticks(module)).toBe('1 101 000')
  expect(ticks(ticked(module, other))).toBe('1 101 111')
  // Code 1 is the last one ticked under 7, so 7 goes off with it, while the module stays on.
  expect(ticks(ticked(module, held, held.actions[1]))).toBe('1 000 000')
  expect(ticks(ticked(module))).toBe('0 000 000')
})

test('the ticks of one designation never show under another', async () => {
  // Looks the checkbox up at each call, so that the state read is that of the latest drawing.
  const isTicked = () => screen.getByRole('checkbox', { name: 'Fees' }).props.accessibilityState.checked
  await open('ManageRights')
  await press('Select Designation', 'Teacher', 'Fees')
  expect(isTicked()).toBe(true)
  await press('Teacher', 'Principal')
  expect(isTicked()).toBe(false)
  expect(service.sent('viewStaffRightsAdmin')).toEqual([{ designation_id: '3' }, { designation_id: '1' }])
})
