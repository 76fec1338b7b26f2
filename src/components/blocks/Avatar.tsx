import { StyleSheet, View } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors, pSBC } from '@/shared/colors'
import { moderateScale } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius } from '@/shared/space'
import { isFilled } from './isFilled'

const sizes = {
  small: { side: moderateScale(38), kind: 'name' },
  usual: { side: moderateScale(50), kind: 'title' },
  large: { side: moderateScale(76), kind: 'figure' },
} as const

export interface AvatarProps {
  /** Its first letter stands in for a missing picture. */
  name: string | null | undefined
  /** The picture's address. */
  picture?: string | null
  /** "small" for dense lists such as a register, "large" for the head of a person's own page. */
  size?: keyof typeof sizes
}

/** A person's picture in a ring of the school's colour, or the initial. */
export function Avatar({ name, picture, size = 'usual' }: AvatarProps) {
  const { side, kind } = sizes[size]
  const box = [styles.box, { width: side, height: side }]
  const [initial] = isFilled(name) ? String(name).trim() : ''
  if (initial && !isFilled(picture))
    return (
      <View aria-hidden style={[box, { backgroundColor: pSBC(0.86, Colors.themeColor, undefined, true) }]}>
        <Text kind={kind} tone="school">
          {initial.toUpperCase()}
        </Text>
      </View>
    )
  return (
    <View style={[box, styles.ring, { borderColor: Colors.themeColor }]}>
      <AppImage
        url={isFilled(picture) ? picture : undefined}
        placeholderSource={MyImages.userImage}
        style={styles.picture}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: Radius.round },
  ring: { borderWidth: 2, padding: 0.5 },
  picture: { width: '100%', height: '100%', borderRadius: Radius.round },
})
