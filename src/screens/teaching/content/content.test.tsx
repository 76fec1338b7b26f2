/*
 * Tests the lists, the two forms and the tutorial view by pressing through the running screens and
 * comparing the requests with what was expected. The lists are checked for rights, marks and
 * paging after a delete, the forms for what they keep or drop when a choice changes. Several tests
 * rely on the stored tutorial 14001 and category 1301, both of class 6.
 */
import { longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pdfOf, pickFiles } from '@test/picking'
import { act } from '@testing-library/react-native'
import { send } from '@/store'

describe('the lists', () => {
  test('each tab follows its own rights, and asks for nothing without the list right', async () => {
    // These rights leave the teacher without the category list, and with a tutorial list that may
    // be seen but not edited.
    await open('E_Learning', { as: 'teacher', user: { crud_rights: { 29: { 99: ['0', '3'] } } } })
    expect(screen.getByText(/permission to access the list/)).toBeOnTheScreen()
    expect(service.sent('getCategoryListAdmin')).toEqual([])

    await press('Tutorial')
    await longPress('More or less')
    await press('More options', 'Edit')
    // The menu still offers Edit; the right is checked when it is pressed, and the screen stays
    // where it is.
    expect(screen.getByText("Sorry! You don't have the permission to edit.")).toBeOnTheScreen()
    expect(route().name).toBe('E_Learning')
  })

  test('a tap opens a tutorial only while no other is marked, and is logged either way', async () => {
    await open('E_Learning')
    await press('Tutorial')
    await longPress('More or less')
    // With "More or less" marked, the first tap just clears the mark; the second one opens the
    // tutorial. Both are logged, which makes two equal entries.
    await press('Counting in tens')
    expect(route().name).toBe('E_Learning')
    await press('Counting in tens')
    expect(route()).toMatchObject({ name: 'VideoLearning', params: { id: 14011, category: 'Counting' } })
    expect(service.sent('studentUpdateLog')).toEqual(
      Array(2).fill({ id: '14011', module_name: 'Elearning_Tuts' }),
    )
  })

  test('a mark outlasts "NO" and a refusal, and the page after a delete skips nothing', async () => {
    await open('E_Learning')
    await longPress('Shapes')
    service.refuse('deleteCategoryAdmin', 'Still in use')
    // The row is marked once, at the start. "More options" can be pressed again after "NO" and
    // after the refusal only because the mark is still there.
    await press('More options', 'Delete', 'NO', 'More options', 'Delete', 'Yes')
    expect(screen.getByText('Still in use')).toBeOnTheScreen()
    service.mend()
    await press('OK', 'More options', 'Delete', 'Yes')
    // A delete moves the later rows up by one, so a next page counted from the old length would
    // leave one out. "Motion" has to turn up all the same.
    await scrollToEnd()
    expect(screen.queryByText('Shapes')).toBeNull()
    expect(screen.getByText('Motion')).toBeOnTheScreen()
  })
})

describe('the tutorial form', () => {
  test('sends an edit with the stored values and its files', async () => {
    await open('AddTutorial', { params: { id: 14001 } })
    await type('Enter Title', 'Halves')
    await pickFiles(['Add Attachments', 'Choose file'], pdfOf('a.pdf'), pdfOf('b.pdf'))
    await press('Save')
    // Only the title was typed, so the other fields go back as stored, the ids of class, sections
    // and subject as JSON lists. Each file has a numbered field of its own.
    expect(service.sent('updateTutorialAdmin')).toEqual([
      {
        class_id: '[6]',
        section_id: '[61,62,63]',
        subject_id: '[4]',
        category_id: '1301',
        name: 'Halves',
        video_url: service.school.lessons.tutorials[0].link,
        description: 'Watch first, then try it yourself.',
        id: '14001',
        'documentFile[0]': pdfOf('a.pdf'),
        'documentFile[1]': pdfOf('b.pdf'),
      },
    ])
  })

  test.each([
    ['another class', ['III', 'VI']],
    ['other sections', ['Sections (3 selected)', 'B']],
    ['an emptied choice', ['Items (1 selected)', 'Mathematics']],
  ])('holds no subject after %s', async (_case, presses) => {
    await open('AddTutorial', { params: { id: 14001 } })
    // Puts the classes into the store, cut down to id and name, and does so inside act because the
    // open form renders again.
    act(() =>
      send({ type: 'ADD_CLASSES', classes: service.school.classes.map(({ id, name }) => ({ id, name })) }),
    )
    await pass()
    await press(...presses, 'Save')
    // Hidden elements are searched too, so a count of chosen subjects can't linger unseen in a
    // closed part of the form.
    expect(screen.queryByText(/^Items/, { includeHiddenElements: true })).toBeNull()
    expect(screen.getByText('Please fill all details !')).toBeOnTheScreen()
    expect(service.sent('updateTutorialAdmin')).toEqual([])
  })
})

test('a class that is chosen again leaves a tutorial its sections, subjects and category', async () => {
  await open('AddTutorial', { params: { id: 14001 } })
  // The first "III" opens the dropdown by its label and the second picks the same class again,
  // which mustn't clear anything that depends on it.
  await press('III', 'III', 'Save')
  expect(service.sent('updateTutorialAdmin')).toMatchObject([
    { class_id: '[6]', section_id: '[61,62,63]', subject_id: '[4]', category_id: '1301' },
  ])
})

test('a renamed category keeps its class, sections and subject, also when its class is chosen again', async () => {
  await open('AddCategoryE_Learning', { params: { id: 1301, name: 'Fractions' } })
  expect(screen.getByText('Section')).toBeOnTheScreen()
  await type('Category Name', 'Parts')
  await press('Class III', 'III', 'Save')
  expect(service.sent('updateCategoryAdmin')).toEqual([
    { class_id: '6', section_id: '0', subject_id: '4', name: 'Parts', id: '1301' },
  ])
  // The form sent '0' for the sections, so the service's own record is checked as well: it must
  // still hold all three.
  expect(service.school.lessons.categories[0].audience.sectionIds).toEqual([61, 62, 63])
})

test('with a class of a tutorial open, a tap on another only closes it', async () => {
  // Each section carries the number of its class, so "Section 2" on the screen can only come from
  // the second class.
  const classOf = (class_id: number) => ({
    class_id,
    class_name: `Class ${class_id}`,
    section: [{ section_id: class_id, section_name: `Section ${class_id}` }],
  })
  service.answer('viewTutorialAdmin', { video_url: null, classData: [classOf(1), classOf(2)] })
  await open('VideoLearning')
  expect(screen.getByText("This video can't be played.")).toBeOnTheScreen()
  // The first press opens class 1 and the second closes it without opening class 2, so no section
  // is left in view. It takes one more press to open class 2.
  await press('Class 1', 'Class 2')
  expect(screen.queryByText(/^Section/)).toBeNull()
  await press('Class 2')
  expect(screen.getByText('Section 2')).toBeOnTheScreen()
})
