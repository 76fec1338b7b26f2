import {
  type NavigationAction,
  NavigationContainerRefContext,
  NavigationContext,
  type ParamListBase,
  type Router,
  type StackNavigationState,
} from '@react-navigation/native'
import { useContext } from 'react'

type Stack = StackNavigationState<ParamListBase>

interface Place {
  key: string
  state?: { index?: number; routes: Place[] }
}

const find = (place: Place, key: string): Place | undefined =>
  place.key === key ? place : place.state?.routes.map(inner => find(inner, key)).find(Boolean)

function isInFront({ key, state }: Place, page: string): boolean {
  const inner = state?.routes[state.index ?? state.routes.length - 1]
  return key === page || (inner !== undefined && isInFront(inner, page))
}

const closes = (type: string) => ['GO_BACK', 'POP', 'POP_TO', 'REPLACE'].includes(type)

/**
 * A page that isn't in front, such as one whose answer comes late, moves no page but its own: it may go, or give way
 * to another, beneath those that lie over it. It opens nothing over them. One that has gone already, whose way back is
 * tapped a second time while it slides out, takes no other page along.
 */
export function useOwnPages() {
  const parent = useContext(NavigationContext)
  const container = useContext(NavigationContainerRefContext)
  return <Action extends NavigationAction>(
    router: Router<Stack, Action>,
  ): Partial<Router<Stack, Action>> => ({
    getStateForAction(stack, action, options) {
      const { routes } = stack
      const { source = '' } = action
      // A stack's own state knows nothing of tabs within it of which none has been chosen yet.
      const all = { key: '', state: container?.getRootState() } as Place
      const at = routes.findIndex(({ key }) => find(find(all, key) ?? { key }, source))
      if (at < 0 && source && closes(action.type) && !find(all, source)) return stack
      const isFree = at < 0 || isInFront(all, source)
      // Who signs out leaves everything, wherever they are.
      if (isFree || action.type === 'RESET') return router.getStateForAction(stack, action, options)

      const seen = { ...stack, index: at, routes: routes.slice(0, at + 1) }
      const next = router.getStateForAction(seen, action, options) as Stack | null
      // A stack within another one leaves the rest to that.
      if (!next || next.routes.length > seen.routes.length) return parent ? null : stack
      const left = [...next.routes, ...routes.slice(at + 1)]
      return { ...next, index: left.length - 1, routes: left }
    },
  })
}
