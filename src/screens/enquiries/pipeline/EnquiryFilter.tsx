/*
 * Lays out the fields of a filter sheet: a status, a start and an end date, and a lead status. The
 * fields read the draft of the filter passed in and write partial changes back through `set`, so
 * nothing is kept locally. The two dates depend on each other: a new start may clear the end, and
 * an end is accepted only once there is a start.
 */
import { DateField } from '@/components/blocks/DateField'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { PickerField } from '@/components/blocks/PickerField'
import type { Filter } from '@/components/blocks/useFilter'
import type { Id } from '@/store/records'
import { leads } from '../enquiry'

/**
 * An empty string means nothing is chosen. Dates are in Unix seconds, hence the factor 1000 before
 * one becomes a `Date`.
 */
export interface FilterValues {
  status: Id
  lead_status_id: Id
  start_date: number | ''
  end_date: number | ''
}

export const noFilter: FilterValues = { status: '', lead_status_id: '', start_date: '', end_date: '' }

const statuses = [
  { id: '1', name: 'New' },
  { id: '2', name: 'Follow Up' },
  { id: '3', name: 'Converted' },
  { id: '4', name: 'Dropped' },
]

export function EnquiryFilter({ filter }: { filter: Filter<FilterValues> }) {
  const { draft, set } = filter
  // Picking a start after the chosen end clears the end: with an end of 1000, a start of 2000
  // gives 1000 < 2000 and so ''. An empty end counts as 0 and simply stays empty.
  const { start_date, end_date } = draft
  return (
    <FilterSheet filter={filter} apply="Apply Filter">
      <PickerField
        label="Select Status"
        options={statuses}
        value={draft.status}
        onPick={({ id }) => set({ status: id })}
      />
      <DateField
        label="From Start Date"
        placeholder="Select Start Date"
        startOfDay
        value={start_date}
        onChange={start => set({ start_date: start, end_date: Number(end_date) < start ? '' : end_date })}
      />
      <DateField
        label="From End Date"
        placeholder="Select End Date"
        endOfDay
        min={start_date ? new Date(start_date * 1000) : undefined}
        value={end_date}
        onChange={end => start_date && set({ end_date: end })}
      />
      <PickerField
        label="Lead Status"
        placeholder="Actions"
        options={leads}
        value={draft.lead_status_id}
        onPick={({ id }) => set({ lead_status_id: id })}
      />
    </FilterSheet>
  )
}
