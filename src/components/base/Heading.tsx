/*
 * Sets a section's title with the header role, by which a screen reader can tell it from plain
 * text.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

/** Names the cards below it. */
export const Heading = ({ text }: { text?: string }) => (
  <Text accessibilityRole="header" kind="title" style={styles.heading}>
    {text}
  </Text>
)

const styles = StyleSheet.create({ heading: { marginTop: Space.large, marginBottom: Space.small } })
