/*
 * Lists documents as radio lines and downloads the chosen one. A press stores the key of a line,
 * and the Download button looks that key up in the current list to get the file name. With an
 * empty list a short text takes the button's place.
 */
import { useState } from 'react'
import type { RecordDocument } from '@/components/blocks/DocumentsField'
import { RowCard } from '@/components/blocks/RowCard'
import { QuietButton } from '@/components/buttons/QuietButton'
import { useDownload } from '@/components/files/useDownload'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { _getFileName } from '@/shared/files'
import { listOf } from '@/shared/replies'
import { TickLine } from '../TickLine'

/**
 * Empty strings fall through as well as missing values: a title of '' gives way to the name, then
 * to the file name, and at last to the word Document.
 */
export const titleOf = ({ title, name, file_name }: RecordDocument) =>
  title || name || _getFileName(file_name ?? '') || 'Document'

/**
 * Joins both parts so that documents which share an id but not a file stay apart: id 7 with a.pdf
 * gives "7 a.pdf".
 */
const keyOf = ({ id, file_name }: RecordDocument) => `${id} ${file_name}`

/** A person's documents, of which one is chosen and downloaded. */
export function DocumentsCard({ documents }: { documents: unknown }) {
  const all = listOf<RecordDocument>(documents)
  // Holds a key, not the document, so the choice survives when the same documents arrive as new
  // objects. Undefined until the first press.
  const [chosen, setChosen] = useState<string>()
  const download = useDownload()
  return (
    <RowCard>
      <Text kind="heading">Documents</Text>
      {all.map(document => (
        <TickLine
          key={keyOf(document)}
          radio
          text={titleOf(document)}
          checked={keyOf(document) === chosen}
          onPress={() => setChosen(keyOf(document))}
        />
      ))}
      {all.length === 0 ? (
        <Text kind="detail">No documents</Text>
      ) : (
        <QuietButton
          title="Download"
          onPr={() => {
            // Nothing chosen, a choice no longer in the list and a document without a file name
            // all end in the alert.
            const file = all.find(document => keyOf(document) === chosen)?.file_name
            if (file) download(file)
            else alert('Please select atleast one document')
          }}
        />
      )}
    </RowCard>
  )
}
