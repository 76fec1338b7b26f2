import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'
import { strings } from '@/shared/strings'

/** The greeting above the sign-in fields. */
export const HeaderSecond = () => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={styles.welcome}>
      {strings.welcome}
    </Text>
    <Text style={[styles.text, { color: inkOf() }]}>{strings.login_account}</Text>
  </View>
)

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 5 },
  welcome: { textAlign: 'center', fontFamily: Fonts.Bold, fontSize: textH(4) },
  text: { textAlign: 'center', fontFamily: Fonts.Medium, fontSize: textH(2) },
})
