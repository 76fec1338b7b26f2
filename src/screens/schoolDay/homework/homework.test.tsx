import { goBack, open, pass, press, route, screen, service } from '@test/app'
import { pdfOf, pickFiles } from '@test/picking'
import * as files from '@/platform/files'
import * as permissions from '@/platform/permissions'
import { send, store } from '@/store'

const item = (homework_id: number, name: string, status: string, record_status = 'Published') => ({
  homework_id,
  name,
  status,
  record_status,
  view_status: '0',
})

test('items stand under their sections, also when a page holds only those of the other tab', async () => {
  const hidden = Array.from({ length: 10 }, (_, id) => item(id, 'Old', 'past'))
  const shown = [
    item(11, 'Done', 'completed'),
    item(12, 'Soon', 'active', 'Scheduled'),
    item(13, 'Now', 'active'),
  ]
  service.answer('getHomeworkListParent', ({ page }) => page([...hidden, ...shown]))
  await open('WorkDetails', { params: { homework_type: '2' } as never })
  expect(screen.getAllByText(/^(Old|Done|Soon|Now)$/).map(({ props }) => props.children)).toEqual([
    'Now',
    'Soon',
    'Done',
  ])
  expect(service.sent('getHomeworkListParent')[0]).toEqual({
    homework_type: '1',
    status: '0',
    page: '0',
    perPage: '10',
  })

  await press(/^Archi/)
  expect(screen.getAllByText('Old')).toHaveLength(10)
  await press('Assignment')
  expect(service.sent('getHomeworkListParent').at(-1)).toMatchObject({ homework_type: '2', status: '0' })
})

test('the counter falls once for an active item, and not for a completed or an upcoming one', async () => {
  service.answer('getHomeworkListParent', [
    item(911, 'Now', 'active'),
    item(912, 'Soon', 'active', 'Scheduled'),
    item(913, 'Done', 'completed'),
  ])
  await open('WorkDetails')
  send({ type: 'REMOVE_COUNTERS', payload: { type: 'homework', counter: -3 } })
  expect(screen.queryByRole('button', { name: /Soon/ })).toBeNull()
  for (const name of ['Now', 'Now', 'Done']) {
    await press(name)
    expect(route().name).toBe('SubjectWorkDetails')
    await goBack()
  }
  expect(service.sent('studentUpdateLog')).toEqual([{ id: '911', module_name: 'homework' }])
  expect(store.getState().CommonCMPTReducer.homeWorkCounters).toBe(2)
})

test('work is handed in as one file, which stays chosen whatever the service says', async () => {
  await open('SubjectWorkDetails')
  expect(screen.queryByText('Submit')).toBeNull()
  await pickFiles(['Upload Homework', 'Choose file'], pdfOf('sums.pdf'))
  service.refuse('submitHomeworkParent', 'Too late')
  await press('Submit')
  expect(screen.getByText('Too late')).toBeOnTheScreen()
  service.mend()
  await press('OK', 'Submit')
  expect(service.sent('submitHomeworkParent')[1]).toMatchObject({
    homework_id: '911',
    homework_file: { name: 'sums.pdf' },
  })
  expect(screen.getByText('sums.pdf')).toBeOnTheScreen()
  expect(screen.queryByText('Submit')).toBeNull()
  expect(screen.getAllByText('Submitted')).toHaveLength(2)
  await press('Submit again')
  expect(service.sent('submitHomeworkParent')).toHaveLength(3)
  await pickFiles(['Upload Homework', 'Choose file'], pdfOf('sums, mended.pdf'))
  expect(screen.getByText('Submit')).toBeOnTheScreen()
  expect(screen.getAllByText('Submitted')).toHaveLength(1)
})

test('pictures from the gallery and the camera are handed in as the pages of one PDF', async () => {
  jest.spyOn(permissions, 'request').mockResolvedValue('granted')
  jest.spyOn(files, 'compressImage').mockResolvedValue(null)
  const join = jest.spyOn(files, 'imagesToPdf').mockImplementation(async pages => `/${pages.join('+')}.pdf`)
  const add = async (button: string, way: string, ...places: string[]) => {
    const pictures = places.map(
      uri => ({ uri, path: uri, realPath: uri, type: 'image', mime: 'image/jpeg', size: 9 }) as const,
    )
    jest.spyOn(files, way === 'Take a photo' ? 'takeMedia' : 'pickMedia').mockResolvedValueOnce(pictures)
    await press(button, way)
    await pass()
  }
  const handedIn = () => service.sent('submitHomeworkParent').at(-1)?.homework_file
  await open('SubjectWorkDetails')
  await add('Upload Homework', 'Take a photo', 'a')
  await add('Add another page', 'Take a photo', 'blurred')
  await add('Add another page', 'Choose from gallery', 'c', 'd')
  await press('Submit')
  expect(handedIn()).toMatchObject({ uri: '/a+blurred+c+d.pdf', type: 'application/pdf' })

  await press('Remove Page 2', 'Submit')
  expect(handedIn()).toMatchObject({ uri: '/a+c+d.pdf' })

  jest.spyOn(console, 'warn').mockImplementation()
  join.mockRejectedValueOnce(new Error('full'))
  await add('Add another page', 'Take a photo', 'e')
  await press('Submit')
  expect(screen.getByText('Error while conver to pdf..')).toBeOnTheScreen()
  expect(service.sent('submitHomeworkParent')).toHaveLength(2)

  await press('OK', 'Remove Page 4', 'Remove Page 3', 'Remove Page 2', 'Submit')
  expect(handedIn()).toMatchObject({ uri: 'a', type: 'image/jpeg' })

  await press('Remove img-a.jpg')
  await add('Upload Homework', 'Choose from gallery', 'x', 'y')
  await add('Add another page', 'Take a photo', 'z')
  await press('Submit')
  expect(handedIn()).toMatchObject({ uri: '/x+y+z.pdf' })
})
