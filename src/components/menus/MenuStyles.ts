import { StyleSheet } from 'react-native'
import { shadow } from '@/components/base/shadow'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'

/** What the pop-up menus share. */
export const MenuStyles = StyleSheet.create({
  menuText: { fontFamily: Fonts.Medium, fontSize: textH(2) },
  menuView: { width: w(65), borderRadius: h(1), ...shadow },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: '5%',
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: '#DFDFDF',
  },
})
