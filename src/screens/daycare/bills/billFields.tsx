/*
 * Two fields for the bill forms: a required day, and a figure that can be read but not edited.
 */
import { StyleSheet } from 'react-native'
import { DateField } from '@/components/blocks/DateField'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { TextField } from '@/components/blocks/TextField'
import { Colors } from '@/shared/colors'
import { getDisplayDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import type { Id } from '@/store/records'

interface DayProps {
  label: string
  placeholder: string
  /**
   * An `Id`, so that the empty string can stand for a day that is not chosen yet, as in
   * `emptyBill`.
   */
  value: Id
  /**
   * Days are reported in seconds, not in the milliseconds of a JavaScript date.
   */
  onChange(seconds: number): void
}

/**
 * `getDisplayDate` is given milliseconds, hence the factor: 86400 seconds are passed as 86400000.
 */
export const BillDay = (props: DayProps) => (
  <DateField required startOfDay text={seconds => getDisplayDate(seconds * 1000)} {...props} />
)

/** A figure that the service or the form works out. */
export const ShownFigure = ({ value, ...field }: { label: string; placeholder: string; value?: Value }) => (
  <TextField {...field} editable={false} value={isFilled(value) ? String(value) : ''} style={styles.shown} />
)

const styles = StyleSheet.create({
  shown: {
    marginTop: Space.tiny,
    paddingHorizontal: Space.medium,
    borderBottomWidth: 0,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
