import { requireNativeModule } from 'expo'
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture'
import { Platform } from 'react-native'

const isGuarded = Platform.OS === 'ios'

/** Whether the screen is being recorded or mirrored. Only iOS is asked, by `modules/prevent-recording`. */
export const isCapturing = async (): Promise<boolean> =>
  isGuarded && requireNativeModule<{ isCapturing(): Promise<boolean> }>('PreventRecording').isCapturing()

/** While it is on, a recording on iOS shows nothing of the app. */
export async function guard(isOn: boolean) {
  if (isGuarded) await (isOn ? preventScreenCaptureAsync : allowScreenCaptureAsync)('camera')
}
