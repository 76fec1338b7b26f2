/*
 * Draws a class menu and a section menu in a card, with an Update button below that gets nothing
 * as its handler; the header goes back.
 */
import type { StaffScreen } from '@/app/routes'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The class menu opens on a sample value, the section menu on a prompt.
 */
export const AddPermoteStudent = ({ navigation }: StaffScreen<'AddPermoteStudent'>) => (
  <Sketch header={<SimpleHeader isBack title="Permote Student" onBack={navigation.goBack} />}>
    <Card>
      <MenuField label="Class " text="Playground" entries={6} />
      <MenuField label="Section " text="Select Section" entries={6} />
    </Card>
    <SubmitButton title="Update" onPr={nothing} />
  </Sketch>
)
