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

export const titleOf = ({ title, name, file_name }: RecordDocument) =>
  title || name || _getFileName(file_name ?? '') || 'Document'

/** A person's documents, of which one is chosen and downloaded. */
export function DocumentsCard({ documents }: { documents: unknown }) {
  const all = listOf<RecordDocument>(documents)
  const [chosen, setChosen] = useState<RecordDocument>()
  const download = useDownload()
  return (
    <RowCard>
      <Text kind="heading">Documents</Text>
      {all.map(document => (
        <TickLine
          key={`${document.id} ${document.file_name}`}
          radio
          text={titleOf(document)}
          checked={document === chosen}
          onPress={() => setChosen(document)}
        />
      ))}
      {all.length === 0 ? (
        <Text kind="detail">No documents</Text>
      ) : (
        <QuietButton
          title="Download"
          onPr={() =>
            chosen?.file_name ? download(chosen.file_name) : alert('Please select atleast one document')
          }
        />
      )}
    </RowCard>
  )
}
