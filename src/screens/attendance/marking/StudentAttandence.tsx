import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import type { Right } from '@/shared/modules'
import { rightsTo } from '@/shared/rights'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { DayRegister, type Search } from './DayRegister'
import { handedOn } from './register'

const sides = ['staff', 'student'] as const

/** The older way to mark: it knows half a day's leave of the staff, and sends everybody at once. */
export function StudentAttandence({ navigation }: StaffScreen<'StudentAttandence'>) {
  const isAdmin = useStore(state => state.UserReducer.isAdmin)
  const tab = useTab()
  const [searches, setSearches] = useState<Record<(typeof sides)[number], Search>>({
    staff: {},
    student: { class_id: '', section_id: '' },
  })
  const shown = sides[tab.shown - 1]

  const entry = (name: string, right: Right, run: () => void) =>
    isAdmin || rightsTo(right)?.hasListAccess ? [{ name, run }] : []
  const history = entry('History', 'staffAttendanceHistory', () => navigation.navigate('HistoryAttendance'))
  const menus = {
    staff: [
      ...entry('Stats', 'staffAttendanceReport', () => navigation.navigate('Stats')),
      ...history,
      ...entry('Reports', 'staffAttendanceReport', () =>
        navigation.navigate('Report', { SelectedStaffDateTimeStamp: searches.staff.date }),
      ),
    ],
    student: [
      ...entry('Reports', 'studentAttendanceReport', () =>
        navigation.navigate('ReportStudentView', handedOn(searches.student)),
      ),
      ...history,
      ...entry('Absentee Form', 'studentAbsences', () => navigation.navigate('AbsenteeForm')),
    ],
  }
  const menu = menus[shown]

  return (
    <Page>
      <Header
        isBack
        title={strings.attendacne}
        onBack={navigation.goBack}
        isMenu={menu.length > 0}
        menuData={menu}
        onMenu={({ run }) => run()}
      />
      <TopTabs text1={strings.staff} text2={strings.student} {...tab.bar} />
      {sides.map(side => (
        // The other side keeps its marks.
        <View key={side} style={[styles.side, side !== shown && styles.hidden]}>
          <DayRegister
            side={side}
            search={searches[side]}
            onSearch={search => setSearches(old => ({ ...old, [side]: search }))}
          />
        </View>
      ))}
    </Page>
  )
}

const styles = StyleSheet.create({ side: { flex: 1 }, hidden: { display: 'none' } })
