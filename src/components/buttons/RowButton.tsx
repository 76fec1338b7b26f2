import { StyleSheet } from 'react-native'
import { TextKinds } from '@/shared/textKinds'
import { SubmitButton, type SubmitButtonProps } from './SubmitButton'

/** The lower button that fits into a row. */
export const RowButton = ({ fontParams, ...button }: SubmitButtonProps) => (
  <SubmitButton
    height={44}
    minWidth={76}
    marginVertical={0}
    fontParams={[styles.title, fontParams]}
    {...button}
  />
)

const styles = StyleSheet.create({ title: { fontSize: TextKinds.label.fontSize } })
