import { useRef } from 'react'
import { FlatList, Pressable, StyleSheet } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { type Id, type Option, optionText, sameId } from '@/components/base/options'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH, w } from '@/shared/frame'

interface Props<Entry extends Option> {
  label?: string
  required?: boolean
  placeholder?: string
  options: Entry[]
  value?: Id
  onPick(entry: Entry): void
  /** Said when the field is pressed while there is nothing to choose from. */
  emptyText?: string
}

/** A field that chooses one entry. The text follows the value, so an emptied value shows the placeholder again. */
export function PickerField<Entry extends Option>({
  label,
  required,
  placeholder = label,
  options,
  value,
  onPick,
  emptyText = 'No data found',
}: Props<Entry>) {
  const menu = useRef<PopupMenuHandle>(null)
  const chosen = options.find(entry => sameId(entry.id, value))
  return (
    <PopupMenu
      ref={menu}
      width={w(65)}
      maxHeight={h(45)}
      anchor={
        <FieldRow
          head={label}
          required={required}
          text={chosen ? optionText(chosen) : placeholder}
          faded={!chosen}
          right={<Glyph name="down" size={20} color={Colors.blackColor} />}
          onPress={() => (options.length > 0 ? menu.current?.show() : alert(emptyText))}
        />
      }
    >
      <FlatList
        data={options}
        keyExtractor={(entry, position) => `${entry.id ?? position}`}
        renderItem={({ item }) => (
          <Pressable
            accessibilityRole="menuitem"
            accessibilityState={{ selected: item === chosen }}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => {
              menu.current?.hide()
              if (item !== chosen) onPick(item)
            }}
          >
            <Text numberOfLines={2} style={[styles.text, item === chosen && { color: inkOf() }]}>
              {optionText(item)}
            </Text>
          </Pressable>
        )}
      />
    </PopupMenu>
  )
}

const styles = StyleSheet.create({
  row: { minHeight: h(6), justifyContent: 'center', paddingHorizontal: h(2) },
  pressed: { backgroundColor: Colors.BackGroundColorFirst },
  text: { fontFamily: Fonts.Medium, fontSize: textH(1.9) },
})
