/*
 * Lays out a card for each entry of a fixed list, with a ring and a play button on it. The
 * progress is the same 30 percent on every card and is written twice, as the ring's `percent` and
 * as the text inside it, so the two must change together. The buttons share one `play`, which
 * takes no argument, so the caller isn't told which chapter was pressed.
 */
import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Strip } from '@/components/lists/Strip'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Ring } from './Ring'

/**
 * The subject is also the React key of its card, so no two entries may share one.
 */
const chapters = [
  { subject: 'Mathematics', chapter: 'Fractions' },
  { subject: 'Science', chapter: 'Plants' },
  { subject: 'English', chapter: 'Poems' },
]

/** Sample chapters, each with how far the child has come. */
export const E_learningCard = ({ play }: { play?: () => void }) => (
  <Strip>
    {chapters.map(({ subject, chapter }) => (
      <AppShadowView key={subject} style={styles.card}>
        <Text style={styles.subject}>{subject}</Text>
        <Text style={styles.chapter}>{chapter}</Text>
        <Ring percent={30} size={textH(9)}>
          <Text style={styles.percent}>30%</Text>
        </Ring>
        <Press style={styles.play} onPress={play}>
          <AppSvgIcon name="Play" customsize size={textH(2)} fill={inkOf()} />
          <Text style={[styles.percent, { color: inkOf() }]}>Play</Text>
        </Press>
      </AppShadowView>
    ))}
  </Strip>
)

/**
 * Evaluated once, when the module loads, unlike the `textH` sizes given to the ring and the icon,
 * which are worked out at each rendering.
 */
const styles = StyleSheet.create({
  card: { width: w(41.87), alignItems: 'center', gap: 8, padding: h(1.5), borderRadius: 20 },
  subject: { fontFamily: Fonts.Bold, fontSize: textH(1.9) },
  chapter: { color: Colors.TextColorFirst, fontSize: textH(1.6) },
  percent: { fontFamily: Fonts.Medium, fontSize: textH(1.8) },
  play: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 40 },
})
