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
  /** Takes a typed code in a browser, which may have no camera. */
  Typing: ComponentType<TypingProps>
}

/** The picture of the back camera, which looks for QR codes. It needs the permission "camera". */
export function Scanner({ onCode }: ScannerProps) {
  const report = useOnce(onCode)
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => report(data)}
    />
  )
}
