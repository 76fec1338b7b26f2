import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { Page } from '@/components/blocks/Page'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { useDownload } from '@/components/files/useDownload'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { alert } from '@/platform/dialogs'
import { UnixToDate } from '@/shared/dates'
import { Space } from '@/shared/space'

export function AdditionalFeesReceipt({ navigation, route }: StaffScreen<'AdditonalFeesReceipt'>) {
  const bill = route.params.item
  const download = useDownload()
  const onDownload = () => (bill.receipt ? download(bill.receipt) : alert('Someting went wrong'))
  return (
    <Page>
      <SimpleHeader isBack title={bill.fee_name} onBack={navigation.goBack} />
      <Column>
        <AppShadowView padding={Space.large} gap={Space.large}>
          <Facts
            lines={[
              ['Category:', bill.category || bill.fee_name],
              ['Fee Name:', bill.fee_name],
              ['Receipt Date:', UnixToDate(bill.receipt_date, 'dat')],
              ['Receipt No:', bill.receipt_no],
              ['Amount:', bill.amount],
              ['Remark:', bill.description],
            ]}
          />
          <SubmitButton title="Download" onPr={onDownload} marginVertical={0} />
        </AppShadowView>
      </Column>
    </Page>
  )
}
