import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { type Code, has, type Status, type StudentRow } from './register'

interface Props<Row> {
  row: Row
  place: number
  statuses: Status[]
  onMark(place: number, status: Code): void
  /** Without it the row has no box. */
  onChoose?(place: number): void
  isLocked?: boolean
  below?(row: Row, place: number): ReactNode
}

const refuse = () => alert("You don't have permission to update already marked student!")

function Drawn<Row extends StudentRow>({
  row,
  place,
  statuses,
  onMark,
  onChoose,
  isLocked,
  below,
}: Props<Row>) {
  const name = row.name ?? ''
  const box = onChoose && (
    <View style={isLocked && styles.locked}>
      <TickBox
        name={`Select ${name}`}
        checked={!isLocked && row.isSelected}
        onPress={isLocked ? refuse : () => onChoose(place)}
      />
    </View>
  )
  return (
    <RowCard style={styles.card}>
      <PersonRow size="small" name={name} end={box}>
        {!!row.student_code && <Text kind="detail" tone="school">{`#${row.student_code}`}</Text>}
      </PersonRow>
      <View style={styles.statuses}>
        {statuses.map(({ code, label }) => {
          const checked = has(row, code)
          return (
            <Press
              key={code}
              name={`${name}: ${label}`}
              accessibilityRole="radio"
              aria-checked={checked}
              hitSlop={2}
              style={[
                styles.status,
                checked && { backgroundColor: Colors.themeColor, borderColor: Colors.themeColor },
              ]}
              onPress={() => onMark(place, code)}
            >
              <Text kind="label" tone={checked ? 'onSchool' : 'quiet'}>
                {label}
              </Text>
            </Press>
          )
        })}
      </View>
      {below?.(row, place)}
    </RowCard>
  )
}

/** One person of a register. A mark on another row doesn't draw it anew. */
export const MarkingRow = memo(Drawn) as typeof Drawn

const styles = StyleSheet.create({
  card: { gap: Space.medium, paddingVertical: Space.medium },
  locked: { opacity: 0.3 },
  statuses: { flexDirection: 'row', gap: Space.small },
  status: {
    flex: 1,
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
  },
})
