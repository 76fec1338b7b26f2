/*
 * Shows up to two sections, events first and then holidays, and leaves out a section whose list is
 * empty, heading included. With both lists empty it draws nothing. It holds no data of its own:
 * lists and callbacks come from the screen.
 */
import { StyleSheet, View } from 'react-native'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Holiday, Holydays, useHasDaycare } from './Holydays'
import { SectionHeading } from './SectionHeading'
import { type DashboardEvent, UpcomingEventsDashBoards } from './UpcomingEventsDashBoards'

interface Props {
  events: DashboardEvent[]
  holidays: Holiday[]
  /**
   * Gets the whole event; the id and title that the list also passes are dropped.
   */
  onEvent(item: DashboardEvent): void
  onAllEvents(): void
  onAllHolidays(): void
}

/** The events and holidays that both homes end with. */
export function ComingDays({ events, holidays, onEvent, onAllEvents, onAllHolidays }: Props) {
  // Called before the check for an empty list, since React needs hooks to run in the same order on
  // every render.
  const hasDaycare = useHasDaycare(holidays)
  return (
    <>
      {events.length > 0 && (
        <View>
          <SectionHeading title={strings.upcoming_events} onAll={onAllEvents} />
          <UpcomingEventsDashBoards News={events} onPress={(_id, _title, item) => onEvent(item)} />
        </View>
      )}
      {holidays.length > 0 && (
        <View style={styles.holidays}>
          <SectionHeading title={strings.holidays} onAll={onAllHolidays} />
          <Holydays data={holidays} hasDaycare={hasDaycare} />
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({ holidays: { gap: Space.small } })
