/*
 * Holds the shape of the diary list's filter, its empty state, its translation into a query, and
 * the sheet and chips that edit it. The sheet writes to filter.draft, which the list ignores until
 * it is applied; queryOf then sends the kinds as JSON text, so one kind gives ["Naps"] and none
 * gives [].
 */
import type { Option } from '@/components/base/options'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import { SpanFields } from '@/components/blocks/SpanFields'
import type { Filter } from '@/components/blocks/useFilter'
import type { Options } from '@/components/blocks/useOptions'
import { diaryKinds } from '@/components/diary/kinds'
import { Chips } from '@/components/menus/Chips'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { schoolParts } from '@/shared/schoolParts'
import type { Id } from '@/store/records'

interface DiaryChoice {
  start_date: number | ''
  end_date: number | ''
  staff_id: Id
  /** The names of the kinds, in the order in which they were chosen. */
  kinds: string[]
  activity_for?: string
}

/**
 * Leaves activity_for out, so the picker has no value to show while the query still asks for "1".
 */
export const nothingChosen: DiaryChoice = { start_date: '', end_date: '', staff_id: '', kinds: [] }

/** The list is always that of one audience: the school's, until another is chosen. */
export const queryOf = ({ kinds, activity_for = '1', ...rest }: DiaryChoice) => ({
  ...rest,
  activity_type: JSON.stringify(kinds),
  activity_for,
})

/**
 * The name doubles as the id, so the ids that ChoiceField returns can be kept as kinds without a
 * lookup.
 */
const asOption = (name: string) => ({ id: name, name })
const kindOptions = diaryKinds.map(({ name }) => asOption(name))

/** A chip for each kind that is ticked. Taking one away counts at once. */
export function KindChips({ filter }: { filter: Filter<DiaryChoice> }) {
  // Reads the draft, as the sheet does, so the chips and the sheet show the same kinds.
  const { kinds } = filter.draft
  return (
    <Chips
      icon="Pin"
      entries={kinds.map(asOption)}
      onRemove={({ name }) => filter.applyWith({ kinds: kinds.filter(kind => kind !== name) })}
    />
  )
}

export function DiaryFilter({
  filter,
  teachers,
}: {
  filter: Filter<DiaryChoice>
  teachers: Options<Option>
}) {
  const { draft, set } = filter
  return (
    <FilterSheet filter={filter}>
      <SpanFields value={draft} onChange={set} />
      <PickerField
        label="Select Teacher"
        options={teachers}
        value={draft.staff_id}
        onPick={({ id }) => set({ staff_id: id ?? '' })}
      />
      <ChoiceField
        label="Type"
        hint="Select Type"
        options={kindOptions}
        chosen={draft.kinds}
        onChange={kinds => set({ kinds: kinds.map(String) })}
      />
      <PickerField
        label="For"
        placeholder="Select for"
        options={schoolParts}
        value={draft.activity_for}
        onPick={({ id }) => set({ activity_for: id })}
      />
    </FilterSheet>
  )
}
