import { type ReactNode, useCallback, useEffect, useState } from 'react'
import { isFilled } from '@/components/blocks/isFilled'
import { tell } from '@/components/blocks/notes'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { StuSta } from '@/components/buttons/StuSta'
import { useDownload } from '@/components/files/useDownload'
import { useCheckout } from '@/components/payments/useCheckout'
import { receiptComing } from '@/components/payments/words'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { type Id, sameId } from '@/store/records'
import { receiptTime } from '../receiptTime'
import { keyOf, type PaidFee, type PendingFee, paymentOf } from './bills'
import { PaidRow, PendingRow } from './FeeRows'

interface Props {
  year?: Id
  /** The paid fee whose receipt is fetched whenever a page brings it. */
  id?: Id
  goToPaid?: boolean
  /** Stands above the tabs and scrolls with the list. */
  above?: ReactNode
}

/** A child's additional fees and bills, pending and paid. It has no header. */
export function AdditionalExpense({ year, id, goToPaid, above }: Props) {
  const [isPending, setIsPending] = useState(!goToPaid)
  const [awaitsReceipt, setAwaitsReceipt] = useState(false)
  const feeCounter = useStore(state => state.CommonCMPTReducer.feeCounter)
  const asked = { query: { year }, skip: awaitsReceipt }
  const paid = usePagedList<PaidFee, { data: PaidFee[] | null }>(
    Services.studentAdditionalPaidFeeTableDataParent,
    {
      ...asked,
      id: fee => `${fee.id} ${fee.download_link}`,
    },
  )
  const pending = usePagedList<PendingFee>(Services.additionalFeeTableDataParent, { ...asked, id: keyOf })

  const reloadLater = () => {
    setAwaitsReceipt(true)
    setTimeout(() => setAwaitsReceipt(false), receiptTime)
  }
  const { pay } = useCheckout<PendingFee>({
    module: '121',
    payment: fee => paymentOf(fee, feeCounter),
    paid: () => tell({ title: 'Success', text: receiptComing, after: reloadLater }),
    failed: () => tell({ title: 'Failed', text: 'Something went wrong', after: reloadLater }),
    reload: () => {
      pending.reload()
      paid.reload()
    },
  })

  const fetchFile = useDownload()
  const download = useCallback(
    ({ download_link }: PaidFee) =>
      isFilled(download_link) ? fetchFile(download_link) : alert('Invalid homework file!'),
    [fetchFile],
  )
  const newest = paid.reply.data
  useEffect(() => {
    const wanted = Array.isArray(newest) && newest.find(fee => sameId(fee?.id, id))
    if (wanted) download(wanted)
  }, [newest, id, download])

  const header = (
    <>
      {above}
      <StuSta
        text1={strings.pending}
        text2={strings.paid}
        isTabSelect={isPending}
        onSelectTab={to => {
          const list = to === 1 ? pending : paid
          setIsPending(to === 1)
          list.reload()
        }}
      />
    </>
  )
  return isPending ? (
    <PagedList
      list={pending}
      header={header}
      renderRow={(fee, position) => <PendingRow fee={fee} position={position} onPress={() => pay(fee)} />}
    />
  ) : (
    <PagedList
      list={paid}
      header={header}
      renderRow={(fee, position) => <PaidRow fee={fee} position={position} onPress={() => download(fee)} />}
    />
  )
}
