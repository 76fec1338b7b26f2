import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { AppCalender } from '@/components/dates/AppCalender'
import { dayRecord } from '@/components/dates/MonthGrid'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { type Params, type Reply, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { boundsOf, monthsWithID } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { capitalizeFirstLetter } from '@/shared/text'
import { type EventSummary, lastDayOf, spanOf, timeOf } from './event'

async function loadEvents(bounds: Params) {
  const reply: Reply<{ eventCalander?: EventSummary[] } | null> = await Services.getEventParent(bounds)
  return { ...reply, data: reply.data?.eventCalander ?? [] }
}

/** A month's events. The calendar keeps its own month, so it stays drawn whatever the service does. */
export function Events({ navigation }: ParentScreen<'Events'>) {
  const [month, setMonth] = useState(() => dayRecord(new Date()))
  const events = useOptions<EventSummary>(loadEvents, boundsOf(month))
  return (
    <Page>
      <HeaderWithCart isBack title={strings.events} onBack={navigation.goBack} />
      <Column>
        <AppShadowView style={styles.card}>
          <AppCalender
            loginType="student"
            markingType="custom"
            data={events.map(event => ({ start_date: event.start_date, end_date: lastDayOf(event) }))}
            onMonthChange={setMonth}
          />
        </AppShadowView>
        <Text kind="heading" style={styles.month}>
          {monthsWithID[month.month - 1].name}
        </Text>
        {events.loading ? (
          <BottomLoader />
        ) : events.retry ? (
          <Retry reason={events.failure} onPress={events.retry} />
        ) : (
          <AppShadowView style={[styles.card, styles.list]}>
            {events.length === 0 && (
              <Text kind="body" tone="quiet" align="center" style={styles.none}>
                No events for this month
              </Text>
            )}
            {events.map((item, position) => (
              <Press
                // biome-ignore lint/suspicious/noArrayIndexKey: a reply need not name its events
                key={position}
                style={[styles.row, position > 0 && styles.divided]}
                onPress={() => navigation.navigate('Calebration', { item })}
              >
                <EventLine event={item} />
              </Press>
            ))}
          </AppShadowView>
        )}
      </Column>
    </Page>
  )
}

function EventLine({ event }: { event: EventSummary }) {
  const time = timeOf(event, ':')
  return (
    <>
      <View style={styles.days}>
        <Text kind="heading" tone="school">
          {spanOf(event, 'dateonly')}
        </Text>
        <Text kind="detail" tone="school">
          {spanOf(event, 'monthonly')}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text kind="name">{capitalizeFirstLetter(String(event.title ?? ''))}</Text>
        {!!time && <Text kind="detail">{`Event time: ${time}`}</Text>}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: Radius.card },
  month: { marginTop: Space.tiny },
  list: { paddingHorizontal: Space.large },
  none: { paddingVertical: Space.huge },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  days: {
    width: 90,
    alignItems: 'center',
    paddingVertical: Space.small,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  texts: { flex: 1, gap: Space.tiny },
})
