import { open, press, screen, service } from '@test/app'

test.each(['AddTutorial', 'AddCategoryE_Learning', 'AddVirtualClass'] as const)(
  '%s asks for the classes that the home has not brought, and again after a failure',
  async form => {
    service.refuse('getClassDropdown', 'Classes are closed')
    await open(form, { params: undefined })
    service.mend()
    await press(/^Classes are closed/, /^(Select )?Class/)
    expect(screen.getByText('Nursery')).toBeOnTheScreen()
  },
)

test.each([
  ['one class go by their letters', ['IV'], ['A', 'B']],
  ['several classes are told apart', ['IV', 'V'], ['IV A', 'IV B', 'V A', 'V B']],
])('the sections of %s', async (_case, classes, sections) => {
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, ...classes, /^Section/)
  expect(screen.getAllByText(/^(\w+ )?[AB]$/).map(({ props }) => props.children)).toEqual(sections)
})

test('sections without a name go by that of their class', async () => {
  for (const section of service.school.classes.flatMap(({ sections }) => sections))
    Object.assign(section, { name: null })
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, 'IV', 'V', /^Section/)
  expect(screen.queryAllByText(/null/)).toEqual([])
})
