/*
 * Draws a payment page from fixed examples: an amount, a card with UPI apps and an ID field, and a
 * list of other ways to pay. Both groups are mapped from constant lists, so a new app or option
 * needs only a new entry. The one state is which options are ticked; it lives in the option list
 * and is lost when the page is left.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Press } from '@/components/base/Press'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { TotalFeesComponent } from '@/components/payments/TotalFeesComponent'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Gpay, Paytm } from '@/shared/icons/pictures'
import { Radius, Space } from '@/shared/space'
import { RuledCard } from '../RuledCard'

/** The layout of a payment page, with examples. It sends nothing. */
export const PaymentMethods = ({ navigation }: ParentScreen<'Payement'>) => (
  <Page>
    <HeaderWithCart isBack title="Payments" onBack={navigation.goBack} />
    <Column>
      <TotalFeesComponent title="Amount Payable" amount="12500" />
      <Text kind="heading">UPI</Text>
      <UpICardView />
      <Text kind="heading">Other Payment Options</Text>
      <PaymentOptions />
    </Column>
  </Page>
)

/**
 * Logo has a capital because JSX takes a lower-case tag for a built-in element and not for a
 * component held in a variable. The name doubles as the React key, so it must differ from app to
 * app.
 */
const apps = [
  { name: 'Google Pay', Logo: Gpay },
  { name: 'Paytm', Logo: Paytm },
]

/**
 * The page above may use this constant before its definition, as it is read only on rendering,
 * when the whole module has run. Each logo takes h(7) for both sides and so gets a square box.
 */
const UpICardView = () => (
  <AppShadowView style={styles.card}>
    <View style={styles.row}>
      {apps.map(({ name, Logo }) => (
        <View key={name} style={styles.app}>
          <Logo width={h(7)} height={h(7)} />
          <Text kind="label">{name}</Text>
        </View>
      ))}
    </View>
    <TextField label="Pay Using UPI ID" placeholder="Enter VPA ID" autoCapitalize="none" />
    <SubmitButton title="Submit" />
  </AppShadowView>
)

/**
 * The label is the text, the React key and the key of the mark at once, so two options must not
 * share one. The icon couldn't serve for that, as both kinds of card use the same.
 */
const options = [
  { label: 'Debit/ATM Card', icon: 'card' },
  { label: 'Net Banking', icon: 'netbanking' },
  { label: 'Credit Card', icon: 'card' },
]

function PaymentOptions() {
  // Marks are kept by label, and a label without an entry counts as unticked. Each press copies
  // the record and flips one entry: from { 'Net Banking': true }, pressing "Credit Card" turns its
  // undefined into true and leaves Net Banking ticked.
  const [marks, setMarks] = useState<Record<string, boolean>>({ 'Net Banking': true })
  return (
    <RuledCard>
      {options.map(({ label, icon }) => (
        <Press
          key={label}
          accessibilityRole="checkbox"
          accessibilityState={{ checked: Boolean(marks[label]) }}
          onPress={() => setMarks({ ...marks, [label]: !marks[label] })}
          style={styles.row}
        >
          <AppSvgIcon name={icon} fill={inkOf()} />
          <Text kind="name" style={styles.label}>
            {label}
          </Text>
          <TickBox radio checked={marks[label]} />
        </Press>
      ))}
    </RuledCard>
  )
}

/**
 * The same row style lays out the app tiles and the pressable options, so a change to its height
 * or gap shows in both. In an option the label's flex of 1 takes the free width and pushes the
 * tick box to the far edge.
 */
const styles = StyleSheet.create({
  card: { gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 44 },
  app: {
    flex: 1,
    alignItems: 'center',
    gap: Space.small,
    padding: Space.large,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.medium,
  },
  label: { flex: 1 },
})
