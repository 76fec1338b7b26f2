/*
 * Stacks two centred lines of text from the shared strings; it takes no properties, and only the
 * first line is announced as a header.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

/** The greeting above the sign-in fields. */
export const HeaderSecond = () => (
  <View style={styles.block}>
    <Text accessibilityRole="header" kind="display" align="center">
      {strings.welcome}
    </Text>
    <Text kind="name" tone="school" align="center">
      {strings.login_account}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Space.tiny },
})
