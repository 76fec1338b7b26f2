/*
 * Draws a centred card with a warning icon, a fixed message and a Retry button. It takes no props
 * and keeps no state, so whoever shows it has nothing to pass in; pressing Retry hands over to
 * `restart`.
 */
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { restart } from '@/platform/app'
import { Colors } from '@/shared/colors'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { StatusColors } from '@/shared/status'

/** Says that the school's data can't be had; its one way on is to start the app again. */
export const BrokenPageComponent = () => (
  <Dialog style={styles.card}>
    <AppSvgIcon name="Warning" customsize size={textH(10)} fill={StatusColors.bad.fill} />
    <Text kind="name" align="center" style={styles.message}>
      We couldn’t load the app information. Please check your internet connection or try again later.
    </Text>
    <View style={styles.action}>
      <SubmitButton title="Retry" backgroundColor={Colors.plum} onPr={restart} />
    </View>
  </Dialog>
)

/**
 * These heights are worked out once, when the module loads, whereas the icon's `textH(10)` above
 * is worked out at each drawing.
 */
const styles = StyleSheet.create({
  card: { minHeight: h(50), alignItems: 'center', justifyContent: 'center' },
  message: { lineHeight: textH(3) },
  action: { minWidth: 140 },
})
