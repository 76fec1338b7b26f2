/*
 * Lists the first page of what the parent's report service answers, in rows that can't be pressed;
 * `pull` is handed on to the list.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { LatestReports } from './LatestReports'

export const RFID = ({ navigation }: StaffScreen<'RFID'>) => (
  <Page>
    <SimpleHeader isBack title="Progress Report" onBack={navigation.goBack} />
    <LatestReports pull load={Services.progressReportTableDataParent} />
  </Page>
)
