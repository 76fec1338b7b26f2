import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type Params, type Reply, Services } from '@/services'
import { send } from '@/store'
import { AllInOneDropDown } from './AllInOneDropDown'

jest.mock('@/services', () => ({ Services: { getsectionDropdown: jest.fn() }, failureText: String }))

const teachers = [
  { id: '7', name: 'Deepa Nair' },
  { id: 8, name: 'Harish Iyer' },
]
const told = jest.fn()
const pass = () => act(async () => void jest.advanceTimersByTime(1000))

beforeEach(() => {
  jest.useFakeTimers()
  told.mockClear()
})
afterEach(() => jest.useRealTimers())

test.each<[string, unknown, string[]]>([
  ['a list', [7, 8], ['["7",8]']],
  ['JSON text', '[8]', ['[8]']],
  ['ids with commas', '7,8', ['["7",8]']],
  ['nobody', null, []],
])('the staff of a group, given as %s, count as picked', (_case, teachersId, reported) => {
  render(<AllInOneDropDown label="Teachers" data={teachers} teachersId={teachersId} onItemChange={told} />)
  expect(told.mock.calls.flat()).toEqual(reported)
})

test('chips go one by one, and a flip of the flag empties the field', () => {
  const field = (resetFlag: boolean) => (
    <AllInOneDropDown data={teachers} defaultIds="[7,8]" resetFlag={resetFlag} onItemChange={told} />
  )
  const view = render(field(false))
  fireEvent.press(screen.getByLabelText('Remove Deepa Nair'))
  view.rerender(field(true))
  expect(told.mock.calls.flat()).toEqual(['[8]', '[]'])
  expect(screen.queryByText('Harish Iyer')).toBeNull()
})

test('one choice is handed over as its id', async () => {
  render(<AllInOneDropDown single label="Designation" data={teachers} onItemChange={told} />)
  fireEvent.press(screen.getByText('Select'))
  fireEvent.press(screen.getByText('Harish Iyer'))
  await pass()
  expect(told.mock.calls).toEqual([[8]])
  expect(screen.getByLabelText('Designation Harish Iyer')).toBeTruthy()
})

test('with another class the sections that it has too stay chosen, and no others', async () => {
  send({
    type: 'ADD_CLASSES',
    classes: [
      { id: 5, name: 'Nursery' },
      { id: 6, name: 'Class I' },
    ],
  })
  const rose = { id: 51, name: 'Rose' }
  const lotus = { id: 61, name: 'Lotus' }
  jest.mocked(Services.getsectionDropdown).mockImplementation(async params => {
    const data = String(params?.class_id) === '[6]' ? [lotus] : [rose, lotus]
    return { status: 'success', data } as Reply<never>
  })
  const sections = jest.fn()
  render(
    <AllInOneDropDown
      isClassSection
      defaultClasses="[5,6]"
      defaultSections="[51,61]"
      onClassChange={told}
      onSectionChange={sections}
    />,
  )
  await pass()
  expect(screen.getByText('Rose')).toBeTruthy()
  fireEvent.press(screen.getByLabelText('Remove Nursery'))
  await pass()
  expect(told.mock.calls).toEqual([['[6]']])
  expect(sections).toHaveBeenLastCalledWith('[61]')
  expect(screen.queryByText('Rose')).toBeNull()
})

/** A field for the classes 5, 6 and 7, of which the first two are stored, each with one section. */
function editClasses() {
  send({
    type: 'ADD_CLASSES',
    classes: ['Nursery', 'Class I', 'Class II'].map((name, at) => ({ id: 5 + at, name })),
  })
  const sections = jest.fn()
  render(
    <AllInOneDropDown
      isClassSection
      defaultClasses="[5,6]"
      defaultSections="[51,61]"
      onSectionChange={sections}
    />,
  )
  return sections
}
const slowSchool = async (params?: Params) => {
  await new Promise(resolve => setTimeout(resolve, 5000))
  const [id] = JSON.parse(String(params?.class_id))
  return { status: 'success', data: [{ id: id * 10 + 1, name: 'A' }] } as Reply<never>
}

test('while a new class is asked for its sections, those of the others can be saved', async () => {
  jest.mocked(Services.getsectionDropdown).mockImplementation(slowSchool)
  const sections = editClasses()
  for (let second = 0; second < 6; second++) await pass()
  fireEvent.press(screen.getByLabelText('Class 2 selected'))
  fireEvent.press(screen.getByText('Class II'))
  expect(sections.mock.calls).toEqual([['[51,61]']])
})

test('nothing can be saved with the sections of a class that was taken out before they were known', async () => {
  jest.mocked(Services.getsectionDropdown).mockImplementation(slowSchool)
  const sections = editClasses()
  fireEvent.press(screen.getByLabelText('Remove Nursery'))
  expect(sections.mock.calls).toEqual([['[]']])
  for (let second = 0; second < 6; second++) await pass()
  expect(sections).toHaveBeenLastCalledWith('[61]')
})

test('a few classes are asked for at a time, and no more when none of them has answered', async () => {
  const ask = jest.mocked(Services.getsectionDropdown).mockReset().mockRejectedValue('Closed')
  render(<AllInOneDropDown isClassSection defaultClasses={JSON.stringify([...Array(60).keys()])} />)
  await pass()
  expect(ask).toHaveBeenCalledTimes(4)
  ask.mockImplementation(slowSchool)
  fireEvent.press(screen.getByText(/^Closed/))
  await pass()
  expect(ask).toHaveBeenCalledTimes(8)
})
