/*
 * Drives the alert screens as a user does, by pressing, typing and reading texts, against a test
 * service that can fail, refuse or give set answers. Checked are the rights of each tab, how long
 * the filter lasts, the retry of the recipients, and what the AddAlert form refuses and sends.
 */
import { longPress, open, pass, press, route, screen, service, type } from '@test/app'
import { act, fireEvent } from '@testing-library/react-native'
import { DT } from '@/components/dates/DT'

/**
 * Opening, searching and changing tabs each ask for the list, so only the newest request counts.
 */
const lastAsked = () => service.sent('getInstaAlertListAdmin').at(-1)

test('alerts and categories each obey their own rights', async () => {
  // The two lists of rights differ, so a tab that went by the other's would fail here: Delete is
  // refused for an alert, while Edit opens for a category.
  const crud_rights = { 7: { 200: { 54: ['0'] }, 201: ['0', '4', '5'] } }
  await open('InstaAlert', { as: 'teacher', user: { crud_rights } })
  await longPress('Fees')
  await press('More options', 'Delete')
  expect(screen.getByText("Sorry you don't have permission to delete")).toBeOnTheScreen()
  await press('Category')
  await longPress('Health')
  await press('More options', 'Edit')
  await type('Enter Category', '')
  await press('Save')
  expect(screen.getByText('Category can not be empty !')).toBeOnTheScreen()
  await press('OK')
  await type('Enter Category', 'Clinic')
  await press('Save')
  expect(route().name).toBe('InstaAlert')
  expect(screen.getByText('Clinic')).toBeOnTheScreen()
})

test('the filter spans whole days and outlasts the other tab; the search does not', async () => {
  await open('InstaAlert')
  await type(/^Search/, 'bus')
  expect(screen.getAllByText('School')).toHaveLength(3)
  await press('Filter')
  for (const field of ['Select Start Date', 'Select End Date']) {
    await press(field)
    const picker = screen.UNSAFE_getByType(DT).props
    act(() => {
      // Half past two on 3 May 2026, as months count from 0. The time of day must be gone from
      // what is sent.
      picker._onChange({}, new Date(2026, 4, 3, 14, 30))
      picker.hideCal()
    })
  }
  // The dates are only in the draft so far: the list has been asked for "bus", but with no start.
  expect(lastAsked()).toMatchObject({ search: 'bus', start_date: '' })
  await press('Apply Filters')
  for (const name of ['Category', 'Insta Alert']) {
    fireEvent.press(screen.getByRole('tab', { name }))
    await pass()
  }
  // Local midnight in seconds. Adding 86,399 gives 23:59:59 of the same day, so a span of one date
  // covers all of it.
  const start = new Date(2026, 4, 3).getTime() / 1000
  expect(lastAsked()).toEqual({
    perPage: '10',
    page: '0',
    start_date: `${start}`,
    end_date: `${start + 86_399}`,
  })
})

test('a row opens to its message and its recipients, whose failure can be tried again', async () => {
  await open('InstaAlert')
  // The request made when the row opens fails silently; the one made by the details is what brings
  // up "Retry".
  service.fail('viewInstaAlertAdmin')
  await press('Fees', 'Details')
  expect(screen.getByText(/Message : /)).toBeOnTheScreen()
  service.mend()
  await press('Retry', 'III', 'A')
  expect(screen.getByText('Aarav Sharma')).toBeOnTheScreen()
  expect(screen.getAllByText('Unseen').length).toBeGreaterThan(0)
})

test('a new alert is checked in order, each audience by its own fields', async () => {
  const refuses = async (text: string) => {
    await press('Save')
    expect(screen.getByText(text)).toBeOnTheScreen()
    await press('OK')
  }
  await open('AddAlert')
  await press('Select', 'School', 'Daycare', 'Done', 'Select Category', 'Health')
  // Two spaces count as an empty comment, yet a valid one is sent with its outer spaces untouched.
  await type('Enter Alert Comment', '  ')
  await refuses('Please fill mandatory details!')
  await type('Enter Alert Comment', ' Bring a cap ')
  await refuses('Please select daycare categories')
  await press('Select', 'Hourly Care', 'Done')
  await refuses('Please select class and sections!')

  // With "School" unticked the missing classes no longer matter, and they are sent as empty texts.
  await press('2 selected', 'School', 'Done', 'Save')
  expect(service.sent('addInstaAlertAdmin')).toEqual([
    {
      insta_alert_type: '2',
      class_id: '',
      section_id: '',
      daycare_category_id: '[3]',
      category_id: '6',
      comment: ' Bring a cap ',
      id: '',
    },
  ])
  expect(screen.getByText('Added successfully')).toBeOnTheScreen()
})

test('a stored alert goes back as it came, and a refusal is told', async () => {
  // The lists of ids are texts and must return character for character, quotes included. The
  // numbers 0, 2 and 522 go back as texts; the kind 0 must not be taken for a missing one.
  const stored = { class_id: '[6]', section_id: '[61]', daycare_category_id: '["1"]', comment: 'Rain' }
  service.answer('editInstaAlertAdmin', [{ ...stored, insta_alert_type: 0, category_id: 2, status: 1 }])
  service.refuse('updateInstaAlertAdmin', 'Too late')
  await open('AddAlert', { params: { id: 522 } })
  await press('Save')
  expect(service.sent('updateInstaAlertAdmin')).toEqual([
    { ...stored, insta_alert_type: '0', category_id: '2', id: '522' },
  ])
  expect(screen.getByText('Too late')).toBeOnTheScreen()
})

test('one retry brings a stored alert and its categories', async () => {
  // Both loads fail, so a single "Retry" has to repeat both before the form can be saved.
  service.fail('editInstaAlertAdmin')
  service.fail('getInstaCategoryDropdown')
  await open('AddAlert', { params: { id: 522 } })
  service.mend()
  await press('Retry', 'Save')
  expect(screen.getByText('Updated successfully')).toBeOnTheScreen()
})
