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
