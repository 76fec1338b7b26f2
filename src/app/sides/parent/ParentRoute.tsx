import { useEffect } from 'react'
import { setNavigatior } from '@/session/navigator'
import { AreaStack } from '../../AreaStack'
import type { RootScreen } from '../../routes'
import { BottomTab } from './BottomTab'

const own = { main: BottomTab }

/** The side of parents and students. Once it stands, a tapped notification opens its screen at once. */
export function ParentRoute({ navigation, route }: RootScreen<'Parent'>) {
  useEffect(() => {
    setNavigatior(navigation)
  }, [navigation])
  return <AreaStack side="parent" own={own} initialParams={route.params} />
}
