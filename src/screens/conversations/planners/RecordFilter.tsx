/*
 * Offers a category, a sub-category and a first and last day to narrow the record list. The fields
 * read their values from the filter's draft and write through `filter.set`. The sub-category
 * options hang on the drafted category.
 */
import { DateField } from '@/components/blocks/DateField'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import { allPages } from '@/components/blocks/pages'
import type { Filter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import type { Category, SubCategory } from './folders'
import type { PlannerSide } from './sides'

export interface Choices {
  category_id?: Id
  sub_category_id?: Id
  /**
   * Both dates are in Unix seconds. The fields move a picked time to the edge of its day, so 14:30
   * becomes that day's midnight here and 9:15 its last second in end_date.
   */
  start_date?: number
  end_date?: number
}

/** The sheet that narrows the planners to a category and a period. */
export function RecordFilter({ filter, words }: { filter: Filter<Choices>; words: PlannerSide['words'] }) {
  const { category_id, sub_category_id, start_date, end_date } = filter.draft
  const categories = useOptions(
    () => allPages<Category>(Services.communicationCategoryList),
    {},
    (rows: Category[]) => rows.map(row => ({ id: row.category_id, name: row.category_name })),
  )
  // Without a drafted category the query is null, as there is nothing to list sub-categories of.
  const subCategories = useOptions(
    Services.communicationSubCategoryList,
    category_id === undefined ? null : { category_id },
    (rows: SubCategory[]) => rows.map(row => ({ id: row.sub_category_id, name: row.sub_category_name })),
  )
  // Picking a category clears the sub-category in the same call; otherwise category 3 could be
  // sent along with a sub-category of category 1.
  return (
    <FilterSheet filter={filter} title={`${words.filter} :`} apply="Apply Filter">
      <PickerField
        label={words.category}
        options={categories}
        value={category_id}
        onPick={({ id }) => filter.set({ category_id: id, sub_category_id: undefined })}
      />
      <PickerField
        label="Sub Category"
        options={subCategories}
        value={sub_category_id}
        onPick={({ id }) => filter.set({ sub_category_id: id })}
      />
      <DateField
        startOfDay
        label={words.start}
        placeholder={words.start}
        value={start_date}
        onChange={start_date => filter.set({ start_date })}
      />
      <DateField
        endOfDay
        label={words.end}
        placeholder={words.end}
        value={end_date}
        onChange={end_date => filter.set({ end_date })}
      />
    </FilterSheet>
  )
}
