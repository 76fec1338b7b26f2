/*
 * Shows a one-field mock form for adding a document name; its Add button does nothing.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Card } from '../parts/Card'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The field gets no value or change handler, so this screen holds no state and typed text does not
 * reach it.
 */
export const AddManageDoc = ({ navigation }: StaffScreen<'AddManageDoc'>) => (
  <Sketch header={<SimpleHeader isBack title="Add Document Name" onBack={navigation.goBack} />}>
    <Card>
      <TextField label="Document Name" placeholder="Enter Document Number" />
      <SubmitButton title="Add" onPr={nothing} />
    </Card>
  </Sketch>
)
