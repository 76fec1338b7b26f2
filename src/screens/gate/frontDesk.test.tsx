import { goBack, longPress, open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { act } from '@testing-library/react-native'
import { DT } from '@/components/dates/DT'
import { DocumentPickerModal } from '@/components/files/DocumentPickerModal'

function pick(change: (shown: Date) => void) {
  const { date, _onChange, hideCal } = screen.UNSAFE_getByType(DT).props
  const picked = new Date(date)
  change(picked)
  act(() => {
    _onChange('', picked)
    hideCal()
  })
}

const visitors = () => service.school.lists['visitor-register'].rows

test('a day that spans two pages shows once, and a corrected out time stays on its day', async () => {
  const rows = visitors()
  rows[4].name = 'Yesterday’s guest'
  const left = Number(rows[4].out_time)
  await open('VisitorRegistor')
  await scrollToEnd()
  await scrollToEnd()
  expect(screen.getAllByRole('header', { name: /day$|\d{4}/ })).toHaveLength(8)

  await press('Yesterday’s guest', 'Check out :', /^save$/i)
  expect(screen.getByText('Please select time to update')).toBeOnTheScreen()
  await press('OK', /^Start Date/)
  pick(date => date.setMinutes(date.getMinutes() + 5))
  await press(/^save$/i)
  expect(service.sent('visitorRegisterUpdateOutTimeAdmin')).toEqual([{ id: '5', out_time: `${left + 300}` }])
  expect(screen.getByText('Updated Successfully!')).toBeOnTheScreen()
})

test('a visit whose time of arrival is kept as 0 can’t be saved without one', async () => {
  Object.assign(visitors()[1], { in_time: 0 })
  await open('AddVisitor')
  await press(/^save$/i)
  expect(screen.getByText('Please fill required fields!')).toBeOnTheScreen()
})

test('a phone of "null" is an empty field, and the out time outlives an edit', async () => {
  Object.assign(visitors()[1], { phone: 'null' })
  const { in_time, out_time } = visitors()[1]
  await open('AddVisitor')
  await press(/^save$/i)
  expect(screen.getByText('Please fill required fields!')).toBeOnTheScreen()
  await type('Enter Mobile Number', ' ')
  await press('OK', /^save$/i)
  expect(service.sent('visitorRegisterUpdateAdmin')).toMatchObject([
    { id: '2', phone: ' ', in_time: `${in_time}`, out_time: `${out_time}` },
  ])
})

test('a request is rejected only with a reason, and the photo’s preview leads back to the same pass', async () => {
  await open('GatePassSchool')
  await press('Pending', 'GP-1801', 'Photo')
  expect(route().name).toBe('PreviewImageGatePassSchool')
  await goBack()
  await press('Reject', 'Reject')
  expect(screen.getByText('Please write the reason for rejection')).toBeOnTheScreen()
  await type('Reason For rejection', 'A test that day')
  await press('OK', 'Reject')
  expect(service.sent('gatePassIssuedGatePassApprove')).toEqual([
    { id: '1801', status: '3', rejected_reason: 'A test that day' },
  ])
  expect(screen.queryByText('GP-1801')).toBeNull()
})

test('a pass that fails to load shows nothing of the one before', async () => {
  await open('GatePassSchool')
  await press('Pending', 'GP-1801', 'Close')
  service.fail('gatePassIssuedGatePassShow')
  await press('GP-1811')
  expect(screen.queryByText('Accept')).toBeNull()
  expect(screen.getByText('Retry')).toBeOnTheScreen()
})

test('a range of one day finds that day’s passes, and a marked one is deleted without a question', async () => {
  await open('GatePassSchool')
  await press('Filter', 'Select Start Date')
  pick(() => {})
  await press('Select End Date')
  pick(() => {})
  await press('Search')
  expect(screen.getAllByText(/^GP-/)).toHaveLength(3)
  await longPress('GP-1812')
  await press('More options', 'Delete')
  expect(screen.getAllByText(/^GP-/).map(text => text.props.children)).toEqual(['GP-1802', 'GP-1822'])
})

describe('a new pass', () => {
  async function chooseAarav() {
    await open('GenerateGatePassSchool')
    await press('Select Class', 'III', 'Select Section', 'A', 'Select Student Name', 'Aarav Sharma')
    await type('Purpose', 'Dentist')
  }

  test('takes the father’s stored photo, wants one of the mother, and stays after a refusal', async () => {
    Object.assign(service.school.accounts[0].child ?? {}, { phone: '+91 98220 11223' })
    await chooseAarav()
    await press('Select accompanied by', 'Mother', 'Generate Gate Pass')
    expect(screen.getByText('Select Picture')).toBeOnTheScreen()
    await press('OK', 'Add Photo')
    const { onPicked, onClose } = screen.UNSAFE_getByType(DocumentPickerModal).props
    act(() => {
      onPicked({ uri: 'file:///her.jpg', type: 'image/jpeg', name: 'her.jpg' })
      onClose()
    })
    service.refuse('gatePassIssuedGatePassAdd', 'The gate is closed')
    await press('Generate Gate Pass', 'Ok', 'Accompanied By Mother', 'Father')
    service.mend()
    await press('Generate Gate Pass')
    expect(service.sent('gatePassIssuedGatePassAdd')).toMatchObject([
      { accompanied_id: '2', accompanied_photo: { name: 'her.jpg' }, phone: '9822011223' },
      { accompanied_id: '1', accompanied_photo: '', accompanied_name: '', purpose: 'Dentist' },
    ])
    expect(screen.getByText('Successfully Generated')).toBeOnTheScreen()
  })

  test('shows nothing of the student before when the next one’s family fails to load', async () => {
    await chooseAarav()
    await type('Mobile Number', '98x')
    expect(screen.getByText('Only numeric characters are allowed.')).toBeOnTheScreen()
    expect(screen.getByDisplayValue('9822011223')).toBeOnTheScreen()

    service.fail('gatePassIssuedGatePassGetStudentList')
    const next = service.school.students.filter(({ section }) => section.id === 61)[1]
    await press('Aarav Sharma', next.name, 'Select accompanied by', 'Father')
    expect(screen.queryAllByText(/Rohit Sharma|Only numeric/)).toEqual([])
    expect(screen.queryByDisplayValue('9822011223')).toBeNull()
  })
})
