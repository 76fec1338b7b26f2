/*
 * Draws a filled button with a QR icon and fixed words, and leaves the scanning itself to onPress.
 * The same button stands in the header bar and can be used on its own in a row.
 */
import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

interface Props {
  onPress?: () => void
  /** Fills the free width of its row. */
  Journey?: boolean
}

export function ScanQRButton({ onPress, Journey }: Props) {
  // Ink and ground both derive from the theme colour and are read at render time. Keep them
  // together and out of the style sheet, which is built once, so that the words stay matched to
  // their ground.
  const ink = inkOn(Colors.themeColor)
  return (
    <Press
      fade={0.8}
      style={[styles.pill, { backgroundColor: Colors.themeColor }, Journey && styles.wide]}
      onPress={onPress}
    >
      <AppSvgIcon name="QrCode" customsize size={moderateScale(20)} fill={ink} />
      <Text kind="label" style={{ color: ink }}>
        Scan QR
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.tiny,
    marginHorizontal: Space.small,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.small,
    borderRadius: Radius.medium,
  },
  wide: { flex: 1 },
})
