/*
 * Draws one expense as a card for both the expense list and the report, leaving out the lines for
 * which there is nothing to tell.
 */
import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import type { ExpenseRecord } from './expense'

/**
 * The marks are optional because the report has no row menu and passes none.
 */
interface Props extends Partial<RowMarks> {
  expense: ExpenseRecord
  /** How it was paid, where the list tells. */
  mode?: string
}

/**
 * `!!mode` turns an empty string into false, since React Native fails on a bare string outside a
 * text element. The date is that of `created_at`, not of the payment.
 */
export const ExpenseRow = ({ expense, mode, ...marks }: Props) => (
  <RowCard {...marks}>
    <View style={styles.first}>
      <Text kind="name" style={styles.name}>
        {expense.name}
      </Text>
      <Text kind="amount" tone="school">
        {price(expense.amount)}
      </Text>
    </View>
    {isFilled(expense.expenses_type) && <Text kind="detail">{expense.expenses_type}</Text>}
    {!!mode && <Text kind="detail">{`Pay Mode : ${mode}`}</Text>}
    <Text kind="detail">{UnixToDate(expense.created_at, 'dat')}</Text>
  </RowCard>
)

const styles = StyleSheet.create({
  first: { flexDirection: 'row', alignItems: 'baseline', gap: Space.medium },
  name: { flex: 1 },
})
