/*
 * Draws the band above the sign-in fields from the school data in the store: the first slider
 * picture if there is one, then the logo, the name and `HeaderSecond`. Whether that picture exists
 * also decides where the logo stands.
 */
import { StyleSheet, View } from 'react-native'
import { HeaderSecond } from '@/components/headers/HeaderSecond'
import { Text } from '@/components/Text'
import { Image } from '@/platform/image'
import { Colors, pSBC } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Space } from '@/shared/space'
import { useStore } from '@/store'
import { SchoolLogo } from '../SchoolLogo'

/** Greets whoever is about to sign in with the school's own picture, logo and name. */
export function SchoolFace() {
  const school = useStore(state => state.AppDataReducer.appData)
  // A missing or empty slider leaves `first` undefined: no picture is drawn, and the logo gets an
  // ordinary top margin instead of overlapping.
  const [first] = (school?.mobile_slider ?? []) as { image?: string }[]
  return (
    <View style={styles.band}>
      {first?.image && (
        <Image
          source={first.image}
          contentFit="cover"
          transition={200}
          style={[styles.picture, { backgroundColor: pSBC(0.5, Colors.themeColor) }]}
        />
      )}
      <SchoolLogo side={side} style={first?.image ? styles.onPicture : styles.logo} />
      <Text numberOfLines={2} kind="heading" align="center" style={styles.name}>
        {school?.app_name}
      </Text>
      <HeaderSecond />
    </View>
  )
}

/**
 * Half of this also pulls the logo up over the picture's lower edge, so size and overlap change
 * together.
 */
const side = h(10)
// The room that the fields leave, in the shape of a picture.
const picture = Math.min(w(60), Math.max(h(17), h(100) - 650))
/**
 * With `h(100)` at 850 the picture would be 200 high, unless `h(17)` is more or `w(60)` less.
 */
const styles = StyleSheet.create({
  band: {
    minHeight: h(20),
    alignItems: 'center',
    paddingBottom: Space.large,
    borderBottomLeftRadius: 50,
    borderBottomRightRadius: 50,
    backgroundColor: Colors.statusBarColor,
  },
  picture: { width: '100%', height: picture },
  onPicture: { marginTop: -side / 2 },
  logo: { marginTop: Space.medium },
  name: {
    marginTop: Space.small,
    marginBottom: Space.small,
    marginHorizontal: Space.huge,
  },
})
