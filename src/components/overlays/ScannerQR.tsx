import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Layer } from '@/components/base/Layer'
import { Press } from '@/components/base/Press'
import { useWindowInsets } from '@/components/base/useInsets'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { openSettings } from '@/platform/app'
import { Scanner } from '@/platform/camera'
import { alert } from '@/platform/dialogs'
import { request } from '@/platform/permissions'
import { Colors } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { Radius } from '@/shared/space'
import { TypedCode } from './TypedCode'

interface Props {
  visible?: boolean
  /** Receives the text of the first QR code; a second scan needs a new scanner. */
  ScanSuccess: (text: string) => void
  onclose: () => void
}

/** Reads one QR code with the back camera, over everything else. */
export function ScannerQR({ visible, ScanSuccess, onclose }: Props) {
  const windowInsets = useWindowInsets()
  const [isAllowed, setAllowed] = useState(false)
  const whileShown = useWhileShown()
  useEffect(() => {
    const answer = whileShown((isGranted: boolean) => {
      if (isGranted) setAllowed(true)
      else
        alert('Please allow camera permission to scan QR code', undefined, [
          { text: 'OK', onPress: openSettings },
        ])
    })
    request('camera').then(
      status => answer(status === 'granted'),
      () => answer(false),
    )
  }, [whileShown])

  const fail = () =>
    alert('The camera can’t be started', 'Close other apps that may use it, and try again.', [
      { text: 'OK', onPress: onclose },
    ])

  if (!visible) return null
  return (
    <Layer onClose={onclose}>
      <View style={[styles.layer, { paddingTop: windowInsets.top, paddingBottom: windowInsets.bottom }]}>
        <Press name="Close" style={styles.close} onPress={() => onclose()}>
          <Glyph name="close" size={textH(3)} color={Colors.white} />
        </Press>
        <View style={styles.view}>
          {isAllowed && <Scanner onCode={ScanSuccess} onFailure={fail} Typing={TypedCode} />}
          <View style={styles.aim} pointerEvents="none" />
        </View>
      </View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  layer: { flex: 1, backgroundColor: Colors.borderColorEight },
  close: { alignSelf: 'flex-end', width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  view: { flex: 1 },
  aim: {
    alignSelf: 'center',
    width: '80%',
    height: '40%',
    marginTop: '20%',
    borderWidth: 3,
    borderColor: Colors.white,
    borderRadius: Radius.small,
  },
})
