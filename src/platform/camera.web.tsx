import { lazy, Suspense, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text, TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import type { ScannerProps } from './camera'
import { DialogButton } from './DialogButton'
import { useOnce } from './useOnce'

export type { ScannerProps }

const CameraView = lazy(async () => ({ default: (await import('expo-camera')).CameraView }))

/** The camera, where the browser has one, and a field for a code that is typed. */
export function Scanner({ onCode }: ScannerProps) {
  const report = useOnce(onCode)
  const [state, setState] = useState<'starting' | 'running' | 'without'>('starting')
  const [typed, setTyped] = useState('')
  useEffect(() => {
    const ready =
      'BarcodeDetector' in window
        ? Promise.resolve()
        : import('./decoder').then(file => file.prepareDecoder())
    ready.then(
      () => setState('running'),
      () => setState('without'),
    )
  }, [])

  const finish = () => typed.trim() && report(typed.trim())
  return (
    <View style={StyleSheet.absoluteFill}>
      {state === 'running' && (
        <Suspense>
          <CameraView
            style={styles.camera}
            facing="back"
            barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
            onBarcodeScanned={({ data }) => report(data)}
            onMountError={() => setState('without')}
          />
        </Suspense>
      )}
      {state === 'without' && (
        <View style={styles.without}>
          <Text style={styles.hint}>There is no camera here. Type the code instead.</Text>
        </View>
      )}
      <View style={styles.bar}>
        <TextInput
          accessibilityLabel="Code"
          placeholder="Type the code"
          autoCapitalize="none"
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={finish}
          style={styles.field}
        />
        <DialogButton isMain text="Use" onPress={finish} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  camera: { flex: 1, justifyContent: 'center' },
  // Clear of the frame that aims.
  without: { flex: 1, justifyContent: 'flex-end' },
  hint: { fontFamily: Fonts.Medium, fontSize: 16, textAlign: 'center', padding: 32, color: Colors.white },
  bar: { flexDirection: 'row', gap: 10, marginTop: 'auto', padding: 16, backgroundColor: Colors.blackColor },
  field: {
    flexGrow: 9,
    flexBasis: 0,
    minWidth: 0,
    height: 46,
    paddingHorizontal: 14,
    borderRadius: 12,
    fontSize: 16,
    backgroundColor: Colors.white,
  },
})
