import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { moderateScale } from '@/shared/frame'
import { Dots } from './Dots'

/**
 * The school's name on its colour, while the app finds out what to show. It takes over from the system's own
 * start picture without a flash.
 */
export function SplashView() {
  const ink = inkOn(Colors.themeColor)
  return (
    <View style={[styles.page, { backgroundColor: Colors.themeColor }]}>
      <Text style={[styles.name, { color: ink }]}>{brand.name}</Text>
      <Dots color={ink} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 28, padding: 24 },
  name: { fontFamily: Fonts.Bold, fontSize: moderateScale(30), textAlign: 'center' },
})
