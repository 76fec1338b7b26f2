import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type Reply, Services } from '@/services'
import { send } from '@/store'
import { AllInOneDropDown } from './AllInOneDropDown'

jest.mock('@/services', () => ({ Services: { getsectionDropdown: jest.fn() } }))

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
  expect(sections.mock.calls).toEqual([['[]'], ['[61]']])
  expect(screen.queryByText('Rose')).toBeNull()
})
