/*
 * Shows one stop as a line with its state, arrival text and controls, and lists its children when
 * opened. It changes no records itself: a new status goes up through `onStatus` and a child to be
 * marked through `onMark`, and the parent hands down the changed stop. Only whether it is open is
 * kept here.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { BusRouteStop, BusStopStudent } from '../records'
import { Absent, MarkButton, StopControls } from '../StopControls'
import {
  arrivalOf,
  clock,
  colorOf,
  firstTime,
  isAboard,
  isAbsent,
  isMarked,
  isPresent,
  stateOf,
} from '../stops'
import { StopDot } from '../Timeline'

interface Props {
  stop: BusRouteStop
  isPickUp: boolean
  onStatus(status: string): void
  onMark(student: BusStopStudent): void
}

/**
 * Needs an entry for each state `stateOf` can give. `as const` keeps the values as exact tone
 * names rather than plain strings.
 */
const tones = { passed: 'good', current: 'school', next: 'bad', ahead: 'quiet' } as const

/** A stop in the sheet over the crew's map. Opened, it lists its children. */
export function SheetStop({ stop, isPickUp, onStatus, onMark }: Props) {
  // Kept by each stop for itself, so several can be open at once; all start closed.
  const [isOpen, setOpen] = useState(false)
  const state = stateOf(stop)
  return (
    <View>
      <View style={styles.line}>
        <Glyph name="ring" color={colorOf(state)} />
        <Press aria-expanded={isOpen} style={styles.texts} onPress={() => setOpen(!isOpen)}>
          <View style={styles.name}>
            <Text kind="name" tone={tones[state]} style={styles.shrinking}>
              {stop.stop_name}
            </Text>
            <Glyph name={isOpen ? 'up' : 'down'} size={18} />
          </View>
          <Text kind="detail">{arrivalOf(stop, isPickUp)}</Text>
        </Press>
        <StopControls stop={stop} onStatus={onStatus} />
      </View>
      {isOpen &&
        stop.student_list.map(student => (
          <Child
            key={student.student_id}
            student={student}
            isPickUp={isPickUp}
            onMark={() => onMark(student)}
          />
        ))}
    </View>
  )
}

/**
 * One child's line. The pick-up journey has a time line for every child, marked or not; the drop
 * journey has one only for a child who is present and has a drop time.
 */
function Child({
  student,
  isPickUp,
  onMark,
}: {
  student: BusStopStudent
  isPickUp: boolean
  onMark(): void
}) {
  // The time of a mark made on this phone goes ahead of the one from the service.
  const droppedAt = firstTime(student.time, student.drop_time)
  // On the pick-up journey any unmarked child can be marked; on the drop journey only a child who
  // is aboard can be dropped. An absent child gets the absent sign in place of the button,
  // whatever this says.
  const isDue = isPickUp ? !isMarked(student) : isAboard(student)
  return (
    <View style={[styles.line, styles.child]}>
      <StopDot state="passed" size={8} />
      <View style={styles.texts}>
        <Text kind="label">{student.student_name}</Text>
        {isPickUp && (
          <Text kind="detail">{`Pick Up:${clock(firstTime(student.time, student.pickup_time))}`}</Text>
        )}
        {!isPickUp && isPresent(student) && !!droppedAt && (
          <Text kind="detail">{`Drop Time : ${clock(droppedAt)}`}</Text>
        )}
      </View>
      {isAbsent(student) ? (
        <Absent />
      ) : (
        isDue && <MarkButton title={isPickUp ? 'Mark' : 'Drop'} onPress={onMark} />
      )}
    </View>
  )
}

/**
 * The children's margin sets them in from the left, under their stop's texts.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.small },
  child: { marginLeft: Space.huge + Space.medium },
  texts: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny },
  shrinking: { flexShrink: 1 },
})
