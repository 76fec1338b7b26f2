/*
 * Draws a Today toggle and a filter button above a card with four labelled counts. It keeps no
 * state of its own: the counts, the filter and whether today is chosen come in as props, and a
 * press goes back out through `onToday` or the filter button. Labels and figures are paired in a
 * nested array, which the markup maps once for the columns and once for the lines inside them.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { FilterButton } from '@/components/blocks/FilterButton'
import type { FilterDoor } from '@/components/blocks/useFilter'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/**
 * Every key is optional, so a reply that lacks one still fits the type. The gap is filled where
 * the figure is drawn.
 */
export type EnquiryCount = Partial<Record<'total' | 'followup' | 'converted' | 'dropped', number | string>>

interface Props {
  /** Nothing is counted before it is there. */
  count?: EnquiryCount | null
  today: boolean
  onToday(): void
  filter: FilterDoor
}

/** What stands above the enquiries: the two ways to narrow them, and their four counts. */
export function EnquiryCounts({ count, today, onToday, filter }: Props) {
  // The outer entries are columns, side by side while they fit and wrapped when they do not.
  // Labels double as React keys, the first of a column also for the column itself, so they have to
  // differ. With { total: 12, converted: 3 } the first column shows 12 and 3 and the second 0 and
  // 0; without `count` all four show '--'.
  const columns = [
    [
      [strings.total_enquiries, count?.total],
      [strings.converted, count?.converted],
    ],
    [
      [strings.follow_up, count?.followup],
      [strings.dropped, count?.dropped],
    ],
  ]
  return (
    <>
      <View style={styles.buttons}>
        <Press
          hitSlop={4}
          accessibilityState={{ selected: today }}
          style={[styles.today, today && { backgroundColor: Colors.themeColor }]}
          onPress={onToday}
        >
          <Text kind="label" tone={today ? 'onSchool' : 'plain'}>
            {strings.today}
          </Text>
        </Press>
        <FilterButton {...filter} />
      </View>
      <AppShadowView style={styles.counts}>
        {columns.map(counts => (
          <View key={counts[0][0]} style={styles.column}>
            {counts.map(([name, number]) => (
              <Text key={name} kind="detail">
                {name} :{' '}
                <Text kind="amount" tone="school">
                  {count ? (number ?? 0) : '--'}
                </Text>
              </Text>
            ))}
          </View>
        ))}
      </AppShadowView>
    </>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  today: {
    justifyContent: 'center',
    paddingHorizontal: Space.large,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.medium,
    backgroundColor: Colors.white,
  },
  counts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Space.small,
    padding: Space.large,
    borderRadius: Radius.card,
  },
  column: { flexGrow: 1, maxWidth: '100%', gap: Space.small },
})
