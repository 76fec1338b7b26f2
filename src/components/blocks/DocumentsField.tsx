import type { PickedFile } from '@/components/files/pickedFiles'
import { AttachmentField, LIMIT_15MB } from './AttachmentField'
import { type Attribute, isFile } from './attributes'
import { joinFilled } from './isFilled'

/** A document of a person's record. Only what the service keeps has an id. */
export interface RecordDocument extends Partial<PickedFile> {
  id?: number | string
  title?: string
  file_name?: string
}

interface Props {
  value: RecordDocument[]
  onChange(documents: RecordDocument[]): void
  onOpen(document: RecordDocument): void
  /** Each that takes a document asks for it until there is one of its name. */
  attributes?: Attribute[]
}

/** A button for each document that the school still asks for. */
export function DocumentSlots({
  value,
  onChange,
  attributes = [],
  verb = 'Attach',
}: Omit<Props, 'onOpen'> & { verb?: string }) {
  const names = value.map(({ title, name }) => title || name)
  const open = attributes.filter(each => isFile(each) && !names.includes(each.attribute_name))
  return open.map(({ attribute_name }) => (
    <AttachmentField
      key={attribute_name}
      label={joinFilled([verb, attribute_name], ' ')}
      name={attribute_name}
      limit={LIMIT_15MB}
      value={[]}
      onChange={picked => onChange([...value, ...picked])}
    />
  ))
}

/** The documents of a person's record, and those that the school still asks for. */
export function DocumentsField({ value, onChange, onOpen, attributes }: Props) {
  return (
    <>
      <DocumentSlots value={value} onChange={onChange} attributes={attributes} />
      <AttachmentField
        many
        label="Add Documents"
        limit={LIMIT_15MB}
        value={value}
        onChange={onChange}
        onOpen={onOpen}
      />
    </>
  )
}

/** The new documents as the service takes them: numbered files, each with its title. */
export const documentParams = (documents: RecordDocument[]) =>
  Object.fromEntries(
    documents
      .filter(({ id }) => !id)
      .flatMap((document, position) => [
        [`documentFile[${position}]`, document],
        [`documentTitle[${position}]`, document.name || document.title],
      ]),
  )
