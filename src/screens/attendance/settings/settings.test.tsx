/*
 * Works the settings screens by their labels and checks the requests that reached the faked
 * service. The holiday tests cover what a new setting must hold and what a stored one must keep;
 * the rule tests cover a failed load, a cleared field and missing fields; the last one deletes
 * from the list. Failures are set before the step that meets them, and `mend` ends them so that
 * the step can be repeated.
 */
import { longPress, open, press, route, screen, service, type } from '@test/app'

test('a weekly holiday needs days, an audience and for students a class, and is sent in the week’s order', async () => {
  await open('AddHoliday')
  await press('Save')
  expect(screen.getByText('All fields are requied !')).toBeOnTheScreen()
  await press('OK', 'For', 'Select All', 'Save')
  expect(screen.getByText('Please select any class')).toBeOnTheScreen()
  await press('OK', 'Weekly Holiday', 'Saturday', 'Monday', 'Classes', 'UKG', 'Nursery', 'Save')
  // Saturday was pressed before Monday and UKG before Nursery, yet both lists follow the order on
  // offer. Each field is a JSON text and not an array.
  expect(service.sent('addAttendanceSettingsAdmin')).toEqual([
    { holiday_days: '["Monday","Saturday"]', holiday_for: '["Students","Staff"]', class_id: '[1,3]' },
  ])
  expect(route().name).toBe('main')
})

// Each case gives the stored days, audiences and classes, then the fields expected back. 'sunday'
// returns as 'Sunday', while 'STUDENTS' keeps its spelling. Students go before staff whatever the
// stored order, and '2' takes the number form of the class on offer, but '99' has no such class
// and stays text.
test.each([
  [['sunday'], ['STUDENTS'], ['2', '99'], { holiday_for: '["STUDENTS"]', class_id: '[2,"99"]' }],
  [['Sunday'], ['Staff', 'Student'], [1], { holiday_for: '["Student","Staff"]', class_id: '[1]' }],
  [['Sunday'], ['Staff'], [], { holiday_for: '["Staff"]', class_id: '[]' }],
])('a holiday stored as %j for %j in %j is saved untouched', async (days, audiences, classes, sent) => {
  // The record holds its lists as JSON texts, so the arrays are encoded before they are served.
  const [daysText, holiday_for, classText] = [days, audiences, classes].map(list => JSON.stringify(list))
  service.answer('getEditAttendanceSettingsAdmin', [{ days: daysText, holiday_for, class: classText }])
  await open('EditAttendanceSettings', { params: { item: { id: 1 }, tab: true } })
  await press('Save')
  expect(service.sent('updateEditAttendanceSettingsAdmin')).toEqual([
    { id: '1', holiday_days: '["Sunday"]', ...sent },
  ])
})

test('classes that are not on offer stay off, whatever is ticked and even while the list is missing', async () => {
  const stored = { days: '["Sunday"]', holiday_for: '["Staff"]', class: '["2","99"]' }
  service.answer('getEditAttendanceSettingsAdmin', [stored])
  const params = { item: { id: 1 }, tab: true }
  await open('EditAttendanceSettings', { params })
  await press('Classes', 'LKG', 'UKG', 'Save')
  service.fail('getClassDropdown')
  await open('EditAttendanceSettings', { params })
  await press('Save')
  // LKG is class 2 and was stored, so its press takes it off; UKG, class 3, is added, and 99 stays
  // at the end. In the second save the class list has failed, so both stored ids go back as the
  // text they were.
  expect(service.sent('updateEditAttendanceSettingsAdmin').map(({ class_id }) => class_id)).toEqual([
    '[3,"99"]',
    '["2","99"]',
  ])
})

test('"Select All" follows what was loaded', async () => {
  await open('EditAttendanceSettings', { params: { item: { id: 1 }, tab: true } })
  await press('Classes')
  // The loaded setting holds each class on offer, so the box starts checked; taking one class off
  // is enough to clear it.
  expect(screen.getByLabelText('Select All')).toBeChecked()
  await press('LKG')
  expect(screen.getByLabelText('Select All')).not.toBeChecked()
})

test('a rule whose record has not come can’t be saved; one that has goes back with its change', async () => {
  // The creation time is left out because the form doesn't send it back; the other fields must all
  // return.
  const { createdAt: _, ...stored } = service.school.attendanceSettings.hourRules[0]
  service.fail('getEditHourSettingsAdmin')
  await open('EditAttendanceSettings', { params: { item: { id: stored.id } } })
  // Without its record the form offers Retry and no way to save.
  expect(screen.queryByText('Save')).toBeNull()
  service.mend()
  await press('Retry')
  // Two fields share this placeholder; the request below shows that value_2 is the one emptied. An
  // existing rule may be saved with an empty field.
  await type('Enter Value', '')
  await press('Save')
  expect(service.sent('updateEditHourSettingsAdmin')).toEqual([
    { ...stored, id: String(stored.id), value_2: '' },
  ])
})

test('a new rule needs every field', async () => {
  await open('Hoursetting')
  await press('Select Day Type', 'Half Day', 'Save')
  expect(screen.getByText('Please select required fields')).toBeOnTheScreen()
  // The check stops the save before a request is made.
  expect(service.sent('addHourSettingsAdmin')).toEqual([])
})

test('a setting is deleted from the list on show, and stays when that fails', async () => {
  await open('SettingAttendance')
  // The press unfolds the holiday, and only then is its audience drawn.
  await press('Saturday')
  expect(screen.getByText('Students')).toBeOnTheScreen()
  await press('Hour Setting')
  // Marks the row, which the menu then acts on.
  await longPress(/^Hours >= 3/)
  service.refuse('deleteHourSettingsAdmin', 'In use')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText(/Failed to Delete\sIn use/)).toBeOnTheScreen()
  service.mend()
  await press('More options', 'Delete', 'Yes')
  // One request was refused and one went through, both for the same id. The row kept its mark
  // after the refusal, so no second long press was needed.
  expect(service.sent('deleteHourSettingsAdmin')).toEqual(Array(2).fill({ id: '2' }))
  expect(screen.queryByText(/^Hours >= 3/)).toBeNull()
})
