import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a parent signs in, after a wrong password, and lands at home': async phone => {
    await phone.open({ as: 'guest', open: 'LoginScreen' })
    await phone.tap('Login')
    await phone.sees('Please enter login credentials !')
    await phone.tap('OK')
    await phone.type('Enter username', 'parent')
    await phone.type('Password', 'scholl')
    await phone.page.keyboard.press('Enter')
    await phone.sees('Incorrect username or password.')
    await phone.tap('OK')
    await phone.tap('Show what I type')
    await phone.type('Password', 'school')
    await phone.tap('Login')
    await phone.sees(/^Hello /)
    const asked = await phone.requests('login')
    const names = asked.map(({ params }) => params.username)
    if (names.join() !== 'parent,parent') throw new Error(`The user name was not kept: ${names}`)
  },

  'whoever forgot the password sets a new one and signs in with it': async phone => {
    await phone.open({ as: 'guest', open: 'LoginScreen' })
    await phone.tap('Forgot Credentials')
    await phone.tap('Reset your password')
    await phone.type('Enter Username', 'parent')
    await phone.tap('Mobile/Email/Birthday')
    await phone.tap('Mobile')
    await phone.type('Enter Mobile Number', '9822011223')
    await phone.tap('Continue')
    await phone.type('Code', '111111')
    await phone.tap('Verify')
    await phone.sees('This code is not right.')
    await phone.tap('OK')
    await phone.type('Code', '123456')
    await phone.tap('Verify')
    await phone.type('Type new Password', 'Mango-tree 7')
    await phone.type('Confirm new Password', 'Mango-tree 7')
    await phone.tap('Continue')
    await phone.sees('Your password has been successfully updated!')
    await phone.tap('OK')
    await phone.type('Enter username', 'parent')
    await phone.type('Password', 'Mango-tree 7')
    await phone.tap('Login')
    await phone.sees(/^Hello /)
  },
}
