import { AttachmentField } from '@/components/blocks/AttachmentField'
import { useAction } from '@/components/blocks/useAction'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import type { PickedFile } from './pickedFiles'
import { useSaveFile } from './useSaveFile'

interface Props {
  /** The template's content; a list is joined by commas. */
  template(): unknown
  /** The form keeps the file, so that it outlasts a change of tabs. */
  file?: PickedFile
  onFile(file: PickedFile | undefined): void
  /** What else the import needs has been chosen. */
  isReady: boolean
  send(file: PickedFile): Promise<unknown>
  onDone(): void
}

/** The end of a form that imports records: the template to fill in, the filled file, and the button. */
export function CsvImport({ template, file, onFile, isReady, send, onDone }: Props) {
  const { run } = useAction()
  const save = useSaveFile()
  const writeTemplate = () =>
    save(`Varnoke_${Date.now()}.csv`, async () => {
      const text = String((await template()) ?? '')
      if (!text) throw new Error('The school has sent no template.')
      return text
    })
  const submit = () =>
    file && isReady
      ? run(() => send(file), { creates: true, leave: true, ok: onDone })
      : alert('', 'Please fill all details')
  return (
    <>
      <Text kind="body" tone="quiet">
        Fill in the template, one line for each person, and attach it as a CSV file.
      </Text>
      <QuietButton title="Download Template" onPr={writeTemplate} />
      <AttachmentField
        kind="csv"
        label="Attach CSV File"
        value={file ? [file] : []}
        onChange={([picked]) => onFile(picked)}
      />
      <SubmitButton title="Import" onPr={submit} />
    </>
  )
}
