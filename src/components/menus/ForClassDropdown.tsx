import { h } from '@/shared/frame'
import { ClassPicker, type ClassPickerProps, type Wording } from './ClassPicker'

const wording: Wording = { hintOf: place => place, showLoading: false, pairHeight: h(6) }

type Props = Pick<
  ClassPickerProps,
  | 'multipleWithCustom'
  | 'place'
  | 'customData'
  | 'defultCustomes'
  | 'onCustomValueChange'
  | 'setClassID'
  | 'setSectionID'
>

/** `ClassSectionDropdown` in plainer words, for a class and a section or several entries of a list. */
export const ForClassDropdown = (props: Props) => <ClassPicker {...props} wording={wording} />
