/*
 * Draws a mock form for the settings of a gallery. The date row does open a calendar and the menu
 * does open, but neither changes the text shown, and Save does nothing.
 */
import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { strings } from '@/shared/strings'
import { Card } from '../parts/Card'
import { DayField, MenuField, PhotoBox } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

/**
 * The title joins two strings with nothing between them, so any space has to come from the strings
 * themselves.
 */
export const GallerySetting = ({ navigation }: StaffScreen<'GallerySetting'>) => (
  <Sketch
    header={<Header isBack title={`${strings.gallery}${strings.setting}`} onBack={navigation.goBack} />}
  >
    <Card>
      <TextField label="Gallery Title" placeholder="Enter Title" />
      <TextField label={strings.description} placeholder="Enter Description" />
      <DayField label="Date " text="Select Date" />
      <PhotoBox />
      <MenuField label="Show On Website " text="Yes" entries={2} />
      <SubmitButton title={strings.save} onPr={nothing} />
    </Card>
  </Sketch>
)
