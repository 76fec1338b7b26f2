/*
 * Offers the two outcomes of a cheque side by side and passes the pressed one to the caller, which
 * does the settling.
 */
import { StyleSheet, View } from 'react-native'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Space } from '@/shared/space'
import type { ChequeOutcome } from './receipts'

/**
 * Each string is at once the key, the button's title and the value given to onSettle.
 */
const outcomes: ChequeOutcome[] = ['Bounce', 'Clear']

export const ChequeButtons = ({ onSettle }: { onSettle(outcome: ChequeOutcome): unknown }) => (
  <View style={styles.row}>
    {outcomes.map(outcome => (
      <SubmitButton
        key={outcome}
        title={outcome}
        flex={1}
        height={44}
        marginVertical={0}
        onPr={() => onSettle(outcome)}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Space.medium, marginTop: Space.small } })
