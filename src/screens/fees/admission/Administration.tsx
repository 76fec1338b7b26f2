import type { ParentScreen } from '@/app/routes'
import { tell } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { useDownload } from '@/components/files/useDownload'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { useCheckout } from '@/components/payments/useCheckout'
import { receiptComing } from '@/components/payments/words'
import { failureText, Services } from '@/services'
import { useStore } from '@/store'
import { failedNote } from '../failedNote'
import { ConfirmationCard } from './ConfirmationCard'
import { type AdmissionConfirmation, loadConfirmations } from './confirmation'

export function Administration({ navigation }: ParentScreen<'Administration'>) {
  const offers = usePagedList<AdmissionConfirmation>(loadConfirmations)
  const counter = useStore(state => state.CommonCMPTReducer.parentConfirmationCounter)
  const whileShown = useWhileShown()
  const after = whileShown(offers.reload)
  const { run } = useAction()
  const download = useDownload()
  const { pay } = useCheckout<AdmissionConfirmation>({
    module: '12',
    payment: ({ id, amount, name }) => ({
      module_id: '12',
      record_id: id,
      amount,
      name,
      checkout: 'easebuzz',
      confirm: 'schoolAdmissionProcessPayment',
      whenBooked: [{ type: 'REMOVE_COUNTERS', payload: { type: 'parentConfirmation', counter } }],
    }),
    paid: () => tell({ title: 'Success', text: receiptComing, after }),
    failed: failure => tell(failedNote(failure, after)),
    reload: offers.reload,
  })

  const accept = ({ id }: AdmissionConfirmation) =>
    run(() => Services.studentConfirmRequest({ id }), {
      creates: true,
      ok: { title: 'Successful', text: 'Confirmation accepted!', after },
      fail: reason => tell({ title: 'Failed', text: failureText(reason || 'Failed to confirm'), after }),
    })

  const reject = ({ id }: AdmissionConfirmation) =>
    run(() => Services.studentConfirmRejectRequest({ id }).then(after), {
      ask: { title: 'Confirm', text: 'Are you sure want to reject this confirmation?' },
      ok: { title: 'Successful', text: 'Confirmation rejected!', after },
      fail: { title: 'Failed', after },
    })

  return (
    <Page>
      <SimpleHeader isBack title="Parent Confirmations" onBack={navigation.goBack} />
      <PagedList
        list={offers}
        renderRow={offer => (
          <ConfirmationCard
            offer={offer}
            onPay={() => pay(offer)}
            onConfirm={() => accept(offer)}
            onReject={() => reject(offer)}
            onDownload={() => download(offer.receipt_file ?? undefined)}
          />
        )}
      />
    </Page>
  )
}
