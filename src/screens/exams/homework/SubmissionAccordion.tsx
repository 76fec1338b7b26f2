/*
 * Shows the class tree with a row for each child and one shared sheet for writing a verification.
 * Pressing Verify stores the child in `verifying` and opens the sheet; sending calls the service
 * with that child's id, closes the sheet and then tells the parent. Deletions run through an
 * action of their own and don't tell the parent while the sheet is open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Sheet } from '@/components/base/Sheet'
import { useAction } from '@/components/blocks/useAction'
import { useDownload } from '@/components/files/useDownload'
import { Accordion, type RecipientClass } from '@/components/lists/Accordion'
import { useClassTree } from '@/components/lists/useClassTree'
import { alert } from '@/platform/dialogs'
import { useLatest } from '@/platform/useLatest'
import { type Operation, Services } from '@/services'
import { Radius } from '@/shared/space'
import type { Id } from '@/store/records'
import { type Submission, SubmissionRow } from './SubmissionRow'
import { type Verification, VerificationForm } from './VerificationForm'

interface Props {
  homeworkId: Id
  List: RecipientClass<Submission>[]
  /** Called once the user has read that a verification is stored. */
  onCheckNowComplete(): void
  /** The same after a deletion. */
  deletion(): void
}

/** What the children have handed in, class by class and section by section. */
export function SubmissionAccordion({ homeworkId: homework_id, List, onCheckNowComplete, deletion }: Props) {
  const tree = useClassTree(List)
  // Not cleared on closing. Its id keys the form, so choosing another child mounts a fresh form
  // and no remark passes from one child to the next.
  const [verifying, setVerifying] = useState<Submission>()
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  // Apart from `removal`, so a verification can be sent while a deletion is still unanswered.
  const verification = useAction()
  const removal = useAction()
  const download = useDownload()
  // The callback of a deletion is made in one render and runs much later; plain `isOpen` would
  // give it the sheet's state from back then.
  const isWriting = useLatest(isOpen)

  // Closing is chained to the call, so a refusal leaves the sheet open with the remark and the
  // file in it.
  const verify = (remark: Verification) =>
    verification.run(
      () =>
        Services.verifyHomeworkAdmin({
          homework_id,
          student_id: verifying?.student_id,
          ...remark,
        }).then(close),
      {
        leave: true,
        ok: {
          title: 'Successfull',
          text: 'Homework verification process completed successfully',
          button: 'OK',
          after: onCheckNowComplete,
        },
      },
    )
  // Both deletions take the same two ids, so the row's callback only chooses the service.
  const remove = (call: Operation, { student_id }: Submission) =>
    removal.run(() => call({ homework_id, student_id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this student homework?' },
      // A late one leaves a remark that is being written where it is.
      ok: { title: 'Successfully Deleted', after: () => isWriting.current || deletion() },
    })

  return (
    <>
      <View style={styles.tree}>
        <Accordion<Submission>
          withStudents
          {...tree}
          renderStudent={submission => (
            <SubmissionRow
              submission={submission}
              onVerify={() => {
                // Set together with the opening in one event, which React renders once, so the
                // sheet doesn't open under the previous child's name.
                setVerifying(submission)
                setOpen(true)
              }}
              onDownload={url => (url ? download(url) : alert('Invalid homework file!'))}
              onDeleteSubmission={() => remove(Services.deleteStudentHomeworkAdmin, submission)}
              onDeleteVerification={() => remove(Services.deleteHomeworkVerificationAdmin, submission)}
            />
          )}
        />
      </View>
      <Sheet open={isOpen} onClose={close}>
        <VerificationForm
          key={verifying?.student_id}
          name={verifying?.name}
          onSend={verify}
          onClose={close}
        />
      </Sheet>
    </>
  )
}

/**
 * The radius alone would not clip the rows at the corners.
 */
const styles = StyleSheet.create({ tree: { overflow: 'hidden', borderRadius: Radius.card } })
