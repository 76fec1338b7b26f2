/*
 * Draws a mock form for writing a message, reached from the service sheet of SmsEmail. Send runs
 * an empty action.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Card } from '../parts/Card'
import { Captioned, MenuField, Tick } from '../parts/fields'
import { SideBySide } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The ticks can stay inside Tick, since this form has no tabs that would unmount it. "Playground"
 * does not start with "Select", so MenuField shows it as a chosen value and not as a faded hint.
 */
export const SendStaff = ({ navigation }: StaffScreen<'SendStaff'>) => (
  <Sketch header={<SimpleHeader isBack title="Send SMS/Email" onBack={navigation.goBack} />}>
    <Card>
      <TextField label="Student Message" placeholder="Enter Student Message" />
      <Captioned label="SMS Type">
        <SideBySide>
          <Tick text="Plain" ticked />
          <Tick text="Unicode" />
        </SideBySide>
      </Captioned>
      <MenuField label="Select Class* " text="Playground" entries={2} />
      <SubmitButton title="Send" onPr={nothing} />
    </Card>
  </Sketch>
)
