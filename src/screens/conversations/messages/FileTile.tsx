import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import type { ImagePreviewParams } from '@/components/files/PreviewImage'
import { useDownload } from '@/components/files/useDownload'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { _getFileName, get_url_extension } from '@/shared/files'
import { h, w } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { lookOf } from './Bubble'

export interface Navigator {
  navigate(route: 'FullVideoPlayer', params: { uri: string }): void
  navigate(route: 'PreviewImage', params: ImagePreviewParams): void
}

export type FileActions = Record<'play' | 'show' | 'download', (address: string) => void>

/** What a press on a file does. It stays the same record, so that no message is drawn anew for it. */
export function useFileActions(navigation: Navigator): FileActions {
  const download = useDownload('File downloaded successfully!')
  return useMemo(
    () => ({
      play: uri => navigation.navigate('FullVideoPlayer', { uri }),
      show: url => navigation.navigate('PreviewImage', { arr: [{ url }], init: 0 }),
      download,
    }),
    [navigation, download],
  )
}

const videos = ['m4v', 'avi', 'mpg', 'mp4']
const pictures = ['jpg', 'gif', 'bmp', 'png']

interface Props {
  /** The file's address; of one that was just sent, its name. */
  address: string
  /** Where a file that was just sent lies on the phone. A picture shows from there; others wait for their address. */
  picked?: string
  isOwn: boolean
  /** A picture has a download button too. */
  savesPictures?: boolean
  actions: FileActions
}

/** The file of a message: a video to play, a picture to look at, or a document to download. */
export function FileTile({ address, picked, isOwn, savesPictures, actions }: Props) {
  const name = _getFileName(address)
  const extension = get_url_extension(address).toLowerCase()
  const download = picked ? undefined : () => actions.download(address)
  const saving = download && (
    <Press
      name={`Download ${name}`}
      style={[styles.save, { backgroundColor: Colors.themeColor }]}
      onPress={download}
    >
      <Glyph name="download" size={20} color={inkFor('onSchool')} />
    </Press>
  )

  if (videos.includes(extension))
    return (
      <View style={[lookOf(isOwn), styles.white]}>
        <Press
          name={`Play ${name}`}
          style={styles.video}
          onPress={picked ? undefined : () => actions.play(address)}
        >
          <AppSvgIcon name="playCircle" customsize size={56} fill={inkOf()} />
        </Press>
        {saving}
      </View>
    )
  if (pictures.includes(extension))
    return (
      <View style={[lookOf(isOwn), styles.white]}>
        <Press name={`Open ${name}`} onPress={() => actions.show(picked ?? address)}>
          <AppImage url={picked ?? address} style={styles.picture} />
        </Press>
        {savesPictures && saving}
      </View>
    )
  const tone = isOwn ? 'onSchool' : 'school'
  return (
    <Press style={[lookOf(isOwn), styles.chip]} onPress={download}>
      <Glyph name="download" size={20} color={inkFor(tone)} />
      <Text kind="label" tone={tone} style={styles.name}>
        {name}
      </Text>
    </Press>
  )
}

const middle = { alignItems: 'center', justifyContent: 'center' } as const
const styles = StyleSheet.create({
  white: { backgroundColor: Colors.white },
  video: { ...middle, width: w(70), height: h(25) },
  picture: { width: h(20), height: h(25) },
  save: {
    ...middle,
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    borderBottomLeftRadius: Radius.medium,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 44,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.small,
  },
  name: { flexShrink: 1 },
})
