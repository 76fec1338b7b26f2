import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

interface Props {
  text1: string
  text2?: string | number
  /** What a press on the heading opens. */
  Go?: () => void
  /** Takes away the shadow that the card throws on Android. */
  elevation?: boolean | number
}

/** The title card of a page of statistics. */
export const Enquiry = ({ text1, text2, Go, elevation }: Props) => (
  <View style={[styles.card, { elevation: elevation ? 0 : 30 }]}>
    <View style={styles.row}>
      <Press style={styles.heading} hitSlop={10} onPress={Go}>
        <Text numberOfLines={2} kind="title">
          {text1}
        </Text>
      </Press>
      <Text kind="name" tone="quiet">
        {text2}
      </Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    height: h(30.67),
    padding: Space.large,
    borderRadius: Radius.card,
    backgroundColor: Colors.white,
    ...shadow,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Space.medium },
  heading: { flexShrink: 1 },
})
