/*
 * Decides what a family meets after signing in. The user record goes first through admissionPage:
 * an applicant is sent on to an admission page, and otherwise FamilyHome is drawn. FamilyHome
 * loads the counters and the fee setting, puts the modules into the store and follows the
 * notification that the route may carry. The store is what ties the parts together: rights and
 * counters are read from it, modules and the status bar's colour are sent to it.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useEffect } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { useArrivalPopups } from '@/components/account/useArrivalPopups'
import { Page } from '@/components/blocks/Page'
import { useReturn } from '@/components/blocks/useReturn'
import { useNewDay } from '@/components/blocks/useToday'
import { CommonHeader } from '@/components/home/CommonHeader'
import { loadFeeSetting } from '@/components/home/loadFeeSetting'
import { loadCounters, parentCounters } from '@/components/home/moduleLog'
import { followNotification } from '@/session/notifications/followNotification'
import { Colors } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { Space } from '@/shared/space'
import { send, useStore } from '@/store'
import type { UserRecord } from '@/store/records'
import { Dashboard } from './dashboard/Dashboard'
import { modulesOf } from './modules'
import { setReminders } from './reminders'
import { AdmissionRequests } from './requests/AdmissionRequests'

/** A family that still applies for a place sees how its admission stands, and nothing else. */
const admissionPage = ({ pre_admission, status, pre_admission_status }: UserRecord) => {
  // Both conditions must hold for an applicant; with the flag off or another status the answer is
  // undefined, which means the ordinary home.
  if (!isOn(pre_admission) || status !== 'Pre-Admission') return undefined
  // Anything but 'active' counts as rejected, a missing pre_admission_status included.
  return pre_admission_status === 'active' ? 'AdmissionConfirmed' : 'AdmissionRejected'
}

/** What a parent or student sees first. */
export function Home(screen: ParentScreen<'Home'>) {
  const name = useStore(state => admissionPage(state.UserReducer.userData))
  const { navigation } = screen
  useEffect(() => {
    // A reset to this single route leaves no Home beneath it to go back to.
    if (name) navigation.reset({ index: 0, routes: [{ name }] })
  }, [name, navigation])
  // The effect runs only after this render, so nothing is drawn until then. FamilyHome is a
  // component of its own so that its loading hooks don't run for an applicant.
  return name ? null : <FamilyHome {...screen} />
}

function FamilyHome({ navigation, route }: ParentScreen<'Home'>) {
  const unread = useStore(state => state.CommonCMPTReducer.instaCounters)
  const modules = modulesOf(useStore(state => state.UserReducer.userData.rights))

  const popups = useArrivalPopups()
  useFocusEffect(tintStatusBar)
  useReturn(loadFeeSetting)
  useNewDay(() => loadCounters(parentCounters))
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each sign-in
  useEffect(() => {
    // The empty dependency list ties these steps to mounting; they use the modules and route
    // params of that first render.
    loadFeeSetting()
    loadCounters(parentCounters)
    send({ type: 'SET_STUDENT_MODULES', payload: modules })
    followNotification(route.params, navigation)
    setReminders()
  }, [])

  // AdmissionRequests is held back as long as popups isn't null. The fee check compares with the
  // text '6', so module_id has to be a string here.
  return (
    <Page>
      {popups}
      <ScrollView showsVerticalScrollIndicator={false} bounces={false} contentContainerStyle={styles.content}>
        <CommonHeader instaCounters={unread} navigation={navigation} />
        <AdmissionRequests
          isHeldBack={popups !== null}
          onOpen={reccord => navigation.navigate('Administration', { reccord: [...reccord] })}
        />
        <Dashboard
          hasFeeModulesAccess={modules.some(({ module_id }) => module_id === '6')}
          navigation={navigation}
        />
      </ScrollView>
    </Page>
  )
}

/**
 * Defined outside the component to stay the same function between renders; useFocusEffect would
 * run an inline one again after each render. The returned function takes the colour back when the
 * screen loses focus.
 */
function tintStatusBar() {
  send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.themeColor })
  return () => send({ type: 'SET_STATUSBAR_COLOR', payload: undefined })
}

const styles = StyleSheet.create({ content: { gap: Space.large } })
