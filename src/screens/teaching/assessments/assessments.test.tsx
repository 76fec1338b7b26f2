/*
 * Drives the assessment screens through the test app: a screen is opened, pressed by its visible
 * texts, and judged by what it shows and what the service was sent. Covered are the form with its
 * checks, the review that leads on to the results, and the editing of a grading band. Answers and
 * failures for the first load have to be set before the screen is opened.
 */
import { longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { act } from '@testing-library/react-native'
import { endLate } from '@/components/blocks/useReturn'

// Jest lifts this call above the imports, so the factory has to require the module itself. The
// screens then get the same picker module from which the tests import pick.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

describe('the form', () => {
  test('takes a class with one section, and ends with the picked day', async () => {
    await open('AddAssesment', { params: undefined })
    await press('Select Subject', 'Mathematics', 'Select Class', 'IX', 'Select Section', 'A')
    await press('Select Material', 'Terms and degrees')
    await pick('Select End Date', new Date(2040, 2, 5, 9, 30))
    await type('Enter Title', '25')
    await press('Save')
    // The picked 9:30 gives way to 23:59:59 of the same local day, sent as text in seconds. Month
    // 2 is March, since Date counts months from 0.
    const end_date = `${new Date(2040, 2, 5, 23, 59, 59).getTime() / 1000}`
    expect(service.sent('addAssessmentAdmin')).toEqual([
      {
        class_id: '12',
        section_id: '121',
        subject_id: '4',
        material_id: '14091',
        assessment_time: '25',
        end_date,
        id: '',
      },
    ])
  })

  // This end_date isn't the last second of a day, so getting it back unchanged shows that saving
  // alone doesn't move it.
  const kept = { section_id: '62', subject_id: '4', assessment_time: '20', end_date: '1900000123' }
  const edit = (ids: object) => {
    // The ids of a test come last, so they override the kept values as well as the class and the
    // material.
    const assessmentData = { ...kept, class_id: '[6]', e_learning_tutorial_id: 14011, ...ids }
    service.answer('editAssessmentAdmin', { assessmentData })
    return open('AddAssesment', { params: { id: 1501 } })
  }

  // A stored class may be a JSON list of a number or of a string, a quoted string or a bare
  // number. Each of these has to leave as the plain text 6.
  test.each(['[6]', '["6"]', '"6"', 6])('sends an untouched record of class %p back', async class_id => {
    await edit({ class_id })
    await press('Save')
    expect(service.sent('updateAssessmentAdmin')).toEqual([
      { ...kept, class_id: '6', material_id: '14011', id: '1501' },
    ])
  })

  test('goes out with a material of its own class, though a late answer changes both', async () => {
    await edit({})
    await press('B', 'A')
    // The second answer names class 7 with material 14021. Once the user has touched the form, the
    // pair 6 and 14011 has to stay together; a mix of the two answers would tie the assessment to
    // another class's material.
    const assessmentData = { ...kept, class_id: '[7]', e_learning_tutorial_id: 14021 }
    service.answer('editAssessmentAdmin', { assessmentData })
    act(endLate)
    await pass()
    await press('Save')
    expect(service.sent('updateAssessmentAdmin')).toMatchObject([{ class_id: '6', material_id: '14011' }])
  })

  // Without the list there is nothing to check the stored material against, so 0 has to count as
  // no choice and hold the save back.
  test('takes no stored 0 for the material while the list of them is missing', async () => {
    service.fail('getLearningTutorialDropdown')
    await edit({ e_learning_tutorial_id: 0 })
    await press('Save')
    expect(service.sent('updateAssessmentAdmin')).toEqual([])
  })

  // A case spoils either the stored record or, through its third entry, the opened form. Where
  // that entry is absent, the default change does nothing.
  test.each([
    ['a record of several classes', { class_id: '[6,7]' }],
    ['a record of several sections', { section_id: '[62,61]' }],
    ['another class', {}, () => press('III', 'VI', 'Select Section', 'A')],
    ['another subject', {}, () => press('Mathematics', 'Science')],
    ['a word as its duration', {}, () => type('Enter Title', 'Algebra')],
    ['no minutes', {}, () => type('Enter Title', '0')],
  ])('refuses %s', async (_case, ids, change = async () => {}) => {
    await edit(ids)
    await change()
    await press('Save')
    expect(screen.getByText('Please fill all details !')).toBeOnTheScreen()
    expect(service.sent('updateAssessmentAdmin')).toEqual([])
  })
})

test('the review shows each question’s answers, and leads to marks and grades', async () => {
  await open('AssesmentView', { params: { id: 1505 } })
  await press('Question 3')
  expect(service.sent('studentUpdateLog')).toEqual([{ id: '1682', module_name: 'Assessment' }])
  // The pattern matches texts that are a single letter from A to D, so this also proves that B and
  // D aren't shown as answers.
  expect(screen.getAllByText(/^[A-D]$/).map(({ props }) => props.children)).toEqual(['A', 'C'])

  await press('Results', 'III', 'A')
  expect(screen.getByText('Aarav Sharma')).toBeOnTheScreen()
  expect(screen.getByText('Completed')).toBeOnTheScreen()
  // Opening section B closes section A, which takes its student off the screen.
  await press('B')
  expect(screen.queryByText('Aarav Sharma')).toBeNull()
})

test.each([
  ['questions', 1508],
  ['a class', 1509],
])('an assessment without %s still offers its results', async (_case, id) => {
  await open('AssesmentView', { params: { id } })
  expect(screen.getByText('Duration : 20 min')).toBeOnTheScreen()
  await press('Results')
  expect(route()).toMatchObject({ name: 'ViewStudent', params: { id } })
})

test('a band on the second page can be edited, and 0 counts as a value', async () => {
  await open('E_LearningSetting')
  // The band is on the second page, which is loaded by scrolling to the end.
  await scrollToEnd()
  await longPress('To be repeated')
  await press('More options', 'Edit')
  await type('Enter Grade', '')
  await press('Save')
  expect(screen.getByText('Reason can not be empty !')).toBeOnTheScreen()
  // The alert has to be closed before the form can be filled in again.
  await press('OK')
  await type('Enter Grade', 'F')
  await press('Save')
  // The lower bound 0 goes out as text, though a truthiness check would have taken it for an empty
  // field.
  expect(service.sent('updateResultSettingAdmin')).toEqual([
    { from_value: '0', to_value: '4', grade: 'F', remarks: 'To be repeated', id: '12' },
  ])
})
