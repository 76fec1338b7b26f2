/*
 * Holds the styles shared by the title bar and the overflow menu's rows. Nearly all are fixed when
 * the module loads; the title's style is worked out on each read because its colour comes from a
 * function call.
 */
import { StyleSheet } from 'react-native'
import { shadow } from '@/components/base/shadow'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

/**
 * The menu rows here are at least 44 high even where h(5) is smaller, so they stay easy to press.
 */
const fixed = StyleSheet.create({
  headerView: {
    justifyContent: 'center',
    paddingHorizontal: Space.large,
    paddingTop: Space.small,
    paddingBottom: Space.small,
  },
  HeaderTextView: { flexShrink: 1, justifyContent: 'center', marginLeft: Space.medium },
  backToachable: { alignItems: 'center', justifyContent: 'center' },
  menuView: { alignSelf: 'flex-end', borderRadius: Radius.card, ...shadow },
  reportView: {
    minHeight: Math.max(h(5), 44),
    minWidth: h(20),
    justifyContent: 'center',
    backgroundColor: Colors.white,
    borderColor: Colors.borderLineColor,
  },
  reportText: { ...TextKinds.label, paddingHorizontal: Space.large, paddingVertical: Space.small },
})

/** The styles of the header bars and of the menus that open from them. */
export const HeaderStyle = {
  ...fixed,
  // A getter, so inkOf() runs at each read. Spreading HeaderStyle into another object would call
  // it once and freeze that colour.
  get headingText() {
    return { ...TextKinds.title, color: inkOf(), fontFamily: Fonts.Medium }
  },
}
