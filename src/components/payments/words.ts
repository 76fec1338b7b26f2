/** Said after every payment whose receipt the service still has to make. */
export const receiptComing =
  'We have successfully received your payment. Your receipt is being generated and would be available for downloading within sometime.'
