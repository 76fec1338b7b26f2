import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { dial } from '@/shared/dial'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import type { ParentJourneyDetails, TrackedStop } from '../records'
import { isSettled, stateOf } from '../stops'
import { StopDot, Timeline, type TimelineStop } from '../Timeline'
import { isLive, journeyMessage, notStartedSentence, type Sentence } from './journeyMessage'

const legend = [
  ['passed', 'Previous Stops'],
  ['ahead', 'Upcoming Stops'],
  ['next', 'Next Stop'],
  ['current', 'Current Stop'],
] as const

const rowOf = (stop: TrackedStop): TimelineStop => ({
  name: stop.stop_name,
  state: stateOf(stop),
  times: [isSettled(stop) ? ['Reached at : ', stop.arrival_time] : ['Est. Arrival Time: ', stop.eta]],
})

/** Where the child's bus is today. */
export function Tracking({ journey }: { journey: ParentJourneyDetails }) {
  const own = journey.stop_data ?? {}
  if (!isLive(journey))
    return (
      <RowCard>
        <Text kind="heading">Bus has not started yet</Text>
        <Words sentence={notStartedSentence(own)} />
        <CallRow {...journey.attender_data} />
      </RowCard>
    )

  const { sentence, time } = journeyMessage(own)
  const stops = listOf(journey.track_data)
  return (
    <>
      <RowCard style={styles.line}>
        <View style={styles.wide}>
          <Words sentence={sentence} />
          {!!time && (
            <Text kind="figure" tone="school">
              {time}
            </Text>
          )}
        </View>
        <AppSvgIcon name="busParent" customsize size={moderateScale(60)} fill={inkOf()} />
      </RowCard>
      <RowCard style={styles.legend}>
        {legend.map(([state, label]) => (
          <View key={state} style={styles.entry}>
            <StopDot state={state} size={12} />
            <Text kind="detail">{label}</Text>
          </View>
        ))}
      </RowCard>
      <RowCard style={styles.stops}>
        <Timeline stops={stops.map(rowOf)} />
        <CallRow {...journey.attender_data} />
      </RowCard>
    </>
  )
}

const Words = ({ sentence }: { sentence: Sentence }) => (
  <Text kind="body" tone="quiet">
    {sentence.map((part, place) =>
      place % 2 === 0 ? (
        part
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one sentence
        <Text key={place} kind="label">
          {part}
        </Text>
      ),
    )}
  </Text>
)

const CallRow = ({ name, phone }: NonNullable<ParentJourneyDetails['attender_data']>) => (
  <View style={[styles.line, styles.attendant]}>
    <Facts layout="below" blank="--" style={styles.wide} lines={[['Bus Attendant', name]]} />
    {isFilled(phone) && (
      <Press name="Call" style={styles.call} onPress={() => dial(phone)}>
        <AppSvgIcon name="Call" fill={inkOf()} />
      </Press>
    )}
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  wide: { flex: 1 },
  legend: { flexDirection: 'row', flexWrap: 'wrap', gap: 0, rowGap: Space.small },
  entry: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: Space.small },
  stops: { gap: 0 },
  attendant: {
    marginTop: Space.medium,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  call: { padding: Space.medium, borderRadius: Radius.medium, backgroundColor: Colors.BackGroundColorFirst },
})
