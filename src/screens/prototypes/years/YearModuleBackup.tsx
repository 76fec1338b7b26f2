/*
 * Repeats one numbered sample row seven times below a search, under a header that goes back. As
 * the same element is repeated, each row shows the number 1, and a press runs nothing.
 */
import type { StaffScreen } from '@/app/routes'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { SameRows } from '../parts/Card'
import { SampleRow } from '../parts/rows'
import { nothing, Sketch } from '../parts/Sketch'

export const YearModuleBackup = ({ navigation }: StaffScreen<'YearModuleBackup'>) => (
  <Sketch header={<SimpleHeader isBack title="Module Backup" onBack={navigation.goBack} />}>
    <SearchFilter />
    <SameRows times={7}>
      <SampleRow number={1} name="Module Name" lines={['2020']} onPress={nothing} />
    </SameRows>
  </Sketch>
)
