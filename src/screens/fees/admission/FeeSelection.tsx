import { useRef } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useKeyboardShown } from '@/components/base/useKeyboardShown'
import { Footer } from '@/components/blocks/Footer'
import { Page } from '@/components/blocks/Page'
import { useAction } from '@/components/blocks/useAction'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { isFor, isWaiting } from '@/payments/keptPayments'
import type { Gateway } from '@/payments/payment'
import { mayOrder } from '@/payments/unsettled'
import { KeyboardAwareScrollView } from '@/platform/keyboard'
import { Services } from '@/services'
import { inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { showPaid, standingOffer } from './applicant'
import { SeatFeeRow } from './SeatFeeRow'
import { feeOf, keyOf, type PreAdmissionFeeItem } from './seatFee'
import { offeredFees, useSeatFees } from './useSeatFees'
import { useSentFee } from './useSentFee'

export function FeeSelection({ navigation }: ParentScreen<'FeeSelection'>) {
  const { fees, chosen, message, choose, type, leave } = useSeatFees()
  const isTyping = useKeyboardShown()
  const { busy, run } = useAction()
  // One fee confirms the seat: none is offered while the school has yet to record another.
  const sent = useSentFee(offeredFees(), ({ amount }) => showPaid(navigation, amount))
  // Where that is refused or in doubt, the family is asked: here for any other fee, with the order for the same.
  const mayPay = async (fee: PreAdmissionFeeItem) => !sent || isFor(feeOf(fee))(sent) || mayOrder(sent)

  // Leaving the field puts another amount in and wakes the button; the press that left it must not order that amount.
  const beganAtMessage = useRef(false)
  const beginPress = () => {
    beganAtMessage.current = Boolean(message)
  }

  const payNow = async () => {
    const onlyLeaves = beganAtMessage.current
    beganAtMessage.current = false
    if (!chosen || onlyLeaves || !(await mayPay(chosen))) return
    const listGateways = async () =>
      (await standingOffer(navigation)) &&
      Services.paymentGatewayList<Gateway[] | null>({ module_id: chosen.module_id })
    // A phone that only hides its keyboard hasn't left the field: a point may still stand behind the rupees.
    const feeDetails = { ...chosen, editingAmount: `${Number(chosen.editingAmount)}` }
    return run(listGateways, {
      loader: false,
      ok: reply =>
        reply && navigation.navigate('PaymentMethod', { feeDetails, gateWayList: reply.data ?? [] }),
    })
  }

  return (
    <Page>
      <Header isBack title="Fee Selection" onBack={navigation.goBack} />
      {fees ? (
        <KeyboardAwareScrollView
          bottomOffset={h(8)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text kind="title" accessibilityRole="header">
            {'Confirm Your Seat with a\nFee Payment'}
          </Text>
          <Text kind="body" tone="quiet">
            Please choose and pay one of the listed fees to confirm your admission
          </Text>
          {fees.map(fee => (
            <SeatFeeRow
              key={keyOf(fee)}
              fee={fee}
              chosen={
                chosen && keyOf(chosen) === keyOf(fee) ? { amount: chosen.editingAmount, message } : undefined
              }
              onChoose={() => choose(fee)}
              onType={type}
              onLeave={leave}
            />
          ))}
          {!isTyping && (
            <View style={styles.hint}>
              <AppSvgIcon name="infoiconn" customsize size={18} fill={inkFor('quiet')} />
              <Text kind="detail" style={styles.words}>
                You need to pay at least one fee to complete the admission.
              </Text>
            </View>
          )}
        </KeyboardAwareScrollView>
      ) : (
        <View style={styles.waiting}>
          <ActivityIndicator size="large" color={inkOf()} />
          <Text kind="body" tone="quiet">
            Loading fees...
          </Text>
        </View>
      )}
      {fees && !isTyping && (
        <Footer>
          <View
            testID="pay"
            onPointerDown={beginPress}
            onTouchStart={beginPress}
            onTouchEnd={() => beganAtMessage.current && leave()}
          >
            {sent && isWaiting(sent) ? (
              <QuietButton title="Payment sent" onPr={() => mayOrder(sent)} />
            ) : (
              <SubmitButton
                title="Pay Now"
                isLoading={busy}
                disabled={!chosen || busy || Boolean(message)}
                onPr={payNow}
              />
            )}
          </View>
        </Footer>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  content: { gap: Space.medium, padding: Space.large },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space.medium },
  hint: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  words: { flex: 1 },
})
