import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { useLatest } from '@/platform/useLatest'
import { h, textH } from '@/shared/frame'
import { HeaderStyle } from './HeaderStyle'
import { IconPress } from './IconPress'

export interface MenuItem {
  name: string
  [field: string]: unknown
}

interface Props<Item extends MenuItem> {
  rows?: Item[]
  onPick?: (row: Item) => void
}

/** The three dots of a header bar and the menu behind them. */
export function OverflowMenu<Item extends MenuItem>({ rows = [], onPick }: Props<Item>) {
  const menu = useRef<PopupMenuHandle>(null)
  const latest = useLatest(onPick)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  const pick = (row: Item) => {
    menu.current?.hide()
    // The fading menu still takes a second tap.
    clearTimeout(waiting.current)
    // The menu is gone before a choice opens a dialog or another screen.
    waiting.current = setTimeout(() => latest.current?.(row), 400)
  }
  return (
    <PopupMenu
      ref={menu}
      width={Math.max(h(20), 180)}
      anchor={
        <IconPress name="More options" onPress={() => menu.current?.show()}>
          <Glyph name="more" size={textH(2.8)} />
        </IconPress>
      }
    >
      <ScrollView bounces={false}>
        {rows.map((row, position) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: two entries may share a name
            key={position}
            accessibilityRole="menuitem"
            style={[HeaderStyle.reportView, position < rows.length - 1 && styles.divided]}
            onPress={() => pick(row)}
          >
            <Text style={HeaderStyle.reportText}>{row.name}</Text>
          </Press>
        ))}
      </ScrollView>
    </PopupMenu>
  )
}

const styles = StyleSheet.create({ divided: { borderBottomWidth: StyleSheet.hairlineWidth } })
