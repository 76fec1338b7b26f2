import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a parent of two goes from one child to the other with one press': async phone => {
    await phone.open({ as: 'parent', open: 'Profile' })
    await phone.tap('Add New Account')
    await phone.type('Enter username', 'parent.diya')
    await phone.type('Password', 'school')
    await phone.tap('Login')
    await phone.sees('Hello DIYA!')
    await phone.seesNo(/AARAV|₹57952/)
    await phone.tap('Profile')
    await phone.sees('Class: Nursery | B')
    await phone.tap('Switch to Aarav Sharma')
    await phone.sees('Hello AARAV!')
    await phone.sees('₹57952')
    await phone.seesNo(/DIYA/)
    await phone.tap('Close')
    await phone.tap('Profile')
    await phone.tap('Switch Account')
    await phone.tap('Diya Sharma')
    await phone.sees('Hello DIYA!')
  },

  'an administrator signs out, and the parent who signs in finds nothing of her account': async phone => {
    await phone.open({ as: 'admin', open: 'Fees' })
    const years = phone.page.getByText(/^20\d\d-20\d\d$/)
    await years.click()
    await years.nth(1).click()
    await phone.tap('Confirm')
    await phone.page.getByRole('button', { name: /^Back/ }).click()
    const hers = await phone.page.evaluate(() => {
      looking.send({ type: 'SET_REFRESH_TOKEN', payload: 'her-google-token' })
      looking.send({ type: 'ADD_TO_CART', payload: { id: 'her-kit' } })
      const { UserReducer, AppDataReducer } = looking.store.getState()
      const { name, authentication_key } = UserReducer.userData
      const lists = [AppDataReducer.classes, AppDataReducer.Subjects, AppDataReducer.userRights]
      return [`${name}`, `${authentication_key}`, ...lists.map(list => JSON.stringify(list))]
    })
    const traces = [...hers, 'her-google-token', 'her-kit', 'feesYear', '"adminDashboardData"']
    const found = async () => {
      const held = await phone.page.evaluate(
        () => JSON.stringify(looking.store.getState()) + Object.entries(localStorage).join(),
      )
      return traces.filter(trace => held.includes(trace))
    }
    if ((await found()).length < traces.length) throw new Error(`She has only this: ${await found()}`)

    await phone.tap('Profile')
    await phone.tap('Log Out')
    await phone.tap('Yes')
    await phone.seesNo('Log Out')
    await phone.tap('Profile')
    await phone.type('Enter username', 'parent2')
    await phone.type('Password', 'school')
    await phone.tap('Login')
    await phone.sees(/^Hello /)
    if ((await found()).length) throw new Error(`This is left of her: ${await found()}`)
  },

  'an applicant who starts the app anew sees the admission, not a blank home': async phone => {
    await phone.open({ as: 'applicant' })
    await phone.open()
    await phone.sees(/Admission/i)
    await phone.seesNo('Diary')
  },

  'a parent finds the menu in Hindi after choosing the language': async phone => {
    await phone.open({ as: 'parent2' })
    await phone.open()
    await phone.tap('Profile')
    await phone.tap('Change Language')
    await phone.tap('हिन्दी')
    await phone.tap('Confirm')
    await phone.tap('खोजें')
    await phone.sees('समय सारणी')
    await phone.type('मॉड्यूल खोजें', 'fee')
    await phone.seesNo('समय सारणी')
    await phone.sees('फ़ीस')
  },

  'a parent opens an alert, and one fewer is unread': async phone => {
    await phone.open({ as: 'parent2' })
    const bell = phone.page.getByRole('button', { name: 'Alerts' })
    await bell.getByText('3').waitFor()
    await phone.tap('Alerts')
    await phone.page.getByText('Transport').first().click()
    await phone.sees(/Bus 4 runs about 15 minutes late/)
    await phone.tap('Back, Insta Alert')
    await bell.getByText('2').waitFor()
  },
}
