/*
 * Counts down to an end given in Unix seconds. It only displays the time: reaching the end calls
 * nothing, so whatever ends an attempt has to happen elsewhere.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

/**
 * For 3725 seconds the parts are 1.03, 2.08 and 5, which gives "01:02:05". Zero still reads
 * "00:00:00"; the words come from -1 on.
 */
const textOf = (seconds: number) =>
  seconds < 0
    ? 'Times Up'
    : [seconds / 3600, (seconds / 60) % 60, seconds % 60]
        .map(part => String(Math.floor(part)).padStart(2, '0'))
        .join(':')

/** The time that is left. Each tick looks at the phone's clock, so a sleeping phone loses nothing. */
export function Clock({ endTime = 0 }: { endTime?: number }) {
  const [left, setLeft] = useState<number>()
  useEffect(() => {
    const timer = setInterval(() => setLeft(endTime - Math.floor(Date.now() / 1000)), 1000)
    return () => clearInterval(timer)
  }, [endTime])
  // Without an end there is no clock. The hooks above must run first on each render.
  if (!endTime) return null
  // The last minute warns: 59 is "bad", 60 is not. Before the first tick nothing is known, so
  // there is no warning.
  const tone = left !== undefined && left < 60 ? 'bad' : 'school'
  return (
    <View role="timer" style={styles.clock}>
      <Glyph name="clock" size={20} color={inkFor(tone)} />
      <Text kind="amount" tone={tone}>
        {textOf(left ?? 0)}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ clock: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny } })
