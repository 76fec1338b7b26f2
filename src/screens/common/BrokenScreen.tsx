import { BrokenPageComponent } from './BrokenPageComponent'

/** What the app shows when it can't begin. */
export const BrokenScreen = () => <BrokenPageComponent />
