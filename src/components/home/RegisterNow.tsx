/*
 * Draws a card with a fixed heading, a line of detail and a button that is given nothing but its
 * title. It takes no props and keeps no state, so it needs nothing from its parent.
 */
import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'

/** A sample invitation; its button leads nowhere. */
export const RegisterNow = () => (
  <AppShadowView style={styles.card}>
    <Text kind="heading">Summer Camp</Text>
    <Text kind="detail">Two weeks of sports, crafts and stories.</Text>
    <SubmitButton title="Register Now" />
  </AppShadowView>
)

const styles = StyleSheet.create({
  card: { gap: Space.small, padding: Space.large, borderRadius: Radius.card },
})
