/*
 * Draws a mock form that ties a bus to a place given by address, latitude and longitude. Save runs
 * an empty action, so no coordinates are checked or stored.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { MenuField } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The coordinates are plain text fields without a value, a handler or a range from here; a working
 * form would have to add all three.
 */
export const AddRoute = ({ navigation }: StaffScreen<'AddRoute'>) => (
  <Sketch header={<Header isBack title="Add Route" onBack={navigation.goBack} />}>
    <Card>
      <MenuField label="Bus Number" text="Select Bus Number" entries={4} />
      <TextField label="Address" placeholder="Enter Address" />
      <TextField label="Latitude" placeholder="Enter Latitude" />
      <TextField label="Longitude" placeholder="Enter Longitude" />
      <SubmitButton title={strings.save} onPr={nothing} />
    </Card>
  </Sketch>
)
