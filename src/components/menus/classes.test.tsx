import { open, press, screen, service } from '@test/app'
import { refuse } from '../../../sample/ask'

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

test('each class is asked for its sections once, and a failure costs its own class only', async () => {
  const fifth = service.school.classes.find(({ name }) => name === 'V')?.id
  let isClosed = true
  service.answer('getsectionDropdown', ({ params: { class_id } }) =>
    isClosed && `${class_id}`.includes(`${fifth}`) ? refuse('Closed') : [{ id: class_id, name: 'A' }],
  )
  const offered = () => screen.getAllByText(/^(\w+ )?A$/).map(({ props }) => props.children)
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, 'IV', 'V', 'VI', 'VII', 'Done', /^Section/)
  expect(offered()).toEqual(['IV A', 'VI A', 'VII A'])
  expect(service.sent('getsectionDropdown')).toHaveLength(4)

  isClosed = false
  await press('VI A', 'Done')
  expect(screen.getByText('V: Closed')).toBeOnTheScreen()
  await press('Retry')
  expect(screen.getByLabelText('Section 1 selected')).toBeOnTheScreen()
  await press('Section 1 selected')
  expect(offered()).toContain('V A')
  expect(service.sent('getsectionDropdown')).toHaveLength(5)
})

test('a class whose sections were refused is asked for them again when it is chosen anew', async () => {
  service.refuse('getsectionDropdown', 'Closed')
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, 'IV', 'IV')
  service.mend()
  await press('IV', 'Done', /^Section/)
  expect(screen.getByText('B')).toBeOnTheScreen()
})

test('sections without a name go by that of their class', async () => {
  for (const section of service.school.classes.flatMap(({ sections }) => sections))
    Object.assign(section, { name: null })
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, 'IV', 'V', /^Section/)
  expect(screen.queryAllByText(/null/)).toEqual([])
})
