/*
 * Tests the way of a video into Google Drive, from the folder search to the record at the school,
 * and the sign-in before it. `answerDrive` replaces `fetch` for Drive's addresses, and a spy on
 * `UploadQueue.put` stands in for the transfer of the file itself. `choose` opens the form with a
 * token and a picked file, and `upload` adds the press and the wait. Since Drive's answers are
 * used up in order, each test must list them in the order in which the code asks.
 */
import { open, pass, press, route, screen, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { DocumentPickerModal } from '@/components/files/DocumentPickerModal'
import { sampleTokens } from '@/platform/google'
import * as google from '@/platform/googleSignIn'
import * as secureStorage from '@/platform/secureStorage'
import { UploadQueue } from '@/platform/uploadQueue'
import { send, store } from '@/store'
import { driveFolder } from './drive'

jest.mock('@/platform/video', () => ({ Video: 'View' }))

interface Answer {
  status?: number
  place?: string
  body: object
}
/**
 * The answer to a folder search: `found()` is no folder, `found({}, {})` is two.
 */
const found = (...files: object[]) => ({ body: { files } })

/** Google gives these answers, one after the other. */
function answerDrive(...answers: Answer[]) {
  // The `fetch` in place so far. Requests that aren't for Drive still go to it.
  const school = globalThis.fetch
  const asked: { url: string; body?: unknown; headers?: unknown }[] = []
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    if (!url.includes('/drive/')) return school(url, init)
    // `driveFolder` encodes its query, so the address is decoded here to let a test look for plain
    // words such as `trashed = false`.
    asked.push({ url: decodeURIComponent(url), body: init.body, headers: init.headers })
    // A request beyond the listed answers destructures `undefined`. The fetch then rejects, and
    // `reach` reports that Drive can't be reached.
    const { status = 200, place, body } = answers.shift() as Answer
    const headers = new Headers(place ? { Location: place } : {})
    // Just the parts of a response that `reach` reads.
    return { status, headers, text: async () => JSON.stringify(body) }
  }) as never
  return asked
}

afterEach(() => jest.restoreAllMocks())

test('the folder is looked for outside the trash, made once, and must be the only one', async () => {
  // The first call finds nothing and makes the folder, using two answers. The second call finds it
  // with one answer, and the third gets two folders and must reject.
  const asked = answerDrive(found(), { body: { id: 'new' } }, found({ id: 'new' }), found({}, {}))
  expect([await driveFolder('t'), await driveFolder('t')]).toEqual(['new', 'new'])
  await expect(driveFolder('t')).rejects.toThrow('more than one folder')
  expect(asked[0].url).toContain('trashed = false')
  // The searches are GETs without a body, so the one request that has a body is the one that makes
  // the folder.
  expect(asked.filter(({ body }) => body)).toHaveLength(1)
})

/**
 * Drive's consent to an upload: the status falls back to 200, and `Location` names the address
 * that takes the file.
 */
const opened = { place: 'https://drive.example/film', body: {} }

async function choose() {
  // The id makes this an edit, which is why the tests look for `updateVideoAdmin` and 'Video
  // Updated Successfully'.
  await open('AddVideoDrive', { params: { data: [{ id: 951 }] } })
  act(() => send({ type: 'SET_GOOGLE_LOGIN_TOKEN', payload: 'token' }))
  await press('Add Video')
  // The picker's props are called directly, in place of choosing a file in the phone's own dialog.
  const picker = screen.UNSAFE_getByType(DocumentPickerModal).props
  act(() => {
    // The quotes in the name show that it reaches Drive properly escaped.
    picker.onPicked({ uri: 'file:///a.mp4', name: 'Our "day".mp4', type: 'video/mp4' })
    picker.onClose()
  })
}

/** Uploads a video to a Drive that answers so, first to the question and then to the file. */
async function upload(opening: Answer, answer = { status: 200, body: '{"id":"film"}' }) {
  const asked = answerDrive(found({ id: 'folder' }), opening)
  const put = jest.spyOn(UploadQueue, 'put').mockResolvedValue(answer)
  await choose()
  await press('Upload')
  await pass()
  // Holds for each outcome that uses this helper: the loader must be gone after a success and
  // after a failure.
  expect(screen.queryByText(/upload in progress/)).toBeNull()
  // `asked[0]` is the folder search, so `asked[1]` is the request that opens the upload.
  return { question: asked[1], put }
}

test('a video goes to Drive from its file, and its link to the school', async () => {
  const { question, put } = await upload(opened)
  expect(question).toMatchObject({
    headers: { Authorization: 'Bearer token' },
    body: '{"name":"Our \\"day\\".mp4","mimeType":"video/mp4","parents":["folder"]}',
  })
  expect(put).toHaveBeenCalledWith(
    'https://drive.example/film',
    { uri: 'file:///a.mp4', type: 'video/mp4' },
    expect.any(Function),
    expect.any(AbortSignal),
  )
  expect(service.school.videos[0].link).toBe('https://www.googleapis.com/drive/v3/files/film?alt=media')
  expect(screen.getByText('Video Updated Successfully')).toBeOnTheScreen()
})

// In the first case `undefined` lets `upload` fall back to its default answer, which isn't used:
// the 401 already ends the upload at its opening. The expected texts are Drive's records as JSON,
// or the form's own words where the id is missing.
test.each<[string, Answer, Awaited<ReturnType<typeof UploadQueue.put>> | undefined, string]>([
  ['an expired sign-in', { status: 401, body: { error: 'expired' } }, undefined, '{"error":"expired"}'],
  ['a full Drive', opened, { status: 403, body: '{"error":"quota"}' }, '{"error":"quota"}'],
  ['no id', opened, { status: 200, body: '{}' }, 'Google Drive has not taken the video.'],
])('after %s nothing is saved', async (_case, opening, answer, text) => {
  await upload(opening, answer)
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(service.sent('updateVideoAdmin')).toEqual([])
})

test('whoever leaves while the school is silent reads that the video was refused', async () => {
  // The refusal is arranged first and then held back by `hang`, so that it arrives only when
  // `answer()` is called, after the user has left.
  service.refuse('updateVideoAdmin', 'Closed for the year')
  const answer = service.hang('updateVideoAdmin')
  await upload(opened)
  await pass(15_000)
  await press('Leave this page')
  expect(route().name).toBe('main')
  await answer()
  expect(screen.getByText('What you sent was refused')).toBeOnTheScreen()
  expect(screen.getByText(/Closed for the year/)).toBeOnTheScreen()
})

test('a video that waits for a network can be stopped, and stays chosen', async () => {
  const asked = answerDrive(found({ id: 'folder' }), opened)
  // This promise never settles, so nothing but Cancel can end the upload.
  const put = jest.spyOn(UploadQueue, 'put').mockReturnValue(new Promise(() => {}))
  await choose()
  await press('Upload', 'Cancel')
  await pass()
  // Both questions to Drive were answered before the stop, so it is the transfer itself that is
  // cut off.
  expect(asked).toHaveLength(2)
  // The fourth argument of `put` is the signal that Cancel aborts.
  expect(put.mock.lastCall?.[3]?.aborted).toBe(true)
  expect(screen.getByText('The upload was stopped.')).toBeOnTheScreen()
  expect(screen.queryByText(/upload in progress/)).toBeNull()
  expect(screen.getByText('Upload')).toBeOnTheScreen()
  expect(service.sent('updateVideoAdmin')).toEqual([])
})

// Each case names the page on which the user ends up. Only the refused report lets the sign-in go
// on; the other two must show the banner and leave the signed-in flag false.
test.each([
  ['a refused report', () => service.refuse('googleDriveTokenUpdate', 'No'), 'AddVideoDrive'],
  ['a lost report', () => service.fail('googleDriveTokenUpdate'), 'SignInGoogle'],
  ['a failed write', () => jest.spyOn(secureStorage, 'set').mockRejectedValue('Locked'), 'SignInGoogle'],
])('a sign-in with %s leaves no loader', async (_case, arrange, name) => {
  jest.spyOn(google, 'authorize').mockResolvedValue(sampleTokens())
  await open('SignInGoogle')
  arrange()
  await press('Sign In With Google')
  expect(route().name).toBe(name)
  expect(Boolean(screen.queryByText('Failed to login!'))).toBe(name === 'SignInGoogle')
  expect(store.getState().CommonCMPTReducer).toMatchObject({
    loader: false,
    isLoggenInWithGoogle: name !== 'SignInGoogle',
  })
})
