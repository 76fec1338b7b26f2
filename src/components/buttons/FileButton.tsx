import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/** An outlined button with the download mark before its words. */
export const FileButton = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Press onPress={() => onPress()} style={[styles.button, { borderColor: inkOf() }]}>
    <AppSvgIcon name="DOWNLOAD" customsize size={20} fill={inkOf()} />
    <Text kind="label" tone="school" style={styles.title}>
      {title}
    </Text>
  </Press>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.small,
    minHeight: 44,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.small,
    borderWidth: 1,
    borderRadius: Radius.medium,
    backgroundColor: Colors.white,
  },
  title: { flexShrink: 1 },
})
