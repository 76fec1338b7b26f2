import { goBack, open, press, route, screen, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { guard, isCapturing } from '@/platform/captureGuard'
import { refuse } from '../../../../sample/ask'
import { isCloudPage } from '../player/isCloudPage'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))
jest.mock('@/platform/captureGuard', () => ({ isCapturing: jest.fn(), guard: jest.fn(async () => {}) }))

test('of several cameras the refused one stays marked, and the reason is said once', async () => {
  service.answer('cctvDestroyAdmin', ({ params }) => (params.id === '2' ? refuse('It is assigned') : []))
  await open('CCTVList')
  await press('Add', 'Delete Cameras', 'Classroom', 'Play area', 'Corridor', 'Delete Cameras', 'Yes')
  await press('OK')
  expect(screen.queryByText('It is assigned')).toBeNull()
  expect(screen.queryAllByText(/^(Classroom|Corridor)$/)).toEqual([])
  expect(screen.getByText('Selected Items : 1')).toBeOnTheScreen()
  await press('Selected')
  expect(screen.queryByText(/Selected Items/)).toBeNull()
})

test('an edited camera keeps its own times, and its number is not sent', async () => {
  const { timeLimit, url, description } = service.school.cctv.cameras[1]
  await open('CCTVList', { as: 'teacher', user: { crud_rights: { 8: { 116: ['0', '4'] } } } })
  await press('Add', 'Edit Camera', 'Edit Play area')
  await type('CAM1', 'Garden')
  await press('Update Camera')
  expect(service.sent('cctvUpdateAdmin')).toEqual([
    { id: '2', name: 'Garden', url, description, time_limit: timeLimit },
  ])
  expect(screen.getByText('Garden')).toBeOnTheScreen()
})

test('a recording keeps the player closed, and the guard is on only while a camera shows', async () => {
  await open('AssignedList')
  jest.mocked(isCapturing).mockResolvedValueOnce(true)
  await press('Play area', 'Play')
  expect(screen.getByText('Screen recording not allowed!')).toBeOnTheScreen()
  expect(guard).not.toHaveBeenCalled()

  await press('OK', 'Play')
  expect(screen.getByText('Error play video, please try again')).toBeOnTheScreen()
  await goBack()
  expect(jest.mocked(guard).mock.calls).toEqual([[true], [false]])
})

test('a guard that fails keeps no camera closed, and is lifted all the same', async () => {
  jest.mocked(guard).mockClear().mockRejectedValueOnce(new Error('There is no window'))
  await open('AssignedList')
  await press('Play area', 'Play')
  expect(screen.getByText('Error play video, please try again')).toBeOnTheScreen()
  await goBack()
  expect(jest.mocked(guard).mock.calls).toEqual([[true], [false]])
})

test.each([
  ['https://cams.example/7', true],
  ['https://me:secret@eu.CAMS.example:8443/7', true],
  ['https://mycams.example/7', false],
  ['https://cams.example@other.example/cams.example', false],
  ['rtsp://192.0.2.1/live', false],
])('%s is a cloud page: %s', (url, expected) => expect(isCloudPage(url, ['', 'cams.example'])).toBe(expected))

test('a camera that another section does not offer counts as not chosen', async () => {
  service.answer('getCctvDropdown', ({ params }) => [
    { id: params.section_id, label: `Room ${params.section_id}` },
  ])
  await open('AssignCCTV')
  await press('Select Class', 'III', 'Select Section', 'A', 'Select Camera', 'Room 61', 'A', 'B', 'From')
  expect(screen.getByText('Please select camera!')).toBeOnTheScreen()
  await press('OK', 'Assign')
  expect(screen.getByText('Please complete your setup (fill required details) !')).toBeOnTheScreen()
})

describe('a student’s access', () => {
  const listed = (assign_data: unknown) =>
    service.answer('getCCTVAccessTableDataadmin', [{ student_id: 1001, name: null, assign_data }])

  test('goes back to what the service accepted when a change is refused', async () => {
    listed([{ cctv_access_status: 1, plan_id: 2 }])
    await open('Access')
    service.refuse('updateCCTVAccessDataadmin', 'Not in the holidays')
    await press('CCTV Access')
    expect(screen.getByText('Not in the holidays')).toBeOnTheScreen()
    expect(screen.getByText('Valid Till')).toBeOnTheScreen()
  })

  test('is sent one request at a time, the newest state last', async () => {
    listed(null)
    await open('Access')
    const answer = service.hang('updateCCTVAccessDataadmin')
    await press('CCTV Access', 'Choose Plan', 'CCTV Access')
    await answer()
    expect(service.sent('updateCCTVAccessDataadmin')).toMatchObject([
      { student_id: '[1001]', cctv_access: '1' },
      { cctv_access: '2', choose_plan: '1' },
    ])
  })

  test('holds to the end of its last day, also of today', async () => {
    jest.setSystemTime(new Date(2026, 2, 5, 14, 30))
    listed([{ cctv_access_status: 1, plan_id: 2 }])
    await open('Access')
    await pick('Valid Till', new Date())
    expect(service.sent('updateCCTVAccessDataadmin')).toMatchObject([
      { validity_date: `${new Date(2026, 2, 6).getTime() / 1000 - 1}` },
    ])
  })

  test('and the plans are closed to staff without the rights', async () => {
    await open('CCTVList', { as: 'teacher' })
    await press('Add', 'Camera Access', 'CCTV Access')
    expect(service.sent('updateCCTVAccessDataadmin')).toEqual([])
    await goBack()
    await press('Add', 'Subscriptions', 'Add', 'Add')
    expect(route().name).toBe('Subscriptions')
  })
})

test('a plan with the rate 0 can be saved, and marked plans go in one request', async () => {
  service.school.cctv.plans[0].rate = 0 as never
  await open('Subscriptions')
  await press('Add', 'Edit', 'Edit Monthly', /^save$/i)
  expect(service.sent('updatePackDataAdmin')).toEqual([{ id: '1', name: 'Monthly', rate: '0', days: '30' }])
  await press('Add', 'Delete', 'Quarterly', 'Monthly', 'Delete', 'Yes')
  expect(service.sent('deletePackDataAdmin')).toEqual([{ id: '[1,2]' }])
  expect(screen.queryByText('Monthly')).toBeNull()
})
