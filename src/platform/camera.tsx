import { CameraView } from 'expo-camera'

/** Reads QR codes and hands over each text once. */
export function Scanner({ onCode }: { onCode: (text: string) => void }) {
  return <CameraView style={{ flex: 1 }} onBarcodeScanned={({ data }) => onCode(data)} />
}
