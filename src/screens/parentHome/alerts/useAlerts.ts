import { useEffect, useRef, useState } from 'react'
import { markSeen } from '@/components/blocks/markSeen'
import type { Filter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { isSeen, type Readable, useReading } from '@/components/blocks/useReading'
import { Services } from '@/services'
import { type Id, sameId } from '@/store/records'

export interface InstantAlert extends Readable {
  id: Id
  created_at: number
  category_name?: string
  added_by?: string
  comment?: string
  /** "0" for school and daycare, "1" for the school, "2" for the daycare. */
  insta_alert_type?: Id
}

/** Of the school or of the daycare; without it, all. */
export type AlertChoice = { activity?: Id }

/** The school's alerts. The one that a notification told of opens by itself. */
export function useAlerts({ applied: { activity }, round }: Filter<AlertChoice>, noted?: Id) {
  const [hasDaycare, setHasDaycare] = useState(false)
  const alerts = usePagedList<InstantAlert>(Services.getInstaAlertListParent, {
    query: activity ? { insta_alert_type: activity, activity_for: activity } : {},
    key: round,
  })
  // It stays known under a filter that hides the daycare's alerts.
  if (!hasDaycare && alerts.rows.some(({ insta_alert_type: type }) => sameId(type, 0) || sameId(type, 2)))
    setHasDaycare(true)

  const { find, show } = useReading(alerts, 'instaAlert', 'insta')
  const toggle = (alert: InstantAlert) => show(alert, !alert.isOpen)

  const followNote = async () => {
    if (noted === undefined || !alerts.rows.length) return
    const alert = find(noted)
    if (await markSeen(noted, 'instaAlert', alert && !isSeen(alert) ? 'insta' : undefined))
      alerts.change(noted, { view_status: true, isOpen: !find(noted)?.isOpen })
  }
  const before = useRef(alerts.busy)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that a new list has come
  useEffect(() => {
    if (alerts.busy === null && before.current !== 'next' && !alerts.failure) followNote()
    before.current = alerts.busy
  }, [alerts.busy])

  return { alerts, hasDaycare, toggle }
}
