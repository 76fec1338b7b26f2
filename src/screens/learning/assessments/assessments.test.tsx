import { goBack, open, pass, press, route, screen, service } from '@test/app'
import { loseAnswer } from '@test/lostAnswer'
import { act } from '@testing-library/react-native'
import { setToken } from '@/services'
import { send, store } from '@/store'
import type { UserRecord } from '@/store/records'

const item = {
  assessment_id: 1501,
  status: 'Published',
  assessment_status: 'START',
  obtain_mark: 0,
  total_mark: 7,
}
const attempt = () => service.school.attempts.find(({ assessmentId }) => assessmentId === 1501)
const answers = () => [...(attempt()?.answers.values() ?? [])]

async function begin() {
  await open('AssesmentView', { as: 'parent', params: { item } })
  expect(screen.getByText('Are you sure want to start your assesment ?')).toBeOnTheScreen()
  await press('Yes')
}

test('the list sorts assessments by their state, and a scheduled one stays shut', async () => {
  await open('E_learning')
  await press('Assessment')
  expect(screen.getAllByText('Counting in tens')).toHaveLength(2)
  expect(screen.getAllByText('Start')).toHaveLength(2)
  expect(screen.queryByText('Seeds and stones')).toBeNull()
  expect(screen.getByText('Count and compare')).toBeOnTheScreen()
  expect(screen.queryByRole('button', { name: /Count and compare/ })).toBeNull()

  service.refuse('studentUpdateLog', 'The log is full')
  await press(/^Archi/, 'Seeds and stones')
  expect(route()).toMatchObject({ name: 'AssesmentView', params: { item: { assessment_id: 1506 } } })
  expect(screen.getByText('The log is full')).toBeOnTheScreen()
  expect(screen.queryByText('Assesment alert')).toBeNull()
})

test('answers are saved as they are pressed; the review shows each question’s own, and changes none', async () => {
  await begin()
  expect(screen.queryByText('Right answer')).toBeNull()
  await press('Option B', 'Option A', 'Question 3', 'Option C', 'Option A')
  expect(service.sent('AssessmentSubmitParent').map(({ answer }) => answer)).toEqual([
    '[2]',
    '[1]',
    '[3]',
    '[1,3]',
  ])

  await press('Complete')
  expect(screen.getByText(/Not answered: 4 of 6$/)).toBeOnTheScreen()
  await press('Yes')
  expect(screen.getByText('1 of 1')).toBeOnTheScreen()
  expect(screen.queryByText('Overall Result')).toBeNull()
  await press('Question 2')
  expect(screen.getByText('Not answered')).toBeOnTheScreen()
  expect(screen.getByText('0 of 1')).toBeOnTheScreen()
  expect(screen.queryByRole('radio')).toBeNull()
})

test('an attempt does not end while an answer has not arrived', async () => {
  await begin()
  service.fail('AssessmentSubmitParent')
  await press('Option B')
  expect(screen.getByLabelText('Question 1, not saved yet')).toBeOnTheScreen()
  await press('Complete', 'Yes')
  expect(screen.getByText(/Some answers are not saved yet/)).toBeOnTheScreen()
  expect(service.sent('AssessmentEndParent')).toEqual([])

  service.mend()
  await press('OK', 'Complete', 'Yes')
  expect(attempt()?.isEnded).toBe(true)
  expect(answers()).toEqual([[2]])
})

test.each([
  ['a change of question', () => press('Next')],
  ['leaving', goBack],
])('an unsaved answer goes again on %s', async (_case, act) => {
  await begin()
  service.fail('AssessmentSubmitParent')
  await press('Option C')
  service.mend()
  await act()
  await pass()
  expect(answers()).toEqual([[3]])
})

test('a refusal without words is a refusal, and does not stand in the way of the end', async () => {
  await begin()
  service.refuse('AssessmentSubmitParent', '')
  await press('Option B')
  expect(screen.getByText('Something Went Wrong!')).toBeOnTheScreen()
  await press('OK', 'Complete', 'Yes')
  expect(attempt()?.isEnded).toBe(true)
})

test.each([
  ['"Retry"', ['Retry']],
  ['"Complete"', ['Complete', 'Yes']],
])('a save that hangs is given up, and its answer goes again on %s', async (_case, words) => {
  await begin()
  service.hang('AssessmentSubmitParent')
  await press('Option B')
  await pass(8000)
  expect(screen.getByText('Answers not saved yet: 1')).toBeOnTheScreen()
  await press(...words)
  expect(service.sent('AssessmentSubmitParent').map(({ answer }) => answer)).toEqual(['[2]', '[2]'])
  expect(screen.queryByText('Answers not saved yet: 1')).toBeNull()
  expect(attempt()?.isEnded).toBe(words.includes('Complete'))
})

test('a save that ends after the assessment sends nothing more', async () => {
  await begin()
  const answer = service.hang('AssessmentSubmitParent')
  await press('Option B')
  await pass(8000)
  await press('Option C', 'Complete', 'Yes')
  await answer()
  expect(service.sent('AssessmentSubmitParent').map(({ answer }) => answer)).toEqual(['[2]', '[3]'])
  expect(screen.getByText('Completed')).toBeOnTheScreen()
})

test('a start and an end that were done, though their answers were lost, lead on', async () => {
  await open('AssesmentView', { as: 'parent', params: { item } })
  loseAnswer()
  await press('Yes')
  expect(screen.getByLabelText('Option A')).toBeOnTheScreen()

  loseAnswer()
  await press('Complete', 'Yes')
  expect(screen.getByText('Completed')).toBeOnTheScreen()
  expect(screen.queryByText('OK')).toBeNull()
})

test('a start whose answer hangs costs 15 seconds of the time at most', async () => {
  service.hang('getAssessmentStartParent')
  await begin()
  expect(screen.queryByLabelText('Option A')).toBeNull()
  await pass(15_000)
  expect(screen.getByLabelText('Option A')).toBeOnTheScreen()
})

test('an answer that was left without a connection is there again on the next visit, and arrives', async () => {
  await open('E_learning')
  await press('Assessment', 'Counting quickly', 'Yes')
  service.fail('AssessmentSubmitParent')
  await press('Option C')
  await goBack()
  await press('OK', 'Counting quickly')
  expect(screen.getByLabelText('Option C')).toBeChecked()
  expect(screen.getByText('Answers not saved yet: 1')).toBeOnTheScreen()

  service.mend()
  await press('Retry')
  expect(answers()).toEqual([[3]])
})

function signIn(username: string) {
  const account = service.school.accounts.find(each => each.username === username)
  if (!account) throw new Error(username)
  const { userGroups } = store.getState().UserReducer
  const userData = { ...account.user, authentication_key: account.tokens.next() } as UserRecord
  const payload = { userGroups, userId: userData.user_id, isloggedIn: true, userData }
  act(() => {
    setToken(userData.authentication_key)
    send({ type: 'ADD_USER_DATA', payload })
  })
}

test('answers that wait while the sign-in has ended go out with the student’s next one, and with nobody else’s', async () => {
  await begin()
  for (const { username, tokens } of service.school.accounts) if (username === 'parent') tokens.endAll()
  await press('Option C')
  expect(screen.getByText('Answers not saved yet: 1')).toBeOnTheScreen()

  signIn('parent2')
  await press('Retry')
  expect(service.school.attempts.some(({ answers }) => answers.has(1600))).toBe(false)
  signIn('parent')
  await pass()
  expect(answers()).toEqual([[3]])
  expect(screen.queryByText('Answers not saved yet: 1')).toBeNull()
})

test('the clock follows the phone’s own through a sleep', async () => {
  const end_time = Math.floor(Date.now() / 1000) + 26 * 3600
  service.answer('checkAssessmentStatusParent', { assessment_status: 'Active', end_time })
  await open('AssesmentView', { as: 'parent', params: { item } })
  await pass(2000)
  expect(screen.getByText(/^25:59:5\d$/)).toBeOnTheScreen()
  jest.setSystemTime((end_time + 5) * 1000)
  await pass(1000)
  expect(screen.getByText('Times Up')).toBeOnTheScreen()
})

test('an unreadable answer costs no question, and a failed check can be tried again', async () => {
  service.answer('getAssessmentQuestionsListParent', [
    {
      question_id: 1,
      option_type: '3',
      answer: '{oops',
      summited_question: [{ answer: '["2"]', mark: 'x' }],
    },
    { question_id: 2, option_type: '4', answer: null, summited_question: null },
  ])
  service.fail('checkAssessmentStatusParent', '500')
  await open('AssesmentView', { as: 'parent' })
  service.mend()
  await press('Retry')
  expect(screen.getByText('Question 1 of 2')).toBeOnTheScreen()
  expect(screen.getAllByText('B')).toHaveLength(2)
  expect(screen.getByText('Overall Result')).toBeOnTheScreen()
})

test('a status that comes after the screen has gone asks nothing', async () => {
  const answer = service.hang('checkAssessmentStatusParent')
  await open('AssesmentView', { as: 'parent', params: { item } })
  await goBack()
  await answer()
  expect(screen.queryByText('Assesment alert')).toBeNull()
})
