import { StyleSheet, View } from 'react-native'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { QuietButton } from '@/components/buttons/QuietButton'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { BusRouteStop, BusStopStudent } from '../records'
import { Absent, childButton, MarkButton } from '../StopControls'
import { clock, firstTime, isAboard, isAbsent, isMarked, isPresent } from '../stops'

export interface ChildHandlers {
  onPickUpPress(stop: BusRouteStop, student: BusStopStudent): void
  onDropPress(stop: BusRouteStop, student: BusStopStudent): void
  onCheckBoxPress(student: BusStopStudent): void
  onCallPress(student: BusStopStudent): void
}

interface Props {
  stop: BusRouteStop
  student: BusStopStudent
  isPickUp: boolean
  isOver: boolean
  handlers: ChildHandlers
}

export function ChildRow(props: Props) {
  const { student, isPickUp } = props
  const droppedAt = firstTime(student.time, student.drop_time)
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text kind="name">{student.student_name}</Text>
        <Line label="Class : " value={joinFilled([student.class_name, student.section_name])} />
        {isPickUp && !isAbsent(student) && (
          <Line label="Pick Up Time : " value={clock(firstTime(student.time, student.pickup_time))} />
        )}
        {!isPickUp && isPresent(student) && !!droppedAt && (
          <Line label="Drop Time : " value={clock(droppedAt)} />
        )}
      </View>
      <Control {...props} />
    </View>
  )
}

const Line = ({ label, value }: { label: string; value: string }) => (
  <Text kind="detail">
    {label}
    <Text tone="plain">{value}</Text>
  </Text>
)

function Control({ stop, student, isPickUp, isOver, handlers }: Props) {
  if (isAbsent(student)) return <Absent />
  if (isPickUp)
    return isMarked(student) ? null : (
      <View style={styles.buttons}>
        <MarkButton title="Pick Up" onPress={() => handlers.onPickUpPress(stop, student)} />
        {isFilled(student.phone) && (
          <QuietButton
            {...childButton}
            title="Call"
            borderColor={StatusColors.good.fill}
            fontParams={{ color: StatusColors.good.ink }}
            onPr={() => handlers.onCallPress(student)}
          />
        )}
      </View>
    )
  if (isAboard(student))
    return <MarkButton title="Drop" onPress={() => handlers.onDropPress(stop, student)} />
  if (isOver || firstTime(student.time, student.drop_time)) return null
  return (
    <TickBox
      name={joinFilled(['Select', student.student_name], ' ')}
      size={26}
      checked={student.isSelected}
      onPress={() => handlers.onCheckBoxPress(student)}
    />
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingVertical: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  texts: { flex: 1, gap: Space.tiny },
  buttons: { gap: Space.small },
})
