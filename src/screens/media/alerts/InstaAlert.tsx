import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { useFilter } from '@/components/blocks/useFilter'
import { TwoTabs } from '@/components/buttons/TwoTabs'
import { strings } from '@/shared/strings'
import { noFilter } from './AlertFilter'
import { AlertsTab } from './AlertsTab'
import { CategoriesTab } from './CategoriesTab'

/** The school's instant alerts and their categories. Each tab has its own list and rights. */
export function InstaAlert({ navigation }: StaffScreen<'InstaAlert'>) {
  const [{ isAlerts, round }, setTab] = useState({ isAlerts: true, round: 0 })
  // Both outlast a visit to the categories.
  const filter = useFilter(noFilter)
  const [hasDaycare, setHasDaycare] = useState(false)
  const tabs = (
    <TwoTabs
      texts={[strings.insta, strings.category]}
      isFirst={isAlerts}
      onChoose={isFirst => setTab({ isAlerts: isFirst, round: round + 1 })}
    />
  )
  const tab = { navigation, tabs, round }
  return isAlerts ? (
    <AlertsTab {...tab} filter={filter} hasDaycare={hasDaycare} onDaycare={() => setHasDaycare(true)} />
  ) : (
    <CategoriesTab {...tab} />
  )
}
