import {
  type NavigationAction,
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

const holds = ({ key, state }: Place, page: string): boolean =>
  key === page || Boolean(state?.routes.some(inner => holds(inner, page)))

function isInFront({ key, state }: Place, page: string): boolean {
  const inner = state?.routes[state.index ?? state.routes.length - 1]
  return key === page || (inner !== undefined && isInFront(inner, page))
}

/**
 * A page that isn't in front, such as one whose answer comes late, moves no page but its own: it may go, or give way
 * to another, beneath those that lie over it. It opens nothing over them.
 */
export function useOwnPages() {
  const parent = useContext(NavigationContext)
  return <Action extends NavigationAction>(
    router: Router<Stack, Action>,
  ): Partial<Router<Stack, Action>> => ({
    getStateForAction(stack, action, options) {
      const { routes, index } = stack
      const { source = '' } = action
      const at = routes.findIndex(route => holds(route as Place, source))
      const isFree = at < 0 || (isInFront(routes[index] as Place, source) && (parent?.isFocused() ?? true))
      // Who signs out leaves everything, wherever they are.
      if (isFree || action.type === 'RESET') return router.getStateForAction(stack, action, options)

      const seen = { ...stack, index: at, routes: routes.slice(0, at + 1) }
      const next = router.getStateForAction(seen, action, options) as Stack | null
      // A stack within another one leaves the rest to that.
      if (!next || next.routes.length > seen.routes.length) return parent ? null : stack
      const all = [...next.routes, ...routes.slice(at + 1)]
      return { ...next, index: all.length - 1, routes: all }
    },
  })
}
