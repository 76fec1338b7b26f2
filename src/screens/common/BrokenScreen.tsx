import { BrokenPageComponent } from '@/components/screens/BrokenPageComponent'

/** What the app shows when it can't begin. */
export const BrokenScreen = () => <BrokenPageComponent />
