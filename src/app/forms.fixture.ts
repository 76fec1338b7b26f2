/*
 * Drives the app's forms through the test helpers, up to the moment before sending. Each method
 * opens a route, fills in its fields and gives back the label of the sending button without
 * pressing it, so the caller decides when the request goes out. `filledIn` reads back what the
 * fields hold, which lets a caller compare a form before and after.
 */
import { open, press, screen, service, type } from '@test/app'
import { pick } from '@test/pickers'

/** Each fills a form in and gives the button that sends it. */
export const forms = {
  async addStudentFeeAdmin() {
    await open('PayFee')
    await pick('Select Receipt Date', new Date())
    await press('Select Payment Mode', 'Cash', 'Select Schedule', 'Installment 3')
    await type('Enter Amount', '500')
    await pick('Select Due Date', new Date())
    return 'Collect'
  },
  async addExpensesAdmin() {
    await open('AddExpance', { params: undefined })
    await type('Enter Expense Name', 'Paint')
    await press('Select Category', 'Stationery', 'Select Payment Type', 'Cash')
    await pick('Select Payment Date', new Date())
    await type('Enter Amount', '500')
    return 'Save'
  },
  async addInstaAlertAdmin() {
    // Without parameters the form is for a new alert; with an `id` the same route edits an
    // existing one.
    await open('AddAlert', { params: undefined })
    // The order matters: 'Select' stands twice in this list, ahead of 'Daycare' and ahead of
    // 'Hourly Care', and the label alone doesn't tell the two fields apart.
    await press('Select', 'Daycare', 'Done', 'Select Category', 'Health', 'Select', 'Hourly Care', 'Done')
    await type('Enter Alert Comment', 'Bring a cap')
    return 'Save'
  },
  async addDiaryAdmin() {
    await open('PostActivity')
    await press('Select All Classes/Sections and Students')
    return 'POST'
  },
  async addHomeworkAdmin() {
    await open('AddHomeWork', { params: undefined })
    await press('Homework', 'Class Select Class', 'IV', 'Done', 'Section Select Section', 'A', 'Done')
    await press('Select Subject Select', 'Hindi', 'Done', 'Instant')
    await type('Enter Name', 'Spelling list 14')
    await type('Enter Notes', 'Use each word in a sentence.')
    return 'Add Homework'
  },
  async BusSendAlertAdmin() {
    // This form is opened as the attendant; the other methods leave the account to `open`.
    await open('BusRoutes', { as: 'attendant' })
    await press('Students', 'Send Alert', 'Select Transport Route', 'Hill Road', 'Select Service', 'Both')
    await type('Enter Title', 'Late')
    await type('Enter Description', 'By ten minutes')
    return 'Submit'
  },
  async addStudentAdmin() {
    // Both answers are set before the route opens, so that the form already finds the first name
    // visible and required when it loads its settings.
    service.answer('getStudentFormSettingsAdmin', { fname: { is_visible: '1', is_required: '1' } })
    service.answer('addStudentAdmin', [])
    await open('AddStudent', { params: undefined })
    await type('First Name', 'Ira')
    await press('School')
    return 'Save'
  },
  async testsStoreAdmin() {
    await open('AddTest', { params: undefined })
    await press('Select Class', 'IV', 'Select Section', 'A', 'Select Subject', 'Hindi')
    await press('Select Exam Type', 'Half-yearly')
    await pick('DD/MM/YY', new Date())
    await type('Enter Total Marks', '25')
    return 'Add Test'
  },
  async enquiryAddGuestStudentEnquiry() {
    await open('Verify')
    // The code is read off the screen, letter by letter. Only host elements, whose type is a
    // string, are taken: a component and the host element it renders can both hold the same text,
    // and each letter would then count twice. Letters 'a', 'B' and '7' are typed as 'aB7'.
    const letters = screen
      .getByLabelText('Code to type')
      .findAll(({ type, props }) => typeof type === 'string' && typeof props.children === 'string')
    await type('Enter captcha code', letters.map(({ props }) => props.children).join(''))
    return 'Verify Captcha'
  },
}

/** What stands in the fields of the app, and what is ticked. */
export const filledIn = () => [
  ...screen.queryAllByDisplayValue(/./).map(({ props }) => props.value),
  ...screen.queryAllByRole('checkbox', { checked: true }),
]
