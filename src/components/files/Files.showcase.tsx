/*
 * Gathers sample states of the file components under one title, each a function that draws its
 * component when called. Picker and Preview are small components of their own because they have to
 * remember whether their modal is open. The other states pass fixed data, with callbacks that do
 * nothing.
 */
import { useState } from 'react'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { CsvImport } from './CsvImport'
import { DocumentPickerModal, type PickedFile } from './DocumentPickerModal'
import { FilePreviewComponent } from './FilePreviewComponent'
import { FileUploadComponent } from './FileUploadComponent'
import { RenderSelectedDocument } from './RenderSelectedDocument'
import { SelectedImageModal } from './SelectedImageModal'

const nothing = () => {}

/**
 * The modal has no prop for being visible, so it is placed only while isOpen is true. `multiple`
 * is needed here: it makes onPicked deliver a list, which setFiles stores and the map below walks
 * through. A new pick replaces the earlier one.
 */
function Picker() {
  const [isOpen, setOpen] = useState(false)
  const [files, setFiles] = useState<PickedFile[]>([])
  return (
    <>
      <SubmitButton title="Attach files" onPr={() => setOpen(true)} />
      {files.map(file => (
        <FilePreviewComponent key={file.uri} file={file} />
      ))}
      {isOpen && (
        <DocumentPickerModal multiple isChoosFile onPicked={setFiles} onClose={() => setOpen(false)} />
      )}
    </>
  )
}

/**
 * Shared by Preview and the upload state, so both show the same three pictures, from "Garden
 * 1.png" to "Garden 3.png".
 */
const pictures = [1, 2, 3].map(id => ({ uri: `/files/scene/${id}.png`, name: `Garden ${id}.png` }))

/**
 * This modal stays placed and is switched through visible, unlike the one in Picker. Its upload
 * button merely closes it.
 */
function Preview() {
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <SubmitButton title="Preview pictures" onPr={() => setOpen(true)} />
      <SelectedImageModal visible={isOpen} images={pictures} closePop={close} uploadClick={close} />
    </>
  )
}

/**
 * The samples are chosen to reach different branches: a progress of 42.5 is shown as 43%, the
 * picture without progress falls back to "Waiting...", the table has no onRemove and so no remove
 * button, and the empty record shows the fallback name and the "FILE" tag.
 */
export const showcase = {
  title: 'Files',
  states: {
    'files of the phone': () => <Picker />,
    'documents of a profile': () => (
      <RenderSelectedDocument
        documents={[
          { id: 1, title: 'Birth certificate of the child.pdf', file_name: '/files/document/1.pdf' },
          { uri: 'file:///1.jpg', name: 'Photo.jpg' },
          { id: 3, title: 'Transfer', file_name: '/files/document/3.pdf', isRemoving: true },
        ]}
        removeFile={nothing}
        setApiCall={nothing}
      />
    ),
    'a document': () => (
      <FilePreviewComponent
        file={{
          name: 'Consent form for the visit to the museum.pdf',
          type: 'application/pdf',
          size: 1536000,
        }}
        onPress={nothing}
        onRemove={nothing}
      />
    ),
    'a picture': () => (
      <FilePreviewComponent
        file={{ name: 'Garden.png', uri: '/files/scene/1.png', size: 500 }}
        onRemove={nothing}
      />
    ),
    'pictures before they are sent': () => <Preview />,
    'pictures on their way': () => (
      <FileUploadComponent
        data={[
          { ...pictures[0], progress: 100, completed: true },
          { ...pictures[1], progress: 42.5 },
          { ...pictures[2], status: 'Waiting...' },
        ]}
      />
    ),
    'an import': () => (
      <CsvImport
        isReady
        template={() => 'Name,Phone'}
        onFile={nothing}
        send={async () => {}}
        onDone={nothing}
      />
    ),
    'a table': () => <FilePreviewComponent file={{ file_name: 'Marks.csv', file_size: 15728640 }} />,
    'a file without a name': () => <FilePreviewComponent file={{}} onRemove={nothing} />,
  },
}
