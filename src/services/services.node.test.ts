/*
 * Runs the services against a real HTTP server on the loopback address, so the tests judge
 * requests as they arrive and promises as they settle. A test sets answer, calls an operation,
 * then looks at its outcome, at received or at cutOff. build loads a separate copy of the modules
 * with the platform parts replaced. The copy in school is shared, so its token and settings
 * outlive a test, and whoever changes settings puts the usual values back.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'

/**
 * Need not finish the response: one that never calls end plays a service that hangs.
 */
type Answer = (response: ServerResponse) => void
interface Received {
  method?: string
  url?: string
  headers: IncomingMessage['headers']
  body: string
}

/**
 * Grows through the whole file and is never emptied, so later tests look only at its tail.
 */
const received: Received[] = []
let answer: Answer
/**
 * Belongs to the latest request: true when its connection closed before the response was
 * completely sent.
 */
let cutOff: Promise<unknown>

const server = createServer(async (request, response) => {
  const parts: Buffer[] = []
  // The body is read to its end before the request is noted and answered, so a call that has its
  // answer finds its entry in received.
  for await (const part of request) parts.push(part)
  const { method, url, headers } = request
  received.push({ method, url, headers, body: Buffer.concat(parts).toString() })
  // The close event follows a finished response as well as a broken connection; writableFinished
  // tells the two apart.
  cutOff = new Promise(resolve => response.on('close', () => resolve(!response.writableFinished)))
  answer(response)
})

const text =
  (body: string, status = 200): Answer =>
  response =>
    response.writeHead(status).end(body)
const json = (body: unknown, status?: number) => text(JSON.stringify(body), status)
const last = () => received[received.length - 1]

/** The services of a build; each build has its own. */
function build(brand = {}) {
  // The system picks the port, so it is known only once the server listens; that is why school is
  // built in beforeAll and not where it is declared.
  const { port } = server.address() as AddressInfo
  const root = `http://127.0.0.1:${port}`
  // With the registry emptied, the requires below evaluate the modules anew, giving this build its
  // own token and settings. An earlier build keeps the modules it already holds.
  jest.resetModules()
  // Unlike jest.mock, doMock is not hoisted, so its factory may use root and brand; it has to run
  // before the requires below.
  jest.doMock('@/platform/brand', () => ({
    brand: { schoolId: 'school', developmentSchoolId: 'trial', universal: false, ...brand },
  }))
  // Both hosts are the same server; the /node prefix alone shows in the received URL which one was
  // addressed.
  jest.doMock('@/platform/hosts', () => ({
    hosts: { main: `${root}/api/v2`, node: `${root}/node/api/v2` },
  }))
  jest.doMock('@/platform/files', () => ({
    // No file is read: the text of the uri becomes the content.
    formPart: ({ uri, name, type }: { uri: string; name: string; type: string }) =>
      new File([uri], name, { type }),
  }))
  // Only a browser has what tells of an upload's progress.
  jest.doMock('@/platform/formUpload', () => ({
    sendBody: async (method: string, url: string, headers: HeadersInit, body: FormData) => {
      const response = await fetch(url, { method, headers, body })
      return { status: response.status, body: await response.text() }
    },
  }))
  // Must come from the same registry as the services, or changing a limit would not reach their
  // calls.
  const { settings } = require('@/sdk/http') as typeof import('@/sdk/http')
  return { settings, ...(require('.') as typeof import('.')) }
}

let school: ReturnType<typeof build>

beforeAll(async () => {
  await new Promise<void>(resolve => server.listen(0, '127.0.0.1', resolve))
  school = build()
})
beforeEach(() => {
  answer = json({ status: 'success' })
})
afterAll(() => {
  const closed = new Promise(resolve => server.close(resolve))
  // close waits for connections that are still open, and some tests leave responses hanging, so
  // these are cut for the promise to resolve.
  server.closeAllConnections()
  return closed
})

test('each call carries the token that was in force when it was made', async () => {
  const { Services, setToken } = school
  setToken('A')
  // Deliberately not awaited: the token changes while this call is under way. The default auth =
  // token is evaluated at the call, so it must still arrive with A.
  const first = Services.getMyProfile()
  setToken('B')
  await Promise.all([first, Services.changePassword()])
  // The two requests may arrive in either order, so they are looked up by URL.
  const tokens = Object.fromEntries(
    received.map(({ url, headers }) => [url, [headers.authorization, headers.authentication_key]]),
  )
  expect(tokens).toMatchObject({
    '/api/v2/get-my-profile': ['Bearer A', 'A'],
    '/api/v2/change-password': ['Bearer B', 'B'],
  })

  // Token B is still in force here, yet signing in must carry neither header.
  await Services.Login({ username: 'asha' })
  expect(last().headers).not.toHaveProperty('authorization')
  expect(last().headers).not.toHaveProperty('authentication_key')

  setToken()
  await Services.getMyProfile()
  expect(last().headers).not.toHaveProperty('authentication_key')
})

test('a success resolves with the whole reply', async () => {
  // Capitalised Success counts too, and fields beside data, such as page 0 and total_unread, must
  // survive.
  const reply = { status: 'Success', data: [{ id: 1 }], page: 0, total_unread: 3 }
  answer = json(reply)
  await expect(school.Services.getStaffListAdmin()).resolves.toEqual(reply)
})

const explained = { status: 'error', message: 'Signed out' }
// After the answer come the rejection of an ordinary operation and that of getUserdata. SUCCESS in
// capitals is neither accepted spelling, so it is a refusal with the words m. For 401 and 429 the
// ordinary reason is an empty string, as the status lies from 400 to 499; 504 lies outside and
// gives undefined.
test.each<[string, Answer, unknown, unknown]>([
  ['a refusal', json({ status: 'SUCCESS', message: 'm' }), 'm', { message: 'm' }],
  ['a page', text('<html></html>'), undefined, { message: true, http_status: 200 }],
  ['nothing', json(false), undefined, { message: true, http_status: 200 }],
  ['401 with a reason', json(explained, 401), '', { message: explained, http_status: 401 }],
  [
    '401 without one',
    text('', 401),
    '',
    {
      message: '(Unauthorized) It means that one or both of your username and password were invalid.',
      http_status: 401,
    },
  ],
  ['429', json(explained, 429), '', { message: 'Something Went Wrong!', http_status: 429 }],
  ['504', text('', 504), undefined, { message: 'Gateway Timeout', http_status: 504 }],
])('%s rejects, and the start learns why', async (_case, given, reason, reasonAtStart) => {
  answer = given
  // toBe keeps the empty string of a refusal apart from the undefined of no clear answer;
  // isUnanswered depends on that difference.
  await expect(school.Services.getMealCalendarAdmin()).rejects.toBe(reason)
  // toEqual ignores undefined properties, so the first row can omit http_status: a reply that was
  // read but not accepted passes no status to reason.
  await expect(school.Services.getUserdata()).rejects.toEqual(reasonAtStart)
})

test('some operations tell the failure itself, others take any reply', async () => {
  const { Services, failureText } = school
  answer = text('', 504)
  await expect(Services.showMealCalendarAdmin()).rejects.toBe('Gateway Timeout')
  // Its succeeded accepts any reply, but a failure is looked at first, so a 504 still rejects.
  await expect(Services.googleDriveTokenUpdate({})).rejects.toBeUndefined()
  answer = json({ status: 'error' })
  await expect(Services.googleDriveTokenUpdate({})).resolves.toEqual({ status: 'error' })

  answer = response => response.destroy()
  const reason = await Services.Logout().catch((failure: unknown) => failure)
  expect(failureText(reason)).toBe("The school can't be reached. Check your connection and try again.")
})

test('storing a test calls back once, with a text only when it failed', async () => {
  const done = jest.fn()
  // addTest returns nothing, so the promise is resolved from inside its callback.
  const store = () =>
    new Promise<void>(resolve => school.Services.addTest(text => resolve(done(text)), { name: 'Unit 1' }))
  // A 500 rejects with undefined, which warning turns into the text about a lost answer, since the
  // test may be stored all the same.
  answer = text('', 500)
  await store()
  answer = json({ status: 'success' })
  await store()
  expect(done.mock.calls).toEqual([[expect.stringMatching(/may have been saved/)], [undefined]])
})

test.each([
  ['late', { TIMEOUT: 50, STEP: 10 }, () => {}, 'too long to answer'],
  [
    'huge',
    { MAX_CONTENT_SIZE: 1000 },
    (response: ServerResponse) => response.write('x'.repeat(1001)),
    'too long to be read',
  ],
])('a %s answer is given up and its connection closed', async (_case, limit, given, reason) => {
  // Logout rejects with the failure itself, so the message shows which limit was hit. The huge
  // answer is 1001 characters against a limit of 1000 and never ends, so only its size can stop
  // it.
  const { settings, Services } = school
  const usual = { ...settings }
  // Changed in place, because the loaded modules hold this same object.
  Object.assign(settings, limit)
  answer = given
  await expect(Services.Logout()).rejects.toThrow(reason)
  await expect(cutOff).resolves.toBe(true)
  Object.assign(settings, usual)
})

test('a load that falls silent is given up, one that still moves is not, and a save waits', async () => {
  const { settings, Services, failureText, isUnanswered } = school
  const usual = { ...settings }
  Object.assign(settings, { SILENCE: 300, STEP: 50 })
  // One character and then silence: the load is given up although its answer had begun.
  answer = response => response.write('{')
  await expect(Services.getStaffListAdmin()).rejects.toBeUndefined()
  await expect(cutOff).resolves.toBe(true)

  // Five parts, 150 ms apart, take 750 ms in all, well over SILENCE, but each gap is only half of
  // it.
  const inParts: Answer = response => {
    const parts = ['{"status":', '"success"', ',"page":', '2', '}']
    const timer = setInterval(() => {
      response.write(parts.shift())
      if (!parts.length) clearInterval(timer)
      if (!parts.length) response.end()
    }, 150)
  }
  answer = inParts
  await expect(Services.getStaffListAdmin()).resolves.toMatchObject({ page: 2 })
  // 600 ms without a byte is twice SILENCE, yet both calls below must wait it out.
  answer = response => setTimeout(() => json({ status: 'success' })(response), 600)
  await expect(Services.addExpensesAdmin()).resolves.toEqual({ status: 'success' })
  await expect(Services.verifyGuestOtp()).resolves.toEqual({ status: 'success' })

  Object.assign(settings, { SILENCE: 100, TIMEOUT: 100 })
  answer = () => {}
  const reason = await Services.addExpensesAdmin().catch((reason: unknown) => reason)
  // The reason is undefined, so failureText alone gives the general words; the hint that it may
  // have been saved comes only through warning.
  expect([isUnanswered(reason), failureText(reason)]).toEqual([true, 'Something Went Wrong!'])
  Object.assign(settings, usual)
})

test('loads that have hung for a while give way to newer ones, and a page comes soon after a silence', async () => {
  const { settings, Services } = school
  const usual = { ...settings }
  Object.assign(settings, { SHORT_SILENCE: 1500, STEP: 100 })
  answer = () => {}
  // String on both paths turns a rejection into a value, so a load that was given up reads
  // 'undefined' and Promise.all cannot reject.
  const hanging = Array.from({ length: 5 }, () => Services.getStaffListAdmin().then(String, String))
  const isOver = jest.fn()
  Promise.all(hanging).then(isOver)
  // 1100 ms here and 600 ms for the page make 1700, past the SHORT_SILENCE of 1500 for the older
  // loads, while the page itself has been silent for only 600.
  await new Promise(resolve => setTimeout(resolve, 1100))
  // A phone sends it only when one of them has given way.
  answer = response => setTimeout(() => json({ status: 'success' })(response), 600)
  await Services.getFeeds()
  // When the page arrives, at least one older load must still be waiting; the next line asks that
  // at least one has given way.
  expect(isOver).not.toHaveBeenCalled()
  await expect(Promise.race(hanging)).resolves.toBe('undefined')
  Object.assign(settings, usual)
})

test('a form carries texts and files; an empty field stays empty', async () => {
  await school.Services.addTutorialAdmin({
    name: 'a',
    class_id: '[1,2]',
    category_id: null,
    subject_id: undefined,
    'documentFile[0]': { uri: 'file:///leaf.pdf', name: 'leaf.pdf', type: 'application/pdf' },
  })
  const { body, headers } = last()
  // Response does the multipart parsing; it needs the received content type for the boundary.
  const form = await new Response(body, {
    headers: { 'content-type': headers['content-type'] as string },
  }).formData()
  const { 'documentFile[0]': file, ...texts } = Object.fromEntries(
    form as unknown as Iterable<[string, unknown]>,
  )
  // null is sent as an empty text, while undefined leaves the field out.
  expect(texts).toEqual({ name: 'a', class_id: '[1,2]', category_id: '' })
  expect(file).toMatchObject({ name: 'leaf.pdf', type: 'application/pdf' })
})

test('a query leaves out what has no value', async () => {
  // Here null is left out, unlike in a form, and the space becomes %20, not a plus sign.
  await school.Services.getStudentList({ class_id: 7, section_id: null, search: 'A & B' })
  expect(last()).toMatchObject({
    method: 'GET',
    url: '/api/v2/get-student-list?class_id=7&search=A%20%26%20B',
  })
})

test('feedback of the development build goes to the second server', async () => {
  const params = { page: 0, serverType: 'x' }
  // This brand makes schoolId equal to developmentSchoolId, and the x given by the caller is
  // replaced by node.
  await build({ schoolId: 'trial' }).Services.getFeedbackListParent(params)
  expect(last().url).toBe('/node/api/v2/student/feedback/list?page=0&serverType=node')
  await school.Services.getFeedbackListParent(params)
  expect(last().url).toBe('/api/v2/student/feedback/list?page=0&serverType=x')
  // The variant must copy the parameters: writing node into the caller's object would show here.
  expect(params).toEqual({ page: 0, serverType: 'x' })
})

test('operations reach their endpoints, oddly spelt ones too', async () => {
  const { Services } = school
  // The category is dropped on purpose: this operation takes no parameters, so the expected URL
  // has no query.
  await Services.getInstaCategoryDropdown({ category_id: 5 })
  await Services.profileChangeRequestPendingTableData()
  await Services.feeProcessAdditionalFeePayment()
  await Services.getEnrollDataDropdown()
  await Services.updateStudentModuleListAdmin()
  await Services.getDigital()
  // The odd spellings in these paths are the addresses the service is called at; correcting one
  // would break the call.
  expect(received.slice(-6).map(({ method, url }) => `${method} ${url}`)).toEqual([
    'GET /api/v2/get-insta-category-dropdown',
    'GET /api/v2/profile-change-request-panding-table-data',
    'POST /api/v2/process-additonal-fee-payment',
    'GET /api/v2/plugin/get-enroll-data',
    'POST /api/v2/student-update',
    'GET /api/v2/student/elarning/digital-content',
  ])
  // @ts-expect-error: a misspelt name doesn't compile.
  expect(Services.getStafListAdmin).toBeUndefined()
})
