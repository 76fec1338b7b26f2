/*
 * Renders the fee list over mocked services and in-memory storage, and checks what it asks for,
 * shows and opens. A test first puts a year into storage or rights into the shared table; open
 * then sets the user type, mounts the screen, lets its pending work finish and hands back the
 * navigate mock. Cleared mocks, emptied storage and fake timers are renewed before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'

// jest.mock is hoisted above the imports, so the fixture is required inside the factory rather
// than imported.
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())

import * as storage from '@/platform/storage'
import { type Reply, Services } from '@/services'
import { setCRUDS } from '@/shared/rights'
import { send } from '@/store'
import { Fees } from './Fees'

const reply = (data: unknown) => ({ status: 'success', data, page: 0 }) as Reply<never>
const row = {
  student_id: 7,
  student_name: 'Aarav Sharma',
  class_name: 'IV',
  section_name: 'A',
  total_fee: 10,
}
const students = jest.spyOn(Services, 'addStudentFeeListAdmin')
const summary = jest.spyOn(Services, 'studentFeeStatusAdmin')

async function open({ isAdmin = true, params }: { isAdmin?: boolean; params?: object } = {}) {
  send({ type: 'SET_USER_TYPE', payload: isAdmin })
  const navigate = jest.fn()
  render(createElement(Fees, { navigation: { navigate }, route: { params } } as never))
  // Half a second of fake time lets delayed work and its promises settle inside act, before a test
  // looks at the screen.
  await act(() => jest.advanceTimersByTimeAsync(500))
  return navigate
}

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  await storage.clear()
  students.mockResolvedValue(reply([row]))
  summary.mockResolvedValue(reply({ feeData: { total_fee: '900.50', collect_fee: 0, pending_fee: 0 } }))
  jest.spyOn(Services, 'getCurrentUserYear').mockResolvedValue(reply({ active_year: 3 }))
  jest.spyOn(Services, 'showFeeSettingAdmin').mockResolvedValue(reply({ show_year_dropdown: 'yes' }))
  jest.spyOn(Services, 'academicYearDropdownAdmin').mockResolvedValue(
    reply([
      { id: 2, name: '2025-2026' },
      { id: 3, name: '2026-2027' },
    ]),
  )
  jest.spyOn(Services, 'getClassDropdown').mockResolvedValue(reply([]))
})
afterEach(() => jest.useRealTimers())

test.each([
  ['the service’s own year', undefined, '', '2026-2027', 3],
  ['the year chosen before', '{"id":2,"name":"2025-2026"}', 2, '2025-2026', ''],
])('the list starts with %s', async (_case, stored, year, name, active_year) => {
  // Storage must hold the year before the screen mounts, because open already waits for the first
  // request.
  if (stored) await storage.set('feesYear', stored)
  const navigate = await open()
  expect(students).toHaveBeenCalledTimes(1)
  const filters = { student_name: '', class_id: '', section_id: '', status: '', year }
  // With nothing stored, spreading undefined adds no keys, so only page 0 and perPage 10 are
  // expected; with a stored year, the blank filters go along with year 2.
  expect(students).toHaveBeenCalledWith({ page: 0, perPage: 10, ...(stored && filters) })
  expect(summary).toHaveBeenCalledWith({ year })
  expect(screen.getByText(name)).toBeOnTheScreen()
  expect(screen.getByText('₹900.50')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Aarav Sharma'))
  expect(navigate).toHaveBeenCalledWith('ViewFees', { data: row, active_year })
})

test('staff see the students without the school’s totals, and only open them with the right to', async () => {
  setCRUDS({ 6: { 46: ['0'] } })
  const navigate = await open({ isAdmin: false })
  fireEvent.press(screen.getByText('Aarav Sharma'))
  expect(navigate).not.toHaveBeenCalled()
  expect(summary).not.toHaveBeenCalled()
})

test.each([
  ['opens the fees that it is about', ['1'], [['ViewFees', { item: { student_id: 12 } }]]],
  ['opens nothing without the right to view', [], []],
])('a notification %s', async (_case, codes, opened) => {
  // Code 1 without 0 opens the notified student while the list itself stays refused, so the two
  // rights are checked apart.
  setCRUDS({ 6: { 46: codes } })
  const notification = { record_id: 12 }
  const params = { meta_data: notification, notification_data: notification, fromNoti: true }
  expect((await open({ isAdmin: false, params })).mock.calls).toEqual(opened)
  expect(screen.getByText(/permission to access the list/)).toBeOnTheScreen()
})
