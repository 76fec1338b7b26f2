import { goBack, longPress, open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

const seconds = (...parts: [number, number, number, number?, number?, number?]) =>
  `${new Date(...parts).getTime() / 1000}`
const shows = (text: string | RegExp) => expect(screen.getByText(text)).toBeOnTheScreen()
const clerk = (rights: Record<string, string[]>) => ({ as: 'teacher', user: { crud_rights: { 1: rights } } })
const editing = (id: number) => ({ params: { id, data: { id } } })

describe('the pipeline', () => {
  test('a filter counts once it is applied, from the first second to the last, and outlives another tab', async () => {
    await open('Enquiry')
    await press('Filter', 'Actions', 'Hot', 'Close')
    await scrollToEnd()
    expect(service.sent('getEnquiryListAdmin').at(-1)).toMatchObject({ page: '1', lead_status_id: '' })

    await press('Filter')
    await pick('From End Date', new Date(2026, 2, 1))
    shows('Select End Date')
    await pick('From Start Date', new Date(2026, 2, 2, 11))
    await pick('From End Date', new Date(2026, 2, 3, 11))
    await pick('From Start Date', new Date(2026, 2, 5, 11))
    await pick('Select End Date', new Date(2026, 2, 5, 11))
    await press('Apply Filter', 'Sources', 'Enquiry')
    expect(service.sent('getEnquiryListAdmin').at(-1)).toMatchObject({
      page: '0',
      start_date: seconds(2026, 2, 5),
      end_date: seconds(2026, 2, 5, 23, 59, 59),
    })
  })

  test('a closed enquiry can only be deleted, and stays marked when that fails', async () => {
    await open('Enquiry')
    await longPress('Tanvi Hegde')
    await press('More options')
    expect(screen.queryByText('Edit')).toBeNull()
    service.fail('deleteEnquiryAdmin')
    await press('Delete', 'Yes')
    shows(/Failed to Delete\s+Something Went Wrong!/)
    service.mend()
    await press('More options', 'Delete', 'Yes')
    expect(screen.queryByText('Tanvi Hegde')).toBeNull()
    shows(/Total Enquiries : 23/)
  })

  test('the lead status changes in place, unless the service fails', async () => {
    service.school.enquiries.splice(1)
    await open('Enquiry')
    await press('Lead status Hot', 'Warm')
    expect(service.sent('enquiryLeadStatusChangeAdmin')).toEqual([{ id: '1012', status: '2' }])
    service.fail('enquiryLeadStatusChangeAdmin')
    await press('Lead status Warm', 'Cold')
    shows('Failed to update status')
    await press('OK')
    expect(screen.getByLabelText('Lead status Warm')).toBeOnTheScreen()
    expect(route().name).toBe('Enquiry')
  })

  test('each tab obeys its own rights, and a conversion needs none', async () => {
    await open('Enquiry', clerk({ 34: ['0', '3'], 36: ['0', '4'] }))
    await longPress('Advik Bansal')
    await press('More options', 'Edit')
    shows("Sorry! You don't have the permission to edit.")
    await press('More options', 'Convert Enquiry')
    expect(route()).toMatchObject({ name: 'AddStudent', params: { eid: 1012, fromEnq: true } })
    await goBack()
    await press('Sources')
    expect(service.sent('getEnquirySourcesListAdmin')).toEqual([])
    await press('Drop Reasons')
    await longPress('Fees too high')
    await press('More options', 'Edit')
    await type('Enter Reason', 'Fees ')
    await press('Save')
    expect(service.sent('updateEnquiryReasonAdmin')).toMatchObject([{ title: 'Fees ', status: 'Active' }])
  })

  test('a notification chooses its tab once', async () => {
    await open('Enquiry', { params: { notification_data: { sub_module_id: 36 } } })
    shows('Fees too high')
    await press('Sources', 'Add')
    await type('Source Name', 'Radio')
    await press('Save')
    shows('Radio')
  })
})

describe('the form', () => {
  test('a new enquiry needs what is on show, a programme, and for the school a class', async () => {
    await open('AddEnquiry', { params: undefined })
    await type('Enter Student Name', 'Kabir Rao')
    await type('Enter Father’s Name', 'Anil Rao')
    await type('Enter Father’s Mobile', '+91 98220 00001')
    await type('Enter Father’s Email', 'anil@')
    await type('Enter Mother’s Email', '')
    shows('Invalid Email')
    await press('Save')
    shows('Please fill require details')
    await press('OK', 'Daycare', 'School', 'Save')
    shows('Please select class')
    await press('OK', 'Select Class', 'LKG', 'Select Gender', 'Male')
    expect((await pick('Enquiry Date', new Date(2026, 0, 5))).maximumDate).toBeDefined()
    expect((await pick('Follow Up Date', new Date(2030, 0, 5))).maximumDate).toBeUndefined()
    await press('Save')
    shows('Enquiry added successfully')
    expect(service.sent('addEnquiryAdmin')).toMatchObject([
      {
        enquiry_form_no: '1213',
        type: 'both',
        sex: 'Male',
        father_mobile: '9822000001',
        father_email: 'anil@',
        previous_school: '',
        created_at: seconds(2026, 0, 5),
        enquiry_date: seconds(2026, 0, 5),
      },
    ])
  })

  test('an edit sends back what it did not touch, hidden or in another letter case', async () => {
    const enquiry = Object.assign(service.school.enquiries[2], { Previous_School: 'Little Oaks' })
    const kept = [
      'enquiry_form_no',
      'enquiry_date',
      'dob',
      'source_id',
      'class_id',
      'distance_from_school',
      'type',
    ]
    const before = Object.fromEntries(kept.map(key => [key, `${enquiry[key]}`]))
    await open('AddEnquiry', editing(enquiry.id))
    expect(screen.queryByText('Enquiry Date')).toBeNull()
    await press('Female', 'Male', 'Save')
    expect(service.sent('updateEnquiryAdmin')).toMatchObject([
      { ...before, id: '1010', sex: 'Male', previous_school: 'Little Oaks' },
    ])
  })

  test.each(['', 'hostel'])(
    'one tick on an enquiry of the type "%s" sends that programme alone',
    async stored => {
      service.school.enquiries[0].type = stored
      await open('AddEnquiry', editing(1012))
      await press('Daycare', 'Save')
      expect(service.sent('updateEnquiryAdmin')).toMatchObject([{ type: 'daycare' }])
    },
  )

  test.each(['editEnquiryAdmin', 'enquiryStudentFormView'] as const)(
    'nothing is saved until %s has answered',
    async call => {
      service.fail(call)
      await open('AddEnquiry', editing(1012))
      expect(screen.queryByText('Save')).toBeNull()
      service.mend()
      await press('Retry')
      expect(screen.getByDisplayValue('Advik Bansal')).toBeOnTheScreen()
    },
  )

  test('a required date that is stored as 0 is missing', async () => {
    service.answer('enquiryStudentFormView', [
      {
        section_data: [
          { field_name: 'dob', label: 'Birthday', field_type: '4', visibility: '1', required: '1' },
        ],
      },
    ])
    service.school.enquiries[0].dob = '0'
    await open('AddEnquiry', editing(1012))
    await press('Save')
    shows('Please fill require details')
  })

  test('adding takes the right to add', async () => {
    await open('AddEnquiry', { ...clerk({ 34: ['0'] }), params: undefined })
    await press('Save')
    shows("Sorry! You don't have the permission to add.")
  })
})

test('the fixed form keeps the parents apart', async () => {
  const { father_mobile, dob } = service.school.enquiries[2]
  await open('EditEnquiry')
  await type('Enter Mobile Number', '9000000000')
  await press('Save')
  expect(service.sent('updateEnquiryAdmin')).toMatchObject([
    { id: '1010', father_mobile, mother_mobile: '9000000000', dob: `${dob}` },
  ])
  expect(route().name).toBe('main')
})

test('the detail offers to call only a number that is there', async () => {
  service.school.enquiries[0].father_email = null
  await open('ViewEnquiry', { params: { id: 1012, name: 'Advik Bansal' } })
  shows('School/Daycare')
  await press('9822041000')
  shows('Call')
  expect(screen.queryByRole('button', { name: /Email ID/ })).toBeNull()
})

test('a refused drop tells why and keeps its reason', async () => {
  await open('DropEnquiry', { params: { eid: 1008 } })
  await press('Save')
  shows('Please select reason!')
  await press('OK', 'Select Drop Reason', 'Fees too high', 'Save')
  expect(await screen.findByText('This enquiry is closed.')).toBeOnTheScreen()
  await press('Ok')
  shows('Fees too high')
})
