/*
 * Runs the student form, its import and the plain editor as a user would, through labels and
 * buttons, against a service whose answers can be set, refused or held back. Most tests arrange
 * the school's data or settings first, open a screen, press through it and then compare the
 * request that was sent. Settings have to be given before the screen opens, unless the test is
 * about their coming late.
 */
import { open, pass, press, route, screen, service, type } from '@test/app'
import * as files from '@/platform/files'

/**
 * The rules accept only the text '1' as a yes.
 */
const yes = { is_visible: '1', is_required: '1' }
const settings = (given: object) => service.answer('getStudentFormSettingsAdmin', given)
const updated = () => service.sent('updateStudentAdmin')[0]
/**
 * Serves a single opening of the file picker; a test that picks twice calls it twice. What a test
 * leaves out is filled in with a small PDF.
 */
const pick = (...picked: Partial<files.PickedDocument>[]) =>
  jest
    .spyOn(files, 'pickDocuments')
    .mockResolvedValueOnce(
      picked.map(file => ({ uri: 'a', name: 'a.pdf', type: 'application/pdf', size: 9, ...file })),
    )

test('an untouched edit sends back what it got, hidden fields and unknown values too', async () => {
  const student = service.school.students[0]
  const kept = { transport_id: 'T7', father_birthdate: '-36720000', category_id: '99' }
  // 'none' is no valid email and 'Boy' is not among the offered genders. The email passes because
  // the check skips an address that equals the stored one.
  Object.assign(student, { email: 'none', gender: 'Boy', details: { ...student.details, ...kept } })
  const { other_attributes_data } = student.details ?? {}
  await open('AddStudent', { params: { id: student.id } })
  await press('Save')
  expect(updated()).toMatchObject({
    ...kept,
    other_attributes_data,
    email: 'none',
    sex: 'Boy',
    profileImage: '',
  })
  // The keys follow the order in `requestOf`. No document parameters stand between `rte_student`
  // and `student_type`, so saved documents aren't sent again.
  expect(Object.keys(updated()).slice(-9).join()).toBe(
    'profileImage,fatherProfileImage,motherProfileImage,year,id,other_attributes_data,rte_student,student_type,category_id',
  )
})

test('"Reset" leaves what the settings hide, and a section never outlasts its class', async () => {
  // The section is hidden here, yet "Reset" has to empty it along with its class, or the student
  // would keep a section of the old class.
  settings({ fname: yes, phone: yes, class_id: yes })
  const student = service.school.students[0]
  await open('AddStudent', { params: { id: student.id } })
  await press('Reset', 'No')
  expect(screen.getByLabelText('First Name')).toHaveProp('value', student.name.split(' ')[0])
  await press('Reset', 'Yes')
  // Now there is nothing left to lose.
  await press('Reset')
  expect(screen.queryByText('Yes')).toBeNull()
  await type('First Name', 'Ira')
  await type('Phone', '9000000001')
  await press('Select Class', 'LKG', 'Save')
  // The father's name and the admission number are hidden by these settings, so both outlast the
  // reset.
  expect(updated()).toMatchObject({
    first_name: 'Ira',
    class_id: '2',
    section_id: '',
    father_name: expect.stringMatching(/./),
    admission_number: expect.stringMatching(/./),
  })
})

// The first text breaks off in the middle of its JSON. The second is valid JSON but holds a text,
// not a list.
test.each(['[{"attribute_', '"[]"'])('attributes that read %s are left out of an edit', async text => {
  service.school.students[0].details = { other_attributes_data: text }
  await open('AddStudent', { params: { id: 1001 } })
  await press('Save')
  expect(updated()).not.toHaveProperty('other_attributes_data')
})

test('a student without a type is saved without one', async () => {
  settings({ fname: yes })
  // A type of null becomes [''], whose single entry satisfies the check for a type; the request
  // drops the blank and sends ''.
  service.answer('editStudentModuleListAdmin', { student_data: { first_name: 'Ira', student_type: null } })
  await open('AddStudent', { params: { id: 1001 } })
  await press('Save')
  expect(updated()).toMatchObject({ first_name: 'Ira', student_type: '' })
})

test.each([null, 'null'])('a student of the type %s who joins the daycare is in no school', async stored => {
  // The class is demanded but not missed, since it counts only for a student in school or with two
  // types.
  settings({ fname: yes, class_id: yes })
  service.answer('editStudentModuleListAdmin', { student_data: { first_name: 'Ira', student_type: stored } })
  await open('AddStudent', { params: { id: 1001 } })
  await press('Daycare', 'Save')
  // If the text 'null' were taken for a type, there would be two of them and 'both' would be sent.
  expect(updated()).toMatchObject({ first_name: 'Ira', student_type: 'daycare' })
})

test('settings that have not come are told of, and come with a retry', async () => {
  service.refuse('getStudentFormSettingsAdmin', 'Settings are locked')
  await open('AddStudent', { params: undefined })
  await type('First Name', 'Ira')
  // Until settings arrive all fields are shown, so the first name could be typed already.
  expect(screen.getByText(/Settings are locked/)).toBeOnTheScreen()
  service.mend()
  settings({ fname: yes })
  await press('Retry')
  // The late settings hide the last name at once but leave what was typed.
  expect(screen.queryByText('Last Name')).toBeNull()
  expect(screen.getByDisplayValue('Ira')).toBeOnTheScreen()
})

test('the settings demand only what the form can be given', async () => {
  // Four of these add nothing to the list: the form has no `father_email`, a roll number is never
  // demanded, the category matters only with daycare ticked, and the number 1 isn't the text '1',
  // so the last name stays hidden.
  settings({
    phone: yes,
    fname: yes,
    image: yes,
    father_email: yes,
    roll_number: yes,
    category_id: yes,
    lname: { is_visible: 1 },
  })
  service.answer('addStudentAdmin', [])
  await open('AddStudent', { params: undefined })
  expect(screen.queryByText('Last Name')).toBeNull()
  await press('Save')
  // The order is that of the check list, not of the settings above, where the phone comes first.
  expect(screen.getByText(/required fields/).props.children).toBe(
    'Please fill in the following required fields:\n\n• First Name\n• Phone\n• Student’s Photo',
  )
})

test('fields that the school hides are never missed', async () => {
  settings({ fname: yes })
  service.answer('addStudentAdmin', [])
  await open('AddStudent', { params: undefined })
  await type('First Name', 'Ira')
  await press('Save')
  // The hidden year, phone, email and birthday raise no complaint, but the type is checked
  // whatever the settings say.
  expect(screen.getByText('Please select student type')).toBeOnTheScreen()
  await press('OK', 'School', 'Daycare', 'Save')
  // The offered number is sent although its field is hidden.
  expect(service.sent('addStudentAdmin')).toMatchObject([
    { first_name: 'Ira', student_type: 'both', admission_number: expect.stringMatching(/^ALP\d+$/) },
  ])
})

test('an enquiry is admitted once, however often its closing fails', async () => {
  const enquiry = Object.assign(service.school.enquiries[1], {
    section_id: 21,
    year: service.school.currentYear,
    admission_number: 'E-7',
    other_attributes_data: '[{"attribute_name":"House","attribute_value":"Raman"}]',
  })
  // With this flag on, the closing request names the new student as well.
  await open('AddStudent', { params: { eid: enquiry.id, fromEnq: true }, user: { show_pre_admission: 1 } })
  service.refuse('convertEnquiryAdmin', 'Try later')
  // 'Save' adds the student; 'Ok' on the success message then starts the closing, which is
  // refused.
  await press('Save', 'Ok')
  expect(screen.getByText(/Try later/)).toBeOnTheScreen()
  service.mend()
  // The second 'Save' goes straight to the closing, so the list of additions keeps one entry.
  await press('Ok', 'Save')

  const [added, ...again] = service.sent('addStudentAdmin')
  expect(again).toEqual([])
  // The enquiry's own number goes before the one the school offers.
  expect(added).toMatchObject({ first_name: enquiry.student_name, admission_number: 'E-7' })
  // Matching against an object checks the first answer and the count of six without spelling out
  // the other five.
  expect(JSON.parse(`${added.other_attributes_data}`)).toMatchObject({
    0: { attribute_value: 'Raman' },
    length: 6,
  })
  // Index 1 is the repeated attempt; the refused one is at 0.
  expect(service.sent('convertEnquiryAdmin')[1]).toEqual({
    id: `${enquiry.id}`,
    student_id: `${service.school.students.at(-1)?.id}`,
  })
  expect(route().name).toBe('StudentInfo')
})

test('an enquiry is closed, too, when the form is left before the school has answered', async () => {
  const enquiry = Object.assign(service.school.enquiries[1], {
    section_id: 21,
    year: service.school.currentYear,
    admission_number: 'E-7',
  })
  await open('AddStudent', { params: { eid: enquiry.id, fromEnq: true } })
  const answer = service.hang('addStudentAdmin')
  await press('Save')
  await pass(15_000)
  await press('Leave this page')
  // The answer arrives when the form is no longer shown, so nobody can confirm the message there
  // and `save` closes the enquiry itself.
  await answer()
  expect(service.sent('convertEnquiryAdmin')).toMatchObject([{ id: `${enquiry.id}` }])
  expect(screen.getByText('Student Added Successfully')).toBeOnTheScreen()
})

// Neither value is a usable id, so `fromEnquiry` turns both into an empty text.
test.each([0, '0'])('an enquiry whose class and section are %p has none yet', async none => {
  const enquiry = Object.assign(service.school.enquiries[1], {
    class_id: none,
    section_id: none,
    year: service.school.currentYear,
  })
  await open('AddStudent', { params: { eid: enquiry.id, fromEnq: true } })
  await press('Save')
  expect(screen.getByText(/• Class • Section/)).toBeOnTheScreen()
  // With class and section hidden, the same enquiry can be saved, and both go out empty.
  settings({ fname: yes })
  await open('AddStudent', { params: { eid: enquiry.id, fromEnq: true } })
  await press('Save')
  expect(service.sent('addStudentAdmin')).toMatchObject([{ class_id: '', section_id: '' }])
})

test('a removal takes that very document, and a saved one from the service', async () => {
  await open('AddStudent', { params: { id: 1001 } })
  await press('Remove', 'Yes')
  // The saved document is gone from the service before the form is saved.
  expect(service.school.students[0].documents).toEqual([])
  for (const uri of ['first', 'second']) {
    pick({ uri })
    await press('Add Documents', 'Choose file')
  }
  await press('Remove', 'Yes', 'Save')
  // One of the two picked files is left, so it takes position 0 and there is no position 1.
  expect(updated()).toMatchObject({ 'documentFile[0]': { uri: 'first' }, 'documentTitle[0]': 'a.pdf' })
  // The name stands in an array because Jest reads a plain 'documentFile[1]' as a path into
  // `documentFile`, and the check would pass whatever was sent.
  expect(updated()).not.toHaveProperty(['documentFile[1]'])
})

test('the import writes its template, and needs a class, a section and a file', async () => {
  const write = jest.spyOn(files, 'writeToPublicFolder').mockResolvedValue('/Download/template.csv')
  await open('AddStudent', { params: undefined })
  await press('Import', 'Download Template')
  // The pattern allows one line without empty columns: a comma inside a title would shift those
  // after it.
  expect(write).toHaveBeenCalledWith(
    expect.stringMatching(/^Varnoke_\d+\.csv$/),
    expect.stringMatching(/^First Name(,[^,\n]+)+$/),
  )
  expect(screen.getByText('File Generated successully at - /Download/template.csv')).toBeOnTheScreen()
  pick({ name: 'new.csv', type: 'text/csv' })
  // A class without a section isn't enough, even with the file attached.
  await press('OK', 'Attach CSV File', 'Choose file', 'Select Class', 'LKG', 'Import')
  expect(screen.getByText('Please fill all details')).toBeOnTheScreen()
  await press('OK', 'Select Section', 'B', 'Import')
  expect(service.sent('studentImportCsvAdmin')).toMatchObject([
    { class_id: '2', section_id: '22', userfile: { name: 'new.csv' } },
  ])
  expect(screen.getByText(/has no column/)).toBeOnTheScreen()
})

test('the plain editor sends its opener’s class, and photos by their addresses', async () => {
  await open('Edit_Student', { params: { id: 1001, class_id: 2, section_id: 22 } })
  await type('Last Name', '')
  await press('Update')
  const [sent] = service.sent('updateStudentModuleListAdmin')
  // An untouched photo goes out as its address here, while the form above sends an empty text for
  // it.
  expect(sent).toMatchObject({
    class_id: '2',
    section_id: '22',
    last_name: '',
    profileImage: expect.stringContaining('1001.png'),
  })
  expect(Object.keys(sent).join()).toMatch(
    /^id,first_name,.*,profileImage,fatherProfileImage,motherProfileImage,year$/,
  )
  // This editor leaves the admission number out altogether.
  expect(sent).not.toHaveProperty('admission_number')
  expect(route().name).toBe('main')
})
