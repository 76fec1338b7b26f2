import type { ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import type { Door } from '@/app/routes'

/** Opens a route that a table names. A menu hands the same to each of its routes, so none may depend on it. */
export function openDoor<Routes extends ParamListBase>(
  navigation: StackNavigationProp<Routes>,
  door: NoInfer<Door<Routes>>,
  ...handed: [object?]
) {
  const loose = navigation as unknown as StackNavigationProp<ParamListBase>
  loose.navigate(door as string, ...handed)
}
