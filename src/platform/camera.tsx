import { CameraView } from 'expo-camera'
import type { ComponentType } from 'react'
import { StyleSheet } from 'react-native'
import { useOnce } from './useOnce'

export interface TypingProps {
  hasCamera: boolean
  onCode: (text: string) => void
}

export interface ScannerProps {
  /** Gets the text of the first code that is read; a scanner reads only one. */
  onCode: (text: string) => void
  /** Told once if a phone's camera doesn't start: the picture stays black. */
  onFailure: () => void
  /** Takes a typed code in a browser, which may have no camera. */
  Typing: ComponentType<TypingProps>
}

/** The picture of the back camera, which looks for QR codes. It needs the permission "camera". */
export function Scanner({ onCode, onFailure }: ScannerProps) {
  const report = useOnce(onCode)
  const fail = useOnce<void>(onFailure)
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => report(data)}
      onMountError={() => fail()}
    />
  )
}
