import { type RefObject, useState } from 'react'
import { StyleSheet, type TextInputProps } from 'react-native'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

/** The boxes that follow each other, in their order. */
export type MarkBoxes = RefObject<({ focus(): void } | null)[]>

interface Props extends Omit<TextInputProps, 'value' | 'onChangeText'> {
  /** What the box shows when it appears. */
  start: string
  /** Where it answers false, the box keeps its former text. */
  onType(text: string): boolean
  boxes: MarkBoxes
  /** Its own place among them, from 0. The keyboard's button leads to the next one, and from the last one away. */
  place: number
  isLast: boolean
}

/** The box of one mark. It shows its text by itself, so that a key draws nothing else anew, however long the sheet. */
export function MarkInput({ start, onType, boxes, place, isLast, style, ...input }: Props) {
  const [text, setText] = useState(start)
  return (
    <TextInput
      ref={box => {
        boxes.current[place] = box
      }}
      returnKeyType={isLast ? 'done' : 'next'}
      submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
      onSubmitEditing={() => boxes.current[place + 1]?.focus()}
      keyboardType="numeric"
      autoCorrect={false}
      {...input}
      value={text}
      style={[styles.box, style]}
      onChangeText={typed => onType(typed) && setText(typed)}
    />
  )
}

const styles = StyleSheet.create({
  box: {
    ...TextKinds.name,
    width: 76,
    minHeight: 44,
    paddingHorizontal: Space.small,
    borderWidth: 1,
    borderColor: Colors.lineColor,
    borderRadius: Radius.small,
    backgroundColor: Colors.white,
    textAlign: 'center',
  },
})
