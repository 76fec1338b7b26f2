import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { UnixToDate } from '@/shared/dates'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

export interface DaycareEntryRow {
  student_id?: Id
  /** Of the stay that is to be ended. */
  in_out_id?: Id
  student_name?: string
  avatar?: string
  father_mobile?: string
  in_date?: number | string
}

interface Props {
  child: DaycareEntryRow
  /** "IN" or "OUT". */
  word: string
  busy: boolean
  onMark(): void
}

export const EntryRow = ({ child, word, busy, onMark }: Props) => (
  <RowCard>
    <PersonRow
      name={nameFormater(child.student_name)}
      picture={child.avatar}
      lines={[child.father_mobile, Number(child.in_date) > 0 && UnixToDate(child.in_date)]}
      end={
        <SubmitButton title={word} width={72} height={44} marginVertical={0} isLoading={busy} onPr={onMark} />
      }
    />
  </RowCard>
)
