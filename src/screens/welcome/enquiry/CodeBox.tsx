import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, w } from '@/shared/frame'
import { Radius } from '@/shared/space'
import type { Letter } from './captcha'

const lines = [
  [10, 5, 60],
  [25, 15, 45],
  [40, 8, 55],
  [15, 70, 30],
  [35, 65, 40],
]
const dots = [
  [5, 20],
  [12, 85],
  [28, 10],
  [45, 75],
  [8, 50],
  [35, 30],
]
const turn = `${Math.random() * 360}deg`

/** The code over a noise of lines and dots: people read it, machines less so. */
export const CodeBox = ({ code }: { code: Letter[] }) => (
  <View accessible accessibilityLabel="Code to type" style={styles.box}>
    {lines.map(([top, left, width]) => (
      <View key={top} style={[styles.line, { top, left, width, transform: [{ rotate: turn }] }]} />
    ))}
    {dots.map(([top, left]) => (
      <View key={top} style={[styles.dot, { top, left }]} />
    ))}
    {code.map(({ text, color, size, turn: angle, scale }, position) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a letter may stand in a code twice
        key={position}
        style={[styles.letter, { color, fontSize: size, transform: [{ rotate: `${angle}deg` }, { scale }] }]}
      >
        {text}
      </Text>
    ))}
  </View>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    minWidth: w(50),
    height: h(12),
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.small,
    backgroundColor: Colors.backColor,
  },
  line: { position: 'absolute', height: 1, backgroundColor: Colors.lineColor },
  dot: { position: 'absolute', width: 2, height: 2, backgroundColor: Colors.lightVeil },
  letter: {
    fontFamily: Fonts.Bold,
    textShadowColor: Colors.lightVeil,
    textShadowOffset: { width: 1, height: 1 },
    textShadowRadius: 1,
  },
})
