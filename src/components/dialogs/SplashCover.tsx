import { StyleSheet, View } from 'react-native'
import { AlertWindow } from '@/components/base/topLayer'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

/** The start picture once more: the system's own can't come back when it has gone. */
export function SplashCover() {
  return (
    <AlertWindow onBack={() => {}}>
      <View style={[styles.page, { backgroundColor: Colors.themeColor }]}>
        <Text kind="display" tone="onSchool" align="center">
          {brand.name}
        </Text>
      </View>
    </AlertWindow>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: Space.huge },
})
