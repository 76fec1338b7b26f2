import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { holdsRight } from '@/shared/rights'
import { useStore } from '@/store'
import { BilledStudent, type StudentAdditionalFeeRow, studentIdOf } from './BilledStudent'

const entries = [
  { name: 'Add Category', navigation: 'AdditionalFees', right: 'additionalFeeCategories' },
  { name: 'Add Fees', navigation: 'ListAddFees', right: 'additionalFeeList' },
  { name: 'Reports', navigation: 'FeeReports', right: 'additionalFeeReport' },
] as const

/** The home of the additional fees: the students who have bills, and the ways to all else. */
export function ListAdditionalFees({ navigation }: StaffScreen<'ListAdditionalFees'>) {
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  const students = usePagedList<StudentAdditionalFeeRow>(Services.additionalFeeViewListAdmin, {
    when: 'focus',
    id: studentIdOf,
  })
  return (
    <Page>
      <HeaderWithCart isBack title="Additional Fees" onBack={navigation.goBack} />
      <PagedList
        list={students}
        renderRow={item => (
          <BilledStudent
            student={item}
            totalCaption="Total Bills  : "
            onPress={() => navigation.navigate('AdditionalFeesDetails', { item })}
          />
        )}
      />
      <CommonPlusWithMenu
        menu={entries.filter(({ right }) => isAdmin || holdsRight(right))}
        navigation={navigation}
      />
    </Page>
  )
}
