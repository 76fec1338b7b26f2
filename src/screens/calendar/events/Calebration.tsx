/*
 * Shows a single event: its dates and time, its participants and its description. The event is
 * fetched with the query that Participants also builds on, so its student_data can be handed down
 * as the unfiltered list. Filtering then happens inside Participants with requests of its own and
 * leaves the event here untouched.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { TitledCard } from '@/components/blocks/TitledCard'
import { useStored } from '@/components/blocks/useRecord'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { ReadMoreComponent } from '@/components/lists/ReadMoreComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { type EventRecord, twoDigits } from './event'
import { Participants, queryOf } from './Participants'

/**
 * Without an hour there is no time to show and the result is false. A missing minute becomes "00",
 * and the hour is not padded: 9, 5 and "AM" give "9:05 AM".
 */
const timeOf = ({ time_hour, time_minute, time_zone }: EventRecord) =>
  isFilled(time_hour) && joinFilled([`${time_hour}:${twoDigits(time_minute) || '00'}`, time_zone], ' ')

/** One event: when it is, who takes part, and what it is about. */
export function Calebration({ navigation, route }: StaffScreen<'Calebration'>) {
  // Unlike other screens here, this one can't be opened without params: item is read directly.
  const id = route.params.item.event_id
  // Called with no choice, queryOf uses empty filters, which is why the answer can serve as
  // everybody below.
  const { data: event, failure, reload } = useStored<EventRecord>(Services.viewEventAdmin, queryOf(id))
  // A failure takes precedence over the loader, and the loader shows only while there is no event.
  // The cards depend on the event alone, so one that is still held stays visible under the retry.
  // An end date that is missing, zero or not a number falls back to the start date, so such an
  // event shows the same day twice.
  return (
    <Page>
      <HeaderWithCart isBack title={event?.category_name ?? ''} onBack={navigation.goBack} />
      {failure ? <Retry reason={failure} onPress={reload} /> : !event && <BottomLoader />}
      {event && (
        <Column>
          <TitledCard>
            <View style={styles.head}>
              <AppSvgIcon name="celebSvg" customsize height={60} width={60} fill={inkFor('school')} />
              <Text kind="title" style={styles.title}>
                {event.title}
              </Text>
            </View>
            <Facts
              layout="pairs"
              lines={[
                ['Start Date', UnixToDate(event.start_date, 'dat')],
                ['End Date', UnixToDate(Number(event.end_date) || event.start_date, 'dat')],
                ['Time', timeOf(event)],
              ]}
            />
          </TitledCard>
          <TitledCard>
            <Participants id={id} everybody={event.student_data} />
          </TitledCard>
          {isFilled(event.description) && (
            <TitledCard>
              <ReadMoreComponent msg="Description">{event.description}</ReadMoreComponent>
            </TitledCard>
          )}
        </Column>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  title: { flex: 1 },
})
