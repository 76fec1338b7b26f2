/*
 * Plays one Vimeo video in a sliding layer: a black page below the top inset holds the player,
 * with the back mark laid over it. `VimeoPlayerModal` takes a bare id rather than a link and
 * builds the address of the player's page from it. `extractVimeoId` gets such an id out of a link
 * and yields undefined when the link is missing or has no digits right after the domain.
 */
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { useWindowInsets } from '@/components/base/useInsets'
import { BackMark } from '@/components/files/BackMark'
import { allowTurning } from '@/platform/app'
import { WebPage } from '@/platform/webPage'
import { Space } from '@/shared/space'

/** Only a video's own link has one; that of the player's page doesn't count. */
export const extractVimeoId = (link?: string | null) => /vimeo\.com\/(\d+)/.exec(link ?? '')?.[1]

const options = 'autoplay=true&transparent=false&title=false&controls=true&loop=1&muted=1'

interface Props {
  isVisible: boolean
  videoId?: string
  onClose(): void
}

export function VimeoPlayerModal({ isVisible, videoId, onClose }: Props) {
  const { top, bottom } = useWindowInsets()
  // Stands after the hook, since React needs the same hooks on every render, also while nothing is
  // shown.
  if (!isVisible) return null
  const close = () => {
    allowTurning(false)
    onClose()
  }
  return (
    <Layer slides onClose={onClose}>
      <View style={[styles.page, { paddingTop: top + Space.large, paddingBottom: bottom }]}>
        <WebPage
          source={{ frame: `https://player.vimeo.com/video/${videoId}?${options}` }}
          autoplay
          fullScreen={false}
        />
        <View style={[styles.back, { top: top + Space.small }]}>
          <BackMark onPress={close} />
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  back: { position: 'absolute', left: Space.small },
})
