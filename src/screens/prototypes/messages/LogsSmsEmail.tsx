/*
 * Shows sample message logs under two tabs, reusing the student list with a date in place of the
 * class.
 */
import type { StaffScreen } from '@/app/routes'
import { useTab } from '@/components/blocks/useTab'
import { StuSta } from '@/components/buttons/StuSta'
import { Header } from '@/components/headers/Header'
import { SearchFilter } from '@/components/lists/SearchFilter'
import { Sketch } from '../parts/Sketch'
import { RegisteredStudents } from './RegisteredStudents'

export function LogsSmsEmail({ navigation }: StaffScreen<'LogsSmsEmail'>) {
  // The tab moves the bar alone; the search and the rows do not read it, so both tabs show the
  // same list.
  const tab = useTab()
  return (
    <Sketch header={<Header isBack title="Logs" onBack={navigation.goBack} />}>
      <StuSta text1="SMS Logs" text2="Email Logs" {...tab.bar} />
      <SearchFilter />
      <RegisteredStudents detail="24 Feb 2021" />
    </Sketch>
  )
}
