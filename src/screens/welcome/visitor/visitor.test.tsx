/*
 * Drives the front page and the enquiry screens as a visitor would, by placeholders, visible words
 * and passing time. Services, navigation and the opening of addresses are replaced, while the
 * store and the dialogs are real, so messages can be read and dismissed. Before each test the
 * clock is faked and the same school and answers are put in place; a test overrides what it needs
 * before it opens a screen.
 */
import { reply } from '@test/reply'
import { pass } from '@test/time'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentType, createElement } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { type Reply, Services } from '@/services'
import { send } from '@/store'
import { AddEnquiry } from '../enquiry/AddEnquiry'
import { SearchCenter } from '../enquiry/CentreSearch'
import { Verify } from '../enquiry/Verify'
import { GuestLogin } from './GuestLogin'

/**
 * Jest lifts jest.mock above the imports and lets its factory refer only to outer variables whose
 * names begin with "mock". The arrow function around the call puts off reading mockOpen until an
 * address is opened, when it has its value.
 */
const mockOpen = jest.fn(async (_url: string) => {})
jest.mock('@/platform/app', () => ({ openUrl: (url: string) => mockOpen(url), hideSplash: jest.fn() }))

const navigation = { navigate: jest.fn(), goBack: jest.fn(), reset: jest.fn() }
const open = (Screen: ComponentType<never>, params?: object) =>
  render(
    <>
      {createElement(Screen, { navigation, route: { params } } as never)}
      <DialogHost />
    </>,
  )
const fill = (field: string, text: string) => fireEvent.changeText(screen.getByPlaceholderText(field), text)
/**
 * Takes the last match, since a word may stand on the screen and in an open list or dialog at
 * once, and DialogHost is rendered after the screen.
 */
const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1) as never)
/**
 * The hint is whatever the field shows now: its placeholder at first, later the entry chosen. So
 * picking from "Lotus" to "Rose" changes an earlier choice. The waits let the list open and close.
 */
async function pick(hint: string, entry: string) {
  press(hint)
  await pass(300)
  press(entry)
  await pass(300)
}

const answers = (rows: Record<string, unknown>) => {
  // The cast to one known name only satisfies the types of spyOn; any service can be named here.
  for (const [name, data] of Object.entries(rows))
    jest.spyOn(Services, name as 'Login').mockImplementation(async () => reply(data))
}
const school = { app_name: 'Alpha', franchiser_id: 5, about_us: '' }
/**
 * What is passed in wins over the basic school, even when it is null or undefined.
 */
const setSchool = (more: object) =>
  send({ type: 'UPDATE_APP_DATA', payload: { appData: { ...school, ...more } } })

// Clearing the mocks forgets their calls but keeps their implementations, so the usual answers are
// set again here; otherwise the hanging form request of one test would reach the next.
beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  setSchool({})
  answers({
    ourCentersStateDropdown: [
      { id: 1, name: 'Goa' },
      { id: 2, name: 'Kerala' },
    ],
    ourCentersCityDropdown: [{ id: 1, name: 'Panaji' }],
    ourCentersSchoolDropdown: [
      { id: 7, name: 'Lotus' },
      { id: 8, name: 'Rose' },
    ],
    getProgramTypeDropdown: [{ id: '1', name: 'School' }],
    getEnquirySourceDropdown: [],
    getClassDropdown: [{ id: 3, name: 'Nursery' }],
    getEnrollDataDropdown: { school_list: [{ school_id: 7 }, { school_id: 8 }] },
    enquiryStudentFormView: [
      {
        section_name: 'Student',
        section_data: [
          { field_name: 'student_name', label: 'Name', field_type: '2', required: '1', visibility: '1' },
          { field_name: 'class_id', label: 'Class', field_type: '1', required: '1', visibility: '1' },
        ],
      },
    ],
  })
})
afterEach(() => jest.useRealTimers())

// Spaces and dashes are dropped from the number, and a leading plus is kept.
test.each([
  ['02041 234567', 'tel:02041234567'],
  ['+91 98220-11223', 'tel:+919822011223'],
])('the front page calls %s', (app_phone, address) => {
  setSchool({ app_phone, center_count: 2 })
  open(GuestLogin)
  fireEvent.press(screen.getByRole('button', { name: 'Call Alpha' }))
  expect(mockOpen).toHaveBeenCalledWith(address)
  expect(screen.getByText('Centers')).toBeOnTheScreen()
})

// The count comes as the text "1" here and as the number 2 above; only the latter shows the entry
// for centres.
test('a school with one centre and nothing else to tell still has its front page', () => {
  setSchool({ center_count: '1', about_us: null, app_phone: undefined })
  open(GuestLogin)
  expect(screen.queryByText('Centers')).toBeNull()
  press('Enquiry')
  expect(navigation.navigate).toHaveBeenCalledWith('AdmissionEnquiry')
})

test('what was typed outlives another branch and a way back; the class does not', async () => {
  open(AddEnquiry)
  await pass(0)
  await pick('Select State', 'Goa')
  await pick('Select City', 'Panaji')
  await pick('Select Branch', 'Lotus')
  await pick('Select For', 'School')
  fill('Enter Name', 'Kabir')
  await pick('Select Class', 'Nursery')
  await pick('Lotus', 'Rose')
  expect(screen.getByDisplayValue('Kabir')).toBeOnTheScreen()
  // Unmounting throws away the component's own state, so the name found after the second opening
  // must have been kept outside it.
  screen.unmount()
  open(AddEnquiry)
  await pass(0)
  await pick('Select State', 'Goa')
  await pick('Select City', 'Panaji')
  await pick('Select Branch', 'Rose')
  await pick('Select For', 'School')
  expect(screen.getByDisplayValue('Kabir')).toBeOnTheScreen()
  // The name is there but the class, also required, was emptied, so this first attempt has to
  // fail.
  press('Send Enquiry')
  expect(screen.getByText('Please fill required details')).toBeOnTheScreen()
  press('OK')
  await pick('Select Class', 'Nursery')
  press('Send Enquiry')
  // The ids come from the answers above: Nursery is 3, Rose is 8 and fills both school_id and
  // branch_id, and School is "1".
  expect(navigation.navigate).toHaveBeenCalledWith('Verify', {
    student_name: 'Kabir',
    class_id: 3,
    school_id: 8,
    branch_id: 8,
    type: '1',
  })
})

test('the form of a branch chosen before never replaces the one of the branch in force', async () => {
  const form = (label: string) =>
    reply([
      {
        section_name: label,
        section_data: [{ field_name: 'name', label, field_type: '2', visibility: '1' }],
      },
    ])
  // Holds the resolver of each form request in the order they were made: 0 for Lotus, 1 for Rose.
  const waiting: ((answer: Reply<never>) => void)[] = []
  jest
    .spyOn(Services, 'enquiryStudentFormView')
    .mockImplementation((() => new Promise(resolve => waiting.push(resolve))) as never)
  open(AddEnquiry)
  await pass(0)
  await pick('Select State', 'Goa')
  await pick('Select City', 'Panaji')
  await pick('Select Branch', 'Lotus')
  await pick('Lotus', 'Rose')
  // The answers arrive in the wrong order on purpose. If the screen simply took the latest
  // arrival, the field of Lotus would replace that of Rose.
  await act(async () => waiting[1](form('Of Rose')))
  await act(async () => waiting[0](form('Of Lotus')))
  expect(screen.getByPlaceholderText('Enter Of Rose')).toBeOnTheScreen()
})

/**
 * Only host nodes, whose type is a string, are read; the components wrapped around them carry the
 * same text and would double each character.
 */
const shownCode = () =>
  screen
    .getByLabelText('Code to type')
    .findAll(node => typeof node.type === 'string' && typeof node.props.children === 'string')
    .map(node => node.props.children)
    .join('')

test('an enquiry leaves once its code is typed, and stays when the school refuses it', async () => {
  const ask = jest
    .spyOn(Services, 'enquiryAddGuestStudentEnquiry')
    .mockRejectedValueOnce('Admissions are closed.')
    .mockResolvedValue(reply([]))
  // Opened with franchiser_id 1, yet the request below is expected with 5, the school in the
  // store.
  open(Verify, { student_name: 'Kabir', franchiser_id: 1 })
  const first = shownCode()
  fill('Enter captcha code', 'no')
  press('Verify Captcha')
  await pass(0)
  expect(screen.getByText('Please enter the exact captcha code')).toBeOnTheScreen()
  press('OK')
  expect(shownCode()).not.toBe(first)

  fill('Enter captcha code', shownCode())
  press('Verify Captcha')
  await pass(0)
  await pass(500)
  expect(screen.getByText('"Admissions are closed."')).toBeOnTheScreen()
  press('OK')
  // Nothing is typed again: after a refusal by the school the code already entered still holds,
  // unlike after a wrong code, which brings a new one.
  press('Verify Captcha')
  await pass(0)
  expect(ask).toHaveBeenLastCalledWith({ student_name: 'Kabir', franchiser_id: 5 })
  expect(screen.getByText('Thanks, We have successfully received your enquiry.')).toBeOnTheScreen()
  // This button is spelt "Ok", the others "OK"; the search by text heeds case.
  press('Ok')
  expect(navigation.reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'GuestLogin' }] })
})

test('another state empties the city and the centre; a centre without details is told', async () => {
  answers({ ourCentersSchoolDetails: [] })
  open(SearchCenter, { AppData: { franchiser_id: 5 } })
  await pass(0)
  await pick('Select State', 'Goa')
  await pick('Select City', 'Panaji')
  await pick('Select Center', 'Rose')
  press('Submit')
  await pass(500)
  expect(screen.getByText('No data found')).toBeOnTheScreen()
  press('OK')
  // The state alone is changed. Submit then complains of missing details, which shows that the
  // city and centre chosen under Goa are gone.
  await pick('Goa', 'Kerala')
  press('Submit')
  expect(screen.getByText('Please fill mandatory details!')).toBeOnTheScreen()
  expect(navigation.navigate).not.toHaveBeenCalled()
})
