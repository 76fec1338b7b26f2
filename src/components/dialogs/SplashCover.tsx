import { StyleSheet, View } from 'react-native'
import { AlertWindow } from '@/components/base/topLayer'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'

/** The start picture once more: the system's own can't come back when it has gone. */
export function SplashCover() {
  return (
    <AlertWindow onBack={() => {}}>
      <View style={[styles.page, { backgroundColor: Colors.themeColor }]}>
        <Text style={[styles.name, { color: inkOn(Colors.themeColor) }]}>{brand.name}</Text>
      </View>
    </AlertWindow>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  name: { fontFamily: Fonts.Bold, fontSize: 30, textAlign: 'center' },
})
