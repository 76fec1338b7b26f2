/*
 * Fills the shared ProfileTab with the facts of a parent's or student's account. The account comes
 * from useAccounts, and both editing and school support end in a navigation; for support, the
 * school's details are asked for first.
 */
import type { ParentScreen } from '@/app/routes'
import { Fact } from '@/components/account/ProfileCard'
import { ProfileTab } from '@/components/account/ProfileTab'
import { useAccounts } from '@/components/account/useAccounts'
import { useAction } from '@/components/blocks/useAction'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { store } from '@/store'
import type { SchoolRecord } from '@/store/records'

/** The account of a parent or student, and the way to their school. */
export function Profile({ navigation }: ParentScreen<'Profile'>) {
  const accounts = useAccounts(navigation)
  const { run } = useAction()
  const { franchiser_id, school_id, class_name, section_name, daycare_category, student_code } = accounts.user

  const openSchool = () =>
    run(() => Services.ourCentersSchoolDetails<SchoolRecord[]>({ franchiser_id, school_id }), {
      ok: ({ data }) => {
        // The first school of the answer wins, then the record already in the store, then an empty
        // object. The last one keeps the reads of latitude and longitude below from throwing; they
        // are then undefined.
        const AppData = data?.[0] ?? store.getState().AppDataReducer.appData ?? {}
        navigation.navigate('ContactUs', {
          AppData,
          latitude: AppData.latitude,
          longitude: AppData.longitude,
        })
      },
    })

  // Class and section are joined only where present: 'Nursery' and 'A' give 'Nursery | A',
  // 'Nursery' alone stays without the bar. An admission number that is the text 'NaN' is left out
  // like an empty one.
  return (
    <ProfileTab
      accounts={accounts}
      version="App version:"
      navigation={navigation}
      onEdit={({ name, image, phone, email }) =>
        navigation.navigate('EditProfileCommon', { name, image, phone, email })
      }
      onSchoolSupport={openSchool}
    >
      {!!class_name && (
        <Fact label={strings.class} text={[class_name, section_name].filter(Boolean).join(' | ')} />
      )}
      {!!daycare_category && <Fact label="Daycare Plan" text={daycare_category} />}
      {!!student_code && student_code !== 'NaN' && <Fact label="Admission No." text={student_code} />}
    </ProfileTab>
  )
}
