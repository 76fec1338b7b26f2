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
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Utils } from '@/sdk/utils'
import { Services } from '@/services'
import { rupees } from '@/shared/money'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type CollectionReportRow, receiptId } from '../student/receipts'

const firstPage: PageLoad<CollectionReportRow> = params =>
  onlyPage(Services.getStudentFeeCollectionReportAdmin<CollectionReportRow[]>(params))

const withCommas = (amount: string) => amount.replace(/\B(?=(\d{3})+\b)/g, ',')

/** The school's ten latest collections. */
export function CollectFee({ navigation }: StaffScreen<'CollectFee'>) {
  const tab = useTab()
  const receipts = usePagedList(firstPage, { id: receiptId })
  return (
    <Page>
      <Header isBack title={`${strings.fee}${strings.report}`} onBack={navigation.goBack} />
      <TopTabs text1={strings.collected_fee} text2={strings.pending} {...tab.bar} />
      {tab.shown === 1 ? (
        <PagedList joined list={receipts} renderRow={receipt => <CollectedRow receipt={receipt} />} />
      ) : (
        <EmptyComponent />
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
            [strings.collected, isFilled(amount) && `Rs ${withCommas(rupees(amount))}`],
            ['Mode', receipt.payment_mode],
          ]}
        />
      )}
    </RowCard>
  )
}

const styles = StyleSheet.create({ row: { gap: Space.medium } })
