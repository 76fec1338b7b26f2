import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { type Access as Rights, useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { DownloadButton } from '@/components/buttons/DownloadButton'
import { EmptyListComponent } from '@/components/buttons/EmptyListComponent'
import { TopTabs } from '@/components/buttons/TopTabs'
import { useDownload } from '@/components/files/useDownload'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { AccessRow } from './AccessRow'
import { AccessSettings } from './AccessSettings'
import type { CCTVInvoice, CCTVStudentAccess } from './records'
import { useAccessChange } from './useAccessChange'

/** Who may watch the cameras, what families have paid for it, and what holds for new students. */
export function Access({ navigation }: StaffScreen<'Access'>) {
  const rights = useAccess('cameraAccess')
  const { shown: tab, key: round, bar } = useTab()
  return (
    <Page>
      <SimpleHeader isBack title={strings.cctv} onBack={navigation.goBack} />
      <TopTabs three text1={strings.access} text2={strings.invoice} text3={strings.setting} {...bar} />
      {tab === 1 && <Students round={round} rights={rights} />}
      {tab === 2 && <Invoices key={round} />}
      {/* Administrators, too, need the right itself. */}
      {tab === 3 && (rights.flags.hasUpdateAccess ? <AccessSettings key={round} /> : <EmptyListComponent />)}
    </Page>
  )
}

function Students({ round, rights }: { round: number; rights: Rights }) {
  const students = usePagedList<CCTVStudentAccess>(Services.getCCTVAccessTableDataadmin, {
    key: round,
    id: student => student.student_id,
  })
  const change = useAccessChange(students.change)
  return (
    <PagedList
      pull
      list={students}
      renderRow={student => <AccessRow student={student} rights={rights} onChange={change} />}
    />
  )
}

function Invoices() {
  const invoices = usePagedList<CCTVInvoice>(Services.getCCTVInvoiceTableDataadmin, { id: null })
  const download = useDownload()
  return (
    <PagedList
      list={invoices}
      renderRow={({ student_name, receipt_file }) => (
        <RowCard>
          <PersonRow
            size="small"
            name={student_name}
            end={<DownloadButton onPress={() => receipt_file && download(receipt_file)} />}
          />
        </RowCard>
      )}
    />
  )
}
