/*
 * Shows a school's name, its title, a button that dials its phone, and a text about it that is
 * folded when it doesn't fit. Two layout callbacks measure the text and the box around it, and
 * each render works out from these heights whether the text is folded and whether it needs a
 * button. The first render has no measurements yet, so it starts folded and settles once they
 * arrive.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Heading } from '@/components/base/Heading'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { CollapseIcon } from '@/components/buttons/CollapseIcon'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { dial } from '@/shared/dial'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

interface Props {
  name?: string
  title?: string
  /**
   * Without a phone the call button isn't drawn.
   */
  phone?: string
  /**
   * Null and missing both count as a text of length 0, which never gets a button.
   */
  about?: string | null
}

/** Who the school is: its name, its phone, and what it says about itself. */
export function AboutSchool({ name, title, phone, about }: Props) {
  const [expanded, setExpanded] = useState(false)
  const [height, setHeight] = useState(0)
  // Height of the box while it is folded, the only time it is measured. Unfolded, the box takes
  // its height from the text, and storing that would make any text seem to fit. The last folded
  // value therefore stays in use.
  const [room, setRoom] = useState(0)
  // A tall phone has room for more of the text, and may show all of it: then the button's place is free too.
  const isWhole = height > 0 && height <= room + side + h(2)
  // Before the first layout `height` is 0, which doesn't count as whole, so the text begins
  // folded. With a room of 120, a `side` of 50 and 16 for `h(2)`, a text up to 186 high is shown
  // whole and one of 187 is folded.
  const isFolded = !expanded && !isWhole
  // A text of 50 characters gets no button however little room there is; one of 51 gets it unless
  // it is whole.
  const canExpand = (about?.length ?? 0) > 50 && !isWhole
  return (
    <View style={[styles.panel, canExpand && styles.withButton]}>
      <View style={styles.head}>
        <View style={styles.names}>
          <Text accessibilityRole="header" style={styles.name}>
            {name}
          </Text>
          {!!title && <Text style={[styles.title, { color: inkOf() }]}>{title}</Text>}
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
        <Text style={styles.about} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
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
 * Size of the call button and of the place for the unfolding one. The latter hangs half below the
 * panel, so `withButton` adds half of `side` inside the panel and half beneath it.
 */
const side = textH(6.5)
/**
 * Order matters twice: `shadowOffset` follows the spread `shadow` in order to win over it, and
 * `withButton` is applied after `panel` to replace its bottom margin and padding. `folded` starts
 * from `h(10)` and grows into whatever the panel has left.
 */
const styles = StyleSheet.create({
  panel: {
    flexGrow: 1,
    marginBottom: h(1.5),
    paddingHorizontal: h(2.5),
    paddingVertical: h(2),
    backgroundColor: Colors.white,
    borderBottomLeftRadius: 30,
    borderBottomRightRadius: 30,
    ...shadow,
    // The pictures above belong to the same sheet.
    shadowOffset: { width: 0, height: 6 },
  },
  withButton: { marginBottom: side / 2 + h(1), paddingBottom: side / 2 + h(1) },
  head: { flexDirection: 'row', alignItems: 'center', gap: h(2) },
  names: { flex: 1, gap: 4 },
  name: { fontFamily: Fonts.Bold, fontSize: textH(3) },
  title: { fontFamily: Fonts.Medium, fontSize: textH(1.9) },
  call: { width: side, height: side, borderRadius: side / 2, alignItems: 'center', justifyContent: 'center' },
  folded: { flexGrow: 1, flexBasis: h(10), height: h(10), overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: textH(3.5) },
  about: { color: Colors.TextColorFirst, fontSize: textH(1.95), lineHeight: textH(2.9) },
  button: { position: 'absolute', bottom: -side / 2, alignSelf: 'center', width: side, height: side },
})
