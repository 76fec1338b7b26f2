/*
 * Shows a month as a calendar with marked days and, below it, the first ten events. Two requests
 * feed it: one for the marks, covering the month, and one for the short list. Both use the same
 * bounds and the same key, so turning the calendar through month.turnTo moves them together. See
 * all passes the day and the loaded rows on to AllEvents.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { Retry } from '@/components/blocks/Retry'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRecord } from '@/components/blocks/useRecord'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { AppCalender } from '@/components/dates/AppCalender'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, inkOn, pSBC } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { type Month, marksOf, type Place } from '../month'
import type { TabProps } from './Events'
import { type EventRecord, idOfEvent } from './event'
import { useEventRows } from './useEventRows'

/**
 * Turns a day's place within events into a period mark. For an event from the 10th to the 12th,
 * the 11th joins on both sides and is neither first nor last, so it has no rounded end and gets
 * the paler colour. Where pSBC yields nothing, the theme colour itself is used.
 */
const markOf = ({ isFirst, isLast, joinsBefore, joinsAfter }: Place) => ({
  startingDay: !joinsBefore,
  endingDay: !joinsAfter,
  color: isFirst || isLast ? Colors.themeColor : (pSBC(0.2, Colors.themeColor) ?? Colors.themeColor),
  textColor: inkOn(Colors.themeColor),
})

/** A month's calendar over its first ten events. */
export function MonthTab({ navigation, head, month }: TabProps & { month: Month }) {
  const access = useAccess('events')
  // This request is not paged, since marks cut off after ten events would leave days bare. It is
  // skipped without the right to list.
  const marked = useRecord(() => Services.getEventCalendarAdmin<EventRecord[]>(month.bounds), {
    key: month.day,
    when: 'focus',
    skip: !access.may('hasListAccess'),
  })
  const events = usePagedList<EventRecord>(
    () => onlyPage(Services.getEventListAdmin<EventRecord[]>({ ...month.bounds, page: 0, per_page: 10 })),
    { key: month.day, when: 'focus', access, id: idOfEvent },
  )
  const rows = useEventRows(events, access, navigation)
  // markOf lives outside the component and never changes, so the month's first day and the data
  // are the only dependencies.
  const marks = useMemo(() => marksOf(month.first, marked.data, markOf), [month.first, marked.data])
  // The list and the marks load apart and may fail apart, so one press tries both again.
  const retry = () => {
    events.retry()
    marked.reload()
  }
  // The rows go along so that AllEvents has something to show while it loads the full month.
  const seeAll = () =>
    navigation.navigate('AllEvents', { generalEventCurrentDate: month.day, EventList: events.rows })

  // The combined retry is set after the spread and so replaces the list's own. The calendar offers
  // its own retry only if the list has not failed, which avoids two buttons for one trouble. See
  // all appears from the fourth row on: three rows do not bring it up, four do.
  return (
    <>
      {head(rows.header)}
      <PagedList
        list={{ ...events, retry }}
        hint={rows.hint}
        header={
          <>
            <AppShadowView style={styles.calendar}>
              <AppCalender
                markingType="period"
                markedDates={marks}
                currentDate={month.first}
                onMonthChange={month.turnTo}
              />
              {!!marked.failure && !events.failure && <Retry reason={marked.failure} onPress={retry} />}
            </AppShadowView>
            <View style={styles.label}>
              <Text kind="heading">{month.name}</Text>
              {events.rows.length > 3 && (
                <Press hitSlop={14} onPress={seeAll}>
                  <Text kind="label" tone="school">
                    See all
                  </Text>
                </Press>
              )}
            </View>
          </>
        }
        renderRow={(event, position) => (
          <RowCard {...rows.row(event)}>
            <NumberedRow
              position={position}
              name={event.title}
              detail={UnixToDate(event.start_date, 'dat')}
            />
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddEvents')} />
    </>
  )
}

const styles = StyleSheet.create({
  calendar: { padding: Space.small, borderRadius: Radius.card },
  label: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
