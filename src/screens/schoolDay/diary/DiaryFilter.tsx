import { View } from 'react-native'
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import type { Filter } from '@/components/blocks/useFilter'
import { diaryKinds } from '@/components/diary/kinds'
import { Chips } from '@/components/menus/Chips'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { schoolParts } from '@/shared/schoolParts'
import { strings } from '@/shared/strings'

export interface DiaryChoice {
  /** In the order in which they were chosen. */
  kinds: string[]
  activity_for?: string
}

const asOption = (name: string) => ({ id: name, name })
// The families' list is asked for "Nap", though its entries say "Naps".
const kinds = diaryKinds.map(({ name }) => asOption(name === 'Naps' ? 'Nap' : name))

interface Props {
  filter: Filter<DiaryChoice>
}

/** The way to the filters, and a chip for each kind that is ticked. */
export function FilterBar({ filter }: Props) {
  const chosen = filter.draft.kinds
  return (
    <View>
      <FilterButton heading={strings.daily_activity} {...filter.button} />
      <Chips
        icon="Pin"
        entries={chosen.map(asOption)}
        onRemove={({ name }) => filter.applyWith({ kinds: chosen.filter(kind => kind !== name) })}
      />
    </View>
  )
}

/** Narrows the diary to some kinds of entries, and to the school or the daycare. */
export const DiaryFilter = ({ filter }: Props) => (
  <FilterSheet filter={filter}>
    <ChoiceField
      label="Type"
      hint="Select Type"
      options={kinds}
      chosen={filter.draft.kinds}
      onChange={chosen => filter.set({ kinds: chosen.map(String) })}
    />
    <PickerField
      label="For"
      options={schoolParts}
      value={filter.draft.activity_for}
      onPick={({ id }) => filter.set({ activity_for: id })}
    />
  </FilterSheet>
)
