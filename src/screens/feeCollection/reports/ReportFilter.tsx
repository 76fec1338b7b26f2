/*
 * Draws a sheet of filter fields for the reports, made of text fields without change handlers and
 * choice rows without press handlers.
 */
import { FieldRow } from '@/components/base/FieldRow'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { TextField } from '@/components/blocks/TextField'
import { useFilter } from '@/components/blocks/useFilter'
import { strings } from '@/shared/strings'

/** The layout of the reports' filters. The service takes none yet, so nothing opens it and nothing is kept. */
export function ReportFilter() {
  // The handle goes to the sheet and nowhere else, so its state cannot reach the report list
  // rendered beside it. Resetting is given as null, and applying just closes the sheet.
  const filter = useFilter({})
  return (
    <FilterSheet filter={filter} onReset={null} onApply={filter.close}>
      <TextField label={strings.student_name} placeholder="Enter Student’s Name" />
      <FieldRow faded head={strings.select_class} text="Select Class" />
      <FieldRow faded head={strings.section} text="Select Section" />
      <FieldRow faded head={strings.mode} text="Select Mode" />
      <TextField label={strings.cheque_number} placeholder="Enter Cheque Number" />
      <FieldRow faded head={strings.start_date} text="Select Date" />
      <FieldRow faded head={strings.end_date} text="Select Date" />
      <FieldRow faded head={strings.status} text="Select Status" />
    </FilterSheet>
  )
}
