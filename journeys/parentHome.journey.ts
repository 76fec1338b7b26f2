/*
 * Checks what a parent sees at home: the child's figures and fees, the tabs, the list of alerts,
 * and what is left when the school fails. The last two journeys first load the figures and then
 * make the dashboard fail, so anything shown afterwards can only come from what the phone has
 * kept. One of them expects the kept figures for the same parent, the other must not find them
 * under a different account.
 */
import assert from 'node:assert/strict'
import { openSchool } from '../sample/school'
import type { Journey } from './phone'

/**
 * Method and path together name the request that a fault applies to.
 */
const dashboard = 'get parent/dashboard'

export const journeys: Record<string, Journey> = {
  'a parent reads how the child is and what is due, and leafs through the tabs': async phone => {
    await phone.open({ as: 'parent' })
    await phone.tap('Close')
    await phone.sees('Hello AARAV!')
    await phone.sees('Installment 3')
    await phone.sees('₹57952')
    await phone.tap('Feed')
    await phone.sees('Fees: Installment due')
    await phone.tap('Home')
    await phone.sees('Upcoming Events')
  },

  'a parent scrolls through three pages of alerts while the bell swings': async phone => {
    await phone.open({ as: 'parent2' })
    await phone.tap('Alerts')
    await phone.sees('Filter')
    // The alert furthest back is worked out from a freshly opened sample school, whose times are
    // in seconds while Date wants milliseconds.
    const oldest = new Date(Math.min(...openSchool().alerts.map(alert => alert.createdAt)) * 1000)
    // A text such as "Mon May 04 2026" is split, its weekday skipped, and the rest put together as
    // "04 May, 2026", the form in which the list shows it.
    const [, month, day, year] = oldest.toDateString().split(' ')
    await phone.scrollTo(`${day} ${month}, ${year}`)
    const asked = await phone.requests('student/insta-alert/list')
    // The pages must be asked for in order and once each, so a doubled or skipped request fails
    // even if the oldest alert is reached.
    assert.deepEqual(
      asked.map(({ params }) => Number(params.page)),
      [0, 1, 2],
    )
  },

  'a parent sees the last figures while the school can’t be reached, and new ones once it can':
    async phone => {
      phone.allows(/Failed to load resource/)
      await phone.open({ as: 'parent' })
      await phone.sees('₹57952')
      await phone.school('faults', { on: dashboard, as: '500' })
      await phone.open()
      await phone.sees('₹57952')
      await phone.sees(/Showing cached data/)
      // A new setting without a failure replaces the 500, so the school answers again.
      await phone.school('faults', { on: dashboard, delay: 0 })
      await phone.tap('Close')
      await phone.tap('Refresh')
      await phone.sees('₹57952')
      // The amount is the same before and after, so only the vanished notice tells fresh figures
      // from kept ones.
      await phone.seesNo(/Showing cached data/)
    },

  'another child’s account shows none of the first one’s figures': async phone => {
    phone.allows(/Failed to load resource/)
    await phone.open({ as: 'parent' })
    await phone.sees('₹57952')
    await phone.school('faults', { on: dashboard, as: '500' })
    await phone.open({ as: 'parent2' })
    // The error has to be visible first, or the amount could be missing merely because nothing was
    // shown yet.
    await phone.sees(/Network error/)
    await phone.sees('No attendance data available')
    await phone.seesNo('₹57952')
  },
}
