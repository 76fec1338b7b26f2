/*
 * Draws a mock form for adding a message template, made of a category menu and a text field. Add
 * runs an empty action.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The button stands outside the card, so the page's gap, not the card, sets its distance from the
 * fields.
 */
export const AddTemplateSchool = ({ navigation }: StaffScreen<'AddTemplateSchool'>) => (
  <Sketch header={<SimpleHeader isBack title={strings.add_template} onBack={navigation.goBack} />}>
    <Card>
      <MenuField label="Template Category" text="Select Template Category" entries={2} />
      <TextField label="Template Text" placeholder="Enter Template Text" />
    </Card>
    <SubmitButton title="Add" onPr={nothing} />
  </Sketch>
)
