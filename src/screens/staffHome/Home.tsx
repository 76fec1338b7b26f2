/*
 * Draws the administrators' dashboard: fees, attendance rings, and the events and holidays to
 * come. The figures come from useDashboard, and its `refresh` serves the note above them as well
 * as each return to the screen. Around that, the screen prepares what others read from the store:
 * counters, the modules the user may open, and the settings and choices of forms. While there are
 * no figures fit to show, a loader takes the place of the note and all sections, but the header
 * stays.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { AppState, ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Page } from '@/components/blocks/Page'
import { useReturn } from '@/components/blocks/useReturn'
import { useNewDay } from '@/components/blocks/useToday'
import { ComingDays } from '@/components/home/ComingDays'
import { CommonHeader } from '@/components/home/CommonHeader'
import { DashboardNote } from '@/components/home/DashboardNote'
import { loadFeeSetting } from '@/components/home/loadFeeSetting'
import { loadCounters, staffCounters } from '@/components/home/moduleLog'
import { PieChartX } from '@/components/home/PieChartX'
import { useDashboard } from '@/components/home/useDashboard'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Services } from '@/services'
import { followNotification } from '@/session/notifications/followNotification'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { send, store } from '@/store'
import { accessibleModules } from './accessibleModules'
import { DashboardRingCard } from './DashboardRingCard'
import { loadDaycareCategories } from './loadDaycareCategories'
import { readFigures } from './schoolFigures'
import { useChoices } from './useChoices'

/** The school's figures of the day. Administrators start here. */
export function Home({ navigation, route }: StaffScreen<'Home'>) {
  // readFigures turns the service's answer into the `figures` taken apart below; the text in the
  // middle names this dashboard's data to the hook.
  const dashboard = useDashboard(Services.getDashBoard, 'adminDashboardData', readFigures)
  const { figures, state, isOld, refresh } = dashboard
  const { dayCare, eventData, holidayData, totalStaff, totalStudent } = figures

  useComingBack(refresh)
  // Counters belong to a day too, so they are loaded again when a new one begins while the screen
  // is still mounted.
  useNewDay(() => loadCounters(staffCounters))
  // The function stands outside the component, so it is the same one on every render. One written
  // in place here would be new each time, and the effect would run again after each render instead
  // of on focus alone.
  useFocusEffect(tintStatusBar)
  useChoices()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each sign-in
  useEffect(() => {
    // None of these calls is awaited, so a slow one does not hold up the rest. The modules are
    // sent before the notification is followed, which may lead away from this screen.
    loadFeeSetting()
    loadDaycareCategories()
    loadCounters(staffCounters)
    // Reads the store once, without subscribing: the effect runs only on mounting, and the screen
    // need not be drawn again when the user's record changes.
    send({ type: 'SET_STUDENT_MODULES', payload: accessibleModules(store.getState().UserReducer.userData) })
    followNotification(route.params, navigation)
  }, [])

  // Yesterday's attendance must not pass for today's: old figures wait until the service has answered, or has not.
  const isWaiting = state === 'loading' || (state === 'kept' && isOld)
  // Shared by the staff's and the students' rings. Both get both totals, and the card picks
  // `staffs` or `students` by its type. The daycare's ring takes other labels and its own figures.
  const attendance = {
    value1: strings.present,
    value2: strings.absent,
    staffs: totalStaff,
    students: totalStudent,
  }
  // Kept figures that are not old are drawn at once, and so is whatever there is after a failure.
  // The daycare's ring is left out where its total is missing or '0', so a school without one sees
  // two rings.
  return (
    <Page>
      <CommonHeader admin navigation={navigation} />
      {isWaiting ? (
        <View style={styles.loading}>
          <BottomLoader />
        </View>
      ) : (
        <>
          <DashboardNote {...dashboard} onPress={refresh} />
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
            <AppShadowView style={styles.card}>
              <PieChartX admin text1={strings.fee_collection} Data={figures.feeData} />
            </AppShadowView>
            <View style={styles.rings}>
              <DashboardRingCard
                type="STAFF"
                mainText={strings.staff}
                data={figures.staffAttendance}
                {...attendance}
              />
              <DashboardRingCard
                type="STUDENT"
                mainText={strings.student}
                data={figures.studentAttendance}
                {...attendance}
              />
              {dayCare.total && dayCare.total !== '0' && (
                <DashboardRingCard
                  type="DAYCARE"
                  mainText={strings.daycare}
                  value1={strings.total}
                  value2={strings.active}
                  {...dayCare}
                />
              )}
            </View>
            <ComingDays
              events={eventData}
              holidays={holidayData}
              onEvent={item => navigation.navigate('Calebration', { item })}
              onAllEvents={() => navigation.navigate('Events')}
              onAllHolidays={() => navigation.navigate('ViewHoliday')}
            />
          </ScrollView>
        </>
      )}
    </Page>
  )
}

/** Comes back to the tab, or to an app that was left open on it overnight. */
function useComingBack(act: () => void) {
  // Two ways of coming back are covered: useReturn for the screen, and the listener below for the
  // whole app, since the screen keeps its focus when the app goes to the background and gets no
  // focus event afterwards.
  useReturn(act)
  useFocusEffect(
    useCallback(() => {
      // Listens only while this screen has the focus, so other tabs do not set off a refresh. The
      // subscription must be removed on blur, or every visit would add one more call for each
      // return to the app.
      const subscription = AppState.addEventListener('change', state => state === 'active' && act())
      return () => subscription.remove()
    }, [act]),
  )
}

const tintStatusBar = () => send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.statusBarColor })

/**
 * The rings wrap, so a third one goes to a new row where the width does not hold it.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, justifyContent: 'center' },
  sections: { gap: Space.large, paddingTop: Space.small, paddingBottom: Space.huge },
  card: { marginHorizontal: Space.large, borderRadius: Radius.card },
  rings: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.medium, marginHorizontal: Space.large },
})
