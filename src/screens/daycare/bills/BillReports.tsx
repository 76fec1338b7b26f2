/*
 * Shows two billing reports on two tabs, what has been collected and what is pending. Both use one
 * list whose request and access right follow the tab, and both draw the same BillLine. A collected
 * bill can be pressed to unfold its receipt details; which ones are open is kept by the screen and
 * passed down to the rows.
 */
import { type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Facts } from '@/components/blocks/Facts'
import { joinFilled, type Value } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Amount } from '@/shared/money'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'

/**
 * One type serves both reports, hence the optional fields.
 */
interface ReportedBill {
  student_name?: string
  category_name?: string
  net_amount?: Amount
  /** Of a pending bill; the fields below are a collected one's. */
  from_date?: number | string
  /**
   * Decides only whether the receipt line appears; its text is receipt_no_prefix.
   */
  receipt_no?: Id | null
  /** The whole number, its prefix included. */
  receipt_no_prefix?: string
  collected_date?: number | string
  total_collect_amount?: Amount
  payment_mode?: Id | null
}

/**
 * A numeric mode works as a key as well, since JavaScript turns it into text: 2 finds 'Cheque'. A
 * mode that is not listed here, such as 3, is shown as 'NEFT', so a new mode needs its own entry.
 */
const modeNames: Record<string, string> = { 1: 'Cash', 2: 'Cheque' }

export function BillReports({ navigation }: StaffScreen<'BillReports'>) {
  const tab = useTab()
  // Request, right and kind of row all hang on this one flag, so they change together.
  const isCollected = tab.shown === 1
  const bills = usePagedList<ReportedBill>(
    isCollected ? Services.getDaycareCollectionTableAdmin : Services.getDaycarePendingTableAdmin,
    {
      query: { year: '' },
      key: tab.key,
      access: useAccess(isCollected ? 'daycareCollectionReport' : 'daycarePendingReport'),
      id: null,
    },
  )
  // The rows have no ids, and the list forgets what a row keeps once it has scrolled far away.
  const [opened, setOpened] = useState<ReportedBill[]>([])
  // Bills are told apart as objects: with a and b open, toggling a leaves [b], and toggling it
  // again gives [b, a]. Two bills with equal contents stay separate, and a row that arrives as a
  // new object starts closed. A new array is made each time, as React would ignore a change within
  // the old one.
  const toggle = (bill: ReportedBill) =>
    setOpened(old => (old.includes(bill) ? old.filter(other => other !== bill) : [...old, bill]))

  // A pending bill has nothing to unfold, so its card gets no press handler. Its start date stands
  // in the line itself instead.
  return (
    <Page>
      <Header isBack title="Billing Report" onBack={navigation.goBack} />
      <TopTabs text1="Collection Report" text2="Pending Report" {...tab.bar} />
      <PagedList
        joined
        list={bills}
        renderRow={bill =>
          isCollected ? (
            <CollectedRow bill={bill} isOpen={opened.includes(bill)} onPress={() => toggle(bill)} />
          ) : (
            <RowCard>
              <BillLine bill={bill} lines={[bill.category_name, UnixToDate(bill.from_date, 'dat')]} />
            </RowCard>
          )
        }
      />
    </Page>
  )
}

interface LineProps {
  bill: ReportedBill
  /**
   * Put one below the other, beside the amount.
   */
  lines: Value[]
  end?: ReactNode
}

/** The amount stands below the name: beside it, a small phone breaks long names within a word. */
const BillLine = ({ bill, lines, end }: LineProps) => (
  <PersonRow name={bill.student_name} end={end}>
    <View style={styles.below}>
      <Text kind="detail" style={styles.lines}>
        {joinFilled(lines, '\n')}
      </Text>
      <Text kind="amount" tone="school">{`Rs ${bill.net_amount ?? '--'}`}</Text>
    </View>
  </PersonRow>
)

/**
 * Holds no state, so the arrow and the details cannot disagree: both follow isOpen. Details that
 * depend on a field are tested against null, which leaves false in place of a missing one while a
 * 0 still counts as present. The collection date has no such test.
 */
const CollectedRow = ({
  bill,
  isOpen,
  onPress,
}: {
  bill: ReportedBill
  isOpen: boolean
  onPress(): void
}) => (
  <RowCard onPress={onPress}>
    <BillLine
      bill={bill}
      lines={[bill.category_name]}
      end={<Glyph name={isOpen ? 'down' : 'forward'} size={20} />}
    />
    {isOpen && (
      <Facts
        layout="end"
        style={styles.details}
        lines={[
          bill.receipt_no != null && ['Receipt No : ', bill.receipt_no_prefix],
          ['Collection Date : ', UnixToDate(bill.collected_date, 'dat')],
          bill.total_collect_amount != null && ['Amount Collected : ', bill.net_amount],
          bill.payment_mode != null && ['Pay Mode : ', modeNames[bill.payment_mode] ?? 'NEFT'],
        ]}
      />
    )}
  </RowCard>
)

/**
 * The lines take the free width, which pushes the amount to the right edge; its baseline is that
 * of the text beside it.
 */
const styles = StyleSheet.create({
  below: { flexDirection: 'row', alignItems: 'baseline', gap: Space.small },
  lines: { flex: 1 },
  details: { marginTop: Space.medium },
})
