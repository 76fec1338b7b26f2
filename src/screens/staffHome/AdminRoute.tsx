/*
 * Shows the staff's side through AreaStack, with BottomTab as its `main`, and passes the route's
 * parameters on.
 */
import { AreaStack } from '@/app/AreaStack'
import type { RootScreen } from '@/app/routes'
import { BottomTab } from './BottomTab'

const own = { main: BottomTab }

export function AdminRoute({ route }: RootScreen<'Admin'>) {
  return <AreaStack side="staff" own={own} initialParams={route.params} />
}
