import { useState } from 'react'
import { useAction } from '@/components/blocks/useAction'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import type { PickedFile } from '@/components/files/pickedFiles'
import { os, systemVersion } from '@/platform/device'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { send } from '@/store'
import type { Id } from '@/store/records'
import { type PendingUploadImage, uploadFailure, uploadInTurn } from './uploadRun'

const most = 20

/** From its version 14 Android lets no upload run in the background without a service of its own. */
const needsOneRequest = async () => os === 'android' && Number.parseInt(await systemVersion(), 10) > 13

/** Adding photos to an album: pick, review, upload. What has not arrived stays pending. */
export function usePhotoUpload(albumId: Id, onUploaded: () => void) {
  const [step, setStep] = useState<'idle' | 'picking' | 'waiting' | 'reviewing' | 'sending'>('idle')
  const [pending, setPending] = useState<PickedFile[]>([])
  const [running, setRunning] = useState<PendingUploadImage[]>()
  const whileShown = useWhileShown()
  const { run } = useAction()
  // A phone shows the next window only once the last has gone.
  const after = (ms: number, act: () => void) => setTimeout(whileShown(act), ms)

  const sendAtOnce = async (files: PickedFile[]) => {
    const images = Object.fromEntries(files.map((file, position) => [`images[${position}]`, file]))
    await run(() => Services.addGalleryImageAdmin({ gallery_id: albumId, ...images }), {
      creates: true,
      leave: true,
      ok: () => setPending([]),
      fail: uploadFailure,
    })
    // After a failure too: photos may have arrived whose answer was lost, and only the album tells.
    whileShown(onUploaded)()
  }

  const sendInTurn = async (files: PickedFile[]) => {
    const isShown = whileShown(() => true)
    const rows = await uploadInTurn(albumId, files, {
      onChange: setRunning,
      isWanted: () => Boolean(isShown()),
    })
    const reasons = new Set(rows.flatMap(({ failed }) => failed ?? []))
    const unsent = files.filter((_, position) => !rows[position].completed)
    if (!isShown()) {
      // Nothing stays pending without the album, so this is the only word of them.
      if (unsent.length > 0)
        alert([`Photos not uploaded: ${unsent.length} of ${files.length}`, ...reasons].join('\n'))
      return
    }
    if (reasons.size > 0) alert([uploadFailure, ...reasons].join('\n'))
    setPending(unsent)
    setRunning(undefined)
    onUploaded()
  }

  return {
    /** The photos of the run that is under way. */
    running,
    unsent: step === 'idle' ? pending.length : 0,
    isPicking: step === 'picking',
    pick: () => setStep(now => (now === 'idle' ? 'picking' : now)),
    reviewAgain: () => setStep('reviewing'),
    picker: {
      onClose: () => setStep(now => (now === 'picking' ? 'idle' : now)),
      onPicked(files: PickedFile[]) {
        send({ type: 'SET_PROCESSING_FILE', status: false })
        if (files.length > most) return alert('Warning', 'You can only select 20 images at a time')
        setPending(old => [...old, ...files])
        setStep('waiting')
        after(1000, () => setStep('reviewing'))
      },
    },
    review: {
      visible: step === 'reviewing',
      images: pending,
      closePop() {
        setPending([])
        setStep('idle')
      },
      uploadClick(files: PickedFile[]) {
        setPending(files)
        setStep('sending')
        after(500, async () => {
          await ((await needsOneRequest()) ? sendAtOnce : sendInTurn)(files)
          setStep('idle')
        })
      },
    },
  }
}
