import { goBack, open, pass, press, route, screen, service } from '@test/app'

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
  service.fail(operation)
  const answer = service.hang(operation)
  await open(name, { as })
  await pass(15_000)
  if (screen.queryByText('Go on')) await press('Go on')
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  expect(screen.queryByText(/: 0$|No .*found/)).toBeNull()

  await answer()
  if (screen.queryByText('OK')) await press('OK')
  service.mend()
  await press('Retry')
  expect(screen.queryByText('Retry')).toBeNull()
  expect(screen.queryByLabelText('Loading')).toBeNull()
  await goBack()
  expect(route().name).toBe('main')
})
