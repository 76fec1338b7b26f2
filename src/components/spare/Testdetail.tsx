import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Pager } from '@/components/lists/Pager'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

const tests = [
  { subject: 'Mathematics', title: 'Unit Test 1', notice: 'Starts on Monday' },
  { subject: 'Science', title: 'Unit Test 2', notice: 'Starts on Wednesday' },
  { subject: 'English', title: 'Unit Test 3', notice: 'Starts on Friday' },
]

/** Sample tests, to be leafed through; the first one can be opened. */
export const Testdetail = ({ onPress }: { onPress?: () => void }) => (
  <AppShadowView style={styles.card}>
    <Pager
      dots
      rows={tests}
      renderPage={({ subject, title, notice }, position) => (
        <Press style={styles.page} onPress={position === 0 ? onPress : undefined}>
          <Text kind="name" tone="school">
            {subject}
          </Text>
          <Text kind="label">{title}</Text>
          <View style={styles.notice}>
            <Text kind="caption">{notice}</Text>
          </View>
        </Press>
      )}
    />
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: { width: w(41.87), borderRadius: Radius.card },
  page: { gap: Space.small, padding: Space.medium },
  notice: { padding: Space.small, borderRadius: Radius.small, backgroundColor: Colors.BackGroundColorFirst },
})
