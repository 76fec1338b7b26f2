/*
 * Draws the inside of a settings row in two looks, one for a weekly holiday and one for an hour
 * rule, from the same record type. The components keep no state: whether a holiday is open and
 * where a rule stands in the list come in as props.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Facts } from '@/components/blocks/Facts'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { NumberMark } from '../NumberMark'

/**
 * One type serves both kinds and has no field that tells them apart, so the caller has to choose
 * the matching row.
 */
export interface Setting {
  id: Id
  created_at?: number | string
  /** Of a weekly holiday. */
  days?: string | null
  holiday_for?: string | null
  /** Of an hour rule. */
  days_type?: string | null
  rule?: string | null
}

/**
 * The creation time is shown in two parts, the date under the days and the time beside them. A
 * missing `days` gives an empty name; without the `??` it would read 'undefined'. The audience is
 * drawn only while the row is open.
 */
export const HolidayRow = ({ setting, isOpen }: { setting: Setting; isOpen: boolean }) => (
  <>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text kind="detail">Weekly holiday</Text>
        <Text kind="name">{`${setting.days ?? ''}`.trim()}</Text>
        <Text kind="caption">{UnixToDate(setting.created_at, 'dat')}</Text>
      </View>
      <Text kind="caption">{UnixToDate(setting.created_at, 'time')}</Text>
      <Glyph name={isOpen ? 'down' : 'forward'} size={18} />
    </View>
    {isOpen && <Facts layout="below" blank="-" lines={[['For', setting.holiday_for]]} style={styles.more} />}
  </>
)

/**
 * `position` counts from 0, so the first rule is marked 1. The number belongs to the place and not
 * to the rule.
 */
export const HourRow = ({ setting, position }: { setting: Setting; position: number }) => (
  <View style={styles.row}>
    <NumberMark number={position + 1} />
    <View style={styles.texts}>
      <View style={styles.row}>
        <Text kind="name" style={styles.texts}>
          {setting.days_type}
        </Text>
        <Text kind="caption">{UnixToDate(setting.created_at)}</Text>
      </View>
      <Text kind="detail">{setting.rule}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  more: {
    marginTop: Space.small,
    paddingTop: Space.medium,
    borderTopWidth: 1,
    borderTopColor: Colors.BorderColorFirst,
  },
})
