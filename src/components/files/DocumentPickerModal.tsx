/*
 * Draws a sheet with entries for the camera, the gallery and the phone's files, and gives what the
 * user picks to the screen through onPicked. Each entry's work goes through run, which lets one
 * pick happen at a time. Camera and gallery items meet in receive, which compresses a single one
 * itself and leaves several to handOverAll; chosen files take their own way through
 * _onSelectChooseFile. Compression runs inside processing, which raises a flag in the store and
 * lowers it again. Results are handed over after the pause, through the callbacks held in screen.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Sheet } from '@/components/base/Sheet'
import { ProcessingFileIndicator } from '@/components/overlays/ProcessingFileIndicator'
import { Text } from '@/components/Text'
import { openSettings } from '@/platform/app'
import { alert } from '@/platform/dialogs'
import { type PickedDocument, type PickedMedia, pickMedia, takeMedia } from '@/platform/files'
import { request } from '@/platform/permissions'
import { useLatest } from '@/platform/useLatest'
import { Colors } from '@/shared/colors'
import { pickFiles } from '@/shared/files'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { send, useStore } from '@/store'
import { _convertImagesToPdfFile, _goForCompression, _goForCompressionDocument } from './compression'
import { fromFile, fromGallery, isImage, largest, type PickedFile, written } from './pickedFiles'

export type { PickedFile } from './pickedFiles'

interface Props {
  /** Receives one file, or a list of them with `multiple`. */
  // biome-ignore lint/suspicious/noExplicitAny: one file or a list, as the flags say
  onPicked?: (picked: any) => void
  /** Asks the screen to take the sheet away. */
  onClose?: () => void
  /** Offers the phone's files. */
  isChoosFile?: boolean
  /** Leaves out the gallery and the camera. */
  isMedia?: boolean
  /** "video" offers videos in place of pictures. */
  mediaType?: string
  /** What the phone's files are narrowed to: "photo", "csv" or "video". */
  type?: string
  multiple?: boolean
  chooseFileOnlySingle?: boolean
  /** Joins several pictures into one PDF. */
  convetToPdf?: boolean
  /** One picture, which the user cuts. */
  crop?: boolean
  /** Lifts the limit of what comes from the gallery. */
  noLimit?: boolean
  /** The name of the file; only one can be picked then. */
  item_attribute?: string
}

/** The screen is told after the phone's own picker has gone. */
const pause = 500
/**
 * Shown when a size exceeds `largest`, which is kept in pickedFiles; a change of that limit has to
 * be repeated in this text.
 */
const tooLarge = 'File should not be larger than 10MB'

/**
 * Returns undefined, so a rejected pick turns into a missing list, which the callers tell apart
 * from an empty one.
 */
const logRefusal = (reason: unknown) => console.warn('Nothing could be picked:', reason)

/** The sheet through which every attachment comes, for as long as the screen draws it. */
export function DocumentPickerModal(props: Props) {
  const { isChoosFile, isMedia, mediaType, type, multiple, crop, item_attribute: name } = props
  // Callbacks can run long after the render that started the pick, so they are looked up here at
  // the moment of the call and not taken from the props of that render.
  const screen = useLatest(props)
  const isCompressing = useStore(state => state.CommonCMPTReducer.isCompressingImages)
  // The ref changes at once, so a second press that comes before the next render is still turned
  // away; the busy state beside it is there to redraw the entries as disabled.
  const isWorking = useRef(false)
  const [busy, setBusy] = useState(false)

  const close = () => screen.current.onClose?.()
  const later = (act: () => void) => setTimeout(act, pause)
  // The screen gets the files first and is asked to close afterwards, both within the same timer
  // callback.
  const handOver = (picked: PickedFile | PickedFile[]) =>
    later(() => {
      screen.current.onPicked?.(picked)
      close()
    })

  /** One pick at a time: a second one would end the first one's overlay. */
  const run = (work: () => Promise<unknown>) => async () => {
    if (isWorking.current) return
    isWorking.current = true
    setBusy(true)
    try {
      await work()
    } finally {
      isWorking.current = false
      setBusy(false)
    }
  }
  const processing = async <Result,>(work: () => Promise<Result>) => {
    send({ type: 'SET_PROCESSING_FILE', status: true })
    try {
      // The await matters: without it the finally block would run while the work is still going
      // on, and the flag would drop too early.
      return await work()
    } finally {
      send({ type: 'SET_PROCESSING_FILE', status: false })
    }
  }

  // A cut or a named file wins over `multiple`: with multiple and item_attribute "photo" this is
  // truthy, so the gallery's limit is 1, while multiple alone gives 20.
  const isSingle = crop || name || !multiple
  // Cutting is for pictures, so crop turns "video" back into "image".
  const kind = mediaType === 'video' && !crop ? 'video' : 'image'

  const _onSelectAttatchment = async () => {
    // An empty list is truthy and goes on to receive, which closes without a word; only a rejected
    // pick, which logRefusal turned into undefined, reaches the alert below.
    const items = await pickMedia({ kind, crop, limit: isSingle ? 1 : 20 }).catch(logRefusal)
    if (items) return receive(items)
    close()
    later(() => alert('Nothing could be picked from the gallery.'))
  }

  const fromCamera = async () => {
    // A request that fails counts as a denial. Whatever isn't "granted" ends here, with the sheet
    // still open and a way to the settings.
    if ((await request('camera').catch(() => 'denied')) !== 'granted')
      return alert('Permission required!', 'Please allow camera access to take photos and videos.', [
        { text: 'Cancel', style: 'cancel' },
        { text: 'Go to settings', onPress: openSettings },
      ])
    const items = await takeMedia({ kind, crop }).catch(logRefusal)
    // When the camera fails the sheet stays, so another entry can be tried at once; after a failed
    // gallery pick it is closed.
    return items ? receive(items) : alert('The camera could not be opened.')
  }

  // Where camera and gallery meet. Depending on isSingle, onPicked gets one record or a list, so a
  // screen that asks for several must be ready for an array.
  const receive = async (items: PickedMedia[]) => {
    if (items.length === 0) return close()
    if (!isSingle) return handOverAll(items)
    // This is the size before compression, and a file of exactly the largest size still passes.
    // With noLimit the check is skipped.
    if (items[0].size > largest && !props.noLimit) {
      close()
      return later(() => alert(tooLarge))
    }
    // With null and true in front, the compression takes the one item given third and returns one;
    // called with a list, as in handOverAll, it returns a list.
    handOver(fromGallery(await processing(() => _goForCompression(null, true, items[0])), name))
  }

  const handOverAll = async (items: PickedMedia[]) => {
    try {
      const files = await processing(async () => {
        const pictures = (await _goForCompression(items)).map(item => fromGallery(item))
        // Joining needs at least two pictures: with convetToPdf, a single one still arrives as a
        // list with that picture in it, and two or more go through _convertImagesToPdfFile.
        return props.convetToPdf && pictures.length > 1 ? _convertImagesToPdfFile(pictures) : pictures
      })
      later(() => {
        close()
        screen.current.onPicked?.(files)
      })
    } catch (error) {
      // Failed compression ends here as well as failed joining. The screen gets nothing and the
      // sheet stays open for another try.
      console.warn('The pictures could not be joined:', error)
      alert('Error while conver to pdf..')
    }
  }

  const _onSelectChooseFile = async () => {
    // chooseFileOnlySingle limits this entry alone: together with `multiple`, the gallery still
    // offers several pictures while the phone's files offer one.
    if (multiple && !props.chooseFileOnlySingle) {
      const files = await pickFiles({ type: type === 'video' ? undefined : type, multiple: true })
      // With nothing chosen, the sheet simply stays open and onPicked isn't called.
      if (files.length > 0) handOver(await picturesFirst(files))
      return
    }
    const [file] = await pickFiles({ type: type === 'csv' ? undefined : type, multiple: false })
    if (!file) return
    if (file.size > largest) return alert(tooLarge)
    // With type "photo" the file is compressed as a picture even if isImage doesn't recognise it.
    const isPicture = isImage(file) || type === 'photo'
    handOver(
      fromFile(isPicture ? await processing(() => _goForCompressionDocument(null, true, file)) : file, name),
    )
  }

  // Compressed pictures come first and the other files follow in their old order: a.pdf, b.jpg,
  // c.csv becomes b.jpg, a.pdf, c.csv. A list without pictures is returned as it came, and the
  // processing flag isn't raised for it.
  const picturesFirst = async (files: PickedDocument[]) => {
    const pictures = files.filter(isImage)
    if (pictures.length === 0) return files
    const smaller = await processing(() => _goForCompressionDocument(pictures))
    return [
      ...smaller.map(file => ({
        ...file,
        ...written(file, file.name, file.type),
        path: file.uri,
        fileSize: file.size,
      })),
      ...files.filter(file => !isImage(file)),
    ]
  }

  // The sheet is open whenever it is drawn, so it goes away only when the screen stops drawing it
  // in answer to onClose. The indicator follows the store's flag and not busy, since busy also
  // covers the time the user spends in the phone's own picker.
  return (
    <Sheet open onClose={close} style={{ backgroundColor: Colors.themeColor }}>
      <View style={styles.entries}>
        {!isMedia && (
          <>
            <Entry
              icon={kind === 'video' ? 'Video' : 'Camera'}
              disabled={busy}
              onPress={run(fromCamera)}
              label={kind === 'video' ? 'Record a video' : 'Take a photo'}
            />
            <Entry
              icon="Gallery"
              disabled={busy}
              onPress={run(_onSelectAttatchment)}
              label="Choose from gallery"
            />
          </>
        )}
        {isChoosFile && (
          <Entry icon="Folder" disabled={busy} onPress={run(_onSelectChooseFile)} label="Choose file" />
        )}
      </View>
      <ProcessingFileIndicator visible={isCompressing} />
    </Sheet>
  )
}

interface EntryProps {
  icon: 'Camera' | 'Video' | 'Gallery' | 'Folder'
  disabled: boolean
  onPress(): void
  label: string
}

/**
 * What is left after icon and label, that is disabled and onPress, is passed on to Press as it is.
 */
const Entry = ({ icon, label, ...press }: EntryProps) => (
  <Press style={styles.entry} {...press}>
    <AppSvgIcon name={icon} fill={inkFor('onSchool')} customsize size={h(4)} />
    <Text kind="name" tone="onSchool" style={styles.label}>
      {label}
    </Text>
  </Press>
)

const styles = StyleSheet.create({
  entries: { paddingHorizontal: Space.small },
  entry: { flexDirection: 'row', alignItems: 'center', gap: Space.large, minHeight: h(8) },
  label: { flex: 1 },
})
