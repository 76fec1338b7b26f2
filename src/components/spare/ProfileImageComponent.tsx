import { StyleSheet, View } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Colors } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { MyImages } from '@/shared/images'

/** A person's picture in a ring of the school's colour. */
export const ProfileImageComponent = ({ Url }: { Url?: string | null }) => (
  <View style={[styles.ring, { borderColor: Colors.themeColor }]}>
    <AppImage url={Url} placeholderSource={MyImages.userImage} style={styles.picture} />
  </View>
)

const ring = moderateScale(50)
const picture = moderateScale(45)
const styles = StyleSheet.create({
  ring: {
    width: ring,
    height: ring,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderRadius: ring / 2,
  },
  picture: { width: picture, height: picture, borderRadius: picture / 2 },
})
