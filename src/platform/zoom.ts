// Heavy: only `components/files/ZoomPager.tsx`, which is loaded when a picture is opened, imports it.
export { GestureHandlerRootView } from 'react-native-gesture-handler'
export { Gallery, ResumableZoom } from 'react-native-zoom-toolkit'
