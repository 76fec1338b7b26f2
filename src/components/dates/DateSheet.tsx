/*
 * Frames a picker with "Close" and "Done". Both ways out only set `open` to false; the owner's
 * `onClose` waits until the panel reports that it has gone, so the owner should unmount the sheet
 * then and not earlier.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { SheetPanel } from '@/components/base/SheetPanel'
import { DialogButton } from '@/components/dialogs/DialogButton'
import type { SheetProps } from '@/platform/datePicker'
import { useEnter } from '@/platform/useEnter'
import { Space } from '@/shared/space'

/** The sheet that holds a date picker, with a way out and a way on. */
export function DateSheet({ onDone, onClose, children }: SheetProps) {
  const [open, setOpen] = useState(true)
  const close = () => setOpen(false)
  // A false answer from `onDone` keeps the sheet open. Once it is closing, a further call does
  // nothing.
  const finish = () => {
    if (open && onDone()) close()
  }
  useEnter(finish)
  return (
    <Layer onClose={close}>
      <SheetPanel open={open} onClose={close} onGone={onClose}>
        {children}
        <View style={styles.buttons}>
          <DialogButton text="Close" onPress={close} />
          <DialogButton text="Done" isMain onPress={finish} />
        </View>
      </SheetPanel>
    </Layer>
  )
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: Space.medium, paddingTop: Space.large },
})
