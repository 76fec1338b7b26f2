/*
 * Runs the diary's recipient screens through the app, with a fake service that gives the replies
 * and records what was sent. Most tests open PostActivity, press names and boxes in the order of
 * the list given to `press`, then compare the boxes on screen or the posted fields. The later ones
 * open ViewDiary, where the same trees only show who has read an entry. Replies set in
 * `beforeEach` hold unless a test answers or refuses the same call before it opens the screen.
 */
import { open, press, route, screen, service } from '@test/app'
import { fireEvent } from '@testing-library/react-native'
import { Colors } from '@/shared/colors'

/**
 * The two ids differ by 100, so a posted list shows which field it was taken from: `[3,2]` comes
 * from `id`, `[104]` from `student_id`.
 */
const student = (id: number, name: string) => ({ id, student_id: id + 100, student_name: name })
const box = (name: string) => screen.getByRole('checkbox', { name })
const everybody = 'Select All Classes/Sections and Students'

beforeEach(() => {
  // The order and the names matter: numeric names must move to the front, and class 10 has null
  // for its students.
  service.answer('getDiaryStudentListAdmin', [
    { class_name: 'KG', section_name: 'A', students: [student(1, 'Asha'), student(2, 'Bala')] },
    { class_name: '10', section_name: 'B', students: null },
    { class_name: '2', section_name: 'C', students: [student(3, 'Chitra')] },
  ])
  service.answer('diaryDaycareStudentListAdmin', [
    { daycare_category_name: 'Toddlers', students: [student(4, 'Dev')] },
    { daycare_category_name: 'Evening', students: [student(5, 'Esha')] },
  ])
})

test('every box tells whether all below it are chosen, also after a look at the other tab', async () => {
  await open('PostActivity')
  // Object keys that are whole numbers come first and rising, hence 2 and 10 before KG.
  expect(screen.getAllByText(/^(KG|10|2)$/).map(({ props }) => props.children)).toEqual(['2', '10', 'KG'])
  await press(everybody)
  expect(screen.queryByText('Asha')).toBeNull()
  await press('KG', 'Section: A', 'Daycare', 'School')
  expect(box(everybody)).toBeChecked()
  await press('Asha')
  expect(box(everybody)).not.toBeChecked()
  expect(box('Select All Students')).not.toBeChecked()
  await press('POST')
  // Choosing everybody adds the ids in the order of the classes, 3, 1, 2; taking Asha out leaves 3
  // and 2.
  expect(service.sent('addDiaryAdmin')).toEqual([
    {
      activity_type: 'Note',
      message: 'Please send a sun hat tomorrow.',
      activity_for: '1',
      student_id: '[3,2]',
    },
  ])
  expect(screen.getByText('The diary entry has been posted.')).toBeOnTheScreen()
  expect(route().name).toBe('main')
})

test('only the tab on show is posted, never to nobody, and a refusal keeps the choice', async () => {
  await open('PostActivity')
  await press(everybody, 'Daycare', 'POST')
  expect(screen.getByText('Please select atleast one student!')).toBeOnTheScreen()
  // Opening Evening closes Toddlers, so Dev is no longer drawn but stays chosen.
  await press('OK', 'Toddlers', 'Selct All Students', 'Evening')
  expect(screen.queryByText('Dev')).toBeNull()
  service.refuse('addDiaryAdmin', 'The diary is closed')
  await press('POST')
  expect(screen.getByText('The diary is closed')).toBeOnTheScreen()
  service.mend()
  const answer = service.hang('addDiaryAdmin')
  // The second POST comes while the first still waits for its answer and must send nothing. With
  // the refused one that makes two calls.
  await press('OK', 'POST', 'POST')
  await answer()
  const posted = { activity_for: '2', student_id: '[104]' }
  expect(service.sent('addDiaryAdmin')).toMatchObject([posted, posted])
})

test('a large group is drawn as it is scrolled, and is chosen whole', async () => {
  // The ids run from 0 to 44, so this also covers an id of 0, which must count as an id.
  const students = Array.from({ length: 45 }, (_, at) => student(at, `Child ${at + 1}`))
  service.answer('diaryDaycareStudentListAdmin', [{ daycare_category_name: 'Toddlers', students }])
  await open('PostActivity')
  await press('Daycare', 'Toddlers', 'Selct All Students')
  expect(screen.queryByText('Child 45')).toBeNull()
  // Each scroll leaves 400 to the end and adds 20 students: 20, 40, then 60, which takes in the
  // 45th.
  for (const height of [1200, 2400])
    fireEvent.scroll(screen.getByText('Child 1'), {
      nativeEvent: { contentOffset: { y: height - 400 }, contentSize: { height } },
    })
  expect(box('Child 45')).toBeChecked()
})

// Each tab depends on its own list: POST is absent on the failed one and present on the other.
test('a daycare can post while the school’s list fails', async () => {
  service.refuse('getDiaryStudentListAdmin', 'No classes yet')
  await open('PostActivity')
  expect(screen.getByText('No classes yet')).toBeOnTheScreen()
  expect(screen.queryByText('POST')).toBeNull()
  await press('Daycare')
  expect(screen.getByText('POST')).toBeOnTheScreen()
})

const readers = [{ name: 'Asha', student_id: 101, view_status: 'Opened' }]

// `Opened` is neither `Seen` nor `Unseen`, so it separates the two rules: classes count all but
// `Unseen` as seen, daycare only `Seen`. The kind of entry comes once as text and once as a
// number.
test.each([
  [
    '1',
    { classData2: [{ class_name: 'KG', section: 'Blue', data: readers }] },
    ['KG', 'Blue'],
    Colors.seenColor,
  ],
  [2, { daycareData: [{ category_name: 'Toddlers', students: readers }] }, ['Toddlers'], Colors.unseenColor],
])(
  'an entry for %s lists its readers, with nothing to choose',
  async (activity_for, lists, way, backgroundColor) => {
    const diary = { activity_name: 'Naps', activity_for, activity_option: '2 hours', food_percentage: 0 }
    service.answer('viewDiaryAdmin', { diary, ...lists })
    await open('ViewDiary')
    await press(...way)
    expect(screen.getByText('Opened').parent?.parent?.parent).toHaveStyle({ backgroundColor })
    expect(screen.getByText('Sleep duration :')).toBeOnTheScreen()
    expect(screen.queryByText(/^Food percentage|^Select All/)).toBeNull()
  },
)

test('a reply without its entry is a failed load', async () => {
  service.answer('viewDiaryAdmin', { classData2: [] })
  await open('ViewDiary')
  expect(screen.getByText('Retry')).toBeOnTheScreen()
})
