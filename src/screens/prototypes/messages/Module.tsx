/*
 * Shows a mock page of tick boxes that choose which modules send messages. Each box keeps its own
 * tick, starting from the value written here, and Save does nothing, so the choices last just as
 * long as the page stays mounted.
 */
import type { StaffScreen } from '@/app/routes'
import { useTab } from '@/components/blocks/useTab'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { Tick } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

export function Module({ navigation }: StaffScreen<'Module'>) {
  // Nothing but the bar reads the tab. The boxes stay mounted when it changes, so a tick set under
  // "SMS Module" is still set under "Email Module".
  const tab = useTab()
  // The ticked prop is a starting value. To act on the choices, the screen would have to hold them
  // itself and use TickLine, because Tick does not report its state upwards.
  return (
    <Sketch header={<SimpleHeader isBack title="Module" onBack={navigation.goBack} />}>
      <StuSta text1="SMS Module" text2="Email Module" {...tab.bar} />
      <Text kind="heading">Academics</Text>
      <Card>
        <Tick text="Examination" ticked />
        <Tick text="Homework" ticked />
        <Tick text="Report Card" />
        <Tick text="Virtual ClassRoom" />
        <Tick text="E-Learning" />
        <Tick text="Test Report" ticked />
        <Tick text="Attendance" ticked />
        <Tick text="School Diary" ticked />
      </Card>
      <Text kind="heading">Administration</Text>
      <Card>
        <Tick text="Email" ticked />
        <Tick text="Student" ticked />
        <Tick text="Staff" />
        <Tick text="Insta Alert" />
        <Tick text="Fees" />
        <Tick text="Daycare Billing" ticked />
        <Tick text="Birthday Reminder" ticked />
        <Tick text="Admission Enquiry" ticked />
      </Card>
      <Text kind="heading">Events and Gallery</Text>
      <Card>
        <Tick text="Events" ticked />
        <Tick text="Student" ticked />
      </Card>
      <Text kind="heading">Events and Gallery</Text>
      <Card>
        <Tick text="Bus Staff" />
      </Card>
      <SubmitButton title={strings.save} onPr={nothing} />
    </Sketch>
  )
}
