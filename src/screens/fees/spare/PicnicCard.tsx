/*
 * Draws a coloured tile with an event, its day, its price and a button. The texts are fixed; the
 * one thing that comes from outside is Go, which the button calls with the route of the payment
 * page.
 */
import { StyleSheet, View } from 'react-native'
import { QuietButton } from '@/components/buttons/QuietButton'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** The layout of a tile that offers one expense, with an example. */
export const PicnicCard = ({ Go }: { Go(route: 'Payement'): void }) => (
  <View style={[styles.card, { backgroundColor: Colors.themeColor }]}>
    <View style={styles.top}>
      <View>
        <Text kind="heading" tone="onSchool">
          School Picnic
        </Text>
        <Text kind="detail" tone="onSchool" style={styles.dimmed}>
          14 November
        </Text>
      </View>
      <Text kind="amount" tone="onSchool">
        INR 650
      </Text>
    </View>
    <Text kind="body" tone="onSchool">
      A day at the botanical garden, with the bus, lunch and the entry ticket.
    </Text>
    <QuietButton title="Pay Now" onPr={() => Go('Payement')} marginVertical={0} />
  </View>
)

/**
 * This object is built once, when the module loads. The tile's background is therefore set in the
 * component, where the theme colour is read on each render; moved here, it would keep the colour
 * it had at load.
 */
const styles = StyleSheet.create({
  card: { gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  dimmed: { opacity: 0.8 },
})
