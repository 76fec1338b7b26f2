import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

/** A sample invitation; its button leads nowhere. */
export const RegisterNow = () => (
  <AppShadowView style={styles.card}>
    <Text style={styles.heading}>Summer Camp</Text>
    <Text style={styles.text}>Two weeks of sports, crafts and stories.</Text>
    <SubmitButton title="Register Now" />
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: { gap: 6, padding: h(2), borderRadius: 20 },
  heading: { fontFamily: Fonts.Bold, fontSize: textH(2.2) },
  text: { color: Colors.TextColorFirst, fontSize: textH(1.7) },
})
