/*
 * Shows two lists of reports under two tabs. A row of the first leads to the choice of a student
 * and takes the whole report along; the second shows a single page, and its rows lead nowhere.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { LatestReports } from './LatestReports'
import { type Report, ReportRow } from './ReportRow'

export function ProgressReport({ navigation }: StaffScreen<'ProgressReport'>) {
  const tab = useTab()
  // Stands outside the condition below, as hooks must, so its pages outlast a visit to the other
  // tab.
  const reports = usePagedList<Report>(Services.progressReportV3TableDataAdmin)
  return (
    <Page>
      <SimpleHeader isBack title={strings.progress_report} onBack={navigation.goBack} />
      <TopTabs text1="School" text2="Preschool" {...tab.bar} />
      {tab.shown === 1 ? (
        <PagedList
          joined
          list={reports}
          renderRow={item => (
            <ReportRow
              report={item}
              onPress={() => navigation.navigate('SelectStudentForConfigure', { item })}
            />
          )}
        />
      ) : (
        <MultipagerReport />
      )}
    </Page>
  )
}

/**
 * A component of its own, so its list is set up only when its tab is shown.
 */
const MultipagerReport = () => <LatestReports load={Services.getProgressReportListAdmin} />
