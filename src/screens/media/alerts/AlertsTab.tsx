/*
 * The tab of alerts: a paged list with search and filter, in which one row at a time opens to its
 * message. The search and the open row live here and are lost when the other tab is shown, while
 * the filter and hasDaycare belong to the parent and survive. Marking, editing and deleting come
 * from useTabMenu, whose header goes to the page and whose row props go to each card.
 */
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import type { Filter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { type Id, sameId } from '@/store/records'
import { AlertCard, type InstaAlertRow, isForDaycare } from './AlertCard'
import { AlertFilter, type AlertFilterValues } from './AlertFilter'
import { TabPage, type TabProps, useTabMenu } from './TabPage'

interface Props extends TabProps {
  filter: Filter<AlertFilterValues>
  /** An alert for the daycare has been seen: from then on all rows say whom they are for. */
  hasDaycare: boolean
  onDaycare(): void
}

export function AlertsTab({ navigation, tabs, round, filter, hasDaycare, onDaycare }: Props) {
  const access = useAccess('alerts')
  // Undefined until something is typed; the box gets '' meanwhile, so that its value is a text
  // from the start.
  const [search, setSearch] = useState<string>()
  const alerts = usePagedList<InstaAlertRow>(Services.getInstaAlertListAdmin, {
    access,
    filter,
    query: { search },
    key: round,
    when: 'focus',
  })
  const menu = useTabMenu(alerts, access, {
    edit: ({ id }) => navigation.navigate('AddAlert', { id, isSelectionOpen: false }),
    remove: Services.deleteInstaAlertAdmin,
    question: 'Are you sure want to delete this Alert ?',
  })
  // Worked out while rendering, so the first daycare alert changes all rows at once. The parent's
  // memory keeps the labels when a search or filter later leaves school alerts only.
  const showsAudience = hasDaycare || alerts.rows.some(isForDaycare)
  // Without a dependency list this runs after each render. The check of hasDaycare ends it: once
  // the parent has set the flag, nothing more is reported and no loop arises.
  useEffect(() => {
    if (showsAudience && !hasDaycare) onDaycare()
  })

  const [openId, setOpenId] = useState<Id>()
  const classes = useRef(new Map<Id, unknown[] | undefined>()).current
  const toggle = ({ id }: InstaAlertRow) => {
    menu.unmark()
    // A single id allows a single open row: with 5 open, a press on 7 closes 5 and opens 7, and a
    // second press on 7 closes it.
    setOpenId(sameId(id, openId) ? undefined : id)
    // The details ask again, and tell their own failure.
    Services.viewInstaAlertAdmin<{ classData?: unknown[] } | null>({ id }).then(
      ({ data }) => classes.set(id, data?.classData),
      () => {},
    )
  }

  return (
    <TabPage
      {...{ navigation, tabs, access }}
      header={menu.header}
      onAdd={() => navigation.navigate('AddAlert')}
    >
      {!alerts.isClosed && (
        <>
          <View style={{ marginHorizontal: Space.large, marginTop: Space.small, marginBottom: Space.tiny }}>
            <TextBoxWithFilter value={search ?? ''} onTextChange={setSearch} {...filter.button} />
          </View>
          <AlertFilter filter={filter} />
        </>
      )}
      <PagedList
        list={alerts}
        hint={menu.hint}
        joined
        pull
        renderRow={item => (
          <AlertCard
            alert={item}
            showsAudience={showsAudience}
            isOpen={sameId(item.id, openId)}
            {...menu.row(item)}
            onPress={() => toggle(item)}
            onDetails={() => navigation.navigate('ViewAlert', { item, classes: classes.get(item.id) })}
          />
        )}
      />
    </TabPage>
  )
}
