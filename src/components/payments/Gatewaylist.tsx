import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { AlertWindow } from '@/components/base/topLayer'
import { useWindowInsets } from '@/components/base/useInsets'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TickBox } from '@/components/buttons/TickBox'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { _getIconName, _getRates, choiceOf, isOffered, labelOf } from '@/payments/methods'
import type { Choice, Gateway } from '@/payments/payment'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

interface Props {
  gateWayList: Gateway[]
  closeModal: () => void
  createOrder: (gateway: Gateway, hide: Choice['hide'], method: string) => void
}

/** The page on which the payer picks how to pay. */
export function Gatewaylist({ gateWayList, closeModal, createOrder }: Props) {
  // What was offered when it opened stays on offer.
  const [gateways] = useState(gateWayList)
  const [chosen, setChosen] = useState<Gateway>()
  const { bottom } = useWindowInsets()
  const offered = gateways.filter(isOffered)

  const _onContinue = () => {
    if (!chosen) return
    const { gateway, hide, method } = choiceOf(gateways, chosen)
    createOrder(gateway, hide, method)
  }

  return (
    <AlertWindow onBack={closeModal}>
      <View style={styles.page}>
        <SimpleHeader isBack title="Payment Method" onBack={closeModal} />
        <ScrollView accessibilityRole="radiogroup" contentContainerStyle={styles.list}>
          {offered.map((gateway, position) => (
            <MethodRow
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows never change
              key={position}
              label={labelOf(gateway)}
              checked={gateway === chosen}
              onPress={() => setChosen(gateway)}
            />
          ))}
          {offered.length === 0 && <EmptyComponent />}
        </ScrollView>
        <View style={[styles.foot, { paddingBottom: bottom + h(1) }]}>
          <SubmitButton title="Continue" disabled={!chosen} onPr={_onContinue} />
        </View>
      </View>
    </AlertWindow>
  )
}

interface RowProps {
  label: string
  checked: boolean
  onPress: () => void
}

function MethodRow({ label, checked, onPress }: RowProps) {
  const rates = _getRates(label)
  return (
    <Press
      accessibilityRole="radio"
      accessibilityState={{ checked }}
      name={rates ? `${label}, ${rates}` : label}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.tile}>
        <AppSvgIcon name={_getIconName(label)} fill={inkOf()} />
      </View>
      <View style={styles.texts}>
        <Text kind="name">{label}</Text>
        {rates && (
          <Text kind="label" tone="bad">
            {rates}
          </Text>
        )}
      </View>
      <View pointerEvents="none" aria-hidden>
        <TickBox radio checked={checked} />
      </View>
    </Press>
  )
}

const side = Math.max(h(5.5), 44)
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  list: { flexGrow: 1, paddingHorizontal: Space.large },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: h(9),
    paddingVertical: Space.small,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderLineColor,
  },
  tile: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  texts: { flex: 1, gap: Space.tiny },
  foot: { paddingHorizontal: Space.large },
})
