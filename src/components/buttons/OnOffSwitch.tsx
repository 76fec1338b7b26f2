import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { Radius, Space } from '@/shared/space'

interface Props {
  /** What it switches. It stands before the switch, and the whole line takes the press. */
  label: string
  /** Only a screen reader says the label: for a row that names the switch in another way. */
  hidesLabel?: boolean
  /** It keeps no state: a change that is refused simply doesn't show. */
  isOn: boolean
  /** Gets what the user wants it to be. */
  onChange(isOn: boolean): void
  /** What the track reads, in up to four letters: "Yes" and "No" unless said. */
  words?: readonly [on: string, off: string]
  disabled?: boolean
}

/** The app's one switch. */
export function OnOffSwitch({ label, hidesLabel, isOn, onChange, words = ['Yes', 'No'], disabled }: Props) {
  const place = useRef(new Animated.Value(isOn ? travel : 0)).current
  useEffect(() => {
    const toValue = isOn ? travel : 0
    const slide = Animated.timing(place, { toValue, duration: 140, useNativeDriver, isInteraction: false })
    slide.start()
    return slide.stop
  }, [isOn, place])

  return (
    <Press
      name={label}
      accessibilityRole="switch"
      aria-checked={isOn}
      disabled={disabled}
      fade={0.8}
      style={[styles.row, disabled && styles.disabled]}
      onPress={() => onChange(!isOn)}
    >
      {!hidesLabel && (
        <Text kind="name" style={styles.label}>
          {label}
        </Text>
      )}
      <View style={[styles.track, isOn ? [styles.on, { backgroundColor: Colors.themeColor }] : styles.off]}>
        <Text kind="caption" tone={isOn ? 'onSchool' : 'plain'} numberOfLines={1} style={styles.word}>
          {words[isOn ? 0 : 1]}
        </Text>
        <Animated.View
          style={[
            styles.knob,
            { backgroundColor: isOn ? inkOn(Colors.themeColor) : Colors.white },
            { transform: [{ translateX: place }] },
          ]}
        />
      </View>
    </Press>
  )
}

const [width, knob, rim] = [66, 24, 3]
const travel = width - knob - 2 * rim
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 44 },
  disabled: { opacity: 0.5 },
  label: { flexGrow: 1, flexShrink: 1 },
  track: {
    width,
    height: knob + 2 * rim,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
  on: { paddingRight: knob },
  off: { paddingLeft: knob, backgroundColor: Colors.offColor },
  word: { fontFamily: Fonts.Medium },
  knob: { position: 'absolute', top: rim, left: rim, width: knob, height: knob, borderRadius: Radius.round },
})
