import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import type { Option } from '@/components/base/options'
import { MultiMenu, type MultiMenuHandle } from '@/components/menus/MultiMenu'
import type { Id } from '@/store/records'

export interface PresetMenuHandle extends MultiMenuHandle {
  setSelection(ids: Id[]): void
}

export interface PresetMenuProps {
  data?: Option[] | null
  /** Receives the chosen ids as JSON text after every change by the user. */
  _onItemPress?: (ids: string) => void
  onHide?: () => void
  ref?: Ref<PresetMenuHandle>
}

/** A menu that keeps its own choice. What presets it from outside finds it in `shown`; presets aren't reported. */
export function PresetMenu({
  shown,
  data,
  _onItemPress,
  onHide,
  ref,
}: PresetMenuProps & { shown: PresetMenuHandle[] }) {
  const menu = useRef<MultiMenuHandle>(null)
  const [chosen, setChosen] = useState<Id[]>([])
  const [handle] = useState<PresetMenuHandle>(() => ({
    showMenu: () => menu.current?.showMenu(),
    hideMenu: () => menu.current?.hideMenu(),
    setSelection: setChosen,
  }))
  useImperativeHandle(ref, () => handle)
  useEffect(() => {
    shown.push(handle)
    return () => void shown.splice(shown.indexOf(handle), 1)
  }, [shown, handle])
  return (
    <MultiMenu
      ref={menu}
      data={data}
      chosen={chosen}
      onHide={onHide}
      onChange={ids => {
        setChosen(ids)
        _onItemPress?.(JSON.stringify(ids))
      }}
    />
  )
}
