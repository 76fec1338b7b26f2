/*
 * Hands its navigation object to the notification hook, then draws the staff stack with the staff
 * tabs as `main`.
 */
import { AreaStack } from '../../AreaStack'
import type { RootScreen } from '../../routes'
import { useNotifications } from '../useNotifications'
import { BottomTab } from './BottomTab'

const own = { main: BottomTab }

export function AdminRoute({ navigation, route }: RootScreen<'Admin'>) {
  useNotifications(navigation)
  return <AreaStack side="staff" own={own} initialParams={route.params} />
}
