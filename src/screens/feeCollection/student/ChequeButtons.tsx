import { StyleSheet, View } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { alert } from '@/platform/dialogs'
import { Space } from '@/shared/space'
import type { ChequeOutcome } from './receipts'

const outcomes: ChequeOutcome[] = ['Bounce', 'Clear']

/** What the bank has made of a cheque. Neither answer can be taken back. */
export function ChequeButtons({ onSettle }: { onSettle(outcome: ChequeOutcome): unknown }) {
  const settle = (outcome: ChequeOutcome) =>
    outcome === 'Bounce'
      ? alert('Bounce', 'Has the bank returned this cheque? Its amount will be due again.', [
          { text: 'No' },
          { text: 'Yes', onPress: () => onSettle(outcome) },
        ])
      : onSettle(outcome)
  return (
    <View style={styles.row}>
      {outcomes.map(outcome => (
        <SubmitButton
          key={outcome}
          title={outcome}
          flex={1}
          height={44}
          marginVertical={0}
          onPr={() => settle(outcome)}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Space.medium, marginTop: Space.small } })
