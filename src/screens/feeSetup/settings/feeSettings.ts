import { parseIds } from '@/components/base/options'
import type { PickedDocument } from '@/platform/files'
import { type Choice, sameId } from '@/store/records'

type Stored = string | null

export interface FeeSettings {
  fee_structure?: Stored
  fee_receipt?: Stored
  discount_fee_receipt?: Stored
  fee_receipt_prefix?: Stored
  fee_receipt_note?: Stored
  /** JSON text of the chosen fee types' ids. */
  irt_fee_type?: Stored
  fee_signature?: Stored
  receipt_logo?: Stored
  school_name?: Stored
  signature_hide?: Stored | boolean
  show_year_dropdown?: Stored
}

/** The address of a stored picture, or a file that was just picked. */
export type Picture = string | PickedDocument

const yesOrNo = (isYes: boolean): string => (isYes ? 'yes' : 'no')

/** The settings as their form holds them. */
export const valuesOf = (settings: FeeSettings) => ({
  fee_structure: yesOrNo(settings.fee_structure === 'yes'),
  fee_receipt: yesOrNo(settings.fee_receipt === 'yes'),
  // The homes show discounts unless they are told "no".
  discount_fee_receipt: yesOrNo(settings.discount_fee_receipt !== 'no'),
  fee_receipt_prefix: settings.fee_receipt_prefix ?? '',
  fee_receipt_note: settings.fee_receipt_note ?? '',
  school_name: settings.school_name ?? '',
  feeTypeIds: parseIds(settings.irt_fee_type),
  fee_signature: (settings.fee_signature ?? '') as Picture,
  receipt_logo: (settings.receipt_logo ?? '') as Picture,
  signature_hide: `${settings.signature_hide}` !== 'false',
})

type SettingsValues = ReturnType<typeof valuesOf>

export const isIncomplete = (values: SettingsValues, feeTypes: Choice[]) =>
  !feeTypes.some(type => values.feeTypeIds.some(id => sameId(type.id, id))) ||
  [
    values.fee_receipt_note,
    values.fee_receipt_prefix,
    values.fee_signature,
    values.receipt_logo,
    values.school_name,
  ].includes('')

/** The fee types go as their list writes them. One that isn't on offer can't be seen, so nobody has taken it away. */
export const requestOf = ({ feeTypeIds, ...values }: SettingsValues, feeTypes: Choice[]) => ({
  ...values,
  irt_fee_type: JSON.stringify(feeTypeIds.map(id => feeTypes.find(type => sameId(type.id, id))?.id ?? id)),
})
