/*
 * Shows the privacy policy by turning the blocks of `policy` into text, in their order.
 * `PolicyBlock` picks the look of each block from the fields that it holds, so changing the
 * wording or the order takes no change here.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { openPage } from '@/platform/app'
import { brand } from '@/platform/brand'
import { Fonts } from '@/shared/fonts'
import { h } from '@/shared/frame'
import { type Block, policy } from './policy'

/** What whoever runs the app does with what people enter. */
export function PrivacyPolicy({ navigation }: ParentScreen<'PrivacyPolicy'>) {
  return (
    <Page>
      <HeaderWithCart isBack title="Privacy Policy" onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        {policy.map((block, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the text never changes
          <PolicyBlock key={position} {...block} />
        ))}
      </ScrollView>
    </Page>
  )
}

/**
 * The first field found decides, in the order heading, subheading, list, link, text. A block with
 * both a heading and a text would show the heading alone, so each belongs in a block of its own.
 */
function PolicyBlock({ heading, subheading, text, list, isNumbered, link }: Block) {
  if (heading || subheading)
    return (
      <Text accessibilityRole="header" style={heading ? styles.heading : styles.subheading}>
        {heading ?? subheading}
      </Text>
    )
  // Items are keyed by their own text, so no two in one list may be the same. Positions count from
  // 0, hence the first number shown is "1.".
  if (list)
    return list.map((item, position) => (
      <View key={item} style={styles.item}>
        <Text style={[styles.text, styles.mark]}>{isNumbered ? `${position + 1}.` : '•'}</Text>
        <Text style={[styles.text, styles.itemText]}>{item}</Text>
      </View>
    ))
  // The block gives only the words of the link; the page that it opens comes from `brand`.
  if (link)
    return (
      <Text
        accessibilityRole="link"
        style={[styles.text, styles.link]}
        onPress={() => openPage(brand.support.site)}
      >
        {link}
      </Text>
    )
  // Reached when a block has none of the fields above.
  return <Text style={[styles.text, styles.paragraph]}>{text}</Text>
}

/**
 * `mark` has a fixed width so that the items line up whether they begin with a bullet or a number,
 * and `itemText` wraps beside it and not under it.
 */
const styles = StyleSheet.create({
  content: { margin: h(2), paddingBottom: h(8) },
  heading: { marginBottom: 10, fontFamily: Fonts.Bold, fontSize: 24 },
  subheading: { marginTop: 20, marginBottom: 10, fontFamily: Fonts.Bold, fontSize: 20 },
  text: { fontSize: 16, lineHeight: 24 },
  paragraph: { marginBottom: 12 },
  item: { flexDirection: 'row', marginLeft: 12, marginBottom: 8 },
  mark: { width: 26, fontFamily: Fonts.Bold },
  itemText: { flex: 1 },
  link: { marginBottom: 12, color: '#1A5FB4', textDecorationLine: 'underline' },
})
