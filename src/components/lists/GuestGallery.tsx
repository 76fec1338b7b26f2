/*
 * Lays picture cards in a sideways strip, from the caller's list or else from four bundled images.
 * A press on one of the caller's pictures hands the whole list and the pressed position to the
 * viewer route, so the viewer can start there. The bundled ones are plain views and take no
 * presses.
 */
import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import type { ImagePreviewParams } from '@/components/files/PreviewImage'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius } from '@/shared/space'
import { AppImage } from './AppImage'
import { Strip } from './Strip'

interface Props {
  /**
   * Null or left out brings the bundled images; an array of any length counts as given.
   */
  Images?: { url: string }[] | null
  /**
   * Optional: without it the cards still draw, and a press does nothing.
   */
  navigation?: { navigate(route: 'PreviewImage', params: ImagePreviewParams): void }
  isLogin?: boolean
}

/** The school's pictures; a press opens one in the viewer. Without any, the app's own stand there. */
export function GuestGallery({ Images, navigation, isLogin }: Props) {
  // One image stands here twice, so the cards below are keyed by position and not by source.
  const samples = [MyImages.fav, MyImages.Profile, MyImages.fav, MyImages.ProfileSecond]
  return (
    <Strip>
      {Images
        ? Images.map(({ url }, init) => (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: the viewer opens at a position of the same list
              key={init}
              name={`Picture ${init + 1}`}
              style={styles.card}
              onPress={() => navigation?.navigate('PreviewImage', { arr: Images, init, isLogin })}
            >
              <AppImage url={url} style={styles.picture} />
            </Press>
          ))
        : samples.map((source, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list
            <View key={position} style={styles.card}>
              <AppImage source={source} style={styles.picture} />
            </View>
          ))}
    </Strip>
  )
}

const styles = StyleSheet.create({
  card: {
    width: moderateScale(170),
    height: moderateScale(220),
    borderRadius: Radius.card,
    backgroundColor: Colors.white,
    ...shadow,
  },
  picture: { width: '100%', height: '100%', borderRadius: Radius.card },
})
