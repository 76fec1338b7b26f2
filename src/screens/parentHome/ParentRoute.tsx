/*
 * Hands the shared AreaStack the parent side, its BottomTab as main screen and the route's params.
 */
import { AreaStack } from '@/app/AreaStack'
import type { RootScreen } from '@/app/routes'
import { BottomTab } from './BottomTab'

/**
 * Kept outside the component so that AreaStack gets the same object at each render.
 */
const own = { main: BottomTab }

export function ParentRoute({ route }: RootScreen<'Parent'>) {
  return <AreaStack side="parent" own={own} initialParams={route.params} />
}
