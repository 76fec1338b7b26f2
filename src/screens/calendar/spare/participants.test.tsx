/*
 * Tests the two student dialogs through what a user sees and presses. One test follows a change of
 * category up to the saved result, the other a load that fails. Both render through one helper
 * that adds the surroundings the dialogs need.
 */
import { pass, press, screen } from '@test/app'
import { render } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { SafeAreaInsetsContext } from '@/platform/safeArea'
import { DaycareStudentSelectionModal } from './DaycareStudentSelectionModal'
import { StudentSelectionModal } from './StudentSelectionModal'

/**
 * The dialog host stands beside the dialog so that the message of a refused save is drawn and can
 * be found. The insets are fixed to zero.
 */
async function show(dialog: ReactElement) {
  render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      {dialog}
      <DialogHost />
    </SafeAreaInsetsContext>,
  )
  // Lets the first load settle before a test looks at the screen.
  await pass()
}

test('another category drops the chosen students, and ids leave as numbers', async () => {
  const onSave = jest.fn()
  await show(
    <DaycareStudentSelectionModal
      isVisible
      initialData={{ id: 5, daycareCategoryId: 1, studentId: ['10'], students: [] }}
      daycareCategories={[
        { id: 1, name: 'Half day' },
        { id: 2, name: 'Full day' },
      ]}
      onFetchDaycareStudents={async id => [{ id: `${id}0`, student_name: `Child ${id}` }]}
      onSave={onSave}
      onCancel={() => {}}
    />,
  )
  // The stored id is the text "10", and it counts as chosen from the start.
  expect(screen.getByText('Selected: 1 student')).toBeOnTheScreen()
  // The new category empties the choice, so this first save is refused.
  await press('Half day', 'Full day', 'Save')
  expect(screen.getByText('Please select daycare category and at least one student')).toBeOnTheScreen()
  // The loader builds the id "20" for category 2, which must come out as the number 20.
  await press('OK', 'Select Students', 'Child 2', 'Done', 'Save')
  // The outer list has one entry, so the refused save must not have called `onSave`.
  expect(onSave.mock.calls).toMatchObject([[{ id: 5, daycareCategoryId: 2, studentId: [20] }]])
})

test('a failed load does not go on loading', async () => {
  await show(
    <StudentSelectionModal
      isVisible
      initialData={{ id: 5, classId: '[1]', sectionId: '[11]', studentId: [], students: [] }}
      onFetchStudents={() => Promise.reject('Closed')}
      onSave={() => {}}
      onCancel={() => {}}
    />,
  )
  // Class and section are both given, so the load starts at once. After its rejection this text
  // must have replaced "Loading students...".
  expect(screen.getByText('No students available')).toBeOnTheScreen()
})
