import type { StaffScreen } from '@/app/routes'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FilterButton } from '@/components/blocks/FilterButton'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import { useAccess } from '@/components/blocks/useAccess'
import { useClasses } from '@/components/blocks/useClasses'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { type Params, type Reply, Services } from '@/services'
import { monthsWithID } from '@/shared/dates'
import { useStore } from '@/store'
import { type Choice, type Id, isId, nameOf } from '@/store/records'
import { ReportDayAccordion } from './ReportDayAccordion'
import { type ReportRow, reportRows } from './reportRows'

export function Report({ navigation, route }: StaffScreen<'Report'>) {
  const { may } = useAccess('staffAttendanceReport')
  return (
    <MonthReport
      // The service asks for a class and a section here too.
      load={query => Services.getStaffAttendanceReportAdmin({ section_id: '1', class_id: '1', ...query })}
      day={route.params?.SelectedStaffDateTimeStamp}
      goBack={navigation.goBack}
      onStats={may('hasListAccess') ? () => navigation.navigate('Stats') : undefined}
    />
  )
}

export const ReportStudentView = ({ navigation, route: { params } }: StaffScreen<'ReportStudentView'>) => (
  <MonthReport
    load={Services.getStudentAttendanceReportAdmin}
    section={{ class_id: params?.SelectedClassID ?? '', section_id: params?.SelectedSectionID ?? '' }}
    day={params?.SelectedDateTimeStamp}
    goBack={navigation.goBack}
  />
)

interface Props {
  load(query: Params): Promise<Reply<unknown>>
  /** Whose report is shown first. With it, others can be chosen. */
  section?: ClassSection
  /** A day of the month that is shown first; today without it. */
  day?: number
  goBack(): void
  /** Leads to how many are there, in the staff's report. */
  onStats?: () => void
}

interface Query extends ClassSection {
  month_id: number
  year?: Id
}

/** A month of attendance, person by person. */
function MonthReport({ load, section, day, goBack, onStats }: Props) {
  const year = useStore(state => state.UserReducer.userData.year as Id | null | undefined) || undefined
  const month_id = (day ? new Date(day * 1000) : new Date()).getMonth() + 1
  const filter = useFilter<Query>({ ...section, month_id, year })
  const { draft, applied } = filter
  // The service has no report of the whole school.
  const lacksClass = Boolean(section) && !isId(applied.class_id)
  const report = usePagedList<ReportRow>(
    async () => {
      const reply = await load({ ...applied })
      return { ...reply, data: reportRows(reply.data), page: 0 }
    },
    { filter, id: null, skip: lacksClass },
  )
  const years = useOptions<Choice>(Services.getSchoolYearDropdown)
  const { class_id } = applied
  const classes = useClasses()
  const sections = useOptions<Choice>(Services.getsectionDropdown, isId(class_id) ? { class_id } : null)
  const heading = [
    joinFilled([nameOf(classes, class_id), nameOf(sections, applied.section_id)], ' '),
    monthsWithID[applied.month_id - 1].name,
    nameOf(years, applied.year),
  ]

  return (
    <Page>
      <Header
        isBack
        title="Report"
        onBack={goBack}
        isRight={Boolean(onStats)}
        rightIcon="stats"
        onRightPress={onStats}
      />
      <PagedList
        joined
        list={lacksClass ? { ...report, busy: null } : report}
        empty={lacksClass ? 'Please select class first' : undefined}
        header={<FilterButton heading={joinFilled(heading, ', ')} {...filter.button} />}
        renderRow={renderRow}
      />
      <FilterSheet filter={filter}>
        {section && <ClassSectionFields value={draft} onChange={filter.set} />}
        <PickerField
          label="Select Month"
          options={monthsWithID}
          value={draft.month_id}
          onPick={({ id }) => filter.set({ month_id: id })}
        />
        <PickerField
          label="Select Year"
          options={years}
          value={draft.year}
          onPick={({ id }) => filter.set({ year: id })}
        />
      </FilterSheet>
    </Page>
  )
}

const renderRow = ({ title, days }: ReportRow) => <ReportDayAccordion title={title} List={days} />
