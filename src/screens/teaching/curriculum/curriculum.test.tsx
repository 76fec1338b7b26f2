/*
 * Runs the curriculum screens through the app's test helpers: each test opens a screen in a given
 * role, presses its texts and labels in order, and then checks what is on the screen, which route
 * is open or which requests the service was sent. Answers, refusals and hanging requests are set
 * up on `service`, before the press that needs them. Ids are sent as text even where a fixture has
 * numbers.
 */
import { goBack, open, pass, press, route, screen, service } from '@test/app'
import { act, fireEvent } from '@testing-library/react-native'

// Each key follows 300 ms after the last, less than the 500 ms that `useSearchText` waits, so 'p'
// and 'ph' never become a search. The requests carry 102 although the route names 103: a teacher
// gets her own sessions, and only the administrator those of a chosen teacher.
test('a burst of typing asks once', async () => {
  await open('CurriculumList', { as: 'teacher', params: { staffId: 103 } })
  for (const text of ['p', 'ph', 'pho']) {
    fireEvent.changeText(screen.getByPlaceholderText(/^Search/), text)
    await pass(300)
  }
  await pass()
  expect(service.sent('getSchoolCurriculumList')).toMatchObject([
    { staff_id: '102', search: '' },
    { staff_id: '102', search: 'pho', page: '0' },
  ])
})

// Only the last of the twelve teachers, number 11, has class III; the other eleven are in LKG, so
// any of them left in the list would fail the comparison.
test('the office finds a teacher by her class, also on a later page', async () => {
  const row = (at: number, class_name: string) => ({ staff_id: at, staff_name: `Teacher ${at}`, class_name })
  const teachers = Array.from({ length: 12 }, (_, at) => row(at, at === 11 ? 'III' : 'LKG'))
  service.answer('curriculumAssignedTeacherTableData', ({ page }) => page(teachers))
  await open('CurriculumTeacherList')
  await press('Filter', 'Select Class', 'III', 'Apply Filters')
  expect(screen.getAllByText(/^Teacher \d/).map(({ props }) => props.children)).toEqual(['Teacher 11'])
})

test('the office runs the sessions of the teacher whom it has chosen', async () => {
  await open('CurriculumTeacherList')
  await press('Anita Desai', 'Numbers and shapes', 'Counting', '01: First steps')
  expect(screen.getAllByText('Completed')).toHaveLength(2)

  service.refuse('curriculumTeacherSessionStart', 'Not in the holidays')
  await press('Start Topic', 'Cancel', 'Start Topic', 'OK')
  expect(screen.getByText('Not in the holidays')).toBeOnTheScreen()
  service.mend()
  await press('OK', 'Start Topic', 'OK')
  expect(screen.getAllByText('Preview')).toHaveLength(2)
  // Unfolding the chapter 'Counting' again draws its subtopics anew, so the third "Completed" must
  // come from state kept outside their boxes. It would also be missing if the tap on "Completed"
  // had folded the topic.
  await press('End Topic', 'OK', 'Completed', 'Counting', 'Counting')
  expect(screen.getAllByText('Completed')).toHaveLength(3)
  // "Start Topic" was pressed three times, but the cancelled one sent nothing. The refused start
  // and the one after `mend` make two.
  expect(service.sent('curriculumTeacherSessionStart')).toHaveLength(2)
  expect(service.sent('curriculumTeacherSessionEnd')).toEqual([
    { curriculum_id: '1', topic_id: '1011', sub_topic_id: '10113', staff_id: '103' },
  ])

  await goBack()
  expect(screen.getByText('17% complete')).toBeOnTheScreen()
})

test('a session whose start hangs keeps no other one waiting', async () => {
  // Without `in_progress` both subtopics count as waiting, so each offers "Start Topic".
  const sub_topics = [{ sub_topic_id: 1 }, { sub_topic_id: 2 }]
  const content_data = [{ name: 'Numbers', topics: [{ topic_id: 1, name: 'Counting', sub_topics }] }]
  service.answer('curriculumDetailViewInSchool', { content_data })
  service.answer('curriculumTeacherSessionStart', [])
  await open('CurriculumSection')
  await press('Numbers', '01: Counting')
  // Holds the first start open until `answer()` is called, while the second gets its reply at
  // once. Hence one "End Topic" before that call and two after it.
  const answer = service.hang('curriculumTeacherSessionStart')
  await press('Start Topic', 'OK', 'Start Topic', 'OK')
  expect(screen.getAllByText('End Topic')).toHaveLength(1)
  await answer()
  expect(screen.getAllByText('End Topic')).toHaveLength(2)
})

test('a chapter leads to its topics, and shows what was ended there', async () => {
  await open('CurriculumSection', { as: 'teacher' })
  await press('Fractions', '01: First steps')
  expect(screen.getByText('End Topic')).toBeOnTheScreen()
  await press('Search Topics')
  expect(route()).toMatchObject({ name: 'CurriculumTopics', params: { curriculumId: 1, chapterId: 102 } })
  await press('First steps', 'End')
  // The names only tell which screen each step back leaves, from the topmost down.
  for (const _screen of ['content', 'subtopics', 'topics']) await goBack()
  expect(route().name).toBe('CurriculumSection')
  expect(screen.queryByText('End Topic')).toBeNull()
})

test('an ended subtopic leads to an evaluation that knows its place', async () => {
  await open('CurriculumSubTopics', { as: 'teacher' })
  await press('End', 'View Progress', 'Save')
  // Nobody has been given a remark, so the list of students is empty; the ids of the place must
  // still have come along through the content screen.
  expect(service.sent('curriculumTeacherEvaluation')).toEqual([
    {
      curriculum_id: '1',
      chapter_id: '102',
      topic_id: '1021',
      sub_topic_id: '10212',
      skill_id: '2',
      student_data: '[]',
    },
  ])
})

test('a second tap on "Start" ends nothing while the content slides in over it', async () => {
  await open('CurriculumSubTopics', { as: 'teacher' })
  // Taken before the press, so that its handler can still be called once the content lies on top.
  const button = screen.getAllByLabelText('Start')[0]
  await press('Start')
  expect(route().name).toBe('CurriculumDescription')
  // A phone still takes the tap there.
  act(() => button.props.onClick({ nativeEvent: {} }))
  // Gives a request that would go out late the time to show up before the check.
  await pass()
  expect(service.sent('curriculumTeacherSessionEnd')).toEqual([])
})

test('content shows only what it has, and refuses a link to the player’s page', async () => {
  service.answer('showSchoolCurriculumSubtopicContent', [
    { file_type: 'pdf', description: '' },
    { file_id: 1, file_type: 'PDF' },
    { file_id: 2, file_type: 'vimeo', file_path: 'https://player.vimeo.com/video/123' },
  ])
  await open('CurriculumDescription')
  // The pattern matches whole texts and minds the case, so "PDF" would not count as "pdf".
  expect(screen.queryByText(/^(pdf|Description|View Progress)$/)).toBeNull()
  expect(screen.getByText('image/audio')).toBeOnTheScreen()
  // In this link `video/` follows the domain where `extractVimeoId` wants digits, so there is no
  // id to play and the screen stays where it is.
  await press('Video/vimeo')
  expect(screen.getByText('Invalid Vimeo URL')).toBeOnTheScreen()
  expect(route().name).toBe('CurriculumDescription')
})

describe('the evaluation', () => {
  // Ids come both as numbers and as text, and what is sent must keep each in its own form.
  const student_list = [
    { id: 1, name: 'Asha' },
    { id: '2', name: 'Bala' },
    { id: 3, name: 'Charu' },
  ]

  test('sends the ticked students in their order, with ids as the service wrote them', async () => {
    service.answer('curriculumStudentList', {
      student_list,
      remark_data: [
        { id: 11, name: 'Low' },
        { id: '12', name: 'High' },
      ],
    })
    await open('EvaluateList')
    // The tap on Asha takes her tick away again, which leaves two. "High" then changes Charu
    // alone: Bala is sent with the first remark, 11, and Charu with "12".
    await press('Select all', 'Evaluate Asha', 'High')
    expect(screen.getByText('2 Selected')).toBeOnTheScreen()
    await press('Save', 'Evaluate Asha', 'Select all')
    expect(screen.getByText('3 Selected')).toBeOnTheScreen()
    expect(service.sent('curriculumTeacherEvaluation')).toMatchObject([
      { student_data: '[{"student_id":"2","remark_id":11},{"student_id":3,"remark_id":"12"}]' },
    ])
  })

  test('sends nobody without a remark', async () => {
    // With no remarks to choose from, a ticked student has none, and saving must fail before
    // anything is sent.
    service.answer('curriculumStudentList', { student_list, remark_data: null })
    await open('EvaluateList')
    await press('Evaluate Asha', 'Save')
    expect(screen.getByText('Something Went Wrong!')).toBeOnTheScreen()
    expect(service.sent('curriculumTeacherEvaluation')).toEqual([])
  })
})
