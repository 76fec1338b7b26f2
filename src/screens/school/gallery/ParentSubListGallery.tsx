/*
 * Shows an album's photos in a grid and lets a family save some of them. A long press starts the
 * selection, AlbumPhoto marks photos in the saver, and the header's download button runs it. The
 * screen keeps only whether a selection is on; marks and progress live in the saver, which both
 * the header and the cells watch.
 */
import { useState, useSyncExternalStore } from 'react'
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { inGridOrder, type Photo, PhotoGrid, previewOf } from '@/components/media/PhotoGrid'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { AlbumPhoto } from './AlbumPhoto'
import { PhotoSaver } from './PhotoSaver'

/** The photos of an album. After a long press some can be chosen and saved to the phone. */
export function ParentSubListGallery({ navigation, route }: ParentScreen<'SubListGallery'>) {
  const { id, AlbumName } = route.params
  const photos = usePagedList<Photo>(Services.getGalleryImageDetailsParent, {
    query: { gallery_id: id },
    perPage: 99,
  })
  const appName = useStore(state => state.AppDataReducer.appData?.app_name)
  const [isSelecting, setSelecting] = useState(false)
  // The function form builds one saver for the life of the screen. A new one on a later render
  // would lose the marks.
  const [saver] = useState(() => new PhotoSaver())
  const hasChosen = useSyncExternalStore(saver.watch, saver.hasChosen)
  // The run turns "chosen" into "waiting", so hasChosen goes false at its start. The header
  // therefore also needs this value to keep its button.
  const isSaving = useSyncExternalStore(saver.watch, saver.isRunning)

  // Only marks that read "chosen" are cleared; photos already saved keep theirs.
  const endSelection = () => {
    saver.chooseNone()
    setSelecting(false)
  }
  const save = async () => {
    // Asks the saver itself, not the value of the last render, so a second press before the next
    // render is stopped too.
    if (saver.isRunning()) return
    // The run follows the order of the grid. An empty app name becomes undefined, so no album with
    // an empty name is asked for.
    const { failed, all } = await saver.save(inGridOrder(photos.rows), appName || undefined)
    endSelection()
    // Photos the run never reached count as failed: if five are chosen and the phone refuses at
    // the third, this says 3 of 5.
    alert(failed > 0 ? `${failed} of ${all} images could not be saved.` : 'All images are saved successfuly')
  }

  return (
    <Page>
      <Header
        isBack
        title={AlbumName}
        onBack={navigation.goBack}
        isSelection={isSelecting}
        onStats={endSelection}
        showDownloadButton={hasChosen || isSaving}
        downloadStarted={isSaving}
        download={save}
      />
      <PhotoGrid
        list={photos}
        hint={strings.hold_for_more}
        renderPhoto={(photo, position) => (
          <AlbumPhoto
            {...{ photo, position, saver, isSelecting }}
            onOpen={() => navigation.navigate('PreviewImage', previewOf(photos.rows, photo))}
            onLongPress={() => setSelecting(true)}
          />
        )}
      />
    </Page>
  )
}
