import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { useFilter } from '@/components/blocks/useFilter'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { strings } from '@/shared/strings'
import { noFilter } from './AlertFilter'
import { AlertsTab } from './AlertsTab'
import { CategoriesTab } from './CategoriesTab'

/** The school's instant alerts and their categories. Each tab has its own list and rights. */
export function InstaAlert({ navigation }: StaffScreen<'InstaAlert'>) {
  const { shown, key: round, bar } = useTab()
  // Both outlast a visit to the categories.
  const filter = useFilter(noFilter)
  const [hasDaycare, setHasDaycare] = useState(false)
  const tabs = <TopTabs text1={strings.insta} text2={strings.category} {...bar} />
  const tab = { navigation, tabs, round }
  return shown === 1 ? (
    <AlertsTab {...tab} filter={filter} hasDaycare={hasDaycare} onDaycare={() => setHasDaycare(true)} />
  ) : (
    <CategoriesTab {...tab} />
  )
}
