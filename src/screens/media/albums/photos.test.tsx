/*
 * Checks the album screen and its uploads against a simulated service. Photos take one of two
 * ways: one after the other through UploadQueue, whose send is replaced by answerUploads, or all
 * in one request once the device poses as Android 14. The first way is judged by the calls of
 * send, the second by what the service was sent. Files enter through the picker's onPicked prop,
 * so no device picker is needed.
 */
import { goBack, longPress, open, pass, press, route, screen, scrollToEnd, service } from '@test/app'
import { act } from '@testing-library/react-native'
import { DocumentPickerModal } from '@/components/files/DocumentPickerModal'
import * as device from '@/platform/device'
import { brokenConnection } from '@/platform/transfers'
import { UploadQueue } from '@/platform/uploadQueue'
import type { UploadAnswer } from '@/platform/uploads'
import { noAnswer } from '@/sdk/http'
import { uploadInTurn } from './uploadRun'

/**
 * The names count from 0, and answerUploads looks its answers up by them: "1.jpg" is the second
 * photo.
 */
const filesOf = (count: number) =>
  Array.from({ length: count }, (_, at) => ({
    uri: `file:///${at}.jpg`,
    name: `${at}.jpg`,
    type: 'image/jpeg',
  }))
const taken = { status: 200, body: '{"status":"success"}' }

/** Each upload gets half way, and then the answer for its file; without one it is taken. */
const answerUploads = (answers: Record<string, UploadAnswer | Error | Promise<UploadAnswer>> = {}) =>
  jest.spyOn(UploadQueue, 'send').mockImplementation(async ({ file, check }, onPercent) => {
    // Reported before the answer is awaited, so a photo whose promise is still open stays at 50%.
    onPercent(50)
    const answer = await (answers[file.name ?? ''] ?? taken)
    // An Error stands for a transfer that broke off and so never reaches check. Any other answer
    // goes through the request's own check, which throws on a refusal just as it would in use.
    if (answer instanceof Error) throw answer
    check(answer)
    return answer
  })

async function pick(count: number) {
  await press('Add')
  act(() => screen.UNSAFE_getByType(DocumentPickerModal).props.onPicked(filesOf(count)))
  // Outlasts the 1000 ms that the hook waits between the picker and the review.
  await pass(1600)
}

// Also puts back the replaced os. Left at Android, it would send the photos of later tests in one
// request.
afterEach(() => jest.restoreAllMocks())

// The 413 has no readable body but is below 500, so it counts as a refusal with the general text.
// The 500 counts as a lost answer although its body says success, and so does a 200 whose body
// isn't JSON.
test.each([
  ['a refusal', { status: 200, body: '{"status":"error","message":"Too large"}' }, 'Too large'],
  ['a refusal without words', { status: 413, body: '' }, 'Something Went Wrong!'],
  ['an error status', { ...taken, status: 500 }, noAnswer.lost],
  ['a hotel’s page', { status: 200, body: '<html>' }, noAnswer.lost],
  ['a broken connection', new Error(brokenConnection), noAnswer.lost],
])('%s fails one photo, and the next still goes', async (_case, answer, reason) => {
  answerUploads({ '1.jpg': answer })
  // One line for each change, with a photo's progress, or its status while it has none. A failure
  // clears the progress, which is why the second photo ends as "Upload failed." between two of
  // 100.
  const seen: string[] = []
  const rows = await uploadInTurn(601, filesOf(3), {
    onChange: all => seen.push(all.map(row => row.progress ?? row.status).join()),
    isWanted: () => true,
  })
  expect(seen).toContain('50,Queued,Queued')
  expect(seen.at(-1)).toBe('100,Upload failed.,100')
  expect(rows.map(({ completed, failed }) => completed || failed)).toEqual([true, reason, true])
})

test('what was refused stays pending, and goes alone the next time', async () => {
  const send = answerUploads({ '1.jpg': { status: 200, body: '{"status":"error","message":"Too large"}' } })
  await open('SubListGallery', { as: 'admin' })
  await pick(3)
  await press('Upload Images', 'Yes')
  expect(screen.getByText('Error while uploading image.\nToo large')).toBeOnTheScreen()
  // Once on opening and once after the run, although one of the three photos failed.
  expect(service.sent('getGalleryImageAdmin')).toHaveLength(2)
  expect(send.mock.calls[0][0]).toMatchObject({ field: 'images[]', parameters: { gallery_id: '603' } })

  await press('OK', 'Send again', 'Upload Images', 'Yes')
  // The first three calls are the first run; the fourth is the second run, with the refused photo
  // alone.
  expect(send.mock.calls.map(([{ file }]) => file.name)).toEqual(['0.jpg', '1.jpg', '2.jpg', '1.jpg'])
})

test('leaving starts no further photo, and says how many are left', async () => {
  // A promise runs its function at once, so finish already holds the real resolve when the test
  // calls it.
  let finish = (_: UploadAnswer) => {}
  const send = answerUploads({ '0.jpg': new Promise(resolve => (finish = resolve)) })
  await open('SubListGallery', { as: 'admin' })
  await pick(2)
  await press('Upload Images', 'Yes')
  expect(screen.getByText('50%')).toBeOnTheScreen()
  await goBack()
  // The photo under way is still let through. The run asks whether it is wanted before the second
  // one, stops there, and counts that one as left: 1 of 2.
  finish(taken)
  await pass()
  expect(send).toHaveBeenCalledTimes(1)
  expect(screen.getByText('Photos not uploaded: 1 of 2')).toBeOnTheScreen()
})

test('of photos in one request whose answer was lost, the album is loaded anew and the user is warned', async () => {
  // Both replacements are needed: one request is used on Android alone, and only when the version
  // is above 13.
  jest.replaceProperty(device, 'os', 'android')
  jest.spyOn(device, 'systemVersion').mockResolvedValue('14')
  await open('SubListGallery', { as: 'admin' })
  await pick(2)
  service.fail('addGalleryImageAdmin')
  await press('Upload Images', 'Yes')
  await pass()
  expect(screen.getByText(`Error while uploading image.\n${noAnswer.lost}`)).toBeOnTheScreen()
  // The album is asked for again even though the request failed, because photos may have arrived
  // without their answer.
  expect(service.sent('getGalleryImageAdmin')).toHaveLength(2)
  await press('OK')
  // Only a success clears the pending photos, so they are still offered here.
  expect(screen.getByText('Send again')).toBeOnTheScreen()
})

test('whoever leaves the album behind photos in one request hears of their end', async () => {
  jest.replaceProperty(device, 'os', 'android')
  jest.spyOn(device, 'systemVersion').mockResolvedValue('14')
  await open('SubListGallery', { as: 'admin' })
  await pick(2)
  // Holds the answer back until the returned function is called, which happens after the page has
  // been left.
  const answer = service.hang('addGalleryImageAdmin')
  await press('Upload Images', 'Yes')
  await pass(15_000)
  await press('Leave this page')
  expect(route().name).toBe('main')
  await answer()
  expect(screen.getByText('The pictures have been added.')).toBeOnTheScreen()
})

test('21 photos are too many; from Android 14 twenty go in one request', async () => {
  jest.replaceProperty(device, 'os', 'android')
  jest.spyOn(device, 'systemVersion').mockResolvedValue('14')
  await open('SubListGallery', { as: 'admin' })
  await pick(21)
  expect(screen.getByText('You can only select 20 images at a time')).toBeOnTheScreen()
  await press('OK')
  // None of the 21 were kept, so this request holds exactly 20 photos, numbered from images[0] to
  // images[19].
  await pick(20)
  await press('Upload Images', 'Yes')
  expect(service.sent('addGalleryImageAdmin')).toMatchObject([
    { gallery_id: '603', 'images[19]': { name: '19.jpg' } },
  ])
})

test('the preview counts over all days, which part at local midnight', async () => {
  await open('SubListGallery', { as: 'admin' })
  // The list loads 15 photos at a time and the preview is built from the loaded rows, so arr
  // reaches 30 only after scrolling.
  await scrollToEnd()
  const photos = service.school.albums[2].photos
  // The first day has one photo, and the second twelve.
  await press('Photo 12')
  const { arr, init } = route().params as { arr: { url: string }[]; init: number }
  expect([arr.length, init]).toEqual([30, 24])
  expect(arr[init].url).toContain(photos[24].image)
})

test('photos are hidden one by one and deleted together; marks outlast a refusal', async () => {
  await open('SubListGallery', { as: 'admin', params: { id: 604, isAdmin: true, hasDeleteAccess: true } })
  await press('Hide photo 2', 'Yes')
  expect(service.sent('updateGalleryImageAdmin')).toEqual([{ id: '10301', status: 'Hide' }])
  expect(screen.getByLabelText('Show photo 2')).toBeOnTheScreen()

  await longPress('Photo 3')
  await longPress('Photo 1')
  // Photo 5 is not marked, and a tap while others are does nothing. Two ids are sent, in the order
  // of the grid and not of the marking.
  await press('Photo 5')
  service.refuse('deleteGalleryImageAdmin', 'The album is locked')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText('The album is locked')).toBeOnTheScreen()
  service.mend()
  // Deletes again without marking anew; the second request equals the first because the refusal
  // left the marks alone.
  await press('OK', 'More options', 'Delete', 'Yes')
  expect(service.sent('deleteGalleryImageAdmin')).toEqual(Array(2).fill({ id: '[10300,10302]' }))
  expect(screen.getAllByLabelText(/^Photo /)).toHaveLength(4)
})

test('who may only look can neither add, hide nor mark', async () => {
  // No rights are passed in the params, so the add button and the eyes are missing and a long
  // press gives only the message.
  await open('SubListGallery', { as: 'teacher', params: { id: 604 } })
  await longPress('Photo 1')
  expect(screen.getByText("Sorry you don't have delete access!")).toBeOnTheScreen()
  expect(screen.queryByLabelText(/^(Add|Hide photo)/)).toBeNull()
})
