import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { AddButton } from '@/components/buttons/AddButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { useStore } from '@/store'
import { LeaveStatus, type StaffLeaveRequest } from './LeaveStatus'

/** Who of the staff has asked for leave. */
export function StaffAbsenteeList({ navigation }: StaffScreen<'AbsenteeStaffList'>) {
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  const requests = usePagedList<StaffLeaveRequest>(Services.getStaffAbsenteeListAdmin, { when: 'focus' })
  return (
    <Page>
      <Header isBack title="Absentee's List" onBack={navigation.goBack} />
      <PagedList
        pull
        list={requests}
        renderRow={item => (
          <RowCard onPress={() => navigation.navigate('StaffAbsenteeView', { item })}>
            <PersonRow
              name={item.name}
              picture={item.image}
              lines={[item.designation]}
              end={<LeaveStatus status={item.status} />}
            />
          </RowCard>
        )}
      />
      {!isAdmin && <AddButton go={() => navigation.navigate('StudentLeaveForm')} />}
    </Page>
  )
}
