import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { DayCarePack } from '@/components/daycare/DayCarePack'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'

/** The daycare's packages as a page of their own. It has no title, only the way back. */
export const DayCarePackPage = ({ navigation }: ParentScreen<'DayCarePack'>) => (
  <Page>
    <HeaderWithCart isBack onBack={navigation.goBack} />
    <DayCarePack />
  </Page>
)
