/*
 * Shows the picture of the person's own code in a dialog, at the address kept in the store; the
 * caller decides whether it is open and closes it through closeModal.
 */
import { StyleSheet } from 'react-native'
import { Dialog } from '@/components/base/Dialog'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { AppImage } from '@/components/lists/AppImage'
import { Colors } from '@/shared/colors'
import { w } from '@/shared/frame'
import { useStore } from '@/store'

/** The code by which others mark the person who holds this phone. */
export function QrcodePopop({ closeModal }: { closeModal(): void }) {
  const qrcode = useStore(state => state.UserReducer.userData.qrcode)
  return (
    <Dialog>
      <Press name="Close" hitSlop={10} style={styles.close} onPress={closeModal}>
        <Glyph name="close" />
      </Press>
      <AppImage url={`${qrcode ?? ''}`} style={styles.code} />
    </Dialog>
  )
}

/**
 * The code is a square of at most 300, or w(78) where that is less. It is worked out once, when
 * the module loads.
 */
const side = Math.min(300, w(78))
const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end' },
  code: { alignSelf: 'center', width: side, height: side, backgroundColor: Colors.lightBlue },
})
