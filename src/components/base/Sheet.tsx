import { useState } from 'react'
import { Layer } from './Layer'
import { SheetPanel, type SheetPanelProps } from './SheetPanel'

/**
 * A sheet over the whole app, for one choice or a few fields. Its content is made anew at each opening;
 * `BottomSheet` keeps its own.
 */
export function Sheet(props: SheetPanelProps) {
  const [mounted, setMounted] = useState(props.open)
  if (props.open && !mounted) setMounted(true)
  if (!mounted) return null
  return (
    <Layer onClose={props.onClose}>
      <SheetPanel {...props} onGone={() => setMounted(false)} />
    </Layer>
  )
}
