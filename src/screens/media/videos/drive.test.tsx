import { open, pass, press, route, screen, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { DocumentPickerModal } from '@/components/files/DocumentPickerModal'
import * as files from '@/platform/files'
import { sampleTokens } from '@/platform/google'
import * as google from '@/platform/googleSignIn'
import * as secureStorage from '@/platform/secureStorage'
import * as uploads from '@/platform/uploads'
import { send, store } from '@/store'
import { driveFolder } from './drive'

jest.mock('@/platform/video', () => ({ Video: 'View' }))

/** Google gives these answers, one after the other. */
function answerDrive(...answers: object[]) {
  const school = globalThis.fetch
  const asked: { url: string; body?: unknown }[] = []
  globalThis.fetch = (async (url: string, init: RequestInit) => {
    if (!url.includes('/drive/')) return school(url, init)
    asked.push({ url: decodeURIComponent(url), body: init.body })
    return { ok: true, status: 200, text: async () => JSON.stringify(answers.shift()) }
  }) as never
  return asked
}

afterEach(() => jest.restoreAllMocks())

test('the folder is looked for outside the trash, made once, and must be the only one', async () => {
  const asked = answerDrive({ files: [] }, { id: 'new' }, { files: [{ id: 'new' }] }, { files: [{}, {}] })
  expect([await driveFolder('t'), await driveFolder('t')]).toEqual(['new', 'new'])
  await expect(driveFolder('t')).rejects.toThrow('more than one folder')
  expect(asked[0].url).toContain('trashed = false')
  expect(asked.filter(({ body }) => body)).toHaveLength(1)
})

async function upload(answer: uploads.UploadAnswer) {
  answerDrive({ files: [{ id: 'folder' }] })
  jest.spyOn(files, 'readBase64').mockResolvedValue('RklMTQ==')
  const post = jest.spyOn(uploads, 'postWithProgress').mockResolvedValue(answer)
  await open('AddVideoDrive', { params: { data: [{ id: 951 }] } })
  act(() => send({ type: 'SET_GOOGLE_LOGIN_TOKEN', payload: 'token' }))
  await press('Add Video')
  const picker = screen.UNSAFE_getByType(DocumentPickerModal).props
  act(() => {
    picker.onPicked({ uri: 'file:///a.mp4', name: 'Our "day".mp4', type: 'video/mp4' })
    picker.onClose()
  })
  await press('Upload')
  await pass()
  expect(screen.queryByText(/upload in progress/)).toBeNull()
  return post.mock.calls[0]
}

test('a video goes to Drive in one request, and its link to the school', async () => {
  const [, headers, body] = await upload({ status: 200, body: '{"id":"film"}' })
  const mark = `--${headers['Content-Type'].split('boundary=')[1]}`
  expect(headers.Authorization).toBe('Bearer token')
  expect(body).toBe(
    `${mark}\r\nContent-Type: application/json\r\n\r\n{"name":"Our \\"day\\".mp4","mimeType":"video/mp4","parents":["folder"]}\r\n` +
      `${mark}\r\nContent-Transfer-Encoding: base64\r\n\r\nRklMTQ==\r\n${mark}--\r\n`,
  )
  expect(service.school.videos[0].link).toBe('https://www.googleapis.com/drive/v3/files/film?alt=media')
  expect(screen.getByText('Video Updated Successfully')).toBeOnTheScreen()
})

test.each([
  [{ status: 403, body: '{"error":"quota"}' }, '{"error":"quota"}'],
  [{ status: 200, body: '{}' }, 'Google Drive has not taken the video.'],
])('after %j nothing is saved', async (answer, text) => {
  await upload(answer)
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(service.sent('updateVideoAdmin')).toEqual([])
})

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
