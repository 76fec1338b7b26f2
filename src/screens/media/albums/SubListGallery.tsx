/*
 * Shows the photos of one album in a grid, where they can be previewed, hidden, marked for
 * deletion and added to. One paged list holds the rows: the row menu marks them, deleting and
 * hiding alter them in place, and a finished upload reloads them. While photos are sent one by
 * one, their progress takes the place of the grid. The cells are memoized and reach the screen's
 * handlers through a ref, so they stay current without being drawn again.
 */
import { memo, type RefObject } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Page } from '@/components/blocks/Page'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { DocumentPickerModal } from '@/components/files/DocumentPickerModal'
import { FileUploadComponent } from '@/components/files/FileUploadComponent'
import { SelectedImageModal } from '@/components/files/SelectedImageModal'
import { Header } from '@/components/headers/Header'
import { NotSent } from '@/components/lists/NotSent'
import { inGridOrder, type Photo, PhotoCell, PhotoGrid, previewOf } from '@/components/media/PhotoGrid'
import { useLatest } from '@/platform/useLatest'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { accessMessage } from '@/shared/rights'
import { Radius, Space } from '@/shared/space'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import { usePhotoUpload } from './usePhotoUpload'

interface AlbumPhotoRow extends Photo {
  /** "Hide" keeps it from parents and students. */
  show_on_app?: string
}

/**
 * Keyed by the status about to be set, not the present one: "Show" is asked about a photo that is
 * hidden now.
 */
const privacy = {
  Show: 'Are you sure about making the image public?',
  Hide: "Are you sure you don't want this image to be public anymore?",
}

/** The photos of one album: to look at, to hide from the families, to delete and to add to. */
export function SubListGallery({ navigation, route }: StaffScreen<'SubListGallery'>) {
  const { id, AlbumName, isRight, isAdmin, hasUpdateAccess, hasDeleteAccess } = route.params
  const appId = useStore(state => state.CommonCMPTReducer.AppId)
  const photos = usePagedList<AlbumPhotoRow>(Services.getGalleryImageAdmin, {
    query: { gallery_id: id, appId },
    perPage: 15,
    when: 'answer',
  })
  // The reload also follows a run in which photos failed, since others may have arrived. It is
  // skipped once the screen has been left.
  const upload = usePhotoUpload(id, photos.reload)
  const { run } = useAction()
  // remove is declared further down, so it must be called from inside this function; naming it
  // directly here would read it before it exists.
  const menu = useRowMenu(photos, [{ name: 'Delete', run: (_last, marked) => remove(marked) }], {
    many: true,
  })
  const isMarking = menu.marked.length > 0

  const remove = (marked: AlbumPhotoRow[]) => {
    // Marks come in the order they were made. Filtering the rows and sorting them for the grid
    // makes the request follow what is seen: marking the third photo and then the first sends the
    // first one's id first.
    const ids = inGridOrder(photos.rows.filter(photo => marked.includes(photo))).map(photo => photo.id)
    run(() => Services.deleteGalleryImageAdmin({ id: JSON.stringify(ids) }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Image ?', no: 'NO' },
      // Runs on success only, so after a refusal the photos and their marks are still there for
      // another try.
      ok: () => photos.drop(...ids),
    })
  }

  // The ref stays the same object while its content follows the latest render. Plain functions
  // would be new each time and defeat the memo of Cell.
  const actions = useLatest<PhotoActions>({
    press(photo) {
      // A tap on a marked photo unmarks it. While others are marked, a tap on an unmarked one does
      // nothing, so that choosing photos doesn't lead away to the preview; marking a further one
      // takes a long press.
      const { isMarked, onUnmark } = menu.row(photo)
      if (isMarked) onUnmark()
      else if (!isMarking) navigation.navigate('PreviewImage', previewOf(photos.rows, photo))
    },
    hold(photo) {
      // The right is checked before anything is marked. Without it no mark can arise here, and so
      // the delete entry has nothing to work on.
      const { isMarked, onLongPress: mark, onUnmark } = menu.row(photo)
      if (!hasDeleteAccess) accessMessage("Sorry you don't have delete access!")
      else if (isMarked) onUnmark()
      else mark()
    },
    change: photos.change,
  })
  const renderPhoto = (photo: AlbumPhotoRow, position: number) => (
    <Cell
      {...{ photo, position, actions }}
      isMarked={menu.row(photo).isMarked}
      mayHide={isAdmin || hasUpdateAccess}
    />
  )

  // menu.header is spread last, so whatever it carries replaces the title and buttons given before
  // it. Adding is not offered while photos are marked or being sent.
  return (
    <Page>
      <Header
        isBack
        title={AlbumName}
        onBack={navigation.goBack}
        isRight={isRight && !isMarking && !upload.running}
        rightIcon="Add"
        onRightPress={upload.pick}
        {...menu.header}
      />
      {upload.unsent > 0 && (
        <NotSent text={`Not uploaded: ${upload.unsent}`} action="Send again" onPress={upload.reviewAgain} />
      )}
      {upload.running ? (
        <ScrollView>
          <FileUploadComponent data={upload.running} />
        </ScrollView>
      ) : (
        <PhotoGrid list={photos} hint={hasDeleteAccess ? menu.hint : undefined} renderPhoto={renderPhoto} />
      )}
      {upload.isPicking && (
        <DocumentPickerModal mediaType="photo" type="photo" multiple isChoosFile noLimit {...upload.picker} />
      )}
      <SelectedImageModal {...upload.review} />
    </Page>
  )
}

interface PhotoActions {
  press(photo: AlbumPhotoRow): void
  hold(photo: AlbumPhotoRow): void
  /**
   * Patches one loaded row, so that a new privacy status shows without asking for the list again.
   */
  change(id: Id, patch: Partial<AlbumPhotoRow>): void
}

interface CellProps {
  photo: AlbumPhotoRow
  position: number
  isMarked: boolean
  mayHide?: boolean
  /**
   * memo compares props by identity, so this has to be the ref itself and not its current value,
   * which changes with the renders.
   */
  actions: RefObject<PhotoActions>
}

/** A further page, or a mark on another photo, doesn't draw it anew. */
const Cell = memo(({ photo, position, isMarked, mayHide, actions }: CellProps) => (
  <PhotoCell
    {...{ photo, position, isMarked }}
    onPress={() => actions.current.press(photo)}
    onLongPress={() => actions.current.hold(photo)}
    corner={
      mayHide && (
        <Eye
          {...{ photo, position }}
          onChanged={show_on_app => actions.current.change(photo.id, { show_on_app })}
        />
      )
    }
  />
))

interface EyeProps {
  photo: AlbumPhotoRow
  position: number
  onChanged(status: keyof typeof privacy): void
}

/** Each has an action of its own: hiding raises no loader, so the next photo may follow at once. */
function Eye({ photo, position, onChanged }: EyeProps) {
  const { run } = useAction()
  // The status a tap will set, the opposite of the present one. Anything but "Hide", a missing
  // value included, counts as shown and offers "Hide".
  const status = photo.show_on_app === 'Hide' ? 'Show' : 'Hide'
  // onChanged is chained to the service's answer, so a refused change leaves the icon as it was.
  const change = () =>
    run(() => Services.updateGalleryImageAdmin({ id: photo.id, status }).then(() => onChanged(status)), {
      ask: { title: 'Image Privacy', text: privacy[status], no: 'NO' },
      loader: status === 'Show',
    })
  // The label names what a tap does, while the icon shows how things stand: a hidden photo reads
  // "Show photo 2" under a crossed eye. Positions count from 0, hence the 1 added.
  return (
    <Press name={`${status} photo ${position + 1}`} hitSlop={8} style={styles.eye} onPress={change}>
      <Glyph name={status === 'Show' ? 'eyeOff' : 'eye'} size={20} />
    </Press>
  )
}

const styles = StyleSheet.create({
  eye: {
    paddingHorizontal: Space.small,
    paddingVertical: Space.tiny,
    borderBottomLeftRadius: Radius.small,
    backgroundColor: Colors.white,
  },
})
