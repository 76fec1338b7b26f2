/*
 * Offers the choice of school part by a button and a sheet that share one filter object. The
 * picker shows filter.draft and reports through filter.set, whereas useAlerts queries by
 * filter.applied, so the two must not be mixed up.
 */
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import type { Filter } from '@/components/blocks/useFilter'
import { schoolParts } from '@/shared/schoolParts'
import type { AlertChoice } from './useAlerts'

/** Narrows the alerts to those of the school or of the daycare. */
export function AlertFilter({ filter }: { filter: Filter<AlertChoice> }) {
  return (
    <>
      <FilterButton {...filter.button} />
      <FilterSheet filter={filter} title="Select For :">
        <PickerField
          label="For"
          placeholder="Select For"
          options={schoolParts}
          value={filter.draft.activity}
          onPick={({ id }) => filter.set({ activity: id })}
        />
      </FilterSheet>
    </>
  )
}
