import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { capitalizeFirstLetter } from '@/shared/text'

interface StaffDay {
  staff_name?: string | null
  avatar?: string | null
  in_time?: string | null
  out_time?: string | null
  date?: number | string
}

/** When each member of the staff came and left, day by day. */
export function HistoryAttendance({ navigation }: StaffScreen<'HistoryAttendance'>) {
  const [search, setSearch] = useState<string>()
  const filter = useFilter<{ start_date?: number; end_date?: number }>({})
  const history = usePagedList<StaffDay>(Services.getStaffAttendanceHistoryAdmin, {
    query: { search },
    filter,
    id: null,
  })
  return (
    <Page>
      <Header isBack title="History" onBack={navigation.goBack} />
      <PagedList
        pull
        joined
        list={history}
        header={<TextBoxWithFilter placeholder="Search Staff" onTextChange={setSearch} {...filter.button} />}
        renderRow={renderRow}
      />
      <FilterSheet filter={filter}>
        <DateField
          startOfDay
          label="Start Date"
          placeholder="Select Start Date"
          value={filter.draft.start_date}
          onChange={start_date => filter.set({ start_date })}
        />
        <DateField
          endOfDay
          label="Start End Date"
          placeholder="Select End Date"
          value={filter.draft.end_date}
          onChange={end_date => filter.set({ end_date })}
        />
      </FilterSheet>
    </Page>
  )
}

const renderRow = ({ staff_name, avatar, in_time, out_time, date }: StaffDay) => (
  <RowCard>
    <PersonRow
      name={capitalizeFirstLetter(staff_name ?? '')}
      picture={avatar}
      end={<Text kind="caption">{UnixToDate(date, 'dat')}</Text>}
    >
      <Time label="IN :" time={in_time} />
      <Time label="OUT :" time={out_time} />
    </PersonRow>
  </RowCard>
)

const Time = ({ label, time }: { label: string; time?: string | null }) =>
  isFilled(time) && (
    <Text kind="detail">
      <Text tone="school">{label}</Text> {time}
    </Text>
  )
