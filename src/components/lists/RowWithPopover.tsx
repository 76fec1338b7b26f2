/*
 * Wraps a row's content in a press that opens a small menu, whose options copy the row's value or
 * dial it. The menu is opened and closed through a ref, and a copy ends with a notice sent to the
 * store. Where no menu is wanted, the content is returned bare.
 */
import { type ReactNode, useRef } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { copy } from '@/platform/clipboard'
import { Colors } from '@/shared/colors'
import { dial } from '@/shared/dial'
import { Space } from '@/shared/space'
import { send } from '@/store'

interface Props {
  fromContent: ReactNode
  /**
   * Each text is label, key and command in one, so they must differ from each other. 'Call' and
   * 'Copy' are matched to the letter; another word would just close the menu.
   */
  options: string[]
  shouldShowPopover?: boolean
  /** The value that the actions use. */
  textToUse?: string | number | null
  style?: StyleProp<ViewStyle>
}

/** A row of a details page whose telephone number or address can be copied or called. */
export function RowWithPopover({ fromContent, options, shouldShowPopover, textToUse, style }: Props) {
  const menu = useRef<PopupMenuHandle>(null)
  // Stands after useRef, so the hook runs on every render even if the flag changes.
  if (!shouldShowPopover) return fromContent
  // Null or undefined becomes an empty string, not the word "null"; a number becomes its digits.
  const text = String(textToUse ?? '')

  async function act(option: string) {
    menu.current?.hide()
    if (option === 'Call') dial(text)
    if (option !== 'Copy') return
    // Awaited, so that the notice comes only after the copy has gone through; if it fails, none is
    // sent.
    await copy(text)
    // Only telephone numbers can be called too, so their rows offer two actions.
    const message = options.length === 2 ? 'Phone number copied to clipboard' : 'Email copied to clipboard'
    // The notice goes out as SHOWERROR although it is good news; the type inside says 'success'.
    send({ type: 'SHOWERROR', isAlert: true, responseObject: { type: 'success', message } })
  }

  return (
    <PopupMenu
      ref={menu}
      width={160}
      anchor={<Press onPress={() => menu.current?.show()}>{fromContent}</Press>}
    >
      <View style={[styles.box, style]}>
        {options.map((option, position) => (
          <Press
            key={option}
            accessibilityRole="menuitem"
            style={[styles.option, position > 0 && styles.divided]}
            onPress={() => act(option)}
          >
            <Glyph name={option === 'Call' ? 'phone' : 'copy'} size={18} />
            <Text kind="label">{option}</Text>
          </Press>
        ))}
      </View>
    </PopupMenu>
  )
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Space.medium },
  option: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, minHeight: 44 },
  divided: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
})
