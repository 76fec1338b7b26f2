/*
 * Draws a title that folds a list of day lines in and out, each line with its number and a status
 * text. The rows come ready from the caller and are neither fetched nor changed here. The open
 * flag lives in the component, so several accordions on one page open independently of each other.
 * An open accordion without days shows the placeholder instead of lines.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Opener } from '@/components/lists/Accordion'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { NumberMark } from '../NumberMark'
import type { ReportDay } from './reportRows'

/** One person's month. Its days are drawn only while it is open. */
export function ReportDayAccordion({ title, List }: { title: string; List: ReportDay[] }) {
  // Kept nowhere else, so a remount starts closed again.
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <View style={styles.title}>
        <Opener text={title} open={isOpen} onPress={() => setOpen(!isOpen)} />
      </View>
      {isOpen && (
        <ScrollView nestedScrollEnabled persistentScrollbar style={styles.days}>
          {List.length === 0 && <EmptyComponent />}
          {List.map(({ number, status }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a day without a number may meet one that has it
            <View key={place} accessible accessibilityLabel={`${number}: ${status}`} style={styles.day}>
              <NumberMark number={number} />
              <Text kind="label" style={styles.status}>
                {status}
              </Text>
            </View>
          ))}
        </ScrollView>
      )}
    </>
  )
}

/**
 * Past a height of 350 the days scroll within their own box, so a long month doesn't push the next
 * titles far down.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', paddingRight: Space.large },
  days: { maxHeight: 350 },
  day: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    marginHorizontal: Space.large,
    paddingVertical: Space.small,
    borderTopWidth: 1,
    borderTopColor: Colors.lineColor,
  },
  status: { flex: 1 },
})
