import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { alert } from '@/platform/dialogs'
import { type Reply, Services } from '@/services'
import { send } from '@/store'
import { ClassSectionDropdown } from './ClassSectionDropdown'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/services', () => ({
  Services: { getsectionDropdown: jest.fn() },
  failureText: (reason: Error) => reason.message,
}))

type Answer = (sections: { id: number; name: string }[] | Error) => Promise<void>

/** The answers to the section requests, given when the test wants them. */
let answers: Answer[]
beforeEach(() => {
  jest.useFakeTimers()
  answers = []
  jest.mocked(Services.getsectionDropdown).mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        answers.push(async data => {
          await act(async () =>
            data instanceof Error ? reject(data) : resolve({ status: 'success', data } as Reply<never>),
          )
        })
      }),
  )
  send({
    type: 'ADD_CLASSES',
    classes: [
      { id: 5, name: 'Nursery' },
      { id: 6, name: 'Class I' },
    ],
  })
})
afterEach(() => jest.useRealTimers())

const pass = (ms = 1500) => act(() => jest.advanceTimersByTime(ms))
function pick(field: string, entry: string) {
  fireEvent.press(screen.getByText(field))
  fireEvent.press(screen.getAllByText(entry).at(-1) as never)
  pass()
}

test('only the class picked last fills the sections, and a failed answer leaves none until it is asked for again', async () => {
  const [setClassID, setSectionID] = [jest.fn(), jest.fn()]
  render(<ClassSectionDropdown setClassID={setClassID} setSectionID={setSectionID} />)
  fireEvent.press(screen.getByText('Select Section'))
  expect(alert).toHaveBeenCalledWith('Please select class first')
  pick('Select Class', 'Nursery')
  pick('Nursery', 'Class I')
  expect(setClassID.mock.calls).toEqual([[5], [6]])
  await answers[1]([{ id: 61, name: 'Lotus' }])
  await answers[0]([{ id: 51, name: 'Rose' }])
  pick('Select Section', 'Lotus')
  expect(setSectionID).toHaveBeenCalledWith(61)

  pick('Class I', 'Class I')
  expect(screen.getByText('Lotus')).toBeTruthy()
  expect(setClassID).toHaveBeenCalledTimes(2)
  pick('Class I', 'Nursery')
  expect(screen.queryByText('Lotus')).toBeNull()
  await answers[2](new Error('offline'))
  fireEvent.press(screen.getByText(/^offline/))
  await answers[3]([{ id: 51, name: 'Rose' }])
  pick('Select Section', 'Rose')
  expect(setSectionID).toHaveBeenLastCalledWith(51)
})

test('another class empties the sections chosen for the one before', async () => {
  const told: unknown[] = []
  render(
    <ClassSectionDropdown
      multipleSectionsSingleClass
      lable="Select Class"
      defaultClasses="[5]"
      defaultSections={'"[51]"'}
      setID={id => told.push(id)}
      onSelectClass={ids => told.push(ids)}
      onSelectSection={ids => told.push(ids)}
    />,
  )
  expect(screen.getByText('Sections (1 selected)')).toBeTruthy()
  await answers[0]([
    { id: 51, name: 'Rose' },
    { id: 52, name: 'Lily' },
  ])
  pick('Sections (1 selected)', 'Lily')
  pick('Select Class', 'Class I')
  expect(told).toEqual(['[51,52]', 6, '[6]', null])
  expect(screen.getByText('Select Section')).toBeTruthy()
})

test('what was stored for several classes can be narrowed to one of them', () => {
  const told = jest.fn()
  render(
    <ClassSectionDropdown
      multipleSectionsSingleClass
      lable="Select Class"
      defaultClasses="[5,6]"
      defaultSections="[51,61]"
      onSelectClass={told}
    />,
  )
  pick('Select Class', 'Class I')
  pick('Class I', 'Class I')
  expect(told.mock.calls).toEqual([['[6]']])
})

test('the field shows the stored choice whenever it arrives, and a later pick wins over it', () => {
  const field = (lableX?: string) => (
    <ClassSectionDropdown
      single
      lable="Category"
      lableX={lableX}
      data={[{ id: 0, name: 'Half day' }]}
      setID={setID}
    />
  )
  const setID = jest.fn()
  const view = render(field())
  pass(5000)
  view.rerender(field('Full day'))
  pick('Full day', 'Half day')
  view.rerender(field('Full day'))
  expect(screen.getByText('Half day')).toBeTruthy()
  expect(setID).toHaveBeenCalledWith(0)
})
