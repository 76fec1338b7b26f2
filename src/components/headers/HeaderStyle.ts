import { StyleSheet } from 'react-native'
import { shadow } from '@/components/base/shadow'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

const fixed = StyleSheet.create({
  headerView: { justifyContent: 'center', paddingHorizontal: h(2), paddingTop: 8, paddingBottom: 10 },
  HeaderTextView: { flexShrink: 1, justifyContent: 'center', marginLeft: 10 },
  backToachable: { alignItems: 'center', justifyContent: 'center' },
  menuView: { alignSelf: 'flex-end', borderRadius: 15, ...shadow },
  reportView: {
    minHeight: Math.max(h(5), 44),
    minWidth: h(20),
    justifyContent: 'center',
    backgroundColor: Colors.white,
    borderColor: '#DFDFDF',
  },
  reportText: {
    paddingHorizontal: h(2),
    paddingVertical: 8,
    fontFamily: Fonts.Medium,
    fontWeight: '500',
    fontSize: textH(1.8),
  },
})

/** The styles of the header bars and of the menus that open from them. */
export const HeaderStyle = {
  ...fixed,
  get headingText() {
    return { color: inkOf(), fontFamily: Fonts.Medium, fontSize: textH(2), letterSpacing: 0.7 }
  },
}
