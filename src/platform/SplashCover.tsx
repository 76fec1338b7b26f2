import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { brand } from './brand'
import { present } from './overlays'
import { AlertWindow } from './topLayer'

let takeAway: (() => void) | undefined

/** Covers the app with the start picture: the system's own can't come back once it has gone. */
export function coverApp() {
  takeAway ??= present(<SplashCover />)
}

export function uncoverApp() {
  takeAway?.()
  takeAway = undefined
}

function SplashCover() {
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
