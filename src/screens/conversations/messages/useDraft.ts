import { useState } from 'react'
import { type ActionOptions, useAction } from '@/components/blocks/useAction'
import type { PickedFile } from '@/components/files/pickedFiles'

export interface Draft {
  text: string
  file?: PickedFile
}

/** What failed goes in front of what was typed since; a file picked since stays. */
const givenBack = (sent: Draft, since: Draft): Draft => ({
  text: [sent.text, since.text].filter(Boolean).join('\n'),
  file: since.file ?? sent.file,
})

/** What is being written. Sending empties it at once; a send that fails gives it back and says why. */
export function useDraft() {
  const [draft, setDraft] = useState<Draft>({ text: '' })
  const { busy, run } = useAction()

  const send = <Result>(call: (sent: Draft) => Promise<Result>, options?: ActionOptions<Result>) =>
    run(() => {
      setDraft({ text: '' })
      return call(draft).catch(reason => {
        setDraft(since => givenBack(draft, since))
        throw reason
      })
    }, options)

  return {
    ...draft,
    isBlank: draft.text.trim() === '',
    isSending: busy,
    setText: (text: string) => setDraft(old => ({ ...old, text })),
    setFile: (file?: PickedFile) => setDraft(old => ({ ...old, file })),
    send,
  }
}
