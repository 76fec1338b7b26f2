import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { rowsOf } from '@/components/blocks/pages'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { DayCard } from './DayCard'
import { MarkingList } from './MarkingList'
import { holidayNote, type RegisterRow, statuses } from './register'
import { type Rules, useMarking } from './useMarking'

const everyStatus = Object.values(statuses)
const rules: Rules<RegisterRow> = { tickedAfter: (_rows, ticked) => ticked }

/** The older way to mark the staff: it knows half a day's leave, and sends everybody at once. */
export function StudentAttandence({ navigation }: StaffScreen<'StudentAttandence'>) {
  // Each search has a number. Another day ends it, so that no rows stand under a day that isn't theirs.
  const [{ date, search }, setWish] = useState<{ date?: number; search?: number }>({})
  const {
    data: rows = [],
    state,
    failure,
    reload,
  } = useRecord(
    async () => {
      const reply = await Services.getStaffAttendanceDataAdmin<RegisterRow[]>({ date })
      return { ...reply, data: rowsOf(reply) }
    },
    { key: search, skip: !search },
  )
  const holiday = holidayNote(failure)
  const load = () => (date ? setWish({ date, search: (search ?? 0) + 1 }) : alert('Select Date'))

  return (
    <Page>
      <Header isBack title={strings.attendacne} onBack={navigation.goBack} />
      {rows.length > 0 ? (
        <>
          <SubmitButton
            title="Search Again"
            alignSelf="flex-end"
            height={44}
            marginHorizontal={Space.large}
            onPr={() => setWish({ date })}
          />
          <Register rows={rows} date={date} onSaved={load} />
        </>
      ) : (
        <>
          <DayCard day={date} onChange={day => setWish({ date: day })}>
            <SubmitButton title="Search" onPr={load} />
          </DayCard>
          {state === 'loading' && <BottomLoader />}
          {state === 'failed' && !holiday && <Retry reason={failure} onPress={reload} />}
          {(state === 'ready' || state === 'skipped' || holiday) && (
            <EmptyComponent message={holiday ?? 'No Data Found'} />
          )}
        </>
      )}
    </Page>
  )
}

function Register({ rows, date, onSaved }: { rows: RegisterRow[]; date?: number; onSaved(): void }) {
  const marking = useMarking<RegisterRow>(() => rows.map(row => ({ ...row, isSelected: false })), rules)
  const { run } = useAction()
  const save = () =>
    Services.updateStaffAttendanceDataAdmin({ staff_data: JSON.stringify(marking.rows), date })
  return (
    <MarkingList marking={marking} statuses={everyStatus}>
      <SubmitButton title="Update Attendace" onPr={() => run(save, { leave: true, ok: onSaved })} />
    </MarkingList>
  )
}
