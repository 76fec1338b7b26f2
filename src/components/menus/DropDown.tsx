import { type Ref, useImperativeHandle, useRef } from 'react'
import { FlatList } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { type Option, optionText } from '@/components/base/options'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import type { Options } from '@/components/blocks/useOptions'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'
import { useLatest } from '@/platform/useLatest'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { pickMenu } from './MenuStyles'
import { OptionRow } from './OptionRow'

/** The picked entry, with the text by which the menu showed it. */
export type Picked<Entry = Option> = Entry & { extraFeild: string }

export interface DropDownHandle {
  showMenu(): void
  show(): void
  hideMenu(): void
  hide(): void
}

interface Props<Entry extends Option> {
  data?: Options<Entry> | null
  _onItemPress?: (picked: Picked<Entry>) => void
  /** The label of the value in force: picking it again only closes the menu. */
  year?: string
  /** Asks before every change. */
  showAlert?: boolean
  /** The arrow's colour. */
  color?: string
  ref?: Ref<DropDownHandle>
}

/** A double tap must not open a menu twice, nor open it again while it closes. */
const pause = 500

/**
 * A small arrow with a menu of which one entry is picked. The pick is handed over once, 200 ms after the press:
 * by then the menu has begun to close, whatever the screen does next.
 */
export function DropDown<Entry extends Option>(props: Props<Entry>) {
  const { data, _onItemPress, year, showAlert, color = Colors.blackColor, ref } = props
  const menu = useRef<PopupMenuHandle>(null)
  const guards = useRef({ isOpen: false, isPicking: false, askedAt: 0, closedAt: 0 }).current
  const deliver = useLatest(_onItemPress)
  const whileShown = useWhileShown()

  const open = () => {
    const now = Date.now()
    const isTooSoon = now - guards.askedAt < pause
    if (isTooSoon) return
    guards.askedAt = now
    if (guards.isPicking || guards.isOpen || now - guards.closedAt < pause) return
    if (data?.loading) return
    if (data?.failure) {
      alert(data.failure)
      return data.retry?.()
    }
    if (!data?.length) return alert('No data found')
    guards.isOpen = true
    menu.current?.show()
  }
  const close = () => {
    if (!guards.isOpen) return
    guards.closedAt = Date.now()
    menu.current?.hide()
  }
  const change = (entry: Entry) => {
    close()
    const picked = { ...entry, extraFeild: optionText(entry) }
    setTimeout(
      whileShown(() => deliver.current?.(picked)),
      200,
    )
  }
  const pick = (entry: Entry) => {
    if (guards.isPicking) return
    guards.isPicking = true
    if (entry.label && entry.label === year) return close()
    if (!showAlert) return change(entry)
    alert('Update', 'Are you sure you want to update?', [
      { text: 'Yes', onPress: () => change(entry) },
      { text: 'No', onPress: close },
    ])
  }

  useImperativeHandle(ref, () => ({ showMenu: open, show: open, hideMenu: close, hide: close }))
  return (
    <PopupMenu
      ref={menu}
      {...pickMenu}
      onHidden={() => {
        guards.isOpen = false
        guards.isPicking = false
      }}
      anchor={
        <Press
          name="Open menu"
          accessibilityRole="none"
          hitSlop={14}
          onPress={() => (guards.isOpen ? close() : open())}
        >
          <Glyph name="down" size={20} color={color} />
        </Press>
      }
    >
      <FlatList
        data={data}
        keyExtractor={entry => `${entry.id} ${optionText(entry)}`}
        renderItem={({ item }) => (
          <OptionRow
            text={optionText(item)}
            height={h(7.02)}
            chosen={year === undefined ? undefined : optionText(item) === year}
            many={false}
            onPress={() => pick(item)}
          />
        )}
      />
    </PopupMenu>
  )
}
