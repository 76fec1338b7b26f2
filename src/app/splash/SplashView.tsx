import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { Dots } from './Dots'

/**
 * The school's name on its colour, while the app finds out what to show. It takes over from the system's own
 * start picture without a flash.
 */
export function SplashView() {
  return (
    <View style={[styles.page, { backgroundColor: Colors.themeColor }]}>
      <Text kind="display" tone="onSchool" align="center">
        {brand.name}
      </Text>
      <Dots color={inkFor('onSchool')} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space.huge, padding: Space.huge },
})
