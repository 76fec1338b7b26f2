import { AllInOneDropDown } from './AllInOneDropDown'

/** JSON texts of ids; empty where nothing was ever chosen. */
interface Classes {
  class_id: string
  section_id: string
}

interface Props {
  values: Classes
  set(part: Partial<Classes>): void
}

/** Several classes of a form, and their sections. */
export const ClassesFields = ({ values, set }: Props) => (
  <AllInOneDropDown
    isClassSection
    required
    defaultClasses={values.class_id}
    defaultSections={values.section_id}
    onClassChange={class_id => set({ class_id })}
    onSectionChange={section_id => set({ section_id })}
    customStyle={{ marginTop: 0 }}
  />
)
