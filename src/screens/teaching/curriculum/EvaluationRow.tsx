/*
 * Draws a student with a tick box and, below, the remarks to choose from, by slider or by a tap on
 * a name. The row keeps no state: tick and level come in as props, and changes go out through
 * onTick and onLevel together with the student. Slider and names both report a position in
 * remarks, which keeps them in step.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Slider } from '@/components/base/Slider'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Fonts } from '@/shared/fonts'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

export interface Student {
  id: Id
  name?: string
  image?: string
}

export interface Remark {
  id: Id
  name?: string
}

/**
 * The callbacks take the student, so the parent can give all rows the same two functions. A new
 * function for each row would make memo see changed props at every drawing.
 */
interface Props {
  student: Student
  remarks: Remark[]
  /** The position of the student's remark. */
  level: number
  isTicked: boolean
  onTick(student: Student): void
  onLevel(student: Student, level: number): void
}

/** One student's tick and remark. A moving slider draws no other row anew. */
export const EvaluationRow = memo(({ student, remarks, level, isTicked, onTick, onLevel }: Props) => {
  // With no remarks this is -1, and with one it is 0; neither gets a slider, as there is nothing
  // to slide between. Three remarks give 2: the slider runs from 0 to 2, and the names below are
  // aligned left, centre and right.
  const last = remarks.length - 1
  return (
    <RowCard style={last >= 0 && styles.card}>
      <PersonRow
        size="small"
        name={student.name}
        picture={student.image}
        end={
          <TickBox
            name={`Evaluate ${student.name ?? ''}`}
            checked={isTicked}
            onPress={() => onTick(student)}
          />
        }
      />
      <View>
        {last > 0 && (
          <Slider
            name={`Remark for ${student.name ?? ''}`}
            minimumValue={0}
            maximumValue={last}
            step={1}
            value={level}
            onValueChange={value => onLevel(student, Math.round(value))}
          />
        )}
        <View style={styles.remarks}>
          {remarks.map(({ id, name }, at) => (
            <Press
              key={id ?? at}
              accessibilityRole="radio"
              aria-checked={at === level}
              style={styles.remark}
              onPress={() => onLevel(student, at)}
            >
              <Text
                kind="detail"
                tone={at === level ? 'school' : 'quiet'}
                align={at === 0 ? undefined : at === last ? 'right' : 'center'}
                style={at === level && styles.chosen}
              >
                {name}
              </Text>
            </Press>
          ))}
        </View>
      </View>
    </RowCard>
  )
})

/**
 * Each remark takes an equal share of the width, so the names spread out along the slider above
 * them.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: Space.tiny },
  remarks: { flexDirection: 'row', gap: Space.tiny },
  remark: { flex: 1, minHeight: 36 },
  chosen: { fontFamily: Fonts.Bold },
})
