import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { type Note, tell } from '@/components/blocks/notes'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { useDownload } from '@/components/files/useDownload'
import { failureText, Services } from '@/services'
import type { Id } from '@/store/records'

interface Options {
  /** Said once the service has begun to make the receipt. */
  begun: Exclude<Note, () => void>
  /** Said before the service's own words when it will not make one. */
  refusal: string
  when?: 'open' | 'focus'
}

/** The one receipt over all of a student's payments. The service makes it on request, and takes its time. */
export function useConsolidatedReceipt(student_id: Id | undefined, { begun, refusal, when }: Options) {
  const { reply } = useRecord<unknown, { consolidated_receipt?: string | null }>(
    () => Services.getStudentFeePrintAdmin({ student_id }),
    { key: student_id, when },
  )
  const link = reply?.consolidated_receipt
  const download = useDownload()
  const { run } = useAction()
  const generate = () =>
    run(() => Services.studentFeeGenerateConsolidatedReceipt({ student_id }), {
      ok: begun,
      // A call that got no answer has no reason, and says nothing about the dues.
      fail: reason => tell(joinFilled([...new Set([Boolean(reason) && refusal, failureText(reason)])], '\n')),
    })
  return isFilled(link)
    ? { title: 'Download Consolidated Receipt', onPress: () => download(link) }
    : { title: 'Generate Consolidated Receipt', onPress: generate }
}
