/*
 * Lists the events of one month, each with its picture, title and start date. The month comes from
 * the route and is turned into bounds, which serve both as the query and as the source of the
 * list's key. Rows handed over by the previous screen fill the list until the first load ends.
 * useEventRows then supplies the header, the hint and the row props for whichever rows are on
 * show.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { monthOf } from '../month'
import { type EventRecord, idOfEvent } from './event'
import { useEventRows } from './useEventRows'

/** Every event of one month. */
export function AllEvents({ navigation, route }: StaffScreen<'AllEvents'>) {
  const { generalEventCurrentDate, EventList } = route.params ?? {}
  // The bounds must come from the same day that MonthTab used, or the rows handed over would
  // belong to another month.
  const { bounds } = monthOf(generalEventCurrentDate)
  const access = useAccess('events')
  // The request carries the bounds but no page number, so the answer is treated as the only page.
  // Rows are told apart by idOfEvent, which takes event_id first and falls back to id.
  const loaded = usePagedList<EventRecord>(
    () => onlyPage(Services.getEventCalendarAdmin<EventRecord[]>(bounds)),
    { key: bounds.start_date, access, id: idOfEvent },
  )
  // Rows from the route stand in only during the first load. MonthTab asks for ten at most, so a
  // month of 23 events may show ten here and then all 23. Once that load is over the loaded rows
  // count, even if there are none.
  const events = loaded.busy === 'first' && EventList ? { ...loaded, rows: EventList } : loaded
  const rows = useEventRows(events, access, navigation)
  return (
    <Page>
      <Header isBack title={strings.events} onBack={navigation.goBack} {...rows.header} />
      <PagedList
        list={events}
        hint={rows.hint}
        joined
        renderRow={event => (
          <RowCard {...rows.row(event)} style={styles.row}>
            <View style={styles.box}>
              {!!event.icn && <AppImage url={event.icn} resizeMode="contain" style={styles.picture} />}
            </View>
            <View style={styles.texts}>
              <Text kind="name">{event.title}</Text>
              <Text kind="detail">{UnixToDate(event.start_date)}</Text>
            </View>
          </RowCard>
        )}
      />
    </Page>
  )
}

/**
 * The box keeps its 56 by 56 size when an event has no picture, so titles stay in line; a picture
 * of 36 leaves 10 on each side.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  box: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  picture: { width: 36, height: 36 },
  texts: { flex: 1, gap: Space.tiny },
})
