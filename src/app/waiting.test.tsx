/*
 * Checks what a user sees and can do while the service keeps a call waiting, and what a late
 * answer may still change. service.hang() holds an operation back and returns the function that
 * lets its answer through, so a case decides what happens in between. Pages that load, forms that
 * send and pages opened by a press each have their own cases.
 */
import { goBack, open, pass, press, route, screen, service, type } from '@test/app'
import { act } from '@testing-library/react-native'
import { navigationRef } from '@/session/navigator'
import { filledIn, forms } from './forms.fixture'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

/**
 * Each row names a screen, the role that opens it and the call that it waits for. AssesmentView
 * comes twice because its call differs by role.
 */
const loads = [
  ['NewsDetails', 'guest', 'getNewsDetailAdmin'],
  ['LiveTracking', 'parent', 'BusTrackingStopLocationData'],
  ['Enquiry', 'admin', 'getEnquiryListAdmin'],
  ['Chatdetails', 'admin', 'whatsAppConversationDetail'],
  ['AssesmentView', 'admin', 'viewAssessmentAdmin'],
  ['ViewStudent', 'admin', 'viewAssessmentAdmin'],
  ['AssesmentView', 'parent', 'getAssessmentQuestionsListParent'],
] as const

test.each(loads)('%s of the %s says that it loads, and can be tried again', async (name, as, operation) => {
  // Set before the hang, so that what arrives in the end is a failure.
  service.fail(operation)
  const answer = service.hang(operation)
  await open(name, { as })
  await pass(15_000)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  // Nothing may look like a result yet: no total of 0 and no word that nothing was found.
  expect(screen.queryByText(/Go on|: 0$|No .*found/)).toBeNull()

  await answer()
  // Not each of these screens reports the failure in a dialog.
  if (screen.queryByText('OK')) await press('OK')
  // From here on the service answers again, so Retry has to bring the content.
  service.mend()
  await press('Retry')
  expect(screen.queryByText('Retry')).toBeNull()
  expect(screen.queryByLabelText('Loading')).toBeNull()
  await goBack()
  expect(route().name).toBe('main')
})

/** Opens a page over the others, as a tapped notification does, and types something there. */
async function typeElsewhere() {
  // Navigates from outside any component, so act() has to wrap it for React to finish drawing.
  act(() => navigationRef.navigate('Number'))
  await pass()
  await type('Enter Username', 'asha')
}

/**
 * Both the page and its text must have survived; a page opened afresh would have lost 'asha'.
 */
function expectElsewhere() {
  expect(route().name).toBe('Number')
  expect(screen.getByDisplayValue('asha')).toBeOnTheScreen()
}

/**
 * Without a refusal, the held call succeeds.
 */
const ends = [
  ['has arrived', undefined],
  ['was refused', 'Closed for the year'],
] as const

describe.each(ends)('what hangs, and in the end %s,', (end, refusal) => {
  test.each(Object.keys(forms) as (keyof typeof forms)[])(
    'can only be left, as %s, and moves no other page',
    async operation => {
      // Brings the form to the point of sending and gives the name of the button that sends it.
      const button = await forms[operation]()
      if (refusal) service.refuse(operation, refusal)
      const answer = service.hang(operation)
      await press(button)
      await pass(15_000)
      // What is being sent can't be passed over, unlike the page that is asked for in the last
      // case.
      expect(screen.queryByText('Go on')).toBeNull()
      await press('Leave this page')
      expect(filledIn()).toEqual([])

      await typeElsewhere()
      await answer()
      expect(screen.getByText(`What you sent ${end}`)).toBeOnTheScreen()
      if (refusal) expect(screen.getByText(new RegExp(refusal))).toBeOnTheScreen()
      await press('OK')
      expectElsewhere()
      // Neither leaving the page nor the late answer may send the form again.
      expect(service.sent(operation)).toHaveLength(1)
    },
  )
})

test('a form whose answer comes while another page lies over it closes beneath that', async () => {
  const button = await forms.addExpensesAdmin()
  const answer = service.hang('addExpensesAdmin')
  await press(button)
  await typeElsewhere()
  await answer()
  await press('Ok')
  expectElsewhere()
  // One step back leads to main and not to the form, so the form has gone from beneath.
  await goBack()
  expect(route().name).toBe('main')
})

test('a page that was asked for before opens nothing over another one', async () => {
  await open('Profile', { as: 'parent' })
  const answer = service.hang('ourCentersSchoolDetails')
  await press('School Support')
  await pass(15_000)
  // Gives up the wait, so the answer may still report itself but not open its page.
  await press('Go on')
  await typeElsewhere()
  await answer()
  await press('OK')
  expectElsewhere()
  await goBack()
  expect(route().name).toBe('Profile')
})
