import { Card } from '@/components/blocks/Card'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { Column } from '@/components/blocks/Column'
import { DateField } from '@/components/blocks/DateField'
import { allPages, rowsOf } from '@/components/blocks/pages'
import { Retry } from '@/components/blocks/Retry'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { EmptyListComponent } from '@/components/buttons/EmptyListComponent'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { alert } from '@/platform/dialogs'
import { type Reply, Services } from '@/services'
import type { Right } from '@/shared/modules'
import { Space } from '@/shared/space'
import { MarkingList } from './MarkingList'
import { holidayNote, notTaken, presentOrAbsent, type RegisterRow, type Status, statuses } from './register'
import { type Rules, useMarking } from './useMarking'

/** Which register is looked for: that of the staff needs no class. */
export interface Search extends ClassSection {
  /** The day's first second. */
  date?: number
  /** Of the searches of this choice. Without one there are no rows, so that none stand under a day that isn't theirs. */
  number?: number
}

interface Side {
  right: Right
  statuses: Status[]
  find(which: Search): Promise<Reply<RegisterRow[]>>
  save(rows: string, which: Search): Promise<unknown>
}

const sides: Record<'staff' | 'student', Side> = {
  staff: {
    right: 'staffAttendance',
    statuses: Object.values(statuses),
    find: ({ date }) => Services.getStaffAttendanceDataAdmin<RegisterRow[]>({ date }),
    save: (staff_data, { date }) => Services.updateStaffAttendanceDataAdmin({ staff_data, date }),
  },
  student: {
    right: 'studentAttendance',
    statuses: [notTaken, ...presentOrAbsent],
    find: ({ class_id, section_id, date }) =>
      allPages<RegisterRow>(Services.getStudentAttendanceDataAdmin, {
        class_id,
        section_id,
        date,
        perPage: 500,
      }),
    save: (student_data, { class_id, section_id, date }) =>
      Services.updateStudentAttendanceDataAdmin({ class_id, section_id, date, student_data }),
  },
}

interface Props {
  side: keyof typeof sides
  search: Search
  onSearch(search: Search): void
}

/** One day of the staff or of a class: it is looked for, marked, and sent back whole. */
export function DayRegister({ side, search, onSearch }: Props) {
  const { right, find } = sides[side]
  const { number = 0, ...chosen } = search
  const { may } = useAccess(right)
  const {
    data: rows = [],
    state,
    failure,
    reload,
  } = useRecord(
    async () => {
      const reply = await find(chosen)
      return { ...reply, data: rowsOf(reply) }
    },
    { key: number, skip: !number },
  )
  const holiday = holidayNote(failure)
  const load = () => (chosen.date ? onSearch({ ...chosen, number: number + 1 }) : alert('Select Date'))
  const choose = (part: Search) => onSearch({ ...chosen, ...part })

  if (!may('hasListAccess')) return <EmptyListComponent />
  if (rows.length > 0)
    return (
      <>
        <SubmitButton
          title="Search Again"
          alignSelf="flex-end"
          height={44}
          marginHorizontal={Space.large}
          onPr={() => onSearch(chosen)}
        />
        <Rows side={side} rows={rows} search={chosen} onSaved={load} />
      </>
    )
  return (
    <Column>
      <Card>
        {side === 'student' && <ClassSectionFields value={chosen} onChange={choose} />}
        <DateField
          startOfDay
          label="Select Date"
          placeholder="Select Date"
          value={chosen.date}
          onChange={date => choose({ date })}
        />
        <SubmitButton title="Search" onPr={load} />
      </Card>
      {state === 'loading' && <BottomLoader />}
      {state === 'failed' && !holiday && <Retry reason={failure} onPress={reload} />}
      {(state === 'ready' || state === 'skipped' || holiday) && (
        <EmptyComponent message={holiday ?? 'No Data Found'} />
      )}
    </Column>
  )
}

interface RowsProps extends Pick<Props, 'side' | 'search'> {
  rows: RegisterRow[]
  onSaved(): void
}

const rules: Rules<RegisterRow> = { tickedAfter: (_rows, ticked) => ticked }

function Rows({ side, rows, search, onSaved }: RowsProps) {
  const { right, statuses, save } = sides[side]
  const access = useAccess(right)
  const marking = useMarking<RegisterRow>(() => rows.map(row => ({ ...row, isSelected: false })), rules)
  const { run } = useAction()
  const submit = () => run(() => save(JSON.stringify(marking.rows), search), { leave: true, ok: onSaved })
  return (
    <MarkingList marking={marking} statuses={statuses}>
      <SubmitButton title="Update Attendace" onPr={() => access.guard('hasUpdateAccess', submit)} />
    </MarkingList>
  )
}
