/*
 * Shows a sample list of the students on a bus: one row repeated seven times, whose press runs an
 * empty action.
 */
import type { StaffScreen } from '@/app/routes'
import { Header } from '@/components/headers/Header'
import { SameRows } from '../parts/Card'
import { SampleRow } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'

export const ViewBusStudent = ({ navigation }: StaffScreen<'ViewBusStudent'>) => (
  <Sketch header={<Header isBack title="View Student" onBack={navigation.goBack} />}>
    <SameRows times={7}>
      <SampleRow lines={['Nursery | A']} onPress={nothing} />
    </SameRows>
  </Sketch>
)
