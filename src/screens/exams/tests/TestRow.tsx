/*
 * Shows one test as a card: what it is on the left, its publish badge and leaderboard switch on
 * the right. It holds no state and sends nothing; presses go to the callbacks of the parent, which
 * changes the list and draws the row anew. The record's type is declared here too, and the form
 * and the report screen use it for the row they are handed.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { joinFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { OnOffSwitch } from '@/components/buttons/OnOffSwitch'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

export interface TestRecord {
  id: Id
  subject_name?: string
  class_name?: string
  section_name?: string
  /**
   * UnixToDate turns it into the shown date, so it is a Unix time.
   */
  exam_date?: number
  /** "Publish" once the families see the marks. */
  status?: string
  /**
   * Comes as text or number, so compare it with sameId, as loadTest does, and not with ===.
   */
  leaderboard_status?: string | number
  /** The type's name; everywhere else this field holds its id. */
  exam_type?: string
  total_marks?: number | string
  /**
   * Not shown in the row, but the report screen takes it from here.
   */
  added_by?: string
}

interface Props extends RowMarks {
  test: TestRecord
  /**
   * Given by the parent and not read from the test, so the switch can differ from the record's own
   * leaderboard_status.
   */
  hasLeaderboard: boolean
  onPress(): void
  onPublish(): void
  onLeaderboard(): void
}

/**
 * The long press is taken out for the text area; whatever else the row menu gives is left in mark
 * and goes to the card.
 */
export function TestRow({
  test,
  hasLeaderboard,
  onPress,
  onLongPress,
  onPublish,
  onLeaderboard,
  ...mark
}: Props) {
  // Only this exact word counts as published; a missing status shows as "Un-Published".
  const isPublished = test.status === 'Publish'
  // Just the texts lie inside the Press, so touching the badge or the switch doesn't open the
  // test.
  return (
    <RowCard {...mark} style={styles.card}>
      <Press style={styles.texts} onPress={onPress} onLongPress={onLongPress}>
        <Text kind="name" tone="school">
          {test.subject_name}
        </Text>
        <Text kind="detail">{joinFilled([test.class_name, test.section_name])}</Text>
        <Text kind="detail">{UnixToDate(test.exam_date, 'dat')}</Text>
      </Press>
      <View style={styles.controls}>
        <StatusBadge
          text={isPublished ? 'Published' : 'Un-Published'}
          status={isPublished ? 'good' : 'bad'}
          onPress={onPublish}
        />
        <View style={styles.leaderboard}>
          <Text kind="caption">Leaderboard</Text>
          <OnOffSwitch hidesLabel label="Leaderboard" isOn={hasLeaderboard} onChange={onLeaderboard} />
        </View>
      </View>
    </RowCard>
  )
}

/**
 * The card has no padding of its own and both halves bring theirs, so the pressable part reaches
 * the card's edge.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 0 },
  texts: { flex: 1, gap: Space.tiny, padding: Space.large, paddingRight: 0 },
  controls: {
    alignItems: 'flex-end',
    gap: Space.small,
    padding: Space.large,
    paddingLeft: 0,
    paddingBottom: Space.small,
  },
  leaderboard: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
})
