import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useRecord } from '@/components/blocks/useRecord'
import { useNewDay } from '@/components/blocks/useToday'
import { ComingDays } from '@/components/home/ComingDays'
import { DashboardNote } from '@/components/home/DashboardNote'
import { PieChartX } from '@/components/home/PieChartX'
import { useDashboard } from '@/components/home/useDashboard'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { AdditionalFeesAccordian, dueFees } from '@/components/payments/AdditionalFeesAccordian'
import type { Gateway } from '@/payments/payment'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { Attandance, attendanceOf, type Period } from './Attandance'
import { askForDashboard, type ParentDashboardRecord, readDashboard } from './dashboardRecord'

interface Props extends Pick<ParentScreen<'Home'>, 'navigation'> {
  hasFeeModulesAccess?: boolean
}

/** How the child is, what is due and what comes next. */
export function Dashboard({ hasFeeModulesAccess, navigation }: Props) {
  const dashboard = useDashboard(askForDashboard, 'parentDashboardData', readDashboard)
  useNewDay(dashboard.refresh)
  const gateways = useRecord(() => Services.paymentGatewayList<Gateway[]>({ module_id: '6' }), {
    when: 'focus',
  })
  const { figures, state } = dashboard
  const due = dueFees(figures)
  // What lies below the fees that are due follows once those are drawn.
  const showsRest = useDeferredValue(true, due.length === 0)
  const reload = () => {
    dashboard.reload()
    gateways.reload()
  }

  if (state === 'loading')
    return (
      <View style={styles.loading}>
        <BottomLoader />
      </View>
    )
  const { feeData, eventData, holidayData } = figures
  return (
    <View style={styles.sections}>
      <DashboardNote {...dashboard} onPress={reload} />
      {due.length > 0 && (
        <View style={styles.card}>
          <AdditionalFeesAccordian
            additonalFeesData={due}
            // What the phone kept may have been paid since.
            gateWayList={(state === 'fresh' && gateways.data) || []}
            navigation={navigation}
            refreshSlider={reload}
          />
        </View>
      )}
      {showsRest && (
        <>
          <AttendanceSection
            // Nothing known is not the same as no day at school.
            studentAttendance={state === 'failed' ? {} : figures.studentAttendance}
            isKept={state !== 'fresh'}
            onOpen={() => navigation.navigate('AttandanceX')}
          />
          {hasFeeModulesAccess && Object.keys(feeData).length > 0 && (
            <AppShadowView style={styles.card}>
              <PieChartX text1={strings.fee_collection} Data={feeData} />
            </AppShadowView>
          )}
          <ComingDays
            events={eventData}
            holidays={holidayData}
            onEvent={item => navigation.navigate('Calebration', { item })}
            onAllEvents={() => navigation.navigate('Events')}
            onAllHolidays={() => navigation.navigate('HolydayCalender')}
          />
        </>
      )}
    </View>
  )
}

interface SectionProps extends Pick<ParentDashboardRecord, 'studentAttendance'> {
  isKept: boolean
  onOpen(): void
}

/** The chosen period lives as long as the figures are on screen. */
function AttendanceSection({ studentAttendance: { month, year }, isKept, onOpen }: SectionProps) {
  const [period, setPeriod] = useState<Period>('Month')
  // Figures that the phone kept show the year where they lack the month.
  const days = period === 'Year' ? year : (month ?? (isKept ? year : undefined))
  return <Attandance studentData={attendanceOf(days)} period={period} onFilter={setPeriod} Go={onOpen} />
}

const styles = StyleSheet.create({
  loading: { height: h(60), justifyContent: 'center' },
  sections: { gap: Space.large, paddingBottom: Space.huge },
  card: { marginHorizontal: Space.large, borderRadius: Radius.card },
})
