import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { AppText } from '@/components/html/AppText'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { w } from '@/shared/frame'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'
import { inkFor, TextKinds } from '@/shared/textKinds'

/** The corners and colours of a bubble or a file: filled on the user's own side, outlined on the other. */
export const lookOf = (isOwn: boolean) => [
  styles.shape,
  isOwn ? styles.own : styles.other,
  { borderColor: Colors.themeColor, backgroundColor: isOwn ? Colors.themeColor : Colors.white },
]

interface SideProps {
  isOwn: boolean
  /** The sender's picture; without this no room is kept for one. */
  face?: { picture?: string | null }
  children: ReactNode
}

/** Puts a bubble and its files on their sender's side. */
export const Said = ({ isOwn, face, children }: SideProps) => (
  <View style={[styles.line, isOwn && styles.fromRight]}>
    {face && (
      <AppImage
        url={isFilled(face.picture) ? face.picture : undefined}
        placeholderSource={MyImages.userImage}
        style={styles.face}
      />
    )}
    <View style={[styles.column, { alignItems: isOwn ? 'flex-end' : 'flex-start' }]}>{children}</View>
  </View>
)

interface Props {
  isOwn: boolean
  name?: string | null
  text?: string | null
  time: string
  /** Stands behind the time. */
  mark?: ReactNode
}

export function Bubble({ isOwn, name, text, time, mark }: Props) {
  // One style, not a list of them: only then do the links take its ink.
  const words = { ...styles.words, color: inkFor(isOwn ? 'onSchool' : 'plain') }
  return (
    <View style={[lookOf(isOwn), styles.bubble]}>
      {isFilled(name) && (
        <Text kind="caption" tone="school">
          {name}
        </Text>
      )}
      <AppText style={words}>{text}</AppText>
      <View style={styles.foot}>
        <Text kind="caption" tone={isOwn ? 'onSchool' : 'quiet'}>
          {time}
        </Text>
        {mark}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Space.small,
    paddingHorizontal: Space.medium,
    paddingVertical: Space.tiny,
  },
  fromRight: { flexDirection: 'row-reverse' },
  face: { width: 28, height: 28, borderRadius: Radius.round },
  column: { flex: 1, gap: Space.tiny },
  shape: { maxWidth: w(75), overflow: 'hidden', borderWidth: 1, borderRadius: Radius.medium },
  own: { borderBottomRightRadius: 0 },
  other: { borderBottomLeftRadius: 0 },
  bubble: { gap: 2, paddingHorizontal: Space.medium, paddingVertical: Space.small },
  words: { ...TextKinds.body, width: 'auto' },
  foot: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: Space.tiny },
})
