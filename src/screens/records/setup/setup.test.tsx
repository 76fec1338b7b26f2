import { longPress, open, press, route, screen, service, type } from '@test/app'
import { store } from '@/store'

test.each([
  ['one centre', 1, { 74: ['0', '2'], 75: ['2'] }, ['Add Class', 'Add Section']],
  ['several centres', 2, { 74: ['0', '2'], 75: ['2'] }, ['Add Section']],
  ['the right to add classes alone', 1, { 74: ['0', '2'] }, ['Add Class']],
])('the add menu with %s', async (_case, center_count, rights, entries) => {
  Object.assign(service.school.appData, { center_count })
  await open('Configuration', { as: 'teacher', user: { crud_rights: { 13: rights } } })
  await press('Add')
  expect(screen.getAllByText(/^Add \w+/).map(text => text.props.children)).toEqual(entries)
})

test('a class changes its status only when the service agrees', async () => {
  await open('Configuration')
  await press('Active')
  service.refuse('classChangeStatusAdmin', 'Not this year')
  await press('Inactive')
  expect(service.sent('classChangeStatusAdmin').map(({ status }) => status)).toEqual(['inactive', 'active'])
  expect(screen.getByText('Not this year')).toBeOnTheScreen()
  expect(screen.getByText('Inactive')).toBeOnTheScreen()
})

test('a new class needs a teacher, and can get a section at once', async () => {
  await open('AddClassConfig', { params: undefined })
  await type('Enter Class Name', 'XI')
  await press('Save')
  expect(screen.getByText('Please fill require detail.')).toBeOnTheScreen()
  await press('OK', 'Select', 'Kavita Joshi', 'Done', 'Save')
  expect(service.sent('addClassAdmin')).toEqual([
    { class_name: 'XI', teacher_id: '[102]', status: '', nick_name: '' },
  ])
  expect(store.getState().AppDataReducer.classes.at(-1)).toMatchObject({ name: 'XI' })
})

test('a section keeps a teacher who is not on offer', async () => {
  service.school.classes[0].sections[0].teachers = '["102",999]'
  await open('AddSectionConfig')
  await press('Remove Kavita Joshi', 'Save')
  expect(service.sent('updateSectionAdmin')).toEqual([
    { section_name: 'A', teacher_id: '[999]', class_id: '1', id: '11' },
  ])
})

test('designations load with their tab, and one that can’t be deleted stays marked', async () => {
  await open('DesignationConfig')
  expect(service.sent('getDesignationListAdmin')).toEqual([])
  await press('Settings')
  await longPress('Accountant')
  service.refuse('deleteDesignationAdmin', 'In use')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText(/Failed to Delete\sIn use/)).toBeOnTheScreen()
  await press('More options', 'Edit')
  expect(route()).toMatchObject({ name: 'AddSyllabusConfig', params: { id: 5, name: 'Accountant' } })
  await press('Update')
  expect(service.sent('updateDesignationAdmin')).toEqual([{ designation_name: 'Accountant', id: '5' }])
})

test('a deleted subject leaves the list', async () => {
  service.answer('getSubjectListAdmin', [{ id: 3, name: 'Latin' }])
  service.answer('deleteSubjectAdmin', [])
  await open('SubjectConfig')
  await longPress('Latin')
  await press('More options', 'Delete', 'Yes')
  service.answer('getSubjectListAdmin', [])
  await press('Ok')
  expect(service.sent('deleteSubjectAdmin')).toEqual([{ id: '3' }])
  expect(screen.queryByText('Latin')).toBeNull()
})
