import { goBack, longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { act } from '@testing-library/react-native'
import { guard, isCapturing } from '@/platform/captureGuard'
import type { StreamProps } from '@/platform/stream'

const mockStream = {
  props: {} as StreamProps,
  handle: {
    play: jest.fn(async () => {}),
    pause: jest.fn(async () => {}),
    stop: jest.fn(async () => {}),
    seek: jest.fn(),
  },
}
jest.mock('@/platform/stream', () => ({
  Stream(props: StreamProps) {
    mockStream.props = props
    require('react').useImperativeHandle(props.ref, () => mockStream.handle)
    return null
  },
}))
jest.mock('@/platform/captureGuard', () => ({
  guard: jest.fn(async () => {}),
  isCapturing: jest.fn(async () => false),
}))

const connecting = 'Please wait, camera is connecting...'

describe('cameras', () => {
  beforeEach(() => {
    jest.clearAllMocks()
    jest.setSystemTime(new Date().setHours(12))
  })

  test('the daycare’s camera opens under the guard, and its stream is nudged when it stalls', async () => {
    await open('ListCCTV')
    await press('Daycare room', 'Play')
    expect(service.sent('cctvDaycareDetailParent')).toEqual([{ id: '7' }])
    expect(guard).toHaveBeenLastCalledWith(true)
    expect(screen.queryByText(connecting)).toBeNull()
    await pass()
    expect(screen.getByText(connecting)).toBeOnTheScreen()

    const { handle } = mockStream
    act(() => mockStream.props.onPlaying())
    expect(screen.queryByText(connecting)).toBeNull()
    for (const _each of [1, 2, 3]) {
      act(() => mockStream.props.onBuffering())
      await pass(500)
    }
    act(() => mockStream.props.onEnd())
    expect(handle.pause).not.toHaveBeenCalled()
    await pass()
    expect([handle.pause, handle.play].map(step => step.mock.calls.length)).toEqual([1, 1])

    act(() => mockStream.props.onError())
    await press('Reload')
    expect(handle.stop).toHaveBeenCalled()
    expect(handle.seek).not.toHaveBeenCalled()
    await press('Back')
    expect(guard).toHaveBeenLastCalledWith(false)
  })

  test('a failed detail and a recording are told, and leaving ends the wait and the guard', async () => {
    service.refuse('getCCTVDetailParent', 'Your plan has ended.')
    await open('ListCCTV')
    await press('Play area', 'Play')
    expect(screen.getByText('Your plan has ended.')).toBeOnTheScreen()
    service.mend()
    jest.mocked(isCapturing).mockResolvedValueOnce(true)
    await press('OK', 'Play')
    expect(screen.getByText('Screen recording not allowed!')).toBeOnTheScreen()
    expect(guard).not.toHaveBeenCalled()
    await press('OK', 'Play')
    await goBack()
    expect(jest.mocked(guard).mock.calls).toEqual([[true], [false]])
    expect(screen.queryByText(connecting)).toBeNull()
  })

  test('a camera with two windows stands twice, and each row opens by itself', async () => {
    const at = (hour: number) => Math.floor(new Date().setHours(hour, 0) / 1000)
    service.answer(
      'getCctvTableDataParent',
      [9, 14].map(hour => ({
        id: 1,
        cctv_name: 'Garden',
        time_limit: JSON.stringify({ startTime: at(hour), end_time: at(hour + 1) }),
      })),
    )
    await open('ListCCTV')
    await press('2:00 PM | 3:00 PM')
    expect(screen.getAllByLabelText('Play')).toHaveLength(1)
  })

  test('the last active plan is the current one, and no active plan is sold again', async () => {
    service.answer(
      'getPackTableDataParent',
      [1, '1', '0', 2].map((status, at) => ({
        id: at + 1,
        name: `Plan ${at}`,
        rate: `${at}00`,
        days: 30,
        status,
      })),
    )
    await open('ListCCTV')
    await press('Packs')
    expect(screen.getByText('INR 100')).toBeOnTheScreen()
    expect(['Activated', 'Switch', 'Buy'].map(text => screen.getAllByText(text).length)).toEqual([3, 1, 1])
    expect(screen.queryByRole('button', { name: 'Activated' })).toBeNull()
  })
})

describe('gate passes', () => {
  test('another companion starts afresh with the family’s number, and a parent needs a purpose', async () => {
    await open('RequestGatePass')
    await press('Select accompined by', 'Other')
    await type('Name', 'Anjali')
    await type('Mobile Number', '98')
    await press('Generate Gate Pass')
    expect(screen.getByText('Select Required Fields')).toBeOnTheScreen()
    await press('OK', 'Accompanied By Other', 'Father', 'Generate Gate Pass')
    expect(screen.getByText('Please select Required Parameters')).toBeOnTheScreen()
    await type('Write Purpose here', 'Dentist')
    await press('OK', 'Generate Gate Pass')
    const phone = service.school.accounts[0].child?.phone
    expect(service.sent('gatePassParentSideAdd')).toMatchObject([
      { accompanied_id: '1', accompanied_name: '', accompanied_photo: '', purpose: 'Dentist', phone },
    ])
  })

  test.each([
    ['+91 98220 11223', '9822011223'],
    ['null', ''],
  ])('a family’s number that is stored as "%s" can be typed on', async (phone, digits) => {
    service.answer('gatePassIssuedGatePassGetStudentList', { phone })
    await open('RequestGatePass')
    const field = () => screen.getByLabelText('Mobile Number').props.value
    expect(field()).toBe(digits)
    await type('Mobile Number', `${digits}4`)
    expect(field()).toBe(`${digits}4`)
  })

  test.each([
    [0, 'Mother', 'Successfully Generated'],
    ['1', 'Mother', 'Please Select Photo'],
    ['1', 'Father', 'Successfully Generated'],
  ])('with the photo setting %p, a pass for the %s ends in "%s"', async (photo, who, said) => {
    service.answer('gatePassSettingsEdit', { photo })
    await open('RequestGatePass')
    await type('Write Purpose here', 'Dentist')
    await press('Select accompined by', who, 'Generate Gate Pass')
    expect(screen.getByText(said)).toBeOnTheScreen()
  })

  test('the issued passes page, a refused delete is told, and a pass comes back after its photo', async () => {
    await open('GatePassStudent')
    await scrollToEnd()
    await longPress('GP-1734')
    await press('More options', 'Delete')
    await pass()
    expect(screen.getByText('This pass has been answered already.')).toBeOnTheScreen()
    await press('OK', 'GP-1731', 'Photo')
    expect(route().name).toBe('PreviewImageGatePassSchool')
    await goBack()
    expect(service.sent('gatePassParentSideShow')).toEqual([{ id: '1731' }, { id: '1731' }])
    expect(screen.getByText('Download')).toBeOnTheScreen()
  })
})

test.each([
  [
    'a refusal',
    () => service.refuse('ExamManagementParentsSideHallTicketGenerate', 'Fees are open.'),
    'Failed',
    'Fees',
  ],
  [
    'a lost connection',
    () => service.fail('ExamManagementParentsSideHallTicketGenerate'),
    'Failed',
    'ExamParent',
  ],
  [
    'no file',
    () => service.answer('ExamManagementParentsSideHallTicketGenerate', null),
    'Success',
    'ExamParent',
  ],
])('a hall ticket of the second page meets %s', async (_case, prepare, title, next) => {
  prepare()
  await open('ExamParent')
  await scrollToEnd()
  await press('View Hall Ticket')
  expect(service.sent('ExamManagementParentsSideHallTicketGenerate')).toEqual([{ id: '4412' }])
  expect(screen.getByText(title)).toBeOnTheScreen()
  await press('OK')
  expect(route().name).toBe(next)
})
