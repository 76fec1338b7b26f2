import { useEffect, useRef, useState } from 'react'
import { useLatest } from '@/components/base/useLatest'
import { groupByDay } from '@/components/blocks/days'
import { markSeen } from '@/components/blocks/markSeen'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Services } from '@/services'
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

export interface AlertDay {
  day: string
  rows: InstantAlert[]
}

export const isSeen = ({ view_status }: InstantAlert) => Boolean(view_status) && view_status !== '0'

/** The school's alerts day by day. The one that a notification told of opens by itself. */
export function useAlerts(activity?: Id, noted?: Id) {
  const [hasDaycare, setHasDaycare] = useState(false)
  const days = usePagedList(
    async (params: object) => {
      const reply = await Services.getInstaAlertListParent<InstantAlert[]>(params as Record<string, unknown>)
      const alerts = Array.isArray(reply.data) ? reply.data : []
      if (alerts.some(({ insta_alert_type: type }) => sameId(type, 0) || sameId(type, 2))) setHasDaycare(true)
      return { ...reply, data: groupByDay(alerts, alert => alert.created_at) }
    },
    {
      query: activity ? { insta_alert_type: activity, activity_for: activity } : {},
      id: ({ rows }: AlertDay) => rows[0].id,
    },
  )

  // Answers come late: they change the list as it is by then.
  const latest = useLatest(days)
  const find = (id: Id) => {
    for (const day of latest.current.rows) {
      const alert = day.rows.find(each => sameId(each.id, id))
      if (alert) return { day, alert }
    }
  }
  const change = (id: Id, patch: Partial<InstantAlert>) => {
    const { day, alert } = find(id) ?? {}
    if (day)
      latest.current.change(latest.current.idOf(day), {
        rows: day.rows.map(each => (each === alert ? { ...each, ...patch } : each)),
      })
  }

  const toggle = async (alert: InstantAlert) => {
    change(alert.id, { isOpen: !alert.isOpen })
    if (!isSeen(alert) && (await markSeen(alert.id, 'instaAlert', 'insta')))
      change(alert.id, { view_status: true })
  }

  const followNote = async () => {
    if (noted === undefined || !latest.current.rows.length) return
    const alert = find(noted)?.alert
    if (await markSeen(noted, 'instaAlert', alert && !isSeen(alert) ? 'insta' : undefined))
      change(noted, { view_status: true, isOpen: !find(noted)?.alert.isOpen })
  }
  const before = useRef(days.busy)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that a new list has come
  useEffect(() => {
    if (days.busy === null && before.current !== 'next' && !days.failure) followNote()
    before.current = days.busy
  }, [days.busy])

  return { days, hasDaycare, toggle }
}
