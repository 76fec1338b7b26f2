/*
 * Lets several entries be ticked in a pop-up menu that opens from its arrow or through the ref.
 * The ticks are held by the parent: each press reports a whole new list through `onChange`, and
 * the rows change once that list comes back as `chosen`. The menu stays open between presses,
 * since none of them hides it.
 */
import { type Ref, useImperativeHandle, useRef } from 'react'
import { FlatList } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import type { Option } from '@/components/base/options'
import { PopupMenu, type PopupMenuHandle } from '@/components/base/PopupMenu'
import { Press } from '@/components/base/Press'
import { alert } from '@/platform/dialogs'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { type Id, sameId } from '@/store/records'
import { AllRow } from './AllRow'
import { OptionRow } from './OptionRow'
import { onOffer, toggled } from './onOffer'

export interface MultiMenuHandle {
  showMenu(): void
  hideMenu(): void
}

interface Props {
  /** `null` means that there is nothing to choose from yet. */
  data?: Option[] | null
  /**
   * Replaced as a whole, never altered here. The parent must pass the reported list back, or the
   * ticks stay as they were.
   */
  chosen: Id[]
  onChange: (chosen: Id[]) => void
  /** Called after every close. */
  onHide?: () => void
  ref?: Ref<MultiMenuHandle>
}

/** A small arrow with a menu of which several entries are ticked, or all of them by its first row. */
export function MultiMenu({ data, chosen, onChange, onHide, ref }: Props) {
  const menu = useRef<PopupMenuHandle>(null)
  // Only `null` brings up the message; an empty or undefined list opens a menu without rows.
  const show = () => (data === null ? alert('Data not found') : menu.current?.show())
  useImperativeHandle(ref, () => ({ showMenu: show, hideMenu: () => menu.current?.hide() }))

  // The ticks and the next reported list both start from this result, not from `chosen` itself.
  const counted = onOffer(chosen, data)
  // The length test keeps an empty list from counting as fully ticked, since 0 equals 0. With 3
  // options and 3 counted, the first row reports []; with 2 counted, it reports the ids of all
  // options that have one.
  const hasAll = Boolean(data?.length) && counted.length === data?.length
  return (
    <PopupMenu
      ref={menu}
      width={w(65)}
      maxHeight={h(46)}
      radius={h(1)}
      reach={12}
      onHidden={() => onHide?.()}
      anchor={
        <Press name="Open menu" accessibilityRole="none" hitSlop={10} onPress={show}>
          <Glyph name="down" size={20} color={Colors.blackColor} />
        </Press>
      }
    >
      {data?.length ? (
        <AllRow
          hasAll={hasAll}
          onPress={() => onChange(hasAll ? [] : data.flatMap(option => option.id ?? []))}
        />
      ) : null}
      <FlatList
        data={data}
        extraData={chosen}
        keyExtractor={({ id, name }) => `${id} ${name}`}
        renderItem={({ item: { id, name } }) => (
          <OptionRow
            text={name}
            chosen={counted.some(each => sameId(each, id))}
            onPress={() => onChange(toggled(counted, id))}
          />
        )}
      />
    </PopupMenu>
  )
}
