import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import { Corner, RoundButton } from '@/components/base/RoundButton'
import { Couter } from '@/components/headers/Couter'
import { HeaderStyle } from '@/components/headers/HeaderStyle'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { h, textH, w } from '@/shared/frame'

export interface MenuEntry {
  name: string
  /** The route that the entry opens. */
  navigation: string
  /** Handed to the route as its parameter `name`. */
  from?: string
  /** A count beside the entry. */
  cts?: number
}

interface Props {
  menu: MenuEntry[]
  // biome-ignore lint/suspicious/noExplicitAny: every screen's navigator has its own routes
  navigation: { navigate(...to: any[]): void }
  callback?: (route: string) => void
  counters?: number
}

/** The floating "+" of a list to which more than one thing can be added. */
export function CommonPlusWithMenu({ menu, navigation, callback, counters }: Props) {
  const popup = useRef<PopupMenuHandle>(null)
  const choose = ({ navigation: route, from }: MenuEntry) => {
    popup.current?.hide()
    setTimeout(() => {
      callback?.(route)
      navigation.navigate(route, { name: from, addstaff: true })
    }, 1000)
  }
  return (
    <Corner>
      <PopupMenu
        ref={popup}
        width={w(60)}
        anchor={
          <RoundButton name="Add" onPress={() => popup.current?.show()}>
            <Glyph name="plus" size={textH(4)} color={inkOn(Colors.themeColor)} />
            {counters ? <Couter cnt={counters} top={0} left={textH(5)} /> : null}
          </RoundButton>
        }
      >
        <ScrollView bounces={false}>
          {menu.map((entry, position) => (
            <Press
              key={entry.name}
              accessibilityRole="menuitem"
              style={[HeaderStyle.reportView, styles.row, position < menu.length - 1 && styles.divided]}
              onPress={() => choose(entry)}
            >
              <Text style={[HeaderStyle.reportText, styles.name]}>{entry.name}</Text>
              {entry.cts ? <Couter cnt={entry.cts} position="relative" top={0} left={0} /> : null}
            </Press>
          ))}
        </ScrollView>
      </PopupMenu>
    </Corner>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-start', paddingRight: h(2) },
  name: { flex: 1 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
})
