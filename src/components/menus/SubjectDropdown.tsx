import { h } from '@/shared/frame'
import { ClassPicker, type ClassPickerProps, type Wording } from './ClassPicker'

const wording: Wording = { hintOf: place => place, showLoading: false, pairHeight: h(6) }

/** The picker of the learning forms: every mode of `ClassSectionDropdown`, in plainer words. */
export const SubjectDropdown = (props: ClassPickerProps) => <ClassPicker {...props} wording={wording} />
