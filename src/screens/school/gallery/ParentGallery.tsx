/*
 * Shows a family two tabs, albums and videos, and loads only the list of the tab on show. A press
 * on a card reports the item as seen and moves on to the album or the player without waiting for
 * that report. Videos that haven't been seen are tinted, and a successful report changes the row
 * in the list, so the card follows without a new load.
 */
import type { ParentScreen } from '@/app/routes'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { CoverCard } from '@/components/media/CoverCard'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import { useStore } from '@/store'
import type { Id } from '@/store/records'

interface ParentAlbum {
  id: Id
  title?: string
  image?: string
}

interface ParentVideo {
  id: Id
  title?: string
  video_link?: string
  video_image?: string
  /**
   * Comes in no fixed form, so it is read through isOn and never compared directly.
   */
  view_status?: unknown
}

/**
 * Handed to markSeen to tell the user why a report failed.
 */
const sayWhy = (reason: unknown) => alert(failureText(reason))

/** The school's albums and videos, as a family sees them. */
export function ParentGallery({ navigation }: ParentScreen<'ParentGallery'>) {
  const tab = useTab()
  const showsAlbums = tab.shown === 1
  // Both lists share the key of the tab. Each has the opposite skip, so one of them is always at
  // rest.
  const loading = { key: tab.key, when: 'focus' } as const
  const albums = usePagedList<ParentAlbum>(Services.getGalleryImageListParent, {
    ...loading,
    skip: !showsAlbums,
  })
  const videos = usePagedList<ParentVideo>(Services.getVideoListParent, { ...loading, skip: showsAlbums })
  // Feeds the counter on the tab bar; it comes from the store, not from the rows loaded here.
  const unseen = useStore(state => state.CommonCMPTReducer.videoCounters)

  // The title travels as AlbumName, which the album screen uses for its header.
  const openAlbum = ({ id, title }: ParentAlbum) => {
    // The service logs albums under the name of the videos.
    markSeen(id, 'videos', undefined, sayWhy)
    navigation.navigate('SubListGallery', { id, AlbumName: title })
  }
  // A video already seen isn't reported again. For the others the row turns to seen only when
  // markSeen resolves to a true value; after a failure the tint stays, and the next press reports
  // once more.
  const play = ({ id, title, video_link, view_status }: ParentVideo) => {
    if (!isOn(view_status))
      markSeen(id, 'videos', 'video', sayWhy).then(
        isSeen => isSeen && videos.change(id, { view_status: true }),
      )
    // The player opens in either case, with an empty link if the video has none.
    navigation.navigate('YoutubePlayer', { title, link: video_link ?? '' })
  }

  return (
    <Page>
      <HeaderWithCart isBack title={strings.gallery} onBack={navigation.goBack} />
      <TopTabs showCnt counter={unseen} text1={strings.photos} text2={strings.videos} {...tab.bar} />
      {showsAlbums && (
        <PagedList
          pull
          columns={2}
          list={albums}
          renderRow={album => (
            <CoverCard
              picture={album.image}
              title={nameFormater(album.title, undefined, undefined, 15)}
              onPress={() => openAlbum(album)}
            />
          )}
        />
      )}
      {!showsAlbums && (
        <PagedList
          pull
          columns={2}
          list={videos}
          renderRow={video => (
            <CoverCard
              isVideo
              picture={video.video_image}
              title={video.title}
              titleLines={1}
              tint={isOn(video.view_status) ? undefined : pSBC(0.5, Colors.themeColor)}
              onPress={() => play(video)}
            />
          )}
        />
      )}
    </Page>
  )
}
