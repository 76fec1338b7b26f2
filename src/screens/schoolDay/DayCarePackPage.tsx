import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { DayCarePack } from '@/components/daycare/DayCarePack'
import { Space } from '@/shared/space'

/** The daycare's packages as a page of their own. The phone's own way back leaves it. */
export function DayCarePackPage() {
  const { top } = useInsets()
  return (
    <Page style={{ paddingTop: top + Space.small }}>
      <DayCarePack />
    </Page>
  )
}
