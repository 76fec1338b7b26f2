import type { Note } from '@/components/blocks/notes'
import type { Failure } from '@/payments/payOnline'

/** How daycare bills and confirmations tell of a payment that took no money. */
export const failedNote = ({ message }: Failure, after: () => void): Note => ({
  title: 'failed',
  text: message || 'Transaction failed!',
  after,
})
