/*
 * Collects a leave request and hands it to the caller's `send`. `useForm` holds the values; the
 * date boxes, the caller's own first field, the reason and the attachment each write their part
 * through `set`. On submit the values go through the test for missing fields, then `save` turns
 * them into the parameters, and `ok` leads back with a message. The caller decides on the wording,
 * the first field and the operation.
 */
import type { ReactNode } from 'react'
import { AttachmentField } from '@/components/blocks/AttachmentField'
import { backSaying } from '@/components/blocks/backWithNews'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { type Form, useForm } from '@/components/blocks/useForm'
import { Lable } from '@/components/buttons/Lable'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/pickedFiles'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import type { Params } from '@/services'
import { strings } from '@/shared/strings'
import { type DateWords, LeaveDates } from './LeaveDates'

/**
 * Dates are optional here because they are missing until picked, yet the form demands both before
 * it sends. Files are not demanded.
 */
interface LeaveRequest {
  /**
   * Comes from the `name` prop or from the field that `children` draws. One of the two has to fill
   * it, or the test for missing fields holds the request back.
   */
  name: string
  start_date?: number
  end_date?: number
  reason: string
  files: PickedFile[]
}

interface Props {
  /**
   * Used twice: by the header's back button, and through `backSaying` once the request is sent.
   */
  goBack(): void
  /** The operation that takes the request. */
  send(request: Params): Promise<unknown>
  /** The captions, where they aren't those of the staff's forms. */
  words?: { dates: DateWords; details: string; attach: string }
  /** Who asks for the leave, where the form itself doesn't. */
  name?: string
  /** Stands under the header. */
  top?: ReactNode
  /** The form's own first field. */
  children(form: Form<LeaveRequest>): ReactNode
}

/** Asks the school for days off. */
export function LeaveForm({ goBack, send, words, name = '', top, children }: Props) {
  const start: LeaveRequest = { name, reason: '', files: [] }
  const form = useForm({
    start,
    tests: [
      [
        'Required all fields !',
        leave => !leave.start_date || !leave.end_date || !leave.name || !leave.reason,
      ],
    ],
    // The list of files stays behind and its first file goes out as `attachment`, which fits the
    // field's limit of one. The other values are sent under their own names.
    save: ({ files, ...leave }) => send({ ...leave, attachment: files[0] ?? '' }),
    ok: () => backSaying('Your leave request has been sent.', goBack),
  })
  // `values` goes to `LeaveDates` whole, though it reads just the two dates. It answers with a
  // part, such as `{ end_date }`, and `set` takes parts. A start moved past the end brings
  // `end_date` as undefined, so an end has to be picked again.
  const { values, set } = form
  return (
    <FormPage
      header={
        <>
          <HeaderWithCart isBack title={strings.apply_leave} onBack={goBack} />
          {top}
        </>
      }
      above={
        <>
          <LeaveDates dates={values} onChange={set} words={words?.dates} />
          <Lable Lable={words?.details ?? strings.more_informations} />
        </>
      }
    >
      {children(form)}
      <TextField
        multiline
        required
        label={strings.reason}
        placeholder="Write reason here"
        value={values.reason}
        onChangeText={reason => set({ reason })}
      />
      <AttachmentField
        label={words?.attach ?? 'Add Attachment'}
        max={1}
        value={values.files}
        onChange={files => set({ files })}
      />
      <SubmitButton title="Submit Form" isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
