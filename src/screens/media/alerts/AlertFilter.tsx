/*
 * The sheet that narrows the alerts by category and by a span of dates. Each choice goes into the
 * draft of a filter that the caller owns, while the categories on offer are fetched here. Until
 * they first arrive the picker gets an empty array that carries the loading state, the failure and
 * a way to retry.
 */
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import { rowsOf } from '@/components/blocks/pages'
import { SpanFields } from '@/components/blocks/SpanFields'
import type { Filter } from '@/components/blocks/useFilter'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import type { InstaCategory } from './CategoriesTab'

export interface AlertFilterValues {
  category_id?: Id
  start_date: number | ''
  end_date: number | ''
}

/**
 * Empty texts mean no bound on that side; the category is left out altogether.
 */
export const noFilter: AlertFilterValues = { start_date: '', end_date: '' }

export function AlertFilter({ filter }: { filter: Filter<AlertFilterValues> }) {
  const { draft, set } = filter
  const { data, state, failure, reload } = useRecord(async () => {
    const reply = await Services.getInstaCategoryDropdown<InstaCategory[]>({ withAll: 0 })
    // Puts the bare rows in place of the reply's data, so that `data` is a list the picker can
    // take as it is.
    return { ...reply, data: rowsOf(reply) }
  })
  // Each pick asks for the categories anew; those that are known stay meanwhile.
  const categories = data ?? Object.assign([], { loading: state === 'loading', failure, retry: reload })
  return (
    <FilterSheet filter={filter}>
      <PickerField<InstaCategory>
        label={strings.category}
        placeholder={strings.select_category}
        options={categories}
        value={draft.category_id}
        onPick={({ id }) => {
          set({ category_id: id })
          reload()
        }}
      />
      <SpanFields value={draft} onChange={set} />
    </FilterSheet>
  )
}
