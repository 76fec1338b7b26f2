/*
 * Runs the meeting screens in the app against a test service whose answers can be set, refused and
 * read back. Most tests open a route by name, press what a user would press, and then check the
 * request that went out or the text on the screen. What the service is to answer or refuse is set
 * before the route opens, because the screens load on opening. The test of `asHttps` alone needs
 * no screen.
 */
import { longPress, open, press, route, screen, service, type } from '@test/app'
import { asHttps } from './meeting'

/**
 * With these rights the list itself opens, while viewing a meeting and adding one are refused.
 */
const mayOnlyList = { as: 'teacher', user: { crud_rights: { 30: { 103: ['0'] } } } }

// The first link holds "http" only in its path and has no "://", so it gets the scheme in front.
// The second shows that the match ignores case and that the path keeps its capital "A". A link
// with a scheme of its own stays as it is.
test.each([
  ['meet.example.com/http', 'https://meet.example.com/http'],
  ['HTTP://meet.example.com/A', 'https://meet.example.com/A'],
  ['zoommtg://zoom.example/join', 'zoommtg://zoom.example/join'],
])('the link %s is sent as %s', (typed, sent) => expect(asHttps(typed)).toBe(sent))

test('pages that hold only the other tab’s meetings don’t hide the rest', async () => {
  // Twenty finished meetings stand before the only live one, so the open tab has to look past rows
  // that it doesn't show.
  const over = Array.from({ length: 20 }, (_, id) => ({ id, name: 'Over', status: 'Expired' }))
  service.answer('getVirtualMeetListAdmin', ({ page }) =>
    page([...over, { id: 99, name: 'Live', status: 'Published', meeting_url: 'meet.example.com/a' }]),
  )
  // The spy answers in place of the platform, so no link is really opened.
  const opened = jest.spyOn(require('@/platform/app'), 'openUrl').mockResolvedValue(undefined)
  await open('VirtualClass')
  await press('Join Now')
  expect(opened).toHaveBeenCalledWith('meet.example.com/a')
  expect(screen.queryByText('Over')).toBeNull()
})

test('a finished meeting is logged even where it may not be viewed', async () => {
  await open('VirtualClass', mayOnlyList)
  await press(/^Archi/, 'Reading hour')
  expect(service.sent('studentUpdateLog')).toMatchObject([{ module_name: 'meeting' }])
  expect(screen.getByText("Sorry! You don't have the permission to view.")).toBeOnTheScreen()
  expect(route().name).toBe('VirtualClass')
})

test('a finished meeting tells in words who attended', async () => {
  // A blank `view_status` is expected to read as "Attended", just like any student not marked
  // otherwise.
  const students = [
    { name: 'Asha', view_status: 'Not Attended' },
    { name: 'Bala', view_status: '' },
  ]
  const classData = [{ class_name: 'III', section: [{ section_name: 'A', students }] }]
  service.answer('viewVirtualMeetAdmin', { meeting_name: 'Fractions', classData })
  await open('VirtualMeet')
  await press('III', 'A')
  const texts = screen.getAllByText(/Asha|Bala|Attended/).map(({ props }) => props.children)
  expect(texts).toEqual(['Asha', 'Not Attended', 'Bala', 'Attended'])
})

test('an untouched meeting goes back as it was stored, with minutes that the list lacks', async () => {
  const { start, audience } = service.school.meetings[0]
  await open('VirtualClass')
  await longPress('Mathematics: frac...')
  await press('More options', 'Edit')
  // The stored hours become the number 2 and are padded to "02" for the field only, which is why
  // the request below still carries "2". The 45 minutes aren't among 10 to 50 in tens, so they
  // join the options.
  expect(screen.getByText('02:00')).toBeOnTheScreen()
  expect(screen.getByText('00:45')).toBeOnTheScreen()
  await press('Update Meeting')
  expect(service.sent('updateVirtualMeetAdmin')).toEqual([
    {
      meeting_type: '1',
      class_id: JSON.stringify(audience.classIds),
      section_id: JSON.stringify(audience.sectionIds),
      hours: '2',
      minutes: '45',
      meeting_name: 'Mathematics: fractions',
      meeting_url: 'https://meet.example.com/alpha',
      schedule_date: `${start}`,
      schedule_type: '1',
      id: '901',
    },
  ])
})

test('a scheduled meeting needs its date, an instant one doesn’t', async () => {
  // The row has no link, so the first check refuses it. Its date "0" counts as none, so the second
  // check refuses it once the link is typed, until "Instant" makes the date needless.
  await open('AddVirtualClass', { params: { id: 903, data: { id: 903, schedule_date: '0' } } })
  await press('Update Meeting')
  expect(screen.getByText('Please Fill All Details')).toBeOnTheScreen()
  await press('OK')
  await type('Meeting Url', 'meet.example.com/b')
  await press('Update Meeting')
  expect(screen.getByText('Please enter schedule date !')).toBeOnTheScreen()
  await press('OK', 'Instant', 'Update Meeting')
  expect(service.sent('updateVirtualMeetAdmin')).toMatchObject([
    { schedule_type: '0', schedule_date: '', meeting_url: 'https://meet.example.com/b' },
  ])
})

test('sections that fail to come are asked for again, and the stored ones are still chosen', async () => {
  service.refuse('getsectionDropdown', 'Sections are closed')
  await open('AddVirtualClass')
  // The service has to answer again before the message is pressed, or the second request would be
  // refused too.
  service.mend()
  await press(/^Sections are closed/)
  expect(screen.queryByText(/^Sections are closed/)).toBeNull()
  const { sectionIds } = service.school.meetings[0].audience
  expect(screen.getByLabelText(`Section ${sectionIds.length} selected`)).toBeOnTheScreen()
})

test('a new meeting needs the right to add', async () => {
  // Without parameters there is no row to edit, and the form offers "Create Meeting".
  await open('AddVirtualClass', { ...mayOnlyList, params: undefined })
  await press('Create Meeting')
  expect(screen.getByText("Sorry! You don't have the permission to add.")).toBeOnTheScreen()
})
