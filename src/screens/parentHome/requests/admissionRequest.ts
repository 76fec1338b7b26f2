/** What the school asks parents to confirm, as the service describes it. */
export type AdmissionRequest = {
  id: number | string
  name?: string
  header?: string
  description?: string
  added_by?: string
  /** "yes" when a fee goes with it. */
  allow_payment?: string
  amount?: number | string
  /** In seconds. */
  start_date?: number | string
  end_date?: number | string
  /** Once the fee has been paid. */
  receipt_file?: string
  /** "1" while it waits for an answer. */
  admission_status?: number | string
  /** When the parent wants to be asked again, in seconds. */
  reminder_date?: number | string | null
  /** Asks for an answer whatever the status is. */
  reminder_staus?: unknown
}

export const isPending = ({ admission_status }: AdmissionRequest) => String(admission_status) === '1'

/** Under this key lies a request's id once the parent has opened it from the pop-up. */
export const seenKey = (id: AdmissionRequest['id']) => `confirmation-${id}`
