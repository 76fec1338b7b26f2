import { useState } from 'react'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { fromGallery, largest, type PickedFile } from '@/components/files/pickedFiles'
import { alert } from '@/platform/dialogs'
import { pickDocuments, pickMedia } from '@/platform/files'
import { typeOf } from '@/platform/fileTypes'
import { _goForCompression } from '@/shared/files'
import { send } from '@/store'

export interface Attachment extends PickedFile {
  documentType: 'image' | 'document' | 'audio'
}

const offered = { document: 'pdf csv doc docx zip ppt pptx xls'.split(' ').map(typeOf), audio: 'audio' }

const notPicked = (error: unknown) => {
  console.warn('Nothing could be picked:', error)
  return []
}

/**
 * The three ways to a file; a picture goes through a preview first. The phone's own pickers need no permission. The
 * pauses let one full-screen view go before the next one comes.
 */
export function useAttachments(onFile: (file: Attachment) => void) {
  const [images, setImages] = useState<PickedFile[]>([])
  const whileShown = useWhileShown()
  const later = (ms: number, act: () => void) => void setTimeout(whileShown(act), ms)

  async function pick(documentType: Attachment['documentType']) {
    if (documentType === 'image') return pickImage()
    const [file] = await pickDocuments({ type: offered[documentType], multiple: false }).catch(notPicked)
    if (file) onFile({ ...file, documentType })
  }

  async function pickImage() {
    const [picture] = await pickMedia({ kind: 'image' }).catch(notPicked)
    if (!picture) return
    if (picture.size > largest) return later(500, () => alert('File should not be larger than 10MB'))
    send({ type: 'SET_PROCESSING_FILE', status: true })
    const smaller = await _goForCompression(null, true, picture)
    send({ type: 'SET_PROCESSING_FILE', status: false })
    later(1500, () => setImages([fromGallery(smaller)]))
  }

  return {
    pick,
    /** For `SelectedImageModal`. */
    preview: {
      images,
      visible: images.length > 0,
      closePop: () => setImages([]),
      uploadClick: ([image]: PickedFile[]) => {
        setImages([])
        later(500, () => onFile({ ...image, documentType: 'image' }))
      },
    },
  }
}
