import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Space } from '@/shared/space'

/** Stands between two ways to the same end. */
export const OrLineComponent = () => (
  <View style={styles.row}>
    <View style={styles.line} />
    <Text kind="name" tone="quiet" style={styles.word}>
      OR
    </Text>
    <View style={styles.line} />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  line: { flex: 1, height: 1, backgroundColor: Colors.BorderColorFirst },
  word: { letterSpacing: 1 },
})
