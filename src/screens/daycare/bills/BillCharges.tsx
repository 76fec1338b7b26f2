/*
 * Draws the lower half of the bill form: figures of the service as plain values, the office's own
 * charges as fields, and the totals. It keeps no state; edits go back through set, and sumsOf
 * works out the totals anew on each render.
 */
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import type { Form } from '@/components/blocks/useForm'
import { monthsWithID } from '@/shared/dates'
import { type BillFigures, type BillValues, sumsOf } from './bill'
import { BillDay, ShownFigure } from './billFields'

/**
 * The names are keys of the bill's values, and "as const" keeps them literal so that values[name]
 * and set stay typed. A further charge needs a line here and a place in BillValues and sumsOf.
 */
const typedLines = [
  { name: 'meal_charge', label: 'Meal Charge', placeholder: 'Enter Meal Charge' },
  { name: 'pickup_charge', label: 'Pick up Charge', placeholder: 'Enter Pick up Charge' },
  { name: 'registration_fee', label: 'Registration Fees', placeholder: 'Enter Registration Fees' },
  { name: 'annual_fee', label: 'Annual Fees', placeholder: 'Enter Annual Fees' },
] as const

interface Props extends Pick<Form<BillValues>, 'values' | 'set'> {
  /**
   * Missing until details have been fetched; the figures are then shown without a value.
   */
  figures?: BillFigures
}

/** What the office adds to the service's figures, and what it all comes to. */
export function BillCharges({ values, set, figures }: Props) {
  // Also gives the discount that the field shows. A typed discount is first run through sumsOf
  // with the other values, and its result is stored instead of the raw text, so the field and the
  // net amount come from the same calculation.
  const sums = sumsOf(values, figures)
  // For the overdue charge, what was typed wins over the service's figure, even when it is empty.
  // With a figure of 150 and nothing typed the field shows "150"; once cleared it stays empty,
  // because ?? passes over null and undefined but not ''.
  return (
    <>
      <ShownFigure label="Extra Hour(s)" placeholder="Enter Extra Hour(s)" value={figures?.extra_hour} />
      <ShownFigure label="Extra Minute(s)" placeholder="Enter Extra Minute(s)" value={figures?.extra_mins} />
      <TextField
        label="Over due"
        placeholder="Enter Over due"
        keyboardType="numeric"
        value={values.charge ?? String(figures?.charge ?? '')}
        onChangeText={charge => set({ charge })}
      />
      <BillDay
        label="Next Schedule"
        placeholder="Select Schedule Date"
        value={values.schedule}
        onChange={schedule => set({ schedule })}
      />
      <PickerField
        required
        label="Month"
        placeholder="Select Month"
        options={monthsWithID}
        value={values.month}
        onPick={({ id }) => set({ month: id })}
      />
      {typedLines.map(({ name, ...line }) => (
        <TextField
          key={name}
          {...line}
          keyboardType="numeric"
          value={values[name]}
          onChangeText={text => set({ [name]: text })}
        />
      ))}
      <ShownFigure label="Total Charge" placeholder="0" value={sums.total_charge} />
      <TextField
        label="Discount"
        placeholder="0"
        keyboardType="numeric"
        value={sums.discount}
        onChangeText={discount => set({ discount: sumsOf({ ...values, discount }, figures).discount })}
      />
      <ShownFigure label="Net Amount" placeholder="0" value={sums.net_amount} />
    </>
  )
}
