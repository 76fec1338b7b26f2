/*
 * Shows picked pictures with a large one above a strip of thumbnails, and hands over those that
 * remain once the user confirms. The working list is kept in local state, so removing a picture
 * doesn't touch the caller's array. Pressing a thumbnail changes the large picture, and removing
 * the last one closes the preview through closePop. The upload itself is left to uploadClick.
 */
import { memo, useEffect, useState } from 'react'
import { FlatList, StatusBar, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Layer } from '@/components/base/Layer'
import { Press } from '@/components/base/Press'
import { useWindowInsets } from '@/components/base/useInsets'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { AppImage } from '@/components/lists/AppImage'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { send } from '@/store'
import { BackMark } from './BackMark'
import { ZoomPager } from './Zoom'

interface Props<Image> {
  visible: boolean
  /** Another list that isn't empty starts the preview anew: keep it in a state. */
  images: Image[]
  /** The user has turned back, or has taken the last picture away. */
  closePop(): void
  /** Gets the pictures that are left, once the user has confirmed them. */
  uploadClick(images: (Image & { isSelected: boolean })[]): void
}

function Preview<Image extends { uri: string }>({ visible, images, closePop, uploadClick }: Props<Image>) {
  const { top, bottom } = useWindowInsets()
  // One state holds all three, so the list and the index into it change in the same step. given
  // remembers which array the other two were started from.
  const [{ given, kept, shown }, setState] = useState({ given: images, kept: images, shown: 0 })
  // Setting state while rendering makes React render again at once, and then images equals given,
  // so it stops. An empty array is passed over and leaves the current pictures in place.
  if (images !== given && images.length > 0) setState({ given: images, kept: images, shown: 0 })
  // Runs only on unmounting; turning visible to false doesn't trigger it.
  useEffect(() => () => void send({ type: 'SET_PROCESSING_FILE', status: false }), [])

  // The index goes back to 0 because the old one may no longer exist: with three pictures and the
  // third shown, removing one would leave index 2 past the end. The last picture is not filtered
  // out but answered with closePop.
  const remove = (position: number) =>
    kept.length > 1
      ? setState({ given, kept: kept.filter((_, at) => at !== position), shown: 0 })
      : closePop()
  const ask = () =>
    alert('Confirmation', 'Are you sure want to continue with your images selection?', [
      {
        text: 'Yes',
        // Copies are handed over, and exactly one is marked as selected: the picture shown large
        // when the question was asked.
        onPress: () => uploadClick(kept.map((image, at) => ({ ...image, isSelected: at === shown }))),
      },
      { text: 'No' },
    ])

  // This must stay below the hooks, which have to run in each render. The check for an empty list
  // protects kept[shown].uri further down.
  if (!visible || kept.length === 0) return null
  // The pager gets one address, with that address as its key, so another picture starts it afresh
  // without the old zoom. The strip needs extraData because pressing a thumbnail changes shown but
  // not data. Positions in its keys keep a picture that was picked twice apart.
  return (
    <Layer onClose={closePop}>
      <StatusBar barStyle="light-content" backgroundColor="black" />
      <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
        <BackMark title="Preview Images" onPress={closePop} />
        <View style={styles.large}>
          <ZoomPager key={kept[shown].uri} urls={[kept[shown].uri]} />
        </View>
        <FlatList
          horizontal
          data={kept}
          extraData={shown}
          keyExtractor={({ uri }, position) => `${position} ${uri}`}
          style={styles.strip}
          contentContainerStyle={styles.thumbnails}
          renderItem={({ item, index }) => (
            <View>
              <Press
                name={`Picture ${index + 1}`}
                accessibilityState={{ selected: index === shown }}
                style={[styles.thumbnail, index === shown ? styles.shown : styles.other]}
                onPress={() => setState({ given, kept, shown: index })}
              >
                <AppImage url={item.uri} style={styles.picture} />
              </Press>
              <Press
                name={`Remove picture ${index + 1}`}
                hitSlop={8}
                style={styles.remove}
                onPress={() => remove(index)}
              >
                <Glyph name="close" size={16} />
              </Press>
            </View>
          )}
        />
        <SubmitButton title="Upload Images" onPr={ask} marginHorizontal={Space.large} />
      </View>
    </Layer>
  )
}

/** Picked pictures over the whole screen, to look at and to thin out before they are sent. */
export const SelectedImageModal = memo(Preview) as typeof Preview

const side = moderateScale(100)
/**
 * The strip must not grow, or it would share the height with the large picture. The remove mark
 * sits beside the thumbnail's press area, not in it, where overflow would clip it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'black' },
  large: { flex: 1 },
  strip: { flexGrow: 0 },
  thumbnails: { gap: Space.medium, padding: Space.large },
  thumbnail: { width: side, height: side, overflow: 'hidden', borderRadius: Radius.card },
  shown: { borderWidth: 3, borderColor: Colors.white },
  other: { opacity: 0.5 },
  picture: { width: '100%', height: '100%' },
  remove: {
    position: 'absolute',
    top: -Space.tiny,
    right: -Space.tiny,
    padding: Space.small,
    borderRadius: Radius.round,
    backgroundColor: Colors.white,
  },
})
