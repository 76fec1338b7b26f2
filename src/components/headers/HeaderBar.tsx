import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { useInsets } from '@/components/base/useInsets'
import { Text } from '@/components/Text'
import { frame, textH } from '@/shared/frame'
import { Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
import { HeaderStyle } from './HeaderStyle'

interface Props {
  title?: string
  isBack?: boolean
  onBack?: () => void
  backColor?: string
  /** Laid over the wrapper of the title. */
  titleStyle?: StyleProp<ViewStyle>
  /** Stands above the row of controls. */
  above?: ReactNode
  style?: StyleProp<ViewStyle>
  /** The controls at the right, in their order. */
  children?: ReactNode
}

/** More letters than one line holds at a title's size. */
const isLong = (title?: string) => (title?.length ?? 0) > frame.width / 16

/** What every bar at the top of a screen is: the way back with the title, then the screen's controls. */
export function HeaderBar(props: Props) {
  const { title, isBack, onBack, backColor, titleStyle, above, style, children } = props
  const insets = useInsets()
  return (
    <>
      <View style={{ height: insets.top }} />
      <View style={[HeaderStyle.headerView, styles.bar, style]}>
        <Press
          name={isBack ? `Back, ${title ?? ''}` : undefined}
          accessibilityRole={isBack ? 'button' : 'header'}
          fade={0.7}
          style={styles.left}
          onPress={onBack}
        >
          {isBack && (
            <View style={styles.back}>
              <Glyph name="back" size={textH(3)} color={backColor} />
            </View>
          )}
          <View style={[HeaderStyle.HeaderTextView, !isBack && styles.first, titleStyle]}>
            <Text numberOfLines={2} style={[HeaderStyle.headingText, isLong(title) && styles.long]}>
              {title}
            </Text>
          </View>
        </Press>
        <View style={styles.right}>
          {above}
          <View style={styles.controls}>{children}</View>
        </View>
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: Space.medium, gap: Space.small },
  // A thumb needs more height than the bar has between its edges.
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44, marginVertical: -2 },
  // Titles begin at the same place, however large the mark before them.
  back: { width: textH(3.2), alignItems: 'center' },
  long: { fontSize: TextKinds.heading.fontSize },
  first: { marginLeft: Space.tiny },
  right: { alignItems: 'flex-end', justifyContent: 'center' },
  // The last icon itself ends where the cards below it do.
  controls: { flexDirection: 'row', alignItems: 'center', marginRight: -6 },
})
