/*
 * Lists daycare bills on three tabs: pending, approved and paid. The shown tab picks an entry of
 * `tabs`, and that entry sets the access right, the request and which button a row gets. From here
 * an approved bill goes on to CollectBill, a paid one can be downloaded, and the pending tab leads
 * to the reports.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { TopTabs } from '@/components/buttons/TopTabs'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { ifCurrent } from '@/components/payments/outdated'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { BillRow, type DaycareBill } from './BillRow'

/**
 * The order must match the texts of TopTabs, since the shown tab, counted from 1, is the index
 * plus one: tab 2 reads entry 1, 'approved'.
 */
const tabs = [
  { stage: 'pending', right: 'pendingDaycareBills', operation: 'generateStudentBillTableAdmin' },
  {
    stage: 'approved',
    right: 'approvedDaycareBills',
    operation: 'studentGenerateBillApprovedTableDataAdmin',
  },
  { stage: 'paid', right: 'paidDaycareBills', operation: 'studentGenerateBillPaidTableDataAdmin' },
] as const

export function BillGenerate({ navigation }: StaffScreen<'BillGenerate'>) {
  const tab = useTab()
  const { stage, right, operation } = tabs[tab.shown - 1]
  const bills = usePagedList<DaycareBill>(
    async ({ page, perPage }) => {
      // These replies don't name the next page: one may follow each that is full.
      const reply = await Services[operation]<DaycareBill[]>({ page, perPage })
      // With 10 per page, a full page 3 gives 4 and a page of 7 gives 0, which ends the list. If
      // the last page happens to be full, one more request comes back empty and ends it then. A
      // reply without data ends it too.
      return { ...reply, page: reply.data?.length === perPage ? page + 1 : 0 }
    },
    {
      access: useAccess(right),
      key: tab.key,
      when: 'focus',
      // Bills have no plain id field, so the list is told which one to use.
      id: bill => bill.student_day_care_bill_id,
    },
  )
  const download = useDownload()

  // A row draws a button for each handler it gets, so passing undefined is what keeps Collect off
  // the pending and paid tabs. The whole bill travels to CollectBill, which takes the id and the
  // name from it.
  return (
    <Page>
      <Header isBack title={`${strings.daycare} ${strings.billing}`} onBack={navigation.goBack} />
      <TopTabs three text1={strings.pending} text2={strings.approved} text3={strings.paid} {...tab.bar} />
      <PagedList
        pull
        list={bills}
        renderRow={(item, position) => (
          <BillRow
            bill={item}
            index={position + 1}
            onCollect={
              stage === 'approved'
                ? () => ifCurrent(bills, () => navigation.navigate('CollectBill', { item }))
                : undefined
            }
            onDownload={stage === 'paid' ? () => download(item.receipt_file) : undefined}
          />
        )}
      />
      {stage === 'pending' && (
        <PlusMenu entries={[{ name: 'Reports', run: () => navigation.navigate('BillReports') }]} />
      )}
    </Page>
  )
}
