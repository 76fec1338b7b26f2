import { h } from '@/shared/frame'
import { ClassPicker, type ClassPickerProps, type Wording } from './ClassPicker'

const wording: Wording = {
  hintOf: place => `Select ${place}`,
  showLoading: true,
  pairHeight: h(5.5),
}

/** A form's class and section, or one or several entries of a list of its own. */
export const ClassSectionDropdown = (props: ClassPickerProps) => <ClassPicker {...props} wording={wording} />
