/*
 * Repeats a bare SampleRow seven times under a header that goes back, so the rows show the default
 * person and picture, with no detail lines and no press handler.
 */
import type { StaffScreen } from '@/app/routes'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { SameRows } from '../parts/Card'
import { SampleRow } from '../parts/rows'
import { Sketch } from '../parts/Sketch'

export const ViewProgressData = ({ navigation }: StaffScreen<'ViewProgressData'>) => (
  <Sketch header={<SimpleHeader isBack title="Progress Report Data" onBack={navigation.goBack} />}>
    <SameRows times={7}>
      <SampleRow />
    </SameRows>
  </Sketch>
)
