import { StyleSheet } from 'react-native'
import { shadow } from '@/components/base/shadow'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

/** The box of a menu that picks one entry, under the arrow at the end of its field. */
export const pickMenu = { width: w(60), maxHeight: h(50), radius: h(1), reach: 12 }

/** What the pop-up menus share. */
export const MenuStyles = StyleSheet.create({
  menuText: TextKinds.name,
  menuView: { width: w(65), borderRadius: Radius.small, ...shadow },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingHorizontal: '5%',
    paddingVertical: Space.small,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderLineColor,
  },
})
