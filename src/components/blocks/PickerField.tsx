import { useRef } from 'react'
import { FlatList } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { type Id, type Option, optionText } from '@/components/base/options'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { pickMenu } from '@/components/menus/MenuStyles'
import { OptionRow } from '@/components/menus/OptionRow'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { sameId } from '@/store/records'
import type { Options } from './useOptions'

interface Props<Entry extends Option> {
  label?: string
  required?: boolean
  /** Shown while nothing is chosen; the label without it. */
  placeholder?: string
  /** From `useOptions`, or a plain list. Where they have not come, the field says why and asks again on a press. */
  options: Options<Entry>
  /** The `id` of the chosen entry, as a number or a text. */
  value?: Id
  /** Only for another entry than the chosen one. */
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
  const chosen = options.find(entry => entry.id != null && sameId(entry.id, value))
  const open = () => {
    if (options.failure) options.retry?.()
    else if (options.length === 0) alert(emptyText)
    else menu.current?.show()
  }
  return (
    <FieldRow
      head={label}
      required={required}
      text={chosen ? optionText(chosen) : placeholder}
      faded={!chosen}
      busy={options.loading}
      failure={options.failure}
      onPress={open}
      right={
        <PopupMenu
          ref={menu}
          {...pickMenu}
          anchor={<Glyph name="down" size={20} color={Colors.blackColor} />}
        >
          <FlatList
            data={options}
            keyExtractor={(entry, position) => `${entry.id ?? position}`}
            renderItem={({ item }) => (
              <OptionRow
                text={optionText(item)}
                height={h(7.02)}
                chosen={item === chosen}
                many={false}
                onPress={() => {
                  menu.current?.hide()
                  if (item !== chosen) onPick(item)
                }}
              />
            )}
          />
        </PopupMenu>
      }
    />
  )
}
