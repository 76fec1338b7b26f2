/*
 * Draws a labelled set of radio options and holds no choice of its own: the caller's `value`
 * decides which option is ticked, and a press hands that option's value back through `onChange`.
 * Until the caller passes the new value in, the ticks stay as they were.
 */
import { StyleSheet, View } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { Press } from '@/components/base/Press'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { sameId } from '@/store/records'

interface Props<Value> {
  label?: string
  required?: boolean
  /**
   * The values also serve as React keys, so no two options may share one.
   */
  options: readonly (readonly [value: Value, text: string])[]
  /** As a number or a text. One that no option has leaves all of them clear. */
  value: unknown
  /**
   * Runs on a press of the option already chosen too, unlike `onPick` of `PickerField`.
   */
  onChange(value: Value): void
}

/** A choice of one among a few, all in sight. */
export function RadioField<Value extends string | number>({
  label,
  required,
  options,
  value,
  onChange,
}: Props<Value>) {
  return (
    <View>
      {!!label && <FieldLabel required={required}>{label}</FieldLabel>}
      <View accessibilityRole="radiogroup" style={styles.options}>
        {options.map(([option, text]) => (
          <Press
            key={option}
            accessibilityRole="radio"
            aria-checked={sameId(option, value)}
            style={styles.option}
            onPress={() => onChange(option)}
          >
            <TickBox radio checked={sameId(option, value)} />
            <Text kind="name" style={styles.text}>
              {text}
            </Text>
          </Press>
        ))}
      </View>
    </View>
  )
}

/**
 * At 42% two options can share a line, while a third would pass 100% and wraps.
 */
const styles = StyleSheet.create({
  options: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Space.large },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minWidth: '42%',
    maxWidth: '100%',
    minHeight: 44,
  },
  text: { flexShrink: 1 },
})
