/*
 * Holds the buttons under a gate pass: answering a family's request, marking an issued pass as
 * out, and downloading it. Each component has its own useAction, whose busy flag drives the
 * spinners, and none of them changes the pass itself. Both answers to a request go through one
 * shared function, which compares the service's message with an exact text to tell a finished
 * answer from any other reply.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { tell } from '@/components/blocks/notes'
import { TextField } from '@/components/blocks/TextField'
import { useAction } from '@/components/blocks/useAction'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { failureText, type Params, Services } from '@/services'
import { DownloadTollFiles, NotAllowed } from '@/shared/files'
import { isOn } from '@/shared/flags'
import { Space } from '@/shared/space'
import { type Status, StatusColors } from '@/shared/status'
import type { GatePassRecord } from './records'

// These stand in a sheet, so each button shows by itself that it is busy.

const tinted = (status: Status) => ({
  flex: 1,
  backgroundColor: StatusColors[status].tint,
  fontParams: { color: StatusColors[status].ink },
})

interface RequestProps {
  id: number
  onAnswered(): void
  /** The service has said something else than that it is done. */
  onChanged(): void
}

/** Accepts a family's request, or rejects it with a reason. */
export function RequestActions({ id, onAnswered, onChanged }: RequestProps) {
  // There is none until "Reject" has been pressed.
  const [reason, setReason] = useState<string>()
  const [isRejecting, setRejecting] = useState(false)
  const { run, busy } = useAction()

  const answer = (fields: Params, done: () => void) => {
    // Remembers which button started the request, as both share one busy flag. A press during a
    // running request leaves this alone, so the spinner stays on the first button: accepting sends
    // no rejected_reason and gives false, rejecting sends one and gives true.
    if (!busy) setRejecting('rejected_reason' in fields)
    return run(() => Services.gatePassIssuedGatePassApprove({ id, ...fields }), {
      leave: onAnswered,
      ok: ({ message }) => {
        // The comparison is exact. Any other text is shown as it is and the caller is told of a
        // change; with no message, onChanged runs without a note.
        if (message === 'Successfully') return done()
        if (message) tell(message)
        onChanged()
      },
    })
  }
  const accept = () =>
    answer({ status: 1 }, () => tell({ title: 'Successfully Accepted', after: onAnswered }))
  const reject = () => {
    // The first press sends nothing and just opens the field, since undefined means not asked yet
    // and '' means asked but empty. A reason of blanks is refused on the next press.
    if (reason === undefined) setReason('')
    else if (!reason.trim()) tell('Please write the reason for rejection')
    else answer({ status: 3, rejected_reason: reason }, onAnswered)
  }
  return (
    <>
      {reason !== undefined && (
        <TextField required autoFocus label="Reason For rejection" value={reason} onChangeText={setReason} />
      )}
      <View style={styles.buttons}>
        <SubmitButton title="Reject" {...tinted('bad')} isLoading={busy && isRejecting} onPr={reject} />
        <SubmitButton title="Accept" {...tinted('good')} isLoading={busy && !isRejecting} onPr={accept} />
      </View>
    </>
  )
}

export function IssuedActions({
  id,
  pass,
  onChanged,
}: {
  id: number
  pass: GatePassRecord
  onChanged(): void
}) {
  const { run, busy } = useAction()
  const markOut = () =>
    run(() => Services.gatePassIssuedGatePassMarkoutCheck({ id }), {
      loader: false,
      ok: { title: 'Marked Out Successfully', after: onChanged },
    })
  return (
    <View style={styles.buttons}>
      {!isOn(pass.marked_out) && <QuietButton title="Mark out" flex={1} isLoading={busy} onPr={markOut} />}
      <PassDownload pass={pass} flex={1} />
    </View>
  )
}

export function PassDownload({ pass: { download_url }, flex }: { pass: GatePassRecord; flex?: number }) {
  const { run, busy } = useAction()
  const download = () =>
    download_url &&
    run(() => DownloadTollFiles(download_url), {
      loader: false,
      // NotAllowed ends here without a note; other failures are shown as text.
      fail: reason => reason instanceof NotAllowed || tell(failureText(reason)),
    })
  return <SubmitButton title="Download" flex={flex} isLoading={busy} onPr={download} />
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: Space.medium } })
