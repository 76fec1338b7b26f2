/*
 * Hands the side's navigation object to the notification hook, then draws the parent stack with
 * the parent tabs as `main`.
 */
import { AreaStack } from '../../AreaStack'
import type { RootScreen } from '../../routes'
import { useNotifications } from '../useNotifications'
import { BottomTab } from './BottomTab'

const own = { main: BottomTab }

export function ParentRoute({ navigation, route }: RootScreen<'Parent'>) {
  useNotifications(navigation)
  return <AreaStack side="parent" own={own} initialParams={route.params} />
}
