import { AreaTabs } from '../../AreaTabs'
import type { ParentScreen } from '../../routes'

/** What a parent or student has at hand everywhere. */
export const BottomTab = ({ route: { params } }: ParentScreen<'main'>) => (
  <AreaTabs
    side="parentTabs"
    first={params?.route}
    tabs={[
      { name: 'Home', initialParams: params },
      { name: 'Feeds', initialParams: params, isFleeting: true },
      { name: 'Diary' },
      { name: 'Search' },
      { name: 'Profile' },
    ]}
  />
)
