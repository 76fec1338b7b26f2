import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import type { RecordState } from './useRecord'

/** Says why something could not be loaded, and loads it again on a press. */
export function Retry({ reason, onPress }: { reason?: string; onPress(): void }) {
  return (
    <View style={styles.retry}>
      <Text kind="body" tone="quiet" align="center">
        {reason}
      </Text>
      <Press style={[styles.button, { borderColor: inkOf() }]} onPress={() => onPress()}>
        <Text kind="name" tone="school">
          Retry
        </Text>
      </Press>
    </View>
  )
}

/** Stands in for a record that isn't there: a loader, or why it has not come. */
export const Awaited = ({
  record: { failure, reload },
}: {
  record: Pick<RecordState<unknown>, 'failure' | 'reload'>
}) => (
  <View style={styles.middle}>
    {failure ? <Retry reason={failure} onPress={reload} /> : <BottomLoader />}
  </View>
)

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center' },
  retry: { alignItems: 'center', gap: Space.medium, padding: Space.huge },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Space.huge,
    borderWidth: 1,
    borderRadius: Radius.medium,
  },
})
