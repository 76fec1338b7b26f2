/*
 * Draws a dashed box with an icon and a line of text that acts as one button. It picks no files
 * itself: a press only calls `onPress`, and the caller opens the picker.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

interface Props {
  onPress(): void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * The caller's `style` comes last, so it wins over the box's own values, the half opacity of a
 * disabled box included.
 */
export const FileUploadBox = ({ onPress, disabled, style }: Props) => (
  <Press fade={0.8} disabled={disabled} onPress={onPress} style={[styles.box, disabled && styles.off, style]}>
    <AppSvgIcon name="PaperUpload" customsize width={33} height={32} fill={inkOf()} />
    <Text kind="detail" align="center">
      Choose file to upload
    </Text>
  </Press>
)

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: Space.small,
    padding: Space.huge,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.medium,
    backgroundColor: Colors.white,
  },
  off: { opacity: 0.5 },
})
