import { reply } from '@test/reply'
import { pass } from '@test/time'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentType, createElement } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { Services } from '@/services'
import { ChangePass } from './ChangePass'
import { PasswordCode } from './PasswordCode'
import { PasswordRequest } from './PasswordRequest'
import { UsernameSearch } from './UsernameSearch'

const navigation = { navigate: jest.fn(), goBack: jest.fn() }
const open = (Screen: ComponentType<never>, params?: object) =>
  render(
    <>
      {createElement(Screen, { navigation, route: { params } } as never)}
      <DialogHost />
    </>,
  )
const fill = (field: string, text: string) => fireEvent.changeText(screen.getByPlaceholderText(field), text)
const press = (text: string) => fireEvent.press(screen.getAllByText(text).at(-1) as never)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
})
afterEach(() => jest.useRealTimers())

test('only the proof of the chosen method goes out, and each method keeps its own', async () => {
  const ask = jest.spyOn(Services, 'forgotPassword').mockResolvedValue(reply([]))
  open(PasswordRequest)
  fill('Enter Username', 'asha')
  press('Mobile/Email/Birthday')
  press('Mobile')
  fill('Enter Mobile Number', '+91 98220 11223')
  fireEvent.press(screen.getByRole('button', { name: 'Validate through Mobile' }))
  press('Email')
  fill('Enter Email', 'asha@example.in')
  press('Continue')
  await pass(0)
  const record = { username: 'asha', phone: 'asha@example.in', franchiser_id: undefined, type: '2' }
  expect(ask).toHaveBeenCalledWith(record)
  expect(navigation.navigate).toHaveBeenCalledWith('VerifyPasswordOTP', { Pr: record })

  fireEvent.press(screen.getByRole('button', { name: 'Validate through Email' }))
  press('Mobile')
  expect(screen.getByDisplayValue('9822011223')).toBeOnTheScreen()
})

test('a code can be asked for again after 59 seconds, and a refusal of it is told', async () => {
  jest.spyOn(Services, 'forgotPassword').mockRejectedValue('Too many codes today')
  const check = jest.spyOn(Services, 'forgotPasswordVerifyOtp').mockResolvedValue(reply([]))
  const Pr = { username: 'asha', phone: '9822011223', type: '1' }
  open(PasswordCode, { Pr })
  expect(screen.getByText('59sec')).toBeOnTheScreen()
  fireEvent.changeText(screen.getByLabelText('Code'), '12345')
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled()
  await pass(58_000)
  expect(screen.getByText('1sec')).toBeOnTheScreen()
  await pass(1000)
  press('Resend')
  await pass(0)
  expect(screen.getByText('Too many codes today')).toBeOnTheScreen()
  press('OK')
  expect(screen.getByText('59sec')).toBeOnTheScreen()
  expect(screen.getByLabelText('Code').props.value).toBe('')

  fireEvent.changeText(screen.getByLabelText('Code'), '123456')
  press('Verify')
  await pass(0)
  expect(check).toHaveBeenCalledWith({ ...Pr, otp: '123456' })
  expect(navigation.navigate).toHaveBeenCalledWith('ResetPass', Pr)
})

test('another branch forgets the class and section of the one before', async () => {
  const schools = [
    { school_id: 1, name: 'North' },
    { school_id: 2, name: 'South' },
  ]
  jest.spyOn(Services, 'getEnrollDataDropdown').mockResolvedValue(reply({ school_list: schools }))
  jest.spyOn(Services, 'getClassDropdown').mockResolvedValue(reply([{ id: 5, name: 'Nursery' }]))
  jest.spyOn(Services, 'websiteTcSection').mockResolvedValue(reply([{ id: 51, name: 'Lotus' }]))
  const search = jest.spyOn(Services, 'getUsername').mockResolvedValue(reply([]))
  open(UsernameSearch)
  await pass(0)
  for (const [field, entry] of [
    ['Select Branch', 'North'],
    ['Select Class', 'Nursery'],
    ['Select Section', 'Lotus'],
    ['North', 'South'],
  ]) {
    press(field)
    press(entry)
    await pass(500)
  }
  press('Get Username')
  await pass(0)
  await pass(100)
  const child = { branch_id: 2, class_id: '', section_id: '', dob: '', mobile: '' }
  expect(search).toHaveBeenCalledWith(child)
  expect(screen.getByText('No User Found')).toBeOnTheScreen()
  press('OK')
})

test.each([
  ['', '', '', 'You used this password recently, Please choose a different one'],
  ['old', '', '', "Can't leave empty!"],
  ['old', 'new', 'new ', "Confirm password does't match with new password!"],
  ['', 'new', 'new', 'Are you sure want to update?'],
])('changing "%s" to "%s" and "%s" says: %s', async (current, password, confirmation, words) => {
  const change = jest.spyOn(Services, 'changePassword').mockResolvedValue(reply([]))
  open(ChangePass)
  fill('Current Password', current)
  fill('Type new Password', password)
  fill('Confirm new Password', confirmation)
  press('Continue')
  expect(screen.getByText(words)).toBeOnTheScreen()
  const isAsked = screen.queryByText('Yes') !== null
  press(isAsked ? 'Yes' : 'OK')
  await pass(0)
  expect(change).toHaveBeenCalledTimes(isAsked ? 1 : 0)
  expect(navigation.goBack).toHaveBeenCalledTimes(isAsked ? 1 : 0)
  if (isAsked) press('OK')
})
