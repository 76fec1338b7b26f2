/** What the app shows of fees, and what receipts bear. */
export const openFeeSettings = (): Record<string, string> => ({
  fee_structure: 'yes',
  fee_receipt: 'yes',
  discount_fee_receipt: 'yes',
  show_year_dropdown: 'yes',
  fee_receipt_prefix: 'AS-',
  fee_receipt_note: 'Fees once paid are not refunded.',
  irt_fee_type: '[1,2]',
  school_name: 'Alpha School',
  fee_signature: '/files/signature.png',
  receipt_logo: '/files/logo.png',
  signature_hide: 'false',
})
