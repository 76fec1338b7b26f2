import { useEffect, useRef, useState } from 'react'
import { useLatest } from '@/components/base/useLatest'
import { markSeen } from '@/components/blocks/markSeen'
import type { Filter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Services } from '@/services'
import { isOn } from '@/shared/flags'
import { type Id, sameId } from '@/store/records'

export interface InstantAlert {
  id: Id
  created_at: number
  category_name?: string
  added_by?: string
  comment?: string
  /** "0" for school and daycare, "1" for the school, "2" for the daycare. */
  insta_alert_type?: Id
  view_status?: boolean | Id
  isOpen?: boolean
}

/** Of the school or of the daycare; without it, all. */
export type AlertChoice = { activity?: Id }

export const isSeen = ({ view_status }: InstantAlert) => isOn(view_status)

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

  // Answers come late: they meet the list as it is by then.
  const latest = useLatest(alerts)
  const find = (id: Id) => latest.current.rows.find(each => sameId(each.id, id))
  const { change } = alerts

  const toggle = async (alert: InstantAlert) => {
    change(alert.id, { isOpen: !alert.isOpen })
    if (!isSeen(alert) && (await markSeen(alert.id, 'instaAlert', 'insta')))
      change(alert.id, { view_status: true })
  }

  const followNote = async () => {
    if (noted === undefined || !latest.current.rows.length) return
    const alert = find(noted)
    if (await markSeen(noted, 'instaAlert', alert && !isSeen(alert) ? 'insta' : undefined))
      change(noted, { view_status: true, isOpen: !find(noted)?.isOpen })
  }
  const before = useRef(alerts.busy)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that a new list has come
  useEffect(() => {
    if (alerts.busy === null && before.current !== 'next' && !alerts.failure) followNote()
    before.current = alerts.busy
  }, [alerts.busy])

  return { alerts, hasDaycare, toggle }
}
