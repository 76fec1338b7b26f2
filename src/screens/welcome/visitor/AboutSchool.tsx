/*
 * Shows a school's name, title, call button and description, and folds the description when it
 * doesn't fit. Two layout measurements decide that: the text's own height and the room that the
 * folded box got. Each of them sets state and so renders again, until the text is either shown
 * whole or folded with a button to open it. The folded box takes the height that is left over in
 * the panel, so the same text may fold on one phone and not on another.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { folding } from '@/components/base/folding'
import { Heading } from '@/components/base/Heading'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { CollapseIcon } from '@/components/buttons/CollapseIcon'
import { Text } from '@/components/Text'
import { LinearGradient } from '@/platform/gradient'
import { Colors, inkOn } from '@/shared/colors'
import { dial } from '@/shared/dial'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

/**
 * Whatever is missing is left out: without a phone there is no call button, and without a title no
 * line for it. `about` may also be null, which counts as a length of 0.
 */
interface Props {
  name?: string
  title?: string
  phone?: string
  about?: string | null
}

/** Who the school is: its name, its phone, and what it says about itself. */
export function AboutSchool({ name, title, phone, about }: Props) {
  const [expanded, setExpanded] = useState(false)
  // Stays 0 until the text has been laid out. Until then `isWhole` is false, so the first render
  // is a folded one.
  const [height, setHeight] = useState(0)
  // Written only while folded. If the height of the opened box were stored here, the text would
  // seem to fit, `isWhole` would turn true and the button to close it again would vanish.
  const [room, setRoom] = useState(0)
  // A tall phone has room for more of the text, and may show all of it: then the button's place is free too.
  const isWhole = height > 0 && height <= room + side + h(2)
  // `side + h(2)` is what `withButton` spends on margin and padding for the button. With a room of
  // 120, a side of 50 and `h(2)` at 16, a text 180 high fits within 186 and is shown whole, while
  // one of 190 is folded.
  const isFolded = !expanded && !isWhole
  // A text of 50 characters or fewer gets no button, whatever its height.
  const canExpand = (about?.length ?? 0) > 50 && !isWhole
  return (
    <View style={[styles.panel, canExpand && styles.withButton]}>
      <View style={styles.head}>
        <View style={styles.names}>
          <Text accessibilityRole="header" kind="figure">
            {name}
          </Text>
          {!!title && (
            <Text kind="label" tone="school">
              {title}
            </Text>
          )}
        </View>
        {!!phone && (
          <Press
            name={`Call ${name ?? ''}`}
            style={[styles.call, { backgroundColor: Colors.themeColor }]}
            onPress={() => dial(phone)}
          >
            <AppSvgIcon name="Contact" fill={inkOn(Colors.themeColor)} />
          </Press>
        )}
      </View>
      <Heading text="About Us" />
      <View
        style={isFolded && styles.folded}
        onLayout={event => isFolded && setRoom(event.nativeEvent.layout.height)}
      >
        <Text kind="body" tone="quiet" onLayout={event => setHeight(event.nativeEvent.layout.height)}>
          {about?.trim()}
        </Text>
        {isFolded && (
          <LinearGradient
            pointerEvents="none"
            colors={['rgba(255,255,255,0)', 'rgba(255,255,255,1)']}
            style={styles.fade}
          />
        )}
      </View>
      {canExpand && (
        <View style={styles.button}>
          <CollapseIcon isExpanded={expanded} onPress={() => setExpanded(!expanded)} />
        </View>
      )}
    </View>
  )
}

/**
 * The call button, the fold button and the sum in `isWhole` share this size. The fold button hangs
 * half of it below the panel, and `withButton` keeps that half free.
 */
const side = textH(6.5)
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    marginBottom: Space.medium,
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
    backgroundColor: Colors.white,
    borderBottomLeftRadius: Radius.card,
    borderBottomRightRadius: Radius.card,
    ...shadow,
    // The pictures above belong to the same sheet.
    shadowOffset: { width: 0, height: 6 },
  },
  withButton: { marginBottom: side / 2 + h(1), paddingBottom: side / 2 + h(1) },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  names: { flex: 1, gap: Space.tiny },
  call: { width: side, height: side, borderRadius: side / 2, alignItems: 'center', justifyContent: 'center' },
  folded: { flexGrow: 1, flexBasis: h(10), height: h(10), ...folding },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: textH(3.5) },
  button: { position: 'absolute', bottom: -side / 2, alignSelf: 'center', width: side, height: side },
})
