/*
 * Shows a mock page for changing one photo: a sample picture with a camera button, and an Update
 * button. Both buttons run an empty action, so no picture is picked or uploaded.
 */
import type { StaffScreen } from '@/app/routes'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Card } from '../parts/Card'
import { PhotoBox } from '../parts/fields'
import { nothing, Sketch } from '../parts/Sketch'

export const AddSinglePhoto = ({ navigation }: StaffScreen<'AddSinglePhoto'>) => (
  <Sketch header={<SimpleHeader isBack title="Add Photo" onBack={navigation.goBack} />}>
    <Card>
      <PhotoBox />
      <SubmitButton title="Update" onPr={nothing} />
    </Card>
  </Sketch>
)
