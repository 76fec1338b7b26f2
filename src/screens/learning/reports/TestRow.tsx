/*
 * Draws one class test result: what was tested and when on the left, the marks in a ring on the
 * right. The row type is shared with the report list, the route params and the leaderboard.
 * Whether the ranking can be opened is settled once, and the presses and the link follow from it.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { SmallRing, shareOf } from '../Results'

export interface TestResultRow {
  id: Id
  exam_type?: string
  subject_name?: string
  created_date?: number
  added_by?: string
  /** May be "AB" for a child who was absent. */
  marks_obtained?: number | string
  total_marks?: number | string
  /** "1" once the school has published the ranking. */
  leaderboard_status?: string | number
}

/**
 * Takes unknown because marks may be numbers, texts or missing. A text such as "AB" is shown as it
 * is, and a blank becomes a dash, so a test of 25 without marks reads "-/25".
 */
export const marksText = (marks: unknown) => (isFilled(marks) ? marks : '-')

export function TestRow({ test, onRanking }: { test: TestResultRow; onRanking(): void }) {
  const { marks_obtained, total_marks } = test
  // String() lets the number 1 and the text "1" both pass; a missing status becomes "undefined"
  // and fails. When it fails there is no handler: the Leaderboard link is not drawn, and the press
  // around "Added by" has nothing to call.
  const openRanking = String(test.leaderboard_status) === '1' ? onRanking : undefined
  return (
    <RowCard style={styles.row}>
      <View style={styles.texts}>
        <Text kind="name">{test.exam_type}</Text>
        <Text kind="body">{test.subject_name}</Text>
        <Text kind="caption">{UnixToDate(test.created_date, 'slash')}</Text>
        <Press hitSlop={12} onPress={openRanking}>
          <Text kind="caption">{`Added by : ${test.added_by ?? ''}`}</Text>
        </Press>
      </View>
      <View style={styles.result}>
        <SmallRing
          percent={shareOf(marks_obtained, total_marks)}
          label={`${marksText(marks_obtained)}/${marksText(total_marks)}`}
        />
        {openRanking && (
          <Press accessibilityRole="link" hitSlop={14} onPress={openRanking}>
            <Text kind="detail" tone="school" style={styles.link}>
              Leaderboard
            </Text>
          </Press>
        )}
      </View>
    </RowCard>
  )
}

/**
 * The minimum width keeps the rings of neighbouring rows in one column, with or without the link
 * below them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  texts: { flex: 1, gap: Space.tiny },
  result: { minWidth: 86, alignItems: 'center', gap: Space.tiny },
  link: { textDecorationLine: 'underline' },
})
