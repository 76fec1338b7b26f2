import { useStore } from '@/store'
import { AreaTabs } from '../../AreaTabs'
import type { StaffScreen } from '../../routes'

/** What staff and administrators have at hand everywhere. Only administrators see the school's figures. */
export function BottomTab({ route: { params } }: StaffScreen<'main'>) {
  const isStaff = useStore(state => state.UserReducer.userData.userType === 'lv_staff')
  const names = [...(isStaff ? [] : (['Home'] as const)), 'Chat', 'NewTab', 'Search', 'Profile'] as const
  return (
    <AreaTabs
      side="staffTabs"
      first={names.find(name => name === params?.route) ?? (isStaff ? 'Search' : 'Home')}
      tabs={names.map(name => ({ name, initialParams: params }))}
    />
  )
}
