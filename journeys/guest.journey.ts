/*
 * Acts as a guest without an account, who sends an admission enquiry and looks up a centre. The
 * enquiry is first sent with mistakes, so that the form's complaints are met one by one before the
 * captcha lets it through. At the end the request itself is compared with what was entered.
 */
import type { Journey } from './phone'

export const journeys: Record<string, Journey> = {
  'a visitor asks for a place and sees the enquiry accepted': async phone => {
    await phone.open({ as: 'guest' })
    await phone.tap('Enquiry')
    await phone.tap('Select State')
    await phone.tap('Maharashtra')
    await phone.tap('Select City')
    await phone.tap('Pune')
    await phone.tap('Select Branch')
    await phone.tap('Alpha School, Koregaon Park (main school)')
    await phone.tap('Select For')
    await phone.tap('Daycare')
    await phone.page.keyboard.press('Escape')
    await phone.type('Enter Student Name', 'Kabir Rao')
    // Five digits are too few on purpose. With the date of birth missing as well, the first
    // attempt must complain about the date, and only the second about this number.
    await phone.type('Enter Mobile Number', '98220')
    await phone.tap('Send Enquiry')
    await phone.sees('Date of Birth')
    await phone.tap('OK')
    await phone.tap('Select Date of Birth')
    await phone.page.locator('input[type=date]').fill('2023-04-02')
    await phone.tap('Done')
    await phone.tap('Send Enquiry')
    await phone.sees('Please enter a valid 10-digit mobile number for Mobile Number')
    await phone.tap('OK')
    await phone.type('Enter Mobile Number', '9822011223')
    await phone.tap('Send Enquiry')

    const code = await phone.page.getByLabel('Code to type').innerText()
    // The code is shown with gaps between its characters, which must go before it is typed: "A 7
    // K" becomes "A7K".
    await phone.type('Enter captcha code', code.replace(/\s/g, ''))
    await phone.tap('Verify Captcha')
    await phone.tap('Ok')
    await phone.sees('About Us')
    // Taking the first entry apart also fails the journey if no enquiry was sent at all. The type
    // is compared in lower case, as it is sent, not as the list shows it.
    const [{ params }] = await phone.requests('guest-admission-enquiry')
    if (params.student_name !== 'Kabir Rao' || params.type !== 'daycare')
      throw new Error(JSON.stringify(params))
  },

  'a visitor finds a centre': async phone => {
    await phone.open({ as: 'guest' })
    await phone.tap('Centers')
    await phone.tap('Select State')
    await phone.tap('Karnataka')
    await phone.tap('Select City')
    await phone.tap('Bengaluru')
    await phone.tap('Select Center')
    await phone.tap('Alpha Daycare, Indiranagar')
    await phone.tap('Submit')
    await phone.sees('88, 12th Main, Indiranagar, Bengaluru 560038')
  },
}
