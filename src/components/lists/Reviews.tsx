/*
 * Sets each testimonial on a white card with a large quotation mark above it, in a strip that
 * scrolls sideways. Without a list the strip is empty.
 */
import { StyleSheet, View } from 'react-native'
import { shadow } from '@/components/base/shadow'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { Strip } from './Strip'

/** What families say about the school. */
export const Reviews = ({ Testimonial = [] }: { Testimonial?: { description: string }[] }) => (
  <Strip>
    {Testimonial.map(({ description }, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the records have no id
      <View key={position} style={styles.card}>
        <Text style={styles.mark}>“</Text>
        <Text kind="body" tone="quiet">
          "{description}
        </Text>
      </View>
    ))}
  </Strip>
)

/**
 * The mark's box, textH(5), is lower than its line, textH(7.6), so the words below move up into
 * the room that the line would otherwise take.
 */
const styles = StyleSheet.create({
  card: {
    width: w(62),
    padding: Space.large,
    borderRadius: Radius.card,
    backgroundColor: Colors.white,
    ...shadow,
  },
  mark: { fontFamily: Fonts.Medium, fontSize: textH(7.6), lineHeight: textH(7.6), height: textH(5) },
})
