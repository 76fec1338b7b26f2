/*
 * Checks the sample school from outside, through real HTTP calls to one server that is started
 * once for these tests. Visitors sign in, call the service and steer it by its controls, which set
 * faults, read the recorded calls and change the school. Because the server is shared, what a test
 * leaves behind is cleared after it, and a test signs in anew for itself.
 */
import { answers } from './areas'
import { type SchoolServer, startSchool } from './server'
import { signIn, visitor } from './visitor'

let school: SchoolServer
beforeAll(async () => {
  school = await startSchool()
})
afterAll(() => school.close())
// Without this a fault or a changed password would reach into the next test.
afterEach(async () => {
  const reviewer = visitor(school.port)
  await reviewer.control('DELETE', 'faults')
  await reviewer.control('POST', 'reset')
})

test('a list comes in pages, and the last one leads nowhere', async () => {
  const parent = await signIn(school.port, 'parent')
  const seen: unknown[] = []
  const pages: unknown[] = []
  let page = 0
  // The reply names the page to ask for next, and 0 ends the loop. With ten to a page, 23 rows
  // take three calls, which name 1, 2 and 0.
  do {
    const reply = await parent.get('student/insta-alert/list', { perPage: '10', page: String(page) })
    seen.push(...(reply.data as { id: number }[]).map(({ id }) => id))
    page = Number(reply.page)
    pages.push(page)
  } while (page)
  expect(pages).toEqual([1, 2, 0])
  expect(new Set(seen).size).toBe(23)
})

test('a dead token ends a call, but not one that visitors may make', async () => {
  const parent = await signIn(school.port, 'parent')
  expect(await parent.get('get-user-data')).toMatchObject({ http: 200, data: { userType: 'lv_parent' } })
  await parent.get('logout')
  expect(await parent.get('get-user-data')).toMatchObject({ http: 401 })
  // The same dead token is still sent here; a call open to visitors must not fail because of it.
  expect(await parent.get('get-app-data')).toMatchObject({ http: 200, status: 'success' })
  expect(await visitor(school.port).get('get-user-data')).toMatchObject({ http: 401 })
})

test('a new password ends the other sign-ins and leaves the one in use', async () => {
  // Two sign-ins of one account, each with a token of its own; the change is made with the first.
  const [phone, tablet] = [await signIn(school.port, 'parent'), await signIn(school.port, 'parent')]
  const change = { current_password: 'school', new_password: 'garden', confirm_password: 'garden' }
  expect(await phone.post('change-password', change)).toMatchObject({ status: 'success' })
  expect(await phone.get('get-my-profile')).toMatchObject({ http: 200 })
  expect(await tablet.get('get-my-profile')).toMatchObject({ http: 401 })
  // A fresh sign-in shows that the new password is really stored, not just accepted.
  await expect(signIn(school.port, 'parent', 'garden')).resolves.toBeDefined()
})

test('parents see their own child and none of the staff’s pages', async () => {
  const parent = await signIn(school.port, 'parent')
  const admin = await signIn(school.port, 'admin')
  const others = (await admin.get('student-fee-table-data', { student_name: 'Ishaan Nair' })).data as [
    { student_id: number },
  ]
  expect(others).toHaveLength(1)
  // A refusal has http 200, so the status in the body is what tells it from a success.
  expect(await parent.get('student-fee-table-data')).toMatchObject({ status: 'error' })
  const receipt = { student_id: String(others[0].student_id) }
  // Whoever is named, the school looks at the parent's own child, whose fees are not all paid.
  expect(await parent.post('generate-consolidated-receipt', receipt)).toMatchObject({
    message: 'Some of this year’s fees are still pending.',
  })
  // The parent's call named this student, so the empty receipt shows that nothing was made for
  // that child either.
  expect(await admin.get('student-fee-print-list', receipt)).toMatchObject({ consolidated_receipt: '' })
})

test.each([
  ['refuse', { http: 200, status: 'error', message: 'Closed today' }],
  ['500', { http: 500, message: 'Closed today' }],
  ['503', { http: 503 }],
  ['401', { http: 401 }],
  ['empty', { http: 200, status: 'success', data: [] }],
])('a fault answers as told: %s', async (as, answer) => {
  const parent = await signIn(school.port, 'parent')
  await parent.control('POST', 'faults', {
    on: 'get get-student-feed',
    as,
    message: 'Closed today',
    times: 1,
  })
  // Another call goes through untouched and must not use up the fault, which is set for one time.
  expect(await parent.get('get-my-profile')).toMatchObject({ http: 200 })
  expect(await parent.get('get-student-feed')).toMatchObject(answer)
  // The fault is spent by now, so the real feed comes back with entries in it.
  expect((await parent.get('get-student-feed')).data).not.toHaveLength(0)
})

test('a dropped call gets no answer, a slow one gets it late', async () => {
  const guest = visitor(school.port)
  await guest.control('POST', 'faults', { on: '*', as: 'drop', times: 1 })
  // The server closes the connection without a reply, so the fetch itself fails and there is no
  // status to look at.
  await expect(guest.get('get-app-data')).rejects.toThrow()
  await guest.control('POST', 'faults', { on: '*', delay: 120 })
  const start = Date.now()
  await guest.get('get-app-data')
  // Five milliseconds less than the delay leave room for the rounding of timers and clocks.
  expect(Date.now() - start).toBeGreaterThanOrEqual(115)
})

test('reviewers read what was asked, files included, and change the school and its accounts', async () => {
  const teacher = await signIn(school.port, 'teacher')
  // Empties the record, because the match below wants exactly one call in it. Control calls don't
  // enter the record, so reading it adds nothing.
  await teacher.control('DELETE', 'requests')
  const bytes = Uint8Array.from([1, 13, 10, 13, 10, 45, 45, 255])
  const note = new File([bytes], 'doctor "A".png', { type: 'image/png' })
  // The line break and the dash in the reason, like the quotation marks in the file's name, must
  // come through the form unchanged.
  const leave = { name: 'Kavita', start_date: '1900000000', end_date: '1900086400', reason: 'Fever\r\n–' }
  await teacher.post('staff-absentee-form', { ...leave, attachment: note })
  expect(await teacher.control('GET', 'requests')).toMatchObject([
    {
      method: 'post',
      path: 'staff-absentee-form',
      params: { ...leave, attachment: { name: 'doctor "A".png', type: 'image/png', size: 8 } },
      headers: { authorization: `Bearer ${teacher.token}` },
      status: 200,
    },
  ])
  // The new note is expected first in the list. Its attachment comes as a full address, so it can
  // be fetched as it stands, and the bytes must equal those sent.
  const [first] = (await teacher.get('staff-absentee-table-data')).data as [{ attachment: string }]
  expect(new Uint8Array(await (await fetch(first.attachment)).arrayBuffer())).toEqual(bytes)

  await teacher.control('POST', 'school', { app_status: '0' })
  expect(await teacher.get('get-app-data')).toMatchObject({ data: { app_status: '0' } })
  await teacher.control('POST', 'account', { username: 'teacher', name: 'K. Joshi' })
  expect(await teacher.get('get-user-data')).toMatchObject({ data: { user_data: { name: 'K. Joshi' } } })
  // The reset is itself under test here: the status goes from "0" back to "1".
  await teacher.control('POST', 'reset')
  expect(await teacher.get('get-app-data')).toMatchObject({ data: { app_status: '1' } })
})

test('a forgotten password changes only with a checked code, and once', async () => {
  const guest = visitor(school.port)
  const parent = await signIn(school.port, 'parent')
  const { phone } = (await parent.get('get-my-profile')).data as { phone: string }
  const account = { username: 'parent', phone, type: '1' }
  const change = { ...account, password: 'tree', confirm_password: 'tree' }
  await guest.post('forgot-password', account)
  // The order of the calls is the point: a code has been asked for but not checked, so the change
  // is refused, and a wrong code doesn't help.
  expect(await guest.post('forgot-reset-password', change)).toMatchObject({ status: 'error' })
  expect(await guest.post('forgot-password-verify-otp', { ...account, otp: '111111' })).toMatchObject({
    status: 'error',
  })
  await guest.post('forgot-password-verify-otp', { ...account, otp: '123456' })
  expect(await guest.post('forgot-reset-password', change)).toMatchObject({ status: 'success' })
  // The first change uses up the checked code, so the same call fails the second time. Sign-ins
  // from before the change end as well.
  expect(await guest.post('forgot-reset-password', change)).toMatchObject({ status: 'error' })
  expect(await parent.get('get-my-profile')).toMatchObject({ http: 401 })
})

test('every read answers everybody who may ask, in less than a megabyte', async () => {
  const askers = await Promise.all(
    ['parent', 'applicant', 'admin', 'teacher'].map(name => signIn(school.port, name)),
  )
  // The list comes from the table of answers, so a new read is tested without being added here.
  // `logout` is left out because it would end the asker's token midway. Cutting four characters
  // turns "get homework-show" into "homework-show".
  const reads = Object.keys(answers)
    .filter(row => row.startsWith('get ') && row !== 'get logout')
    .map(row => row.slice(4))
  for (const asker of askers) {
    for (const path of reads) {
      const { http, ...body } = await asker.get(path, { class_id: '6', section_id: '61', id: '1' })
      // The path is part of both texts so that a failure names the read. A refusal passes too,
      // since it comes with http 200.
      expect(`${path} ${http}`).toBe(`${path} 200`)
      expect(JSON.stringify(body).length).toBeLessThan(1_000_000)
    }
  }
}, 60_000)
