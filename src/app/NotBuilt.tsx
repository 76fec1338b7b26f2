import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import type { RootScreen } from './routes'

/** Stands in for a module whose screens are still to come. */
export function NotBuilt({ route }: RootScreen<'NotBuilt'>) {
  return (
    <View style={styles.page}>
      <Text>{route.params.name} is not built yet.</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.backColor },
})
