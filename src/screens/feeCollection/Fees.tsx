import { useEffect, useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { notificationOf } from '@/components/blocks/notificationOf'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PickerField } from '@/components/blocks/PickerField'
import type { PageLoad } from '@/components/blocks/pages'
import { useAccess } from '@/components/blocks/useAccess'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'
import { FeeRow, type StudentFeeRow } from './FeeRow'
import { FeeSummary } from './FeeSummary'
import { feeMenu, reportAccess } from './feeMenu'
import { useFeeYear } from './useFeeYear'
import { YearChooser } from './YearChooser'

const everyClass: Record<'class_id' | 'section_id' | 'status', Id> = {
  class_id: '',
  section_id: '',
  status: '',
}

/** The filters go along only where one of them is set. */
const loadStudents: PageLoad<StudentFeeRow> = ({ perPage, page, ...filters }) =>
  Services.addStudentFeeListAdmin({ perPage, page, ...(Object.values(filters).some(Boolean) && filters) })

export function Fees({ navigation, route }: StaffScreen<'Fees'>) {
  const access = useAccess('studentFees')
  const { isAdmin } = access
  const year = useFeeYear()
  const [student_name, setSearch] = useState('')
  const filter = useFilter(everyClass)
  const { class_id, section_id } = filter.draft
  const classes = useOptions<Choice>(Services.getClassDropdown, { withAll: 0 })
  const sections = useOptions<Choice>(Services.getsectionDropdown, class_id ? { class_id } : null)
  const students = usePagedList(loadStudents, {
    query: { student_name, year: year.chosen },
    filter,
    access,
    skip: !year.isKnown,
    when: 'answer',
    id: student => student.student_id,
  })

  const announced = notificationOf(route).record_id
  useEffect(() => {
    if (announced)
      access.guard('hasViewAccess', () =>
        navigation.navigate('ViewFees', { item: { student_id: announced } }),
      )
  }, [announced, access, navigation])

  return (
    <Page>
      <Header isBack title={strings.fee} onBack={navigation.goBack} />
      <PagedList
        list={students}
        header={
          <>
            {isAdmin && <FeeSummary year={year.isKnown ? year.chosen : undefined} />}
            <YearChooser value={year.chosen || year.active} onChange={year.choose} />
            <TextBoxWithFilter placeholder="Search student" onTextChange={setSearch} {...filter.button} />
          </>
        }
        renderRow={student => (
          <FeeRow
            student={student}
            onPress={() =>
              access.guard('hasViewAccess', () =>
                navigation.navigate('ViewFees', {
                  data: student,
                  ...(isAdmin && { active_year: year.active ?? '' }),
                }),
              )
            }
          />
        )}
      />
      <PlusMenu
        delay={1000}
        entries={feeMenu(isAdmin).map(({ name, navigation: to }) => ({
          name,
          run: () =>
            to === 'ReportFee' ? navigation.navigate(to, reportAccess(isAdmin)) : navigation.navigate(to),
        }))}
      />
      <FilterSheet filter={filter}>
        <PickerField
          label={strings.select_class}
          options={classes}
          value={class_id}
          onPick={({ id }) => filter.set({ class_id: id, section_id: '' })}
        />
        <PickerField
          label={strings.select_section}
          options={sections}
          value={section_id}
          onPick={({ id }) => filter.set({ section_id: id })}
          emptyText={class_id ? undefined : 'Please select Class first!'}
        />
      </FilterSheet>
    </Page>
  )
}
