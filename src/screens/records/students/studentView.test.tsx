/*
 * Drives the student page through its menus as a user would and checks what leaves it: written
 * files, the QR code's text, the route and the request sent. Each test opens StudentView afresh,
 * and its presses run in order, so later steps depend on the dialogs and choices left by earlier
 * ones.
 */
import { open, pass, press, route, screen, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { codeParts } from '@/components/attendance/codeParts'
import { QrCode } from '@/components/base/QrCode'
import * as files from '@/platform/files'
import { WebPage } from '@/platform/webPage'

jest.mock('@/platform/webPage', () => ({ WebPage: () => null }))

const write = jest.spyOn(files, 'writeToPublicFolder')
beforeEach(() => write.mockReset().mockImplementation(async name => `/Download/${name}`))

test('the shown facts, the code and the card leave the page as files and pictures', async () => {
  const [student] = service.school.students
  student.image = ''
  await open('StudentView')
  await press('More options', 'Export')
  await pass()
  expect(write.mock.calls[0][0]).toContain(student.name)
  // [^]* also runs over line breaks, where a dot would stop. The name must be the first line, and
  // Admission must follow a blank line.
  expect(write.mock.calls[0][1]).toMatch(new RegExp(`^${student.name}\n[^]*\n\nAdmission\n[^]*House: Tagore`))

  await press('OK', 'More options', 'Generate QR')
  expect(codeParts(screen.UNSAFE_getByType(QrCode).props.text)).toEqual(['student', `${student.id}`])

  await press('Close', 'More options', 'Download Card')
  const page = screen.UNSAFE_getByType(WebPage).props
  // The page hands the picture over as a data URL. The write below must receive the decoded bytes
  // of "card", not the base64 text.
  act(() => page.onMessage(`data:image/jpeg;base64,${btoa('card')}`))
  await press('Save')
  expect(write).toHaveBeenLastCalledWith(
    expect.stringMatching(new RegExp(`${student.name}.*\\.jpg$`)),
    new TextEncoder().encode('card'),
  )
})

test('a card whose photo doesn’t come is drawn without it', async () => {
  // This promise never settles, so the card can only appear because the waiting ends.
  jest.spyOn(files, 'compressImage').mockReturnValue(new Promise(() => {}))
  await open('StudentView')
  await press('More options', 'Download Card')
  expect(screen.UNSAFE_queryByType(WebPage)).toBeNull()
  await pass(6000)
  expect(screen.UNSAFE_getByType(WebPage)).toBeTruthy()
})

test('a student moves to another division, and the details show it', async () => {
  await open('StudentView')
  await press('More options', 'Change Division', 'Nursery', 'LKG', 'Next')
  // Without a section, Next stops at this message. OK has to close it before B can be chosen.
  expect(screen.getByText('Please select class and section')).toBeOnTheScreen()
  await press('OK', 'Select Section', 'B', 'Next', 'Update')
  expect(route().name).toBe('StudentView')
  expect(screen.getByText(/^LKG \| B/)).toBeOnTheScreen()
})

test('who may add fees gives the student some of the chosen year', async () => {
  const { years } = service.school
  await open('StudentView')
  // The name of years[1] is pressed first and that of years[0] after it, so the route must carry
  // the id of years[0].
  await press(years[1].name, years[0].name, 'Allocate Additional Fees')
  await press('Select Configuration Type', 'Regular')
  expect(route()).toMatchObject({ name: 'FeeConfiguration', params: { selectedAcademicID: years[0].id } })
  await press('Save')
  expect(service.sent('studentAssignFeeMulipleAdditionalFee')).toMatchObject([
    { student_id: '1001', class_config_type_id: '1' },
  ])
})
