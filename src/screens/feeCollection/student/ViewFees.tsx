/*
 * Shows a student's totals, details and receipts for the stored year, and leads on to payment. The
 * year comes first, since both the figures and the receipts take it, and the receipts are held
 * back until it is known. The two load apart and may fail apart, so each has its own failure,
 * while retry and reload cover both. From there on the student is the one that useStudentFigures
 * returns rather than the one in the route, as a notification may bring only an id.
 */
import { View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Facts } from '@/components/blocks/Facts'
import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { AddButton } from '@/components/buttons/AddButton'
import { FileButton } from '@/components/buttons/FileButton'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { FeeListing } from '@/components/lists/FeeListing'
import { isOutdated } from '@/components/payments/outdated'
import { useConsolidatedReceipt } from '@/components/payments/useConsolidatedReceipt'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { paise } from '@/shared/money'
import { Space } from '@/shared/space'
import type { KnownStudent } from '../FeeRow'
import { useStoredYear } from '../useFeeYear'
import { ReceiptCard } from './ReceiptCard'
import { type CollectionReportRow, receiptId } from './receipts'
import { useSettleCheque } from './useSettleCheque'
import { useStudentFigures } from './useStudentFigures'

/** A notification brings none. */
const hasFigures = ({ total_fee, paid_fee, pending_fee }: KnownStudent) =>
  [total_fee, paid_fee, pending_fee].some(isFilled)
/**
 * An unknown pending fee counts as possibly owing, so the payment button stays. Only a filled
 * amount that comes to exactly zero in paise hides it.
 */
const mayOwe = ({ pending_fee }: KnownStudent) => !isFilled(pending_fee) || paise(pending_fee) !== 0

export function ViewFees({ navigation, route }: StaffScreen<'ViewFees'>) {
  const { params } = route
  const stored = useStoredYear()
  // Keeps three cases apart: undefined stays undefined and holds the receipts back, no stored year
  // becomes an empty string, and a stored year with id 2 becomes 2. Folding the first two together
  // would send a request too early.
  const year = stored === undefined ? undefined : (stored?.id ?? '')
  // A row of the list arrives under data and a notification's student under item, so the key that
  // is present decides which is read.
  const figures = useStudentFigures('data' in params ? params.data : params.item, year)
  const { student } = figures
  const { student_id } = student
  // The year is part of the query, and skip keeps a request from going out while it is still
  // undefined.
  const receipts = usePagedList<CollectionReportRow>(Services.getStudentFeeCollectionReportAdmin, {
    query: { student_id, year },
    skip: year === undefined,
    when: 'focus',
    id: receiptId,
  })
  // Where both have failed, only the list says so.
  const retry = () => {
    // Each part is asked again only if it has failed, so receipts that did load are left alone
    // when just the totals are missing.
    if (receipts.failure) receipts.retry()
    if (figures.failure) figures.reload()
  }
  // The notice that generation has begun carries goBack as its following step, because the receipt
  // is not ready yet and there is nothing to wait for on this screen.
  const consolidated = useConsolidatedReceipt(student_id, {
    when: 'focus',
    begun: {
      title: 'Success',
      text: 'Receipt Generation in process. please check back in few Seconds.',
      after: navigation.goBack,
    },
    refusal: 'Total fees is not yet collected.',
  })
  const download = useDownload('File downloaded successfully')
  const { run } = useAction()

  // Sends the same year that the receipts were loaded with, next to the receipt's own id.
  const email = ({ student_fee_id }: CollectionReportRow) =>
    run(() => Services.emailStudentFeeReceiptAdmin({ student_fee_id, year }), {
      creates: true,
      ok: 'Email sent successfully',
      fail: 'Falied to send!',
    })

  // Unlike retry, this fetches both parts whether or not they failed, so that receipts and totals
  // do not drift apart once a cheque is settled.
  const reload = () => {
    receipts.reload()
    figures.reload()
  }
  const settle = useSettleCheque(student.student_name, reload, year)

  // The list is given the combined retry in place of its own, so its retry and the one for the
  // totals do the same. The fee boxes appear only when the figures have not failed and at least
  // one of them is filled. PayFee gets the student as loaded here, but the active_year of the
  // route, not the stored year.
  return (
    <Page>
      <Header isBack title={student.student_name} onBack={navigation.goBack} />
      <PagedList
        list={{ ...receipts, retry }}
        empty={<View />}
        header={
          <>
            {figures.failure && !isOutdated(receipts) && (
              <Retry reason={`The totals could not be loaded.\n${figures.failure}`} onPress={retry} />
            )}
            {!figures.failure && hasFigures(student) && (
              <FeeListing
                isGettingFeesStatuses={figures.isLoading}
                total_fee={student.total_fee}
                paid_fee={student.paid_fee}
                pending_fee={student.pending_fee}
                layoutOverrides={{ marginTop: 0, marginBottom: 0 }}
              />
            )}
            <AppShadowView padding={Space.large} gap={Space.medium}>
              <Facts
                lines={[
                  ['Admission No : ', student.student_code],
                  [
                    'Class : ',
                    isFilled(student.class_name) && joinFilled([student.class_name, student.section_name]),
                  ],
                  ['Parent Name : ', student.parent_name],
                  ['Email : ', student.email],
                ]}
              />
              <FileButton {...consolidated} />
            </AppShadowView>
            {receipts.rows.length > 0 && (
              <Text kind="heading" accessibilityRole="header">
                Reciepts
              </Text>
            )}
          </>
        }
        renderRow={(receipt, position) => (
          <ReceiptCard
            receipt={receipt}
            position={position}
            onSettle={outcome => settle(receipt, outcome)}
            onDownload={() => download(receipt.receipt_file)}
            onEmail={() => email(receipt)}
          />
        )}
      />
      {mayOwe(student) && (
        <AddButton
          go={() => navigation.navigate('PayFee', { data: student, active_year: params.active_year })}
        />
      )}
    </Page>
  )
}
