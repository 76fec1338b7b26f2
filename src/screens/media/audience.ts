/*
 * Helpers for choosing an audience: a check for missing classes or sections, and the daycare
 * categories as options.
 */
import { isNone, type Option } from '@/components/base/options'
import { useOptions } from '@/components/blocks/useOptions'
import { Services } from '@/services'
import type { Id } from '@/store/records'

export const lacksClasses = ({ class_id, section_id }: { class_id: string; section_id: string }) =>
  isNone(class_id) || isNone(section_id)

/**
 * A row without an id takes its value instead; an id of 0 is kept.
 */
export const useDaycareCategories = () =>
  useOptions<Option>(Services.daycareDropdownCategoryAdmin, {}, rows =>
    rows.map(row => ({ ...row, id: row.id ?? (row.value as Id) })),
  )
