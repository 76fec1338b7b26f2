/*
 * Runs the diary's entry forms as screens in the app, against a stubbed service. Some tests stop
 * at the choice of recipients and compare the data handed over; others go on through "POST" and
 * compare what the service received or now holds.
 */
import { goBack, open, press, route, screen, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { pdfOf, pickFiles } from '@test/picking'
import type { diaryKinds } from '@/components/diary/kinds'

// Jest lifts this call above the imports, so the factory has to require the module itself. The
// form's picker and the imported pick then come from the same module.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

const handed = () => (route().params as { data: object }).data
/**
 * The last Text inside a checked box is taken as its label.
 */
const ticked = () =>
  screen
    .queryAllByRole('checkbox', { checked: true })
    .map(box => box.findAllByType('Text' as never).at(-1)?.props.children)
const noTime = { hour: '', minutes: '', time_zone: '' }
const editing = (kind: (typeof diaryKinds)[number]['name'], stored: object) => {
  service.answer('editDiaryAdmin', [{ message: 'Stored', ...stored }])
  return open(kind, { params: { SelectedID: 7 } })
}

// Each row gives the kind, the refusal of an empty form, the presses and the fields expected. In
// the Food row "0%" replaces "25%" and still counts as "0", while a second press on "Lunch" leaves
// it chosen.
test.each([
  [
    'Activity',
    'Plese fill all fields',
    ['I am singing'],
    { ...noTime, name: '', activity_option: 'I am singing' },
  ],
  [
    'Food',
    'Plese fill all fields',
    ['25%', '0%', 'Lunch', 'Lunch'],
    { ...noTime, food_percentage: '0', activity_option: 'Lunch' },
  ],
  ['Mood', 'Plese fill all fields', ['Silly'], { ...noTime, activity_option: 'Silly' }],
  ['Note', 'Plese fill all fields', [], {}],
  ['Medication', 'Plese fill all fields', [], noTime],
  ['Diaper', 'Please fill all the details', ['Wet'], { ...noTime, activity_option: 'Wet' }],
] as const)(
  'a new %s needs its one field, and hands on exactly its own',
  async (kind, refusal, choices, fields) => {
    await open('ActivityOption')
    await press(kind, 'Next')
    expect(screen.getByText(refusal)).toBeOnTheScreen()
    await press('OK', ...choices)
    await type(/^Enter (message|note)$/i, ' ')
    await press('Next')
    // toStrictEqual also fails on a key that holds undefined, so a field the kind lacks has to be
    // absent.
    expect(handed()).toStrictEqual({ activity_type: kind, message: ' ', ID: '', ...fields })
    expect(service.sent('editDiaryAdmin')).toEqual([])
  },
)

test('a nap takes its two times as they are picked, and the form is as it was on return', async () => {
  await open('Naps', { params: {} })
  // Months count from 0, so 4 is May. 21:05 has to arrive as 9, "05" and "PM", and 0:30 as 12,
  // "30" and "AM".
  await pick(/^Select Sleep Time /, new Date(2026, 4, 14, 21, 5))
  await pick(/^Select Wake Up Time /, new Date(2026, 4, 14, 0, 30))
  await type('Enter Message', 'Slept well')
  await press('Next')
  expect(handed()).toMatchObject({
    ...{ sleep_hour: 9, sleep_minutes: '05', sleep_time_zone: 'PM' },
    ...{ wakeup_hour: 12, wakeup_minutes: '30', wakeup_time_zone: 'AM' },
    activity_option: null,
  })
  await goBack()
  expect(screen.getByText('9:05 PM')).toBeOnTheScreen()
})

test('the chooser needs the right to add', async () => {
  await open('ActivityOption', { as: 'teacher', user: { crud_rights: { 18: { 68: ['0', '4'] } } } })
  await press('Note')
  expect(screen.getByText("Sorry! You don't have the permission to add.")).toBeOnTheScreen()
  expect(route().name).toBe('ActivityOption')
})

// The last column is the text expected in the field for a word of one's own. "Snack" ticks no meal
// because the label is "Snacks", yet the number 50 ticks "50%".
test.each([
  ['Mood', 'happy', ['Happy'], undefined],
  ['Mood', 'Calm', ['Others'], 'Calm'],
  ['Mood', null, [], undefined],
  ['Activity', 'i am dancing', ['Others'], 'i am dancing'],
  ['Activity', 'Others', ['Others'], undefined],
  ['Food', 'Snack', ['50%'], undefined],
] as const)('a stored %s of "%s" ticks %j', async (kind, activity_option, boxes, own) => {
  await editing(kind, { activity_option, food_percentage: 50 })
  expect(ticked()).toEqual(boxes)
  expect(screen.queryByPlaceholderText('Enter Activity')?.props.value).toBe(own)
})

test('"Others" shows the word that goes out, and unticking withdraws it', async () => {
  await open('Mood', { params: undefined })
  await press('Happy', 'Others')
  expect(screen.getByDisplayValue('Happy')).toBeOnTheScreen()
  // The first press on "Silly" chooses it and the second unticks it, which leaves the required
  // option empty.
  await press('Silly', 'Silly', 'Next')
  expect(screen.getByText('Plese fill all fields')).toBeOnTheScreen()
})

test('an edit offers "Next" only once its entry is there', async () => {
  service.answer('editDiaryAdmin', [])
  await open('Note')
  expect(screen.queryByText('Next')).toBeNull()
  // With activity_option empty, keptOption falls back on subject_name, hence "Art" below.
  service.answer('editDiaryAdmin', [{ message: 'Hats', activity_option: '', subject_name: 'Art' }])
  await press('Retry', 'Next')
  expect(handed()).toEqual({ activity_type: 'Note', message: 'Hats', activity_option: 'Art', ID: 926 })
})

test.each([
  ['Activity', 933],
  ['Food', 923],
  ['Mood', 929],
  ['Note', 926],
  ['Attachment', 925],
  ['Medication', 927],
  ['Naps', 935],
  ['Diaper', 937],
] as const)('a corrected %s loses nothing else', async (kind, SelectedID) => {
  const entry = service.school.diary.find(({ id }) => id === SelectedID)
  if (entry?.kind !== kind) throw new Error(`The sample's entry ${SelectedID} is no ${kind}.`)
  // A length that the form doesn't offer, and a time that it can't read.
  if (kind === 'Naps') Object.assign(entry, { option: 'Catnap', sleepTime: '01:40 PM', wakeupTime: 'at two' })
  // Copies, because a change made to the sample's entries in place would otherwise show on both
  // sides of the comparison.
  const before = service.school.diary.map(each => ({ ...each }))
  await open(kind, { params: { SelectedID } })
  await type(/^Enter (message|note)$/i, 'Corrected')
  await press('Next', 'POST')
  expect(service.school.diary).toEqual(
    before.map(each => (each.id === SelectedID ? { ...each, message: 'Corrected' } : each)),
  )
})

test('a document is replaced by one of 15 MB at most, which goes out as a file', async () => {
  await open('Attachment')
  expect(screen.queryByText('Upload Document')).toBeNull()
  await press(/^Remove/, 'Next')
  expect(screen.getByText('Plese select Attachment')).toBeOnTheScreen()
  // 15 MB is 15 × 1024 × 1024 = 15728640 bytes. This file is one byte over and refused; the next
  // is exactly at the limit and passes.
  await pickFiles(['OK', 'Upload Document', 'Choose file'], pdfOf('large.pdf', 15728641))
  expect(screen.getByText(/^File size exceeds 15MB limit. Please select a smaller file/)).toBeOnTheScreen()
  await pickFiles(['OK', 'Upload Document', 'Choose file'], pdfOf('plan.pdf', 15728640))
  await press('Next', 'POST')
  expect(service.sent('updateDiaryAdmin')).toMatchObject([{ id: '925', File: { name: 'plan.pdf' } }])
})

// A name without an ending is opened as a picture, and the .docx leaves the form on show.
test.each([
  ['plan.pdf', 'PDFViewer'],
  ['photo', 'PreviewImage'],
  ['letter.docx', 'Attachment'],
])('the stored file "%s" leads to %s', async (name, shown) => {
  await editing('Attachment', { document_name: `https://files.example.org/${name}` })
  await press(/^Document/)
  expect(route().name).toBe(shown)
})
