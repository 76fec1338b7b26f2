/*
 * Lays out one holiday as a row: its dates at the left, the title beside them and small tags under
 * the title. The tags name the groups that have the holiday and, if the caller asks for it, the
 * part it belongs to.
 */
import { StyleSheet, View } from 'react-native'
import { TypeLable } from '@/components/buttons/TypeLable'
import { DateBlock } from '@/components/home/Holydays'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { capitalizeFirstLetter } from '@/shared/text'
import type { HolidayRecord } from './holiday'

interface Props {
  holiday: HolidayRecord
  /** Who has the holiday. */
  groups?: string[]
  /** Tells whether it is the school's or the daycare's. */
  showsPart: boolean
}

/**
 * Without `groups` no group tag is drawn. Each name is also the key of its tag, so the names in
 * one row must differ.
 */
export const HolidayRow = ({ holiday, groups = [], showsPart }: Props) => (
  <View style={styles.row}>
    <DateBlock from={holiday.start_date} to={holiday.end_date} />
    <View style={styles.texts}>
      <Text kind="name">{holiday.title}</Text>
      <View style={styles.tags}>
        {groups.map(name => (
          <TypeLable key={name} ctom borderWidth={0} text={capitalizeFirstLetter(name)} />
        ))}
        {showsPart && <TypeLable horizontal lable={holiday.holiday_type} />}
      </View>
    </View>
  </View>
)

/**
 * `texts` takes the width left beside the dates, and the tags wrap within it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.tiny },
})
