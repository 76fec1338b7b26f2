/*
 * Shared pieces for forms that choose an audience: a check for missing classes, the class and
 * section picker, and the daycare category options. The form owns the values; the picker reports
 * each change as a part to be merged in.
 */
import { isNone, type Option } from '@/components/base/options'
import { useOptions } from '@/components/blocks/useOptions'
import { AllInOneDropDown } from '@/components/menus/AllInOneDropDown'
import { Services } from '@/services'
import type { Id } from '@/store/records'

/** JSON texts of ids; empty where nothing was ever chosen. */
interface Classes {
  class_id: string
  section_id: string
}

/**
 * Both are needed: a class without a section still counts as lacking.
 */
export const lacksClasses = ({ class_id, section_id }: Classes) => isNone(class_id) || isNone(section_id)

/** The classes and sections of a form. */
export const ClassFields = ({ values, set }: { values: Classes; set(part: Partial<Classes>): void }) => (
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

/**
 * Rows may come with a value but no id. A row with value 7 gets id 7, while an id that is present,
 * even 0, is kept.
 */
export const useDaycareCategories = () =>
  useOptions<Option>(Services.daycareDropdownCategoryAdmin, {}, rows =>
    rows.map(row => ({ ...row, id: row.id ?? (row.value as Id) })),
  )
