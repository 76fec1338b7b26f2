/*
 * Drives the progress report screens by what a user reads and presses, with the service's answers
 * set by hand. Each test opens a screen, presses or types, and then checks the display and what
 * was sent to the service. The records below are shaped so that a mix-up of equal subject ids, or
 * a lost mark, changes the sent JSON.
 */
import { open, press, screen, service, type } from '@test/app'

/**
 * Music has no mark at all, which is a different case from null: its row must reach the service
 * without a mark field.
 */
const item_data = [
  { subject_id: 1, subject_name: 'English', mark: 18 },
  { subject_id: 2, subject_name: 'Hindi', mark: 12 },
  { subject_id: 3, subject_name: 'Music' },
]
/**
 * Hindi comes again in Term 2 with the same id 2. A mark typed for Term 1 must leave that second
 * one at 12, so fields can't be told apart by subject id.
 */
const record = {
  student_data: { name: 'Aarav Sharma' },
  subject_data: [
    { tearm_name: 'Term 1', tearm_name_data: [{ item_name: 'Notebook', item_data }] },
    { tearm_name: 'Term 2', tearm_name_data: [{ item_name: 'Annual', item_data: item_data.slice(1, 2) }] },
  ],
  result_data: [{ report_key: 'Height', result_value: null }],
}

test('the whole report is sent: what was typed as text, all else as it came', async () => {
  service.answer('progressReportV3SujectDataAdmin', record)
  await open('SelectStudent')
  await press('Term 1', 'Notebook')
  await type('Hindi', '15')
  await press('Term 2', 'Additional Details')
  expect(screen.queryByText('Notebook')).toBeNull()
  await type('Height', '128 cm')
  // Going back to the first term proves that typed text outlives the fields that showed it.
  await press('Term 1')
  expect(screen.getByLabelText('Hindi')).toHaveDisplayValue('15')

  // The cancelled first round must send nothing, so exactly one request is left after OK.
  await press('Save', 'Cancel', 'Save', 'OK')
  const [sent, ...more] = service.sent('progressReportV3StudentReportDataUpdateAdmin')
  expect(more).toEqual([])
  // English stays the number 18 as it came, while the typed 15 is text. The detail Height goes in
  // the same list as the marks, last and with id 0.
  expect(JSON.parse(sent.report_data as string).student_data).toStrictEqual([
    {
      student_id: 1091,
      student_name: 'Aarav Sharma',
      subject_data: [
        { mark: 18, subject_item_id: 1, subject_item_name: 'English' },
        { mark: '15', subject_item_id: 2, subject_item_name: 'Hindi' },
        { subject_item_id: 3, subject_item_name: 'Music' },
        { mark: 12, subject_item_id: 2, subject_item_name: 'Hindi' },
        { mark: '128 cm', subject_item_id: 0, subject_item_name: 'Height' },
      ],
    },
  ])
})

// With either part null the record isn't whole, so Save must answer with a message and no request.
test.each(['student_data', 'subject_data'])('a report without its %s is never sent', async field => {
  service.answer('progressReportV3SujectDataAdmin', { ...record, [field]: null })
  await open('SelectStudent')
  await press('Save')
  expect(screen.getByText(/nothing can be saved/)).toBeOnTheScreen()
  expect(service.sent('progressReportV3StudentReportDataUpdateAdmin')).toEqual([])
})

// Moving between the two kinds, even with Preschool pressed twice, must ask for each list just
// once.
test('the school’s reports are kept while the preschool’s show', async () => {
  await open('ProgressReport')
  await press('Preschool', 'Preschool', 'School')
  expect(screen.getByText('III | A')).toBeOnTheScreen()
  expect(service.sent('progressReportV3TableDataAdmin')).toHaveLength(1)
  expect(service.sent('getProgressReportListAdmin')).toHaveLength(1)
})
