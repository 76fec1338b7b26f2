/*
 * Shows a fixed list of tests as pages of one narrow card with dots. The `Pager` here comes from
 * the lists folder and takes `rows` without a `keyOf`, unlike the one that stands beside this
 * component, so the two can't be swapped without changing the props. The caller's `onPress` takes
 * no argument.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Pager } from '@/components/lists/Pager'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'

/**
 * The order matters: `onPress` belongs to whichever test stands first, as it is chosen by position
 * and not by subject.
 */
const tests = [
  { subject: 'Mathematics', title: 'Unit Test 1', notice: 'Starts on Monday' },
  { subject: 'Science', title: 'Unit Test 2', notice: 'Starts on Wednesday' },
  { subject: 'English', title: 'Unit Test 3', notice: 'Starts on Friday' },
]

/** Sample tests, to be leafed through; the first one can be opened. */
export const Testdetail = ({ onPress }: { onPress?: () => void }) => (
  <AppShadowView style={styles.card}>
    <Pager
      dots
      rows={tests}
      renderPage={({ subject, title, notice }, position) => (
        <Press style={styles.page} onPress={position === 0 ? onPress : undefined}>
          <Text style={[styles.subject, { color: inkOf() }]}>{subject}</Text>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.notice}>
            <Text style={styles.text}>{notice}</Text>
          </View>
        </Press>
      )}
    />
  </AppShadowView>
)

/**
 * The padding is on the page and not on the card, so that it belongs to the area that takes the
 * press.
 */
const styles = StyleSheet.create({
  card: { width: w(41.87), borderRadius: 20 },
  page: { gap: 6, padding: h(1.5) },
  subject: { fontFamily: Fonts.Bold, fontSize: textH(1.9) },
  title: { fontFamily: Fonts.Medium, fontSize: textH(1.7) },
  notice: { padding: 6, borderRadius: 8, backgroundColor: Colors.BackGroundColorFirst },
  text: { color: Colors.TextColorFirst, fontSize: textH(1.5) },
})
