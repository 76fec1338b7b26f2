import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'

/** Leads to the choice of a file. */
export const AttachButton = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Press style={styles.button} onPress={onPress}>
    <AppSvgIcon name="Pin" fill={inkOf()} />
    <Text kind="name" tone="school">
      {title}
    </Text>
  </Press>
)

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 44 },
})
