import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text'
import { h } from '@/shared/frame'

/** Names the cards below it. */
export const Heading = ({ text }: { text?: string }) => (
  <Text accessibilityRole="header" kind="title" style={styles.heading}>
    {text}
  </Text>
)

const styles = StyleSheet.create({ heading: { marginTop: h(2.5), marginBottom: h(1.2) } })
