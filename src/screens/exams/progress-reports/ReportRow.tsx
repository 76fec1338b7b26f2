/*
 * Shows a report as a card with its name, then class and section on one line and the creation date
 * on the next. `onPress` is optional, so the row serves lists that lead on and lists that are only
 * read.
 */
import { joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { UnixToDate } from '@/shared/dates'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

export interface Report {
  id: Id
  name?: string
  class_name?: string
  section_name?: string
  created_date?: number
}

export const ReportRow = ({ report, onPress }: { report: Report; onPress?: () => void }) => (
  <RowCard onPress={onPress}>
    <PersonRow
      name={report.name}
      lines={[
        joinFilled([report.class_name, nameFormater(report.section_name)]),
        UnixToDate(report.created_date, 'dat'),
      ]}
    />
  </RowCard>
)
