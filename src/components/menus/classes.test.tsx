/*
 * Drives the class and section pickers through whole forms, with a service that can refuse, be
 * mended and list what it was sent. The cases follow a class from its own loading to the sections
 * it brings: how they are named, what a refusal costs, when a class is asked again, and what an
 * edit saves when sections are missing.
 */
import { open, press, screen, service } from '@test/app'
import { refuse } from '../../../sample/ask'

test.each(['AddTutorial', 'AddCategoryE_Learning', 'AddVirtualClass'] as const)(
  '%s asks for the classes that the home has not brought, and again after a failure',
  async form => {
    // Has to stand before the form opens, which is when the classes are asked for. Once mended, a
    // press on the failure asks again.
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
  // The pattern takes both "A" and "IV A", so one query serves both cases, and the order counts
  // too.
  expect(screen.getAllByText(/^(\w+ )?[AB]$/).map(({ props }) => props.children)).toEqual(sections)
})

test('each class is asked for its sections until they come, and a failure costs its own class only', async () => {
  const fifth = service.school.classes.find(({ name }) => name === 'V')?.id
  let isClosed = true
  // The section takes its class's id as its own, so the four are distinct entries that are all
  // called "A" and need the class name in front.
  service.answer('getsectionDropdown', ({ params: { class_id } }) =>
    isClosed && `${class_id}`.includes(`${fifth}`) ? refuse('Closed') : [{ id: class_id, name: 'A' }],
  )
  const offered = () => screen.getAllByText(/^(\w+ )?A$/).map(({ props }) => props.children)
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, 'IV', 'V', 'VI', 'VII', 'Done', /^Section/)
  expect(offered()).toEqual(['IV A', 'VI A', 'VII A'])
  // Requests for V are left out, since they repeat while it fails. The other three classes should
  // account for one each.
  const asked = () => service.sent('getsectionDropdown').filter(({ class_id }) => class_id !== `[${fifth}]`)
  expect(asked()).toHaveLength(3)

  isClosed = false
  await press('VI A', 'Done')
  expect(screen.getByText('V: Closed')).toBeOnTheScreen()
  await press('Retry')
  // The tick on "VI A" has to outlive the retry.
  expect(screen.getByLabelText('Section 1 selected')).toBeOnTheScreen()
  await press('Section 1 selected')
  expect(offered()).toContain('V A')
  // Still three: a retry doesn't ask the classes that have answered.
  expect(asked()).toHaveLength(3)
})

test('a class whose sections were refused is asked for them again when it is chosen anew', async () => {
  service.refuse('getsectionDropdown', 'Closed')
  await open('AddVirtualClass', { params: undefined })
  // Ticks IV and unticks it while the service refuses; the third press, after the mending, has to
  // ask anew.
  await press(/^Class/, 'IV', 'IV')
  service.mend()
  await press('IV', 'Done', /^Section/)
  expect(screen.getByText('B')).toBeOnTheScreen()
})

// With 1 the second request for IV is answered; with 9 its sections stay away. What is saved has
// to be the same.
test.each([
  ['once', 1],
  ['each time', 9],
])('an edit keeps the sections of a class that fail to come %s', async (_case, failures) => {
  const classes = ['III', 'IV', 'V'].map(name => service.school.classes.find(each => each.name === name))
  const sectionIds = classes.map(each => each?.sections.map(({ id }) => id) ?? [])
  const { audience } = service.school.meetings[0]
  Object.assign(audience, { classIds: classes.map(each => each?.id), sectionIds: sectionIds.flat() })
  let refused = 0
  // The count goes up with requests for IV alone, as the comparison before it fails for the
  // others.
  service.answer('getsectionDropdown', ({ params: { class_id } }) =>
    class_id === `[${classes[1]?.id}]` && refused++ < failures
      ? refuse('Closed')
      : classes.find(each => class_id === `[${each?.id}]`)?.sections,
  )
  await open('AddVirtualClass')
  await press('Remove V', 'Update Meeting')
  const [{ section_id }] = service.sent('updateVirtualMeetAdmin')
  // V went with its sections, while those of IV are kept though the service refused them.
  expect(JSON.parse(section_id as string)).toEqual([sectionIds[0], sectionIds[1]].flat())
})

test('sections without a name go by that of their class', async () => {
  for (const section of service.school.classes.flatMap(({ sections }) => sections))
    Object.assign(section, { name: null })
  await open('AddVirtualClass', { params: undefined })
  await press(/^Class/, 'IV', 'V', /^Section/)
  expect(screen.queryAllByText(/null/)).toEqual([])
})
