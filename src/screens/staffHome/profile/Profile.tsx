import type { StaffScreen } from '@/app/routes'
import { ProfileTab } from '@/components/account/ProfileTab'
import { useAccounts } from '@/components/account/useAccounts'
import { store } from '@/store'

/** The account of a member of the staff or an administrator. */
export function Profile({ navigation }: StaffScreen<'Profile'>) {
  const accounts = useAccounts(navigation)
  const { userType, restrict_account_status } = accounts.user
  // Changes of the staff's profiles are requests, which an administrator looks at.
  const form = userType === 'lv_staff' ? 'StaffUpdateProfile' : 'AdminEditProfile'
  const mayEdit = userType === 'lv_staff' || restrict_account_status === 'no'
  return (
    <ProfileTab
      accounts={accounts}
      version="App version :"
      navigation={navigation}
      onEdit={
        mayEdit
          ? ({ name, image, phone, email }) => navigation.navigate(form, { name, image, phone, email })
          : undefined
      }
      onSchoolSupport={() =>
        navigation.navigate('ContactUs', {
          style: true,
          AppData: store.getState().AppDataReducer.appData ?? {},
        })
      }
    />
  )
}
