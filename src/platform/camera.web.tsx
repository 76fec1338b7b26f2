import { lazy, Suspense, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ScannerProps } from './camera'
import { useOnce } from './useOnce'

export type { ScannerProps }

const CameraView = lazy(async () => ({ default: (await import('expo-camera')).CameraView }))

/** The camera, where the browser has one, and a field for a code that is typed. */
export function Scanner({ onCode, Typing }: ScannerProps) {
  const report = useOnce(onCode)
  const [state, setState] = useState<'starting' | 'running' | 'without'>('starting')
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
      <Typing hasCamera={state !== 'without'} onCode={report} />
    </View>
  )
}

const styles = StyleSheet.create({ camera: { flex: 1, justifyContent: 'center' } })
