import { memo } from 'react'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import type { Attribute } from '@/components/blocks/attributes'
import { DocumentSlots, type RecordDocument } from '@/components/blocks/DocumentsField'
import { RenderSelectedDocument } from '@/components/files/RenderSelectedDocument'
import { useLatest } from '@/platform/useLatest'

interface Props {
  value: RecordDocument[]
  attributes?: Attribute[]
  onChange(documents: RecordDocument[]): void
  onOpen(document: RecordDocument): void
}

/** A student's documents. Removing a saved one deletes it at once, whether the form is saved or not. */
export const StudentDocuments = memo(({ value, attributes, onChange, onOpen }: Props) => {
  // The service answers a removal when the list may have changed.
  const latest = useLatest(value)
  return (
    <>
      <DocumentSlots value={value} attributes={attributes} onChange={onChange} />
      <AttachmentField
        many
        label="Add Documents"
        limit={LIMIT_15MB}
        value={[]}
        onChange={picked => onChange([...value, ...picked])}
      />
      <RenderSelectedDocument
        ctom
        viewOnly
        documents={value}
        handlePress={address => onOpen(value.find(each => (each.file_name || each.uri) === address) ?? {})}
        removeFile={position => onChange(latest.current.filter((_, at) => at !== position))}
        setApiCall={(position, isRemoving) =>
          onChange(latest.current.map((each, at) => (at === position ? { ...each, isRemoving } : each)))
        }
      />
    </>
  )
})
