import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

interface Props {
  onPress?: () => void
  /** Fills the free width of its row. */
  Journey?: boolean
}

export function ScanQRButton({ onPress, Journey }: Props) {
  const ink = inkOn(Colors.themeColor)
  return (
    <Press
      fade={0.8}
      style={[styles.pill, { backgroundColor: Colors.themeColor }, Journey && styles.wide]}
      onPress={onPress}
    >
      <AppSvgIcon name="QrCode" customsize size={moderateScale(20)} fill={ink} />
      <Text style={[styles.text, { color: ink }]}>Scan QR</Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 5,
    marginHorizontal: 6,
    paddingHorizontal: 10,
    paddingVertical: 7,
    borderRadius: h(1.5),
  },
  wide: { flex: 1 },
  text: { fontFamily: Fonts.Medium, fontSize: moderateScale(15) },
})
