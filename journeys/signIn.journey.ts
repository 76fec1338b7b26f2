import type { Journey } from './phone'

/**
 * Stands in for the browser's notifications and presses each one by itself. The press waits for a
 * timer, because onclick is assigned only after the constructor has returned.
 */
const tapsEveryNotice = `globalThis.Notification = class {
  static permission = 'granted'
  constructor() { setTimeout(() => this.onclick()) }
  close() {}
}`

export const journeys: Record<string, Journey> = {
  'a parent signs in, after a wrong password, and lands at home': async phone => {
    await phone.open({ as: 'guest', open: 'LoginScreen' })
    await phone.tap('Login')
    await phone.sees('Please enter login credentials !')
    await phone.tap('OK')
    await phone.type('Enter username', 'parent')
    await phone.type('Password', 'scholl')
    // The first try goes off with the Enter key, the second with the button, so both ways are
    // covered.
    await phone.page.keyboard.press('Enter')
    await phone.sees('Incorrect username or password.')
    await phone.tap('OK')
    await phone.tap('Show what I type')
    await phone.type('Password', 'school')
    await phone.tap('Login')
    await phone.sees(/^Hello /)
    const asked = await phone.requests('login')
    const names = asked.map(({ params }) => params.username)
    // The name was typed once and the password twice. Two requests with "parent" show that the
    // field kept its content after the refusal.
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
    // A wrong code is turned down first; the form has to stay open for the right one.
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

  'a form that was filled outlives the end of the sign-in, a tapped notification and a new password':
    async phone => {
      // An init script reaches only pages loaded after it was added, so this comes before open.
      await phone.page.addInitScript(tapsEveryNotice)
      // The requests refused further down show up as errors in the console, which would otherwise
      // fail the journey at its end.
      phone.allows(/401/)
      await phone.open({ as: 'teacher', open: 'MyAttendance' })
      await phone.tap('Add')
      for (const date of ['Leave Start Date Select Date', 'Leave End Date Select Date'])
        await phone.tap(date, 'Done')
      await phone.type('Enter your name', 'Priya Nair')
      await phone.type('Write reason here', 'A wedding')
      // Signs out at the school behind the app's back: a plain fetch leaves the store as it is, so
      // the app still takes itself for signed in. The phone number is fetched now because the
      // reset below asks for it.
      const me = await phone.page.evaluate(async () => {
        const { userData } = looking.store.getState().UserReducer
        await fetch('/api/v2/logout', {
          headers: { authentication_key: String(userData.authentication_key) },
        })
        return { user_id: userData.user_id, phone: String(userData.phone) }
      })
      // "OK" and "Ok" are two different buttons, and tap tells capitals from small letters.
      await phone.tap('Submit Form', 'OK', 'Ok')
      await phone.sees('Forgot Credentials')
      // The notification arrives while nobody is signed in. It may not open its screen yet, but it
      // isn't forgotten: "Insta Alert" has to appear after the login below.
      await phone.page.evaluate(user_id => looking.notify({ user_id, module_id: '7' }), me.user_id)
      await phone.seesNo('Insta Alert')

      await phone.tap('Forgot Credentials', 'Reset your password')
      await phone.type('Enter Username', 'teacher')
      await phone.tap('Mobile/Email/Birthday', 'Mobile')
      await phone.type('Enter Mobile Number', me.phone)
      await phone.tap('Continue')
      await phone.type('Code', '123456')
      await phone.tap('Verify')
      await phone.type('Type new Password', 'Mango-tree 7')
      await phone.type('Confirm new Password', 'Mango-tree 7')
      await phone.tap('Continue', 'OK')
      await phone.type('Enter username', 'teacher')
      await phone.type('Password', 'Mango-tree 7')
      // Keeps the answer about the user back for a while, so that the app has to cope with it
      // coming late after the login.
      await phone.school('faults', { on: 'get get-user-data', delay: 1000 })
      await phone.tap('Login')
      await phone.sees('Insta Alert')
      await phone.page.evaluate(() => looking.quiet())
      // The button's name goes on after "Back", hence the pattern. There is no last() here: a
      // second visible match would be an error.
      await phone.page.getByRole('button', { name: /^Back/ }).filter({ visible: true }).click()
      // Nothing is typed again. The form can be sent only if its dates, name and reason have
      // outlived all of the above.
      await phone.tap('Submit Form')
      await phone.sees('Overall Attendance')
    },
}
