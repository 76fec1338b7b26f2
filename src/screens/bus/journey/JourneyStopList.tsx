import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { Radius, Space } from '@/shared/space'
import type { BusRouteDetails, BusRouteStop } from '../records'
import { StopControls, StopIcon } from '../StopControls'
import { arrivalOf } from '../stops'
import { type ChildHandlers, ChildRow } from './ChildRow'

export interface StopHandlers extends ChildHandlers {
  onDirectionPress(stop: BusRouteStop): void
  onStopStatusChange(status: string, stop: BusRouteStop): void
}

interface Props {
  /** As they are held: on the drop journey from the last to the first. */
  data: BusRouteStop[]
  /** Whether this is the pick-up journey. */
  isTabSelect: boolean
  details: BusRouteDetails
  isOver: boolean
  /** Keep it the same record, so that only the stops that change are drawn anew. */
  handlers: StopHandlers
}

/** The stops of a running journey with their children. The screen scrolls around it. */
export const JourneyStopList = memo(({ data, isTabSelect: isPickUp, details, isOver, handlers }: Props) => {
  const hasControls = isPickUp ? !isOn(details.time) : isOn(details.time) && isOn(details.journey_status)
  return (isPickUp ? data : [...data].reverse()).map(
    (stop, place) =>
      stop.student_list.length > 0 && (
        // biome-ignore lint/suspicious/noArrayIndexKey: a route may pass one stop twice
        <StopCard key={place} {...{ stop, isPickUp, isOver, hasControls, handlers }} />
      ),
  )
})

interface CardProps {
  stop: BusRouteStop
  isPickUp: boolean
  isOver: boolean
  hasControls: boolean
  handlers: StopHandlers
}

const StopCard = memo(({ stop, isPickUp, isOver, hasControls, handlers }: CardProps) => (
  <AppShadowView style={styles.card}>
    <View style={styles.head}>
      <Text kind="heading" style={styles.name}>
        {stop.stop_name}
      </Text>
      {hasControls && (
        <StopControls stop={stop} onStatus={status => handlers.onStopStatusChange(status, stop)}>
          {isFilled(stop.latitude) && isFilled(stop.longitude) && (
            <StopIcon
              name={joinFilled(['Directions to', stop.stop_name], ' ')}
              icon="direction"
              color={inkOf()}
              onPress={() => handlers.onDirectionPress(stop)}
            />
          )}
        </StopControls>
      )}
    </View>
    <Text kind="detail" style={styles.time}>
      {arrivalOf(stop, isPickUp)}
    </Text>
    {stop.student_list.map((student, place) => (
      <ChildRow
        key={student.student_id ?? `at ${place}`}
        {...{ stop, student, isPickUp, isOver, handlers }}
      />
    ))}
  </AppShadowView>
))

const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.large, borderRadius: Radius.card },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 44,
    marginTop: Space.tiny,
  },
  name: { flex: 1 },
  time: { marginBottom: Space.medium },
})
