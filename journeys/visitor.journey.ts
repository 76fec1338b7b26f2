import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a visitor sees the school and the way in': async phone => {
    await phone.open()
    await phone.tap('English')
    await phone.tap('Confirm')
    await phone.sees('Login')
  },
}
