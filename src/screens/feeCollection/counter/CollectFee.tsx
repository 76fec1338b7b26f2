import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { onlyPage, type PageLoad } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Utils } from '@/sdk/utils'
import { Services } from '@/services'
import { type Amount, rupees } from '@/shared/money'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { ReportList } from '../reports/ReportList'
import { collectionReport, pendingReport } from '../reports/reports'
import { type CollectionReportRow, receiptId } from '../student/receipts'

const firstPage: PageLoad<CollectionReportRow> = params =>
  onlyPage(Services.getStudentFeeCollectionReportAdmin<CollectionReportRow[]>(params))

const withCommas = (amount: string) => amount.replace(/\B(?=(\d{3})+\b)/g, ',')

const inRupees = (amount: Amount) => isFilled(amount) && `Rs ${withCommas(rupees(amount))}`

/** The school's ten latest collections, and who still owes. */
export function CollectFee({ navigation }: StaffScreen<'CollectFee'>) {
  const tab = useTab()
  const receipts = usePagedList(firstPage, {
    id: receiptId,
    access: useAccess(collectionReport.right),
    when: 'answer',
  })
  return (
    <Page>
      <Header isBack title={`${strings.fee}${strings.report}`} onBack={navigation.goBack} />
      <TopTabs text1={strings.collected_fee} text2={strings.pending} {...tab.bar} />
      {tab.shown === 1 ? (
        <PagedList joined list={receipts} renderRow={receipt => <CollectedRow receipt={receipt} />} />
      ) : (
        <ReportList report={pendingReport} year="" />
      )}
    </Page>
  )
}

function CollectedRow({ receipt }: { receipt: CollectionReportRow }) {
  const [isOpen, setOpen] = useState(false)
  const { total_collect_amount: amount, receipt_date } = receipt
  return (
    <RowCard onPress={() => setOpen(!isOpen)} style={styles.row}>
      <PersonRow
        name={receipt.student_name}
        picture={receipt.avatar}
        lines={[
          Number(receipt_date) > 0 && Utils.convertToHumanReadableDate(Number(receipt_date)),
          receipt.status,
        ]}
        end={<Glyph name={isOpen ? 'down' : 'forward'} size={18} />}
      >
        {isFilled(amount) && <Text kind="amount" tone="school">{`INR ${amount} `}</Text>}
      </PersonRow>
      {isOpen && (
        <Facts
          layout="end"
          lines={[
            [strings.collected, inRupees(amount)],
            ['Fine', inRupees(receipt.fine_amount)],
            ['Mode', receipt.payment_mode],
          ]}
        />
      )}
    </RowCard>
  )
}

const styles = StyleSheet.create({ row: { gap: Space.medium } })
