import type { ReactNode } from 'react'
import { DateField } from '@/components/blocks/DateField'
import { Facts } from '@/components/blocks/Facts'
import { TextField } from '@/components/blocks/TextField'
import { dateLimits } from '@/components/dates/dateLimits'
import { Text } from '@/components/Text'
import { price, rupees } from '@/shared/money'
import { chequeLimitOf, type Entry, type Figures } from './collection'

interface Props {
  entry: Entry
  figures?: Figures
  set(part: Partial<Entry>): void
  /** Tells of answers that are on their way, or have failed. */
  children: ReactNode
}

const shown = (amount?: number) => (amount === undefined ? undefined : price(rupees(amount / 100)))

/** The late fee and the amount, with what follows from them. */
export function AmountFields({ entry, figures, set, children }: Props) {
  const chequeLimit = figures && chequeLimitOf(entry, figures)
  return (
    <>
      <TextField
        label="Late Fee"
        placeholder="0"
        keyboardType="number-pad"
        readOnly={!figures}
        value={entry.late_fee ?? (figures ? rupees(figures.lateFee / 100) : '')}
        onChangeText={late_fee => set({ late_fee, amount: '' })}
      />
      <TextField
        required
        label="Amount"
        placeholder={entry.schedule ? 'Enter Amount' : 'Select a schedule first'}
        keyboardType="numeric"
        readOnly={!entry.schedule}
        value={entry.amount}
        onChangeText={amount => set({ amount })}
      />
      {chequeLimit && (
        <Text kind="caption" tone="bad" role="alert">
          {chequeLimit}
        </Text>
      )}
      {figures && (
        <Facts
          layout="end"
          blank="--"
          lines={[
            figures.discount > 0 && ['Discount', shown(figures.discount), 'good'],
            figures.paid > 0 && ['Paid before', shown(figures.paid)],
            ['Amount due', shown(figures.due)],
            ['Collected now', shown(figures.collected), 'school'],
            ['Balance', shown(figures.balance)],
            figures.advance > 0 && ['Advance', shown(figures.advance)],
          ]}
        />
      )}
      {children}
      {(figures?.isPart || entry.due_date !== undefined) && (
        <DateField
          startOfDay
          required={figures?.isPart}
          label="Next Due Date"
          placeholder="Select Due Date"
          min={dateLimits('studentFees').min}
          value={entry.due_date}
          onChange={due_date => set({ due_date })}
        />
      )}
    </>
  )
}
