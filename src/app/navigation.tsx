import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { LoginRoute } from './LoginRoute'
import type { RootReach } from './routes'

export const navigationRef = createNavigationContainerRef<RootReach>()

export function CombinedRoot() {
  return (
    <NavigationContainer
      ref={navigationRef}
      // Screens of one side open routes and tabs of a nested stack by their name alone.
      navigationInChildEnabled
      onUnhandledAction={({ type, payload }) => {
        const name = (payload as { name?: string } | undefined)?.name
        if (type === 'NAVIGATE' && name) navigationRef.dispatch(StackActions.push('NotBuilt', { name }))
      }}
    >
      <LoginRoute />
    </NavigationContainer>
  )
}
