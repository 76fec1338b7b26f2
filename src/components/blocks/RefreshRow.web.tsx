import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { RefreshRowProps } from './RefreshRow'

/** Pulling does nothing in a browser, so the same refresh has a control there. */
export function RefreshRow({ busy, onPress, beside }: RefreshRowProps) {
  return (
    <Press disabled={busy} onPress={onPress} style={[styles.row, beside && styles.beside]}>
      <Text kind="label" tone="school">
        {busy ? 'Refreshing…' : 'Refresh'}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'flex-end',
    minHeight: 44,
    marginVertical: -6,
    justifyContent: 'center',
    paddingHorizontal: Space.large,
  },
  // It takes no room of its own.
  beside: { marginTop: Space.large - 13, marginBottom: -Space.large - 31 },
})
