import { goBack, open, press, route, screen, scrollToEnd, service } from '@test/app'
import * as app from '@/platform/app'
import { WebPage } from '@/platform/webPage'

test.each([
  ['has none', () => service.answer('getDigital', [])],
  ['can’t be asked', () => service.fail('getDigital')],
])('where the digital content %s, the subjects open and lead back to the menu', async (_case, arrange) => {
  arrange()
  await open('Main_ELearn')
  await scrollToEnd()
  expect(screen.getByText('Moral Science')).toBeOnTheScreen()
  await press(/^Back/)
  expect(route()).toMatchObject({ name: 'main', params: { route: 'Search' } })
})

test('a late reply without digital content takes nobody away from another screen', async () => {
  service.answer('getDigital', [])
  const answer = service.hang('getDigital')
  await open('Main_ELearn')
  await goBack()
  await answer()
  expect(route().name).toBe('main')
})

test('a chosen lesson is logged and plays; the documents stay those of the first', async () => {
  await open('E_learning')
  await press('Mathematics', 'Fractions', 'Fractions in a minute')
  expect(service.sent('studentUpdateLog')).toEqual([
    { id: '4', module_name: 'Elearning' },
    { id: '14003', module_name: 'video' },
  ])
  expect(screen.UNSAFE_getByType(WebPage).props.source.player).toContain('/embed/aqz-KE-bpKQ?')
  await press('Attachments')
  expect(screen.getByText(/File name : Worksheet/)).toBeOnTheScreen()
})

test('a link without a whole id plays nothing', async () => {
  service.answer('getElearningVideoListParent', [{ id: 1, name: 'Halves', video: 'https://youtu.be/short' }])
  await open('VideoLearning', { as: 'parent' })
  expect(screen.getByText("This video can't be played.")).toBeOnTheScreen()
  expect(screen.queryByLabelText('Attachments')).toBeNull()
})

test('a class can be joined while the archive fails, and before the log has answered', async () => {
  const openUrl = jest.spyOn(app, 'openUrl').mockResolvedValue()
  service.fail('getArchivedVirtualMeetListParent')
  service.hang('studentUpdateLog')
  await open('VirtualClassRoom')
  expect(screen.queryByText('Retry')).toBeNull()
  await press('Join Now')
  expect(openUrl).toHaveBeenCalledWith('https://meet.example.com/alpha')
  await press(/^Archi/)
  expect(screen.getByText('Retry')).toBeOnTheScreen()
})

test('a meeting’s status decides its tab, and one that both lists bring shows once', async () => {
  const both = { id: 1, name: 'Tables', status: 'Published' }
  service.answer('getVirtualMeetListParent', [
    both,
    { id: 2, name: 'Poems', status: 'Expired', attend_status: 'Not Attended' },
  ])
  service.answer('getArchivedVirtualMeetListParent', [both])
  await open('VirtualClassRoom')
  expect(screen.getAllByText('Tables')).toHaveLength(1)
  expect(screen.queryByText('Poems')).toBeNull()
  await press(/^Archi/)
  expect(screen.getByText('Poems')).toBeOnTheScreen()
  expect(screen.getByText(/Not\sAttended/)).toBeOnTheScreen()
})

test.each([
  ['45/50 30/40', '83%'],
  ['1/8', '13%'],
  ['AB/25 20/25', '40%'],
  ['0/0', '0%'],
])('the tests %s come to %s', async (marks, share) => {
  const rows = marks.split(' ').map(each => each.split('/'))
  service.answer(
    'studentTestsTableDataAdmin',
    rows.map(([marks_obtained, total_marks], id) => ({ id, marks_obtained, total_marks })),
  )
  await open('TestReport', { as: 'parent' })
  expect(screen.getByText(share)).toBeOnTheScreen()
  expect(screen.getByText(rows[0].join('/'))).toBeOnTheScreen()
})

test('a filter without a match can be taken back', async () => {
  await open('TestReport', { as: 'parent' })
  await press('Filter', 'Select Exam Type', 'Annual', 'Apply Filters')
  expect(screen.queryByText('Obtained')).toBeNull()
  await press('Filter', 'Reset', 'Apply Filters')
  expect(service.sent('studentTestsTableDataAdmin')).toEqual([
    { perPage: '10', page: '0' },
    { perPage: '10', page: '0', subject_id: '', exam_type: '3' },
    { perPage: '10', page: '0', subject_id: '', exam_type: '' },
  ])
  await press('Leaderboard')
  expect(screen.getByText('01')).toBeOnTheScreen()
})

test('all progress reports can be reached, and one without a file offers none', async () => {
  await open('ProgressReport', { as: 'parent' })
  await scrollToEnd()
  expect(screen.getAllByText('III | A')).toHaveLength(12)
  expect(screen.getAllByLabelText(/^Download /)).toHaveLength(11)
})

test('a ranking comes whole, whatever its reply says of further pages', async () => {
  service.answer('studentTestLeaderboardParent', [{ student_name: 'Ira', marks_obtained: 20 }], { page: 1 })
  await open('TestLeaderBoard', { as: 'parent' })
  expect(screen.getByText('Ira')).toBeOnTheScreen()
  await expect(scrollToEnd()).rejects.toThrow('No list on the screen has further pages.')
})
