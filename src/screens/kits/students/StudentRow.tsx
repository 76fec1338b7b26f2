/*
 * Provides the row for one student and the text for an empty list, shared by the screen that
 * assigns students and the one that only shows them. The row is memoized on a shallow comparison
 * of its props, so a caller has to pass the same `onToggle` from render to render for that to
 * help.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { TickBox } from '@/components/buttons/TickBox'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { AssignedStudent } from '../records'

interface Props {
  student: AssignedStudent
  number: number
  isChecked?: boolean
  /** Without it the row has no box to tick. */
  onToggle?: (student: AssignedStudent) => void
}

/** A tick draws only its own row anew. */
export const StudentRow = memo(({ student, number, isChecked, onToggle }: Props) => (
  <View style={styles.row}>
    <IndexNumberComponent index={number} />
    <Text kind="name" style={styles.name}>
      {student.name}
    </Text>
    {onToggle && <TickBox name={student.name} checked={isChecked} onPress={() => onToggle(student)} />}
  </View>
))

export const NoStudents = () => (
  <EmptyComponent customIcon="StudentKit" message="Apply filter to access the student list" />
)

/**
 * The name takes the free width, which pushes the tick box to the end of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
  },
  name: { flex: 1 },
})
