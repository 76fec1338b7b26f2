/*
 * Walks through a first visit: choose English, confirm, then look for the school's page.
 */
import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a visitor chooses a language and reads about the school': async phone => {
    await phone.open()
    await phone.tap('English')
    await phone.tap('Confirm')
    await phone.sees('About Us')
  },
}
