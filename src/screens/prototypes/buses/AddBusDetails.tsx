/*
 * Draws a mock form for a bus's papers, with the back arrow as its one working way out. The menus
 * hold blank entries and Save runs an empty action, so nothing entered here is kept or sent.
 */
import type { StaffScreen } from '@/app/routes'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * Each label's text starts with "Select", so MenuField shows it faded, as a hint.
 */
export const AddBusDetails = ({ navigation }: StaffScreen<'AddBusDetails'>) => (
  <Sketch header={<SimpleHeader isBack title="Add Bus Details" onBack={navigation.goBack} />}>
    <Card>
      <MenuField label="Bus Number " text="Select Bus Number" entries={2} />
      <MenuField label="Document Name " text="Select Document Name" entries={2} />
      <MenuField label="Expiry Date " text="Select Expiry Date" entries={2} />
      <SubmitButton title={strings.save} onPr={nothing} />
    </Card>
  </Sketch>
)
