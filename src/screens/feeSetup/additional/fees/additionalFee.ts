import type { Test } from '@/components/blocks/useForm'
import { isOn } from '@/shared/flags'
import type { Amount } from '@/shared/money'
import { type Id, isId, sameId } from '@/store/records'

/** A charge beside the instalments, as the school defines it. Its times are in seconds. */
export interface AdditionalFee {
  id: Id
  /** "1" once, "2" recurring. */
  fee_type_id?: Id
  fee_name?: string
  category_id?: Id
  /** The id of one of the `durations`. */
  duration?: Id | null
  start_date?: number | string
  amount?: Amount
  message?: string | null
  generate_receipt?: string
  /** 1 a new receipt, 2 the default one, -1 none chosen. */
  new_receipt?: Id | null
  category_name?: string
  created_at?: number | string
  /** "1" published, "2" not. */
  status?: Id
}

export const RECURRING = '2'
const NO_RECEIPT_TYPE = -1

export const durations = [
  { id: '6', name: 'Weekly' },
  { id: '30', name: 'Monthly' },
  { id: '90', name: 'Quarterly' },
  { id: '180', name: 'Semi-Annual' },
  { id: '360', name: 'Annual' },
]

export const noFee = {
  fee_type_id: '',
  fee_name: '',
  category_id: '' as Id,
  duration: '',
  start_date: '' as number | string,
  amount: '',
  message: '',
  generate_receipt: '',
  new_receipt: NO_RECEIPT_TYPE,
}

/** The service may also tell it as a flag, which is set for a new receipt. */
const receiptTypeOf = (stored: AdditionalFee['new_receipt']) =>
  [1, 2, NO_RECEIPT_TYPE].find(type => sameId(type, stored)) ?? (isOn(stored) ? 1 : 2)

export const valuesOf = (fee: AdditionalFee) => ({
  fee_type_id: sameId(fee.fee_type_id, RECURRING) ? RECURRING : '1',
  fee_name: fee.fee_name,
  category_id: fee.category_id,
  duration: durations.find(({ id }) => sameId(id, fee.duration))?.id,
  start_date: fee.start_date,
  amount: fee.amount,
  message: fee.message,
  generate_receipt: fee.generate_receipt === 'yes' ? 'yes' : 'no',
  new_receipt: receiptTypeOf(fee.new_receipt),
})

export const tests: Test<typeof noFee>[] = [
  ['Please select fee type!', fee => !fee.fee_type_id],
  ['Please select duration!', fee => fee.fee_type_id === RECURRING && !fee.duration],
  ['Please select yes/no from generate reciept section', fee => !fee.generate_receipt],
  [
    'Please select reciept type',
    fee => fee.generate_receipt === 'yes' && fee.new_receipt === NO_RECEIPT_TYPE,
  ],
  [
    'Please select require fields',
    fee => !fee.fee_name || !Number(fee.start_date) || !fee.amount || !isId(fee.category_id),
  ],
]
