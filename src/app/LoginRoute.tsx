import { AreaStack } from './AreaStack'
import { Splash } from './splash/Splash'

const own = { SplashScreen: Splash }

/** The navigation root: the start screen, what a visitor meets before signing in, and the two signed-in sides. */
export function LoginRoute() {
  return <AreaStack side="root" own={own} />
}
