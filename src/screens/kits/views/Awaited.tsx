import { StyleSheet, View } from 'react-native'
import { Retry } from '@/components/blocks/PagedList'
import type { RecordState } from '@/components/blocks/useRecord'
import { BottomLoader } from '@/components/lists/BottomLoader'

/** Stands in for a record that isn't there: a loader, or why it has not come. */
export const Awaited = ({ record }: { record: RecordState<unknown> }) => (
  <View style={styles.middle}>
    {record.failure ? <Retry reason={record.failure} onPress={record.reload} /> : <BottomLoader />}
  </View>
)

const styles = StyleSheet.create({ middle: { flex: 1, justifyContent: 'center' } })
