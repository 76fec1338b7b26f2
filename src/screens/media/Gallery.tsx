/*
 * Shows albums or videos under a pair of tabs and opens on the one that the route or its
 * notification asks for. The outer component holds the tab state; each tab hands its service
 * calls, cover and navigation to the shared Shelf, which draws the list. What a tap may do goes
 * through the access rights of that tab's own module.
 */
import { type ReactNode, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { notificationOf } from '@/components/blocks/notificationOf'
import { useAccess } from '@/components/blocks/useAccess'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import type { AlbumEditRecord } from './albums/AddPhoto'
import { Shelf, type ShelfRow } from './Shelf'
import type { VideoRecord } from './videos/useVideoForm'

interface AlbumListRow extends ShelfRow {
  image?: string
}
interface VideoListRow extends ShelfRow {
  video_link?: string
  video_image?: string
}

type Screen = StaffScreen<'Gallery'>

/**
 * A module_id in the params wins; if it is missing or null, the notification's one is used. A
 * match with 26 opens the videos, anything else the albums.
 */
function isAboutVideos(route: Screen['route']) {
  const named = route.params && 'module_id' in route.params ? route.params.module_id : undefined
  return sameId(named ?? notificationOf(route).module_id, '26')
}

/** The school's albums and videos, as the staff keeps them. */
export function Gallery({ navigation, route }: Screen) {
  // Worked out on every render, but useState takes it just the first time. Later it serves as the
  // fresh state for new params.
  const opening = { params: route.params, isAlbums: !isAboutVideos(route), round: 0 }
  // The params are kept beside the tab so that a new params object can be noticed. The state is
  // then set during render, and the new params must be stored with it, or the comparison would
  // fail again and render without end.
  const [tab, setTab] = useState(opening)
  // A notification may be tapped while the gallery is open.
  if (tab.params !== route.params) setTab({ ...opening, round: tab.round + 1 })
  const tabs = (
    <TopTabs
      text1={strings.photos}
      text2={strings.videos}
      isTabSelect={tab.isAlbums}
      onSelectTab={chosen => setTab({ ...tab, isAlbums: chosen === 1, round: tab.round + 1 })}
    />
  )
  const Tab = tab.isAlbums ? Albums : Videos
  // A new key remounts the tab, so it starts afresh even when the kind stays the same. If albums
  // are open at round 0 and new params ask for albums again, round 1 still gives a new list. A tap
  // on a tab raises the round too.
  return <Tab key={tab.round} navigation={navigation} tabs={tabs} />
}

type TabProps = Pick<Screen, 'navigation'> & { tabs: ReactNode }

function Albums({ navigation, tabs }: TabProps) {
  const access = useAccess('photoAlbums')
  const { hasUpdateAccess, hasAddAccess } = access.flags
  // Called from inside the guard for hasViewAccess. The rights go along as params, so the album
  // screen receives them from here.
  const open = ({ id, title }: AlbumListRow) =>
    navigation.navigate('SubListGallery', {
      id,
      AlbumName: title,
      isRight: access.may('hasAddAccess'),
      isAdmin: access.isAdmin,
      hasUpdateAccess,
      hasAddAccess,
      hasDeleteAccess: access.may('hasDeleteAccess'),
    })
  return (
    <Shelf<AlbumListRow, AlbumEditRecord>
      {...{ access, tabs }}
      calls={{
        list: Services.getAlbumListAdmin,
        edit: Services.editAlbumAdmin,
        remove: Services.deleteAlbumAdmin,
      }}
      question="Are you sure want to delete this Album ?"
      coverOf={album => ({ picture: album.image })}
      onOpen={album => access.guard('hasViewAccess', () => open(album))}
      onForm={params => navigation.navigate('AddPhoto', params)}
      onBack={navigation.goBack}
    />
  )
}

/**
 * A tap that was part of marking rows ends there: wasMarking stops the chain before the guard, and
 * no video plays.
 */
function Videos({ navigation, tabs }: TabProps) {
  const access = useAccess('videos')
  const play = ({ title, video_link }: VideoListRow) =>
    navigation.navigate('YoutubePlayer', { title, link: video_link ?? '' })
  return (
    <Shelf<VideoListRow, VideoRecord>
      {...{ access, tabs }}
      calls={{
        list: Services.getVideoListAdmin,
        edit: Services.editVideoAdmin,
        remove: Services.deleteVideoAdmin,
      }}
      question="Are you sure want to delete this Video?"
      coverOf={video => ({ picture: video.video_image, isVideo: true })}
      onOpen={(video, wasMarking) => wasMarking || access.guard('hasViewAccess', () => play(video))}
      onForm={params => navigation.navigate('AddVideo', params)}
      onBack={navigation.goBack}
    />
  )
}
