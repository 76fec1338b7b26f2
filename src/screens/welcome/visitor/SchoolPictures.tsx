/*
 * Chooses what stands in the picture band by the shape of the value it is given: something other
 * than a list shows the logo, an empty list the placeholder, and a filled list goes to the pager,
 * one picture to a page. The placeholder keeps its own loading state, apart from the pager.
 */
import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Pager } from '@/components/lists/Pager'
import { Image } from '@/platform/image'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Space } from '@/shared/space'
import { SchoolLogo } from '../SchoolLogo'

/** The school's pictures, to be leafed through. A school that has put up none yet has a placeholder, or its logo. */
export function SchoolPictures({ pictures }: { pictures: unknown }) {
  // The value is unknown, so this check must come before length is read; null or undefined would
  // throw there.
  if (!Array.isArray(pictures))
    return (
      <View style={styles.band}>
        <SchoolLogo side={h(14)} />
      </View>
    )
  if (pictures.length === 0) return <NoPicture />
  return (
    <View style={styles.pages}>
      <Pager
        dots={pictures.length > 1}
        rows={pictures as { image?: string }[]}
        renderPage={({ image }) => <AppImage url={image} style={styles.picture} />}
      />
    </View>
  )
}

function NoPicture() {
  // Starts true and goes only to false, so the spinner shows until the placeholder's load has
  // ended, whether well or badly.
  const [isLoading, setLoading] = useState(true)
  return (
    <View style={[styles.picture, styles.empty]}>
      <Image
        source={MyImages.Placeholder}
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && <ActivityIndicator size="small" color="grey" />}
    </View>
  )
}

/**
 * Order matters where picture and empty are combined: empty comes last, so its zero margin wins.
 */
const styles = StyleSheet.create({
  band: { height: h(28), alignItems: 'center', justifyContent: 'center' },
  // The box is there before the pictures are.
  pages: { minHeight: w(80), backgroundColor: Colors.white },
  picture: { width: '100%', height: w(80), marginBottom: Space.small },
  // The placeholder's own ground.
  empty: { marginBottom: 0, justifyContent: 'center', backgroundColor: Colors.BackGroundColorFirst },
})
