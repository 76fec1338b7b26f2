// The package draws a slider of its own in a browser, so this needs no twin.
export { default as NativeSlider, type SliderProps } from '@react-native-community/slider'
