/*
 * Turns the blocks of `policy` into a scrolling page, in the order in which they stand there. The
 * page holds no wording of its own beyond the title; `PolicyBlock` picks the look of a block by
 * which of its fields are filled.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { openPage } from '@/platform/app'
import { brand } from '@/platform/brand'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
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
 * Draws one kind of content per block, and the first match wins: heading or subheading, then list,
 * then link, then plain text. A block with both a heading and a text would show the heading alone,
 * so the two need blocks of their own.
 */
function PolicyBlock({ heading, subheading, text, list, isNumbered, link }: Block) {
  if (heading || subheading)
    return (
      <Text accessibilityRole="header" style={heading ? styles.heading : styles.subheading}>
        {heading ?? subheading}
      </Text>
    )
  // Items serve as their own keys, so no two in one list may be alike. Positions start at 0, hence
  // the first item of a numbered list is marked '1.'.
  if (list)
    return list.map((item, position) => (
      <View key={item} style={styles.item}>
        <Text kind="body" style={styles.mark}>
          {isNumbered ? `${position + 1}.` : '•'}
        </Text>
        <Text kind="body" style={styles.itemText}>
          {item}
        </Text>
      </View>
    ))
  // `link` is just the words to press. The address comes from `brand`, so every link block opens
  // the same page.
  if (link)
    return (
      <Text
        accessibilityRole="link"
        kind="body"
        style={styles.link}
        onPress={() => openPage(brand.support.site)}
      >
        {link}
      </Text>
    )
  return (
    <Text kind="body" style={styles.paragraph}>
      {text}
    </Text>
  )
}

/**
 * The fixed width of `mark` lets the texts of a list start at the same distance, whether a bullet
 * or a number stands before them.
 */
const styles = StyleSheet.create({
  content: { margin: Space.large, paddingBottom: Space.huge },
  heading: { ...TextKinds.title, marginBottom: Space.small },
  subheading: { ...TextKinds.heading, marginTop: Space.large, marginBottom: Space.small },
  paragraph: { marginBottom: Space.medium },
  item: { flexDirection: 'row', marginLeft: Space.medium, marginBottom: Space.small },
  mark: { width: 26, fontFamily: Fonts.Bold },
  itemText: { flex: 1 },
  link: { marginBottom: Space.medium, color: Colors.link, textDecorationLine: 'underline' },
})
