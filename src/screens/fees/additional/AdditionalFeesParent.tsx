import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { AdditionalExpense } from './AdditionalExpense'

export const AdditionalFeesParent = ({ navigation }: ParentScreen<'AdditionalFeesParent'>) => (
  <Page>
    <HeaderWithCart isBack title="Additional Fees" onBack={navigation.goBack} />
    <AdditionalExpense />
  </Page>
)
