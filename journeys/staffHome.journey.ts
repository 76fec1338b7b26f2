import type { Journey } from './phone'

const dashboard = 'get dashboard'

export const journeys: Record<string, Journey> = {
  'an administrator reads the figures of the day and opens an event': async phone => {
    await phone.open({ as: 'admin' })
    await phone.sees('Hello MEERA!')
    await phone.page.getByLabel('Total: 198').waitFor()
    await phone.sees('Daycare')
    await phone.tap('Science Fair')
    await phone.page.getByRole('button', { name: /^Back/ }).click()
    await phone.sees('Fee Collection')
  },

  'an administrator is told when the figures are old, and gets new ones on a press': async phone => {
    phone.allows(/Failed to load resource/)
    await phone.open({ as: 'admin' })
    await phone.sees('Fee Collection')
    await phone.school('faults', { on: dashboard, as: '500' })
    await phone.open()
    await phone.page.getByLabel('Total: 198').waitFor()
    await phone.sees(/Showing cached data/)
    await phone.school('faults', { on: dashboard, delay: 0 })
    await phone.tap('Refresh')
    await phone.seesNo(/Showing cached data/)
    await phone.page.getByLabel('Total: 198').waitFor()
  },
}
