import { DateField } from '@/components/blocks/DateField'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import type { Options } from '@/components/blocks/useOptions'
import { dateLimits } from '@/components/dates/dateLimits'
import type { Choice } from '@/store/records'
import { type Entry, hasReference, isCheque } from './collection'

interface Props {
  entry: Entry
  modes: Options<Choice>
  set(part: Partial<Entry>): void
}

/** How the fee is paid, and what that mode asks for. */
export const ModeFields = ({ entry, modes, set }: Props) => (
  <>
    <PickerField
      required
      label="Payment Mode"
      placeholder="Select Payment Mode"
      options={modes}
      value={entry.mode?.id}
      onPick={mode => set(hasReference(mode) ? { mode } : { mode, referenceNo: '' })}
    />
    {isCheque(entry.mode) && (
      <>
        <TextField
          required
          label="Cheque Number"
          placeholder="Enter Cheque Number"
          value={entry.cheque_no}
          onChangeText={cheque_no => set({ cheque_no })}
        />
        <DateField
          required
          startOfDay
          label="Cheque Date"
          placeholder="Select Cheque Date"
          {...dateLimits('studentFees')}
          value={entry.cheque_date}
          onChange={cheque_date => set({ cheque_date })}
        />
        <TextField
          required
          label="Bank Name"
          placeholder="Enter Bank Name"
          value={entry.bank}
          onChangeText={bank => set({ bank })}
        />
      </>
    )}
    {hasReference(entry.mode) && (
      <TextField
        required
        label="Reference Number"
        placeholder="Enter Reference Number"
        value={entry.referenceNo}
        onChangeText={referenceNo => set({ referenceNo })}
      />
    )}
  </>
)
