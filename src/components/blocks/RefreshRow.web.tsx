import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { textH } from '@/shared/frame'

/** Pulling does nothing in a browser, so the same refresh has a control there. */
export function RefreshRow({ busy, onPress }: { busy: boolean; onPress(): void }) {
  return (
    <Press disabled={busy} onPress={onPress} style={styles.row} hitSlop={8}>
      <Text style={[styles.text, { color: inkOf() }]}>{busy ? 'Refreshing…' : 'Refresh'}</Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end', paddingHorizontal: 16, paddingVertical: 4 },
  text: { fontSize: textH(1.5) },
})
