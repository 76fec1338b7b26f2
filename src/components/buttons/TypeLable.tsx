import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

interface Props {
  /** A tag of the screen's own wording and colour. */
  ctom?: boolean
  text?: string
  color?: string
  borderWidth?: number | string
  width?: number
  /** Whom it is for: "0" both, "1" the school, "44" as `text` says, else the daycare. */
  lable?: string | number
  horizontal?: boolean
  mtop?: number
}

/** A small coloured tag: whom a record is for, or the state that it is in. */
export function TypeLable(props: Props) {
  const { ctom, text, color = Colors.themeColor, borderWidth, width, horizontal, mtop } = props
  const lable = String(props.lable)
  if (ctom)
    return (
      <Tag
        text={text}
        color={color}
        marginTop={mtop}
        width={width}
        borderWidth={Number(borderWidth ?? 1) === 0 ? 0 : 1}
      />
    )
  const texts =
    lable === '0' ? ['Daycare', 'School'] : [lable === '44' ? text : lable === '1' ? 'School' : 'Daycare']
  return (
    <View style={[styles.tags, horizontal && styles.row]}>
      {texts.map(entry => (
        <Tag key={entry} text={entry} color={Colors.themeColor} marginTop={mtop} />
      ))}
    </View>
  )
}

interface TagProps {
  text?: string
  color: string
  marginTop?: number
  width?: number
  borderWidth?: number
}

const Tag = ({ text, color, ...place }: TagProps) => (
  <View style={[styles.tag, { borderColor: color }, place]}>
    <View style={[styles.ground, { backgroundColor: color }]} />
    <Text numberOfLines={1} kind="caption" align="center" style={[styles.text, { color: inkOf(color) }]}>
      {text}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  tags: { alignItems: 'flex-start', gap: Space.tiny },
  row: { flexDirection: 'row' },
  tag: {
    alignSelf: 'flex-start',
    maxWidth: w(60),
    paddingHorizontal: Space.medium,
    paddingVertical: Space.tiny,
    borderRadius: Radius.round,
  },
  // Lets a tinted row through, which would swallow a tint of its own.
  ground: { ...StyleSheet.absoluteFill, borderRadius: Radius.round, opacity: 0.2 },
  text: { fontFamily: Fonts.Medium },
})
