/*
 * Shows both student dialogs with made-up data, each behind a button that opens it. The opener
 * owns the visibility and hands it to the dialog through a render function, so the same opener
 * serves both kinds.
 */
import { type ReactNode, useState } from 'react'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { DaycareStudentSelectionModal } from './DaycareStudentSelectionModal'
import type { Selection, SelectionProps } from './SelectionForm'
import { StudentSelectionModal } from './StudentSelectionModal'

/**
 * Takes no notice of its arguments, so every class, section or category offers the same three
 * students, with the ids 1 to 3.
 */
const students = async () =>
  ['Aarav Sharma', 'Diya Patel', 'Kabir Khan'].map((name, at) => ({ id: at + 1, name }))
const categories = ['Half day', 'Full day'].map((name, at) => ({ id: at + 1, name }))

function Opener({ dialog }: { dialog(props: Omit<SelectionProps<Selection>, 'initialData'>): ReactNode }) {
  const [isVisible, setVisible] = useState(false)
  // Serves for saving and cancelling alike. The dialogs do not hide themselves, and the saved
  // selection is dropped.
  const close = () => setVisible(false)
  return (
    <>
      <SubmitButton title="Choose students" onPr={() => setVisible(true)} />
      {dialog({ isVisible, onSave: close, onCancel: close })}
    </>
  )
}

export const showcase = {
  title: 'Spare parts, which no screen draws yet',
  states: {
    'by class and section': () => (
      <Opener dialog={props => <StudentSelectionModal {...props} onFetchStudents={students} />} />
    ),
    'by daycare category': () => (
      <Opener
        dialog={props => (
          <DaycareStudentSelectionModal
            {...props}
            daycareCategories={categories}
            onFetchDaycareStudents={students}
          />
        )}
      />
    ),
  },
}
