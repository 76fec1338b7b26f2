/*
 * Looks at the first screen of an administrator and at a teacher's own profile, in good times and
 * when the school fails. Faults are switched on and off between steps, and what the app shows in
 * the meantime is checked: old figures marked as such, or a form that has kept its entries. The
 * order is essential, because figures can only be shown from the cache after one good visit.
 */
import type { Journey } from './phone'

const dashboard = 'get dashboard'
const change = 'update-my-profile'

export const journeys: Record<string, Journey> = {
  'an administrator reads the figures of the day and opens an event': async phone => {
    await phone.open({ as: 'admin' })
    await phone.sees('Hello MEERA!')
    await phone.page.getByLabel('Total: 249').waitFor()
    await phone.sees('Daycare')
    await phone.tap('Science Fair')
    await phone.page.getByRole('button', { name: /^Back/ }).click()
    await phone.sees('Fee Collection')
  },

  'an administrator is told when the figures are old, and gets new ones on a press': async phone => {
    // The browser logs each failed reply as an error, and Phone would count it against the
    // journey.
    phone.allows(/Failed to load resource/)
    await phone.open({ as: 'admin' })
    await phone.sees('Fee Collection')
    await phone.school('faults', { on: dashboard, as: '500' })
    // Loads the app again without naming an account. The dashboard now fails, so the 249 has to
    // come from the visit before.
    await phone.open()
    await phone.page.getByLabel('Total: 249').waitFor()
    await phone.sees(/Showing cached data/)
    // Lets the dashboard answer again, so that Refresh can bring new figures and the notice can
    // go.
    await phone.school('faults', { on: dashboard, delay: 0 })
    await phone.tap('Refresh')
    await phone.seesNo(/Showing cached data/)
    await phone.page.getByLabel('Total: 249').waitFor()
  },

  'a teacher’s wish for another profile is refused once, and nothing of it is lost': async phone => {
    phone.allows(/Failed to load resource/)
    await phone.open({ as: 'teacher' })
    await phone.tap('Profile')
    await phone.tap('Edit profile')
    await phone.type('Blood Group', 'AB-')
    await phone.tap('Marital Status Married')
    await phone.tap('Single')
    await phone.tap('Attach Police verification')
    await phone.pickFiles('Choose file', {
      name: 'letter.pdf',
      mimeType: 'application/pdf',
      buffer: Buffer.from('%PDF-1.4'),
    })
    await phone.sees('Police verification')

    // The refusal carries its own words, and the app has to show these.
    await phone.school('faults', { on: `post ${change}`, as: 'refuse', message: 'Closed today', times: 1 })
    await phone.tap('Update')
    await phone.sees('Closed today')
    await phone.tap('Ok')
    await phone.tap('Update')
    await phone.sees(/kindly please wait for approval/)
    await phone.tap('Ok')
    await phone.sees('Privacy Policy')
    // The refused request is on the list too, so the second one is the repeat.
    const { params } = (await phone.requests(change))[1]
    const { blood_group, marital_status, sex, 'documentTitle[0]': title, 'documentFile[0]': file } = params
    // The sex was never touched and still has to be sent along. The size is 8 because "%PDF-1.4"
    // has eight characters of one byte each.
    const sent = JSON.stringify([blood_group, marital_status, sex, title, (file as { size: number }).size])
    if (sent !== '["AB-","Single","Female","Police verification",8]') throw new Error(sent)
  },
}
