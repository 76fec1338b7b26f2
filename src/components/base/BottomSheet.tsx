import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { h } from '@/shared/frame'
import { PeekPanel } from './PeekPanel'
import { SheetPanel } from './SheetPanel'
import { useBack } from './useBack'

export interface BottomSheetHandle {
  togglePanel(): void
}

/** Points, or a share of the screen's height. */
type Height = number | `${number}%`

interface BottomSheetProps {
  /** What still shows while the sheet is closed; above 0 the screen behind stays usable. */
  sliderMinHeight?: Height
  sliderMaxHeight?: Height
  sliderMaxWidth?: number | `${number}%`
  /** Whether it is open when first shown. */
  isOpen?: boolean
  onOpen?: () => void
  onClose?: () => void
  wrapperStyle?: ViewStyle
  children: ReactNode
  ref?: Ref<BottomSheetHandle>
}

const points = (height: Height) => (typeof height === 'number' ? height : h(Number.parseFloat(height)))

/** A sheet that belongs to its screen, as the last view in it: its content stays alive while it is closed. */
export function BottomSheet(props: BottomSheetProps) {
  const { sliderMinHeight = 0, sliderMaxHeight = '90%', sliderMaxWidth, wrapperStyle, children, ref } = props
  const [open, setOpen] = useState(props.isOpen ?? false)
  const [isMade, setMade] = useState(open)
  const [isGone, setGone] = useState(!open)
  const close = () => {
    setOpen(false)
    props.onClose?.()
  }
  const show = () => {
    setMade(true)
    setGone(false)
    setOpen(true)
  }
  useImperativeHandle(ref, () => ({ togglePanel: () => (open ? close() : show()) }))
  useBack(open, close)

  const peek = points(sliderMinHeight)
  const maxHeight = points(sliderMaxHeight)
  const style = { maxWidth: sliderMaxWidth, ...wrapperStyle }
  if (peek > 0)
    return (
      <PeekPanel
        open={open}
        peek={peek}
        height={maxHeight}
        onOpen={show}
        onClose={close}
        onOpened={props.onOpen}
        style={style}
      >
        {children}
      </PeekPanel>
    )
  if (!isMade) return null
  return (
    <View style={[styles.over, isGone && styles.gone]} pointerEvents={open ? 'auto' : 'none'}>
      <SheetPanel
        open={open}
        maxHeight={maxHeight}
        onClose={close}
        onOpened={props.onOpen}
        onGone={() => setGone(true)}
        style={style}
      >
        {children}
      </SheetPanel>
    </View>
  )
}

const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 20, overflow: 'hidden' },
  gone: { display: 'none' },
})
