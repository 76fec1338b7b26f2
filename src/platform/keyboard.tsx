import { type ComponentProps, type RefObject, useRef } from 'react'
import { type LayoutChangeEvent, ScrollView, type ScrollViewProps, TextInput, type View } from 'react-native'
import { KeyboardAvoidingView as AvoidingView } from 'react-native-keyboard-controller'

export { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller'

/** Ends where the keyboard begins. Its place counts in the window: a screen begins below the status strip. */
export const KeyboardAvoidingView = (props: ComponentProps<typeof AvoidingView>) => (
  <AvoidingView automaticOffset {...props} />
)

/**
 * For fields in a `KeyboardAvoidingView`, where `KeyboardAwareScrollView` would lift them a second time. When the
 * keyboard leaves it less room, the field that is typed into stays in sight.
 */
export function FieldScrollView(props: ScrollViewProps) {
  const scroll = useRef<ScrollView>(null)
  const content = useRef<View>(null)
  const position = useRef(0)
  const showField = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const field = TextInput.State.currentlyFocusedInput()
    if (!field || !content.current) return
    field.measureLayout(content.current, (_left, top, _width, height) => {
      const least = top + height - layout.height
      if (least > position.current) scroll.current?.scrollTo({ y: least, animated: false })
    })
  }
  return (
    <ScrollView
      ref={scroll}
      innerViewRef={content as RefObject<View>}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => {
        position.current = nativeEvent.contentOffset.y
      }}
      onLayout={showField}
      {...props}
    />
  )
}
