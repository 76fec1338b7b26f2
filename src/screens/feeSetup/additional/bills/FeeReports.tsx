import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { BilledStudent, type StudentAdditionalFeeRow, studentIdOf } from './BilledStudent'

export function FeeReports({ navigation }: StaffScreen<'FeeReports'>) {
  const access = useAccess('additionalFeeReport')
  const accessToFees = useAccess('additionalFeeList')
  const students = usePagedList<StudentAdditionalFeeRow>(Services.additionalFeesReportTableDataAdmin, {
    when: 'focus',
    access,
    id: studentIdOf,
  })
  return (
    <Page>
      <HeaderWithCart isBack title="Reports" onBack={navigation.goBack} />
      <PagedList
        list={students}
        renderRow={item => (
          <BilledStudent
            student={item}
            totalCaption="Total Bills : "
            onPress={() => navigation.navigate('AdditionalFeesDetails', { item })}
          />
        )}
      />
      <AddIfAllowed access={accessToFees} go={() => navigation.navigate('AddAdditionalFees')} />
    </Page>
  )
}
