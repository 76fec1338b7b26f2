import { useEffect, useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import { Corner, RoundButton } from '@/components/base/RoundButton'
import { Couter } from '@/components/headers/Couter'
import { HeaderStyle } from '@/components/headers/HeaderStyle'
import { Text } from '@/components/Text'
import { textH, w } from '@/shared/frame'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

interface PlusEntry {
  name: string
  run(): void
  /** A red count beside the entry; 0 shows none. */
  count?: number
}

interface Props {
  /** A `condition && {…}` that fails is left out. Without any entry there is no button. */
  entries: readonly (PlusEntry | false | null | undefined)[]
  /** A red count on the button itself; 0 shows none. */
  count?: number
  /** Milliseconds from the choice to its action. The menu must be gone before a dialog or a picker can open. */
  delay?: number
}

/** The floating "+" whose entries each run an action. */
export function PlusMenu({ entries, count, delay = 400 }: Props) {
  const popup = useRef<PopupMenuHandle>(null)
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(waiting.current), [])
  const choose = (entry: PlusEntry) => {
    popup.current?.hide()
    // The fading menu still takes a second tap.
    clearTimeout(waiting.current)
    waiting.current = setTimeout(() => entry.run(), delay)
  }

  const offered = entries.filter(entry => !!entry)
  if (offered.length === 0) return null
  return (
    <Corner>
      <PopupMenu
        ref={popup}
        width={w(60)}
        anchor={
          <RoundButton name="Add" onPress={() => popup.current?.show()}>
            <Glyph name="plus" size={textH(4)} color={inkFor('onSchool')} />
            {Number(count) > 0 && <Couter cnt={count} top={0} left={textH(5)} />}
          </RoundButton>
        }
      >
        <ScrollView bounces={false}>
          {offered.map((entry, position) => (
            <Press
              key={entry.name}
              accessibilityRole="menuitem"
              style={[HeaderStyle.reportView, styles.row, position < offered.length - 1 && styles.divided]}
              onPress={() => choose(entry)}
            >
              <Text style={[HeaderStyle.reportText, styles.name]}>{entry.name}</Text>
              {Number(entry.count) > 0 && <Couter cnt={entry.count} position="relative" top={0} left={0} />}
            </Press>
          ))}
        </ScrollView>
      </PopupMenu>
    </Corner>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    paddingRight: Space.large,
  },
  name: { flex: 1 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth },
})
