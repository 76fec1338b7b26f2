import type { ParentScreen } from '@/app/routes'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { TotalFeesComponent } from '@/components/payments/TotalFeesComponent'
import { InstalmentBreakdown } from '../year/InstalmentBreakdown'

/** The layout of an instalment's receipt, with an example. It fetches nothing. */
export const InstalmentReciept = ({ navigation }: ParentScreen<'InstalmentReciept'>) => (
  <Page>
    <HeaderWithCart isBack title="Instalment fee" onBack={navigation.goBack} />
    <Column>
      <TotalFeesComponent title="Total Fees" amount="12500" />
      <InstalmentBreakdown schedule={[]} />
      <SubmitButton title="Download" />
    </Column>
  </Page>
)
