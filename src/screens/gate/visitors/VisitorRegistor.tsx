/*
 * Shows the visitor register as a paged list grouped by day, with rows that unfold. The screen
 * holds which row is open per day and which visitor is being checked out; setting that visitor
 * opens the sheet, and clearing it closes the sheet. A saved time is written into the loaded list
 * by id, so the row can show it at once.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { dayHeading } from '@/components/blocks/days'
import { byDay } from '@/components/blocks/groups'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { CheckOutSheet } from './CheckOutSheet'
import { type VisitorEntry, VisitorRow } from './VisitorRow'

/**
 * Groups by the same created_at that picks the open row below. Made once, outside the component,
 * so it stays the same between renders.
 */
const days = byDay<VisitorEntry>(visitor => visitor.created_at)

export function VisitorRegistor({ navigation }: StaffScreen<'VisitorRegistor'>) {
  const access = useAccess('visitors')
  const visitors = usePagedList<VisitorEntry>(Services.visitorRegisterListAdmin, { when: 'focus' })
  const menu = useRowMenu(visitors, [
    { name: 'Edit', run: ({ id }) => navigation.navigate('AddVisitor', { id }) },
  ])
  // Each day has at most one open row.
  const [openOn, setOpenOn] = useState<Record<string, Id | undefined>>({})
  const [leaving, setLeaving] = useState<VisitorEntry>()

  // Compares with the one id stored under the visitor's day, so rows of other days don't matter.
  const isOpen = ({ id, created_at }: VisitorEntry) => openOn[dayHeading(created_at)] === id
  const toggle = (visitor: VisitorEntry) => {
    menu.unmark()
    // Opening visitor 7 on a day where 5 is open overwrites the 5 and so folds it, while other
    // days keep theirs. Pressing the open row stores undefined.
    setOpenOn({ ...openOn, [dayHeading(visitor.created_at)]: isOpen(visitor) ? undefined : visitor.id })
  }

  return (
    <Page>
      <Header isBack title="Visitors" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        pull
        joined
        list={visitors}
        hint={menu.hint}
        groups={days}
        renderRow={visitor => (
          <VisitorRow
            {...menu.row(visitor)}
            visitor={visitor}
            isOpen={isOpen(visitor)}
            onPress={() => toggle(visitor)}
            onCheckOut={() => setLeaving(visitor)}
          />
        )}
      />
      <AddIfAllowed
        access={access}
        go={() => navigation.navigate('AddVisitor')}
        refusal="You don't have access for add a new comment"
      />
      <CheckOutSheet
        visitor={leaving}
        onSaved={(id, out_time) => visitors.change(id, { out_time })}
        onClose={() => setLeaving(undefined)}
      />
    </Page>
  )
}
