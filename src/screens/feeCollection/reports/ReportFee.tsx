/*
 * Lets staff switch between the collection and the pending report and narrow either to one
 * academic year. The tab picks both the report and the route parameter that says whether it may be
 * listed. The year is kept here rather than in the list, so it stays when the tab changes. Without
 * the permission the list is not mounted, and so nothing is requested for it; where it is mounted,
 * it does its own loading.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Page } from '@/components/blocks/Page'
import { useOptions } from '@/components/blocks/useOptions'
import { useTab } from '@/components/blocks/useTab'
import { EmptyListComponent } from '@/components/buttons/EmptyListComponent'
import { StuSta } from '@/components/buttons/StuSta'
import { Header } from '@/components/headers/Header'
import { DropDown, type DropDownHandle } from '@/components/menus/DropDown'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'
import { ReportFilter } from './ReportFilter'
import { ReportList } from './ReportList'
import { collectionReport, pendingReport } from './reports'

export function ReportFee({ navigation, route }: StaffScreen<'ReportFee'>) {
  // The key from this hook is put on the list, so a changed key mounts a fresh one, with no row
  // open and paging from the start.
  const tab = useTab()
  const isCollection = tab.shown === 1
  // Undefined until a year is picked; until then the list gets an empty string as its year.
  const [year, setYear] = useState<Choice>()
  // The year box depends on how this load went: after a failure it shows the reason, unless a year
  // is already picked, and a press tries again; otherwise a press opens the menu.
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  const menu = useRef<DropDownHandle>(null)
  // The parameters may be absent altogether, which counts as no right to list either report.
  const mayList = isCollection
    ? route.params?.hasListAccessCollection
    : route.params?.hasListAccessPendingCollecton
  return (
    <Page>
      <Header isBack title={`${strings.fee} ${strings.report}`} onBack={navigation.goBack} />
      <View style={styles.top}>
        <StuSta
          text1={`${strings.collected_fee} ${strings.report}`}
          text2={`${strings.pending} ${strings.report}`}
          {...tab.bar}
        />
        <AppShadowView style={styles.year}>
          <Press
            style={styles.box}
            onPress={() => (years.failure ? years.retry?.() : menu.current?.showMenu())}
          >
            <Glyph name="calendar" size={20} />
            <Text kind="label" style={styles.name}>
              {year?.name ?? years.failure ?? 'Select Year'}
            </Text>
            <DropDown ref={menu} data={years} _onItemPress={setYear} />
          </Press>
        </AppShadowView>
      </View>
      {mayList ? (
        <ReportList
          key={tab.key}
          report={isCollection ? collectionReport : pendingReport}
          year={year?.id ?? ''}
        />
      ) : (
        <EmptyListComponent />
      )}
      <ReportFilter />
    </Page>
  )
}

const styles = StyleSheet.create({
  top: {
    gap: Space.medium,
    paddingTop: Space.medium,
    paddingBottom: Space.tiny,
    paddingHorizontal: Space.large,
  },
  year: { alignSelf: 'flex-end', maxWidth: '100%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 44,
    paddingHorizontal: Space.medium,
  },
  name: { flexShrink: 1 },
})
