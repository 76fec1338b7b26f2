/*
 * Draws one alert as a row: a head that can be pressed and, while open, the message below it with
 * a button to the details. The row keeps no state of its own; the list tells it whether it is open
 * or marked and hears of presses through callbacks. What stands on each side of the head depends
 * on whether the rows tell their audience.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { SelectedItemView } from '@/components/buttons/SelectedItemView'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TypeLable } from '@/components/buttons/TypeLable'
import { AppText } from '@/components/html/AppText'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { Id } from '@/store/records'

export interface InstaAlertRow {
  id: Id
  category_name?: string
  /** "1" school, "2" daycare, "0" both. */
  insta_alert_type?: string | number
  added_by?: string | null
  date?: number | string
  alert_comment?: string | null
}

/**
 * Compares as text, so 0 and "0" count alike. A missing kind becomes "undefined" and counts as not
 * for the daycare.
 */
export const isForDaycare = ({ insta_alert_type }: Pick<InstaAlertRow, 'insta_alert_type'>) =>
  ['0', '2'].includes(String(insta_alert_type))

interface Props extends RowMarks {
  alert: InstaAlertRow
  /** For schools that have a daycare. */
  showsAudience: boolean
  isOpen: boolean
  onPress(): void
  onDetails(): void
}

/** An alert's row, which opens to its message. */
export function AlertCard({ alert, showsAudience, isOpen, onPress, onDetails, ...marks }: Props) {
  // A mark wins over being open: an open row that gets marked folds up, and unfolds again when the
  // mark goes if isOpen is still true.
  const isShown = isOpen && !marks.isMarked
  // Sender and date, built once for two places: under the category's name as a rule, or on the
  // right when the audience label takes that spot. An empty or null sender leaves the date alone.
  const origin = (
    <>
      {!!alert.added_by && (
        <Text kind="detail" align={showsAudience ? 'right' : undefined}>
          {alert.added_by}
        </Text>
      )}
      <Text kind="caption">{UnixToDate(alert.date, 'dat')}</Text>
    </>
  )
  // For a closed row the style is false, which React Native ignores.
  return (
    <View style={isShown && styles.open}>
      <Press
        fade={0.7}
        accessibilityState={{ expanded: isShown }}
        style={styles.head}
        onPress={onPress}
        onLongPress={marks.onLongPress}
      >
        <View style={styles.left}>
          <Text kind="name">{alert.category_name}</Text>
          {showsAudience ? <TypeLable lable={alert.insta_alert_type} horizontal mtop={Space.tiny} /> : origin}
        </View>
        <View style={styles.right}>
          {showsAudience && origin}
          <Text kind="caption">{UnixToDate(alert.date, 'time')}</Text>
        </View>
        <Glyph name={isShown ? 'down' : 'forward'} size={18} color={Colors.TextColorFirst} />
      </Press>
      {isShown && (
        <View style={styles.message}>
          <AppText withLable title="Description">
            {alert.alert_comment}
          </AppText>
          <SubmitButton title="Details" height={44} onPr={onDetails} />
        </View>
      )}
      {marks.isMarked && <SelectedItemView onPress={marks.onUnmark} />}
    </View>
  )
}

const styles = StyleSheet.create({
  open: { backgroundColor: StatusColors.neutral.tint },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.small, padding: Space.large },
  left: { flex: 1, gap: Space.tiny },
  right: { maxWidth: '38%', alignItems: 'flex-end', gap: 2 },
  message: { gap: Space.small, paddingHorizontal: Space.large, paddingBottom: Space.small },
})
