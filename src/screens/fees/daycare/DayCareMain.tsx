import { useState } from 'react'
import type { ParentScreen } from '@/app/routes'
import { joinFilled } from '@/components/blocks/isFilled'
import { tell } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { IconTabs } from '@/components/buttons/IconTabs'
import { TopTabs } from '@/components/buttons/TopTabs'
import { DayCarePack } from '@/components/daycare/DayCarePack'
import { useDownload } from '@/components/files/useDownload'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { useCheckout } from '@/components/payments/useCheckout'
import { receiptComing } from '@/components/payments/words'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { failedNote } from '../failedNote'
import { BillCard, type DaycareBill } from './BillCard'
import { DHistory } from './DHistory'

const tabs = ['history', 'billing', 'packs'] as const
const kinds = ['pending', 'paid'] as const
type BillKind = (typeof kinds)[number]

export function DayCareMain({ navigation }: ParentScreen<'DayCareMain'>) {
  const [tab, setTab] = useState<(typeof tabs)[number]>('history')
  // Each press on a tab or a half is a round of its own, and loads the bills anew.
  const [{ kind, round }, setShown] = useState({ kind: 'paid' as BillKind, round: 0 })
  const show = (kind: BillKind) => setShown(old => ({ kind, round: old.round + 1 }))
  const showPending = () => show('pending')
  const bills = usePagedList<DaycareBill>(
    kind === 'paid' ? Services.daycareBillPaidTableDataParent : Services.daycareBillPendingTableDataParent,
    { key: round, id: bill => bill.student_day_care_bill_id },
  )
  const download = useDownload('File Downloaded Successfully')
  const { pay } = useCheckout<DaycareBill>({
    module: '4',
    payment: bill => ({
      module_id: '4',
      record_id: bill.student_day_care_bill_id,
      amount: bill.net_amount,
      name: joinFilled(['Daycare', bill.month], ', '),
      confirm: 'processDaycarePayment',
    }),
    paid: () => tell({ title: 'Success', text: receiptComing, after: showPending }),
    failed: failure => tell(failedNote(failure, showPending)),
    reload: () => tab === 'billing' && bills.reload(),
  })

  return (
    <Page>
      <HeaderWithCart isBack title={strings.day_care} onBack={navigation.goBack} />
      <TopTabs
        three
        text1={strings.history}
        text2={strings.billing}
        text3="Packs"
        onSelectTab={to => {
          setTab(tabs[to - 1])
          if (tabs[to - 1] === 'billing') showPending()
        }}
      />
      {tab === 'billing' ? (
        <PagedList
          list={bills}
          header={
            <IconTabs
              tabs={kinds.map(id => ({ id, icon: id, text: strings[id] }))}
              shown={kind}
              onSelect={show}
            />
          }
          renderRow={bill => (
            <BillCard
              bill={bill}
              isPaid={kind === 'paid'}
              onPay={() => pay(bill)}
              onDownload={() => download(bill.receipt_file ?? undefined)}
            />
          )}
        />
      ) : bills.busy ? (
        <BottomLoader />
      ) : tab === 'history' ? (
        <DHistory />
      ) : (
        <DayCarePack />
      )}
    </Page>
  )
}
