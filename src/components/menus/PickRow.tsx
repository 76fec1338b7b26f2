import { type ReactNode, useRef } from 'react'
import { FieldRow } from '@/components/base/FieldRow'
import type { Option } from '@/components/base/options'
import { Colors } from '@/shared/colors'
import { DropDown, type DropDownHandle, type Picked } from './DropDown'

interface Props<Entry extends Option> {
  head?: ReactNode
  text?: string
  faded?: boolean
  height?: number
  busy?: boolean
  /** Why there is nothing to pick from. */
  failure?: string
  data?: Entry[] | null
  onPick: (picked: Picked<Entry>) => void
  /** Shows its text and opens nothing. */
  locked?: boolean
  /** Answers a press on the row in place of opening the menu. */
  onPress?: () => void
}

/** A field row whose menu picks one entry. */
export function PickRow<Entry extends Option>({ data, onPick, locked, onPress, ...row }: Props<Entry>) {
  const menu = useRef<DropDownHandle>(null)
  return (
    <FieldRow
      {...row}
      onPress={locked ? undefined : (onPress ?? (() => menu.current?.showMenu()))}
      right={
        <DropDown
          ref={menu}
          data={locked ? [] : data}
          color={locked ? Colors.BorderColorFirst : undefined}
          _onItemPress={onPick}
        />
      }
    />
  )
}
