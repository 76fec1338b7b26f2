/*
 * Draws a mock form for one lesson of a class routine: what and when, then a start and an end
 * time. The menus hold blank entries and the button does nothing, so no check compares the two
 * times.
 */
import type { StaffScreen } from '@/app/routes'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { w } from '@/shared/frame'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The submit button lies outside the cards, directly on the page, so it is given its own width and
 * centring.
 */
export const AddTimeTable = ({ navigation }: StaffScreen<'AddTimeTable'>) => (
  <Sketch header={<SimpleHeader isBack title="Add Class Routine" onBack={navigation.goBack} />}>
    <Card>
      <MenuField label="Section" text="Select Section" entries={3} />
      <MenuField label="Subject" text="Select Subject" entries={3} />
      <MenuField label="Day" text="Select Day" entries={3} />
    </Card>
    <Text kind="heading">Starting Time</Text>
    <TimeCard />
    <Text kind="heading">Ending Time</Text>
    <TimeCard />
    <SubmitButton title="Add Routine" width={w(80)} alignSelf="center" onPr={nothing} />
  </Sketch>
)

/**
 * Used for both the start and the end; each use mounts its own menus, so opening one leaves the
 * other alone.
 */
const TimeCard = () => (
  <Card>
    <MenuField label="Hour" text="Select Hour" entries={3} />
    <MenuField label="Minute" text="Select Minute" entries={3} />
    <MenuField label="AM/PM" text="Select AM/PM" entries={3} />
  </Card>
)
