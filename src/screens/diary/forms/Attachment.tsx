/*
 * The form for an entry with a document and a message. A newly picked file and the address of a
 * stored one are kept apart, so that the form can show either but send just the new one.
 */
import type { StaffScreen } from '@/app/routes'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { kindOf, type ShownFile } from '@/components/files/fileKinds'
import { viewerOf } from '@/components/files/viewerOf'
import { EntryPage, MessageField, Section } from './EntryPage'
import { keptOption, textOf } from './record'
import { useEntry } from './useEntry'

/** The service keeps only the address. One that doesn't tell its kind is taken for a picture. */
const storedFile = (uri: string): ShownFile => ({
  name: 'Document',
  uri,
  type: kindOf({ uri }).name === 'File' ? 'image/jpeg' : undefined,
})

export function Attachment(screen: StaffScreen<'Attachment'>) {
  const entry = useEntry(screen, {
    start: { userFile: '' as ShownFile | '', displayFile: '', option: '' },
    // Fills `displayFile` and not `userFile`: a stored address is there to be shown, not uploaded
    // again.
    from: stored => ({ displayFile: textOf(stored.document_name), option: keptOption(stored) }),
    required: ['Plese select Attachment', ({ userFile, displayFile }) => !userFile && !displayFile],
    // An empty option spreads to nothing, so `activity_option` is then left out altogether.
    fields: ({ userFile, option }) => ({ File: userFile, ...(option && { activity_option: option }) }),
  })
  const { userFile, displayFile } = entry.values
  // A new file wins over the stored one. With neither, the value is an empty text and the field
  // below gets an empty list.
  const shown = userFile || (displayFile && storedFile(displayFile))
  const view = (file: ShownFile) => {
    // Kinds without a viewer give nothing here, and the press then does nothing.
    const viewer = viewerOf(file)
    if (viewer) screen.navigation.navigate(...viewer)
  }
  return (
    <EntryPage entry={entry}>
      <MessageField entry={entry} />
      <Section heading="Attachment" required>
        <AttachmentField<ShownFile>
          label="Upload Document"
          joinsPictures
          max={1}
          limit={LIMIT_15MB}
          value={shown ? [shown] : []}
          onChange={([file]) => entry.set({ userFile: file ?? '', displayFile: '' })}
          onOpen={view}
        />
      </Section>
    </EntryPage>
  )
}
