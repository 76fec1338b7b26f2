/*
 * Lets the user pick a file and gives it to onFile with its documentType added. Documents and
 * sounds go there straight from pick. A picture is checked for size, compressed and put into
 * images, which opens the preview, and only uploadClick sends it on.
 */
import { useState } from 'react'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { fromGallery, largest, type PickedFile } from '@/components/files/pickedFiles'
import { alert } from '@/platform/dialogs'
import { pickMedia } from '@/platform/files'
import { typeOf } from '@/platform/fileTypes'
import { _goForCompression, pickFiles } from '@/shared/files'
import { send } from '@/store'

export interface Attachment extends PickedFile {
  documentType: 'image' | 'document' | 'audio'
}

/**
 * An image has no entry, so pick has to branch off before it looks here.
 */
const offered = { document: 'pdf csv doc docx zip ppt pptx xls'.split(' ').map(typeOf), audio: 'audio' }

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
    // When nothing was picked, file is undefined and the call ends quietly.
    const [file] = await pickFiles({ type: offered[documentType], multiple: false })
    if (file) onFile({ ...file, documentType })
  }

  async function pickImage() {
    // A rejection leaves pictures undefined, which is told to the user. An empty list gets past
    // that check and ends without a word.
    const pictures = await pickMedia({ kind: 'image' }).catch(reason => {
      console.warn('Nothing could be picked:', reason)
    })
    if (!pictures) return later(500, () => alert('Nothing could be picked from the gallery.'))
    const [picture] = pictures
    if (!picture) return
    // The limit applies to the picture as picked, before compression.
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
        // Emptying the list hides the preview before the pause begins; the image itself lives on
        // in the argument.
        setImages([])
        later(500, () => onFile({ ...image, documentType: 'image' }))
      },
    },
  }
}
