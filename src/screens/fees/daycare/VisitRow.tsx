import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'

/** One day at the daycare. The service computes the hours. */
export interface Visit {
  in_date?: number | string | null
  in_time?: string | null
  out_time?: string | null
  hour?: string | number | null
  total_hour?: string | number | null
}

const said = (caption: string, value: unknown) => `${caption}${isFilled(value) ? value : '--'}`

export const VisitRow = ({ visit, withTotal }: { visit: Visit; withTotal?: boolean }) => (
  <View style={styles.lines}>
    <View style={styles.line}>
      <Text kind="name">{UnixToDate(visit.in_date, 'dat')}</Text>
      <Text kind="amount" tone="school">
        {said('', visit.hour)}
      </Text>
    </View>
    <View style={styles.line}>
      <Text kind="detail">{said('In time : ', visit.in_time)}</Text>
      <Text kind="detail">{said('Out time : ', visit.out_time)}</Text>
    </View>
    {withTotal && (
      <Text kind="detail" align="right">
        {said('Total Hours : ', visit.total_hour)}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({
  lines: { gap: Space.tiny },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: Space.small,
  },
})
