import { AreaStack } from '../../AreaStack'
import type { RootScreen } from '../../routes'
import { BottomTab } from './BottomTab'

const own = { main: BottomTab }

export function AdminRoute({ route }: RootScreen<'Admin'>) {
  return <AreaStack side="staff" own={own} initialParams={route.params} />
}
