/*
 * Lists one student's receipts from the collection report and lets staff email, download or settle
 * them. A row feeds two paths: a long press goes to the row menu, whose entries run through
 * useAction, while the cheque buttons call settle directly. The menu's header and hint come from
 * the same hook as the row marks, which ties the top of the page to the rows. The list's reload is
 * handed to settle, so that the rows can be fetched again afterwards.
 */
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { Facts } from '@/components/blocks/Facts'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage, type PageLoad } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { ChequeButtons } from './ChequeButtons'
import { awaitsClearing, type CollectionReportRow, linesOf, receiptFileOf, receiptId } from './receipts'
import { useSettleCheque } from './useSettleCheque'

/**
 * Kept outside the component, so the list hook gets the same function on each render.
 */
const firstPage: PageLoad<CollectionReportRow> = params =>
  onlyPage(Services.getStudentFeeCollectionReportAdmin<CollectionReportRow[]>(params))

/** A student's ten latest receipts, plainly. */
export function StudentReportFee({ navigation, route }: StaffScreen<'StudentReportFee'>) {
  const { student_id, student_name } = route.params.data
  const receipts = usePagedList(firstPage, { query: { student_id }, id: receiptId, when: 'answer' })
  const download = useDownload('File Downloaded Successfully')
  const { run } = useAction()
  const menu = useRowMenu(receipts, [
    {
      name: 'Email',
      // The id is converted for this request, so a numeric string such as '41' is sent as 41.
      run: ({ student_fee_id }) =>
        run(() => Services.emailStudentFeeReceiptAdmin({ student_fee_id: Number(student_fee_id) }), {
          creates: true,
          ok: 'Email sent successfully',
          fail: 'Something Went Wrong',
        }),
    },
    { name: 'Download', run: receipt => run(() => receiptFileOf(receipt), { ok: download }) },
  ])
  // The year that this hook can also take is left out, as this screen works without one.
  const settle = useSettleCheque(student_name, receipts.reload)
  return (
    <Page>
      <Header
        isBack
        title={`${strings.fee_collection} ${strings.report}`}
        onBack={navigation.goBack}
        {...menu.header}
      />
      <PagedList
        list={receipts}
        hint={menu.hint}
        renderRow={receipt => {
          const { number, date, amount, mode, status, cheque } = linesOf(receipt)
          // The long press handler is split off so that only the facts take it, while the
          // remaining marks apply to the whole card.
          const { onLongPress, ...marks } = menu.row(receipt)
          return (
            // The buttons stand beside what takes the long press, not within it.
            <RowCard {...marks}>
              <Press fade={0.7} onLongPress={onLongPress}>
                <Facts lines={[number, date, amount, mode, status, cheque]} />
              </Press>
              {awaitsClearing(receipt) && <ChequeButtons onSettle={outcome => settle(receipt, outcome)} />}
            </RowCard>
          )
        }}
      />
    </Page>
  )
}
