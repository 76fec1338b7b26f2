/*
 * Drives the picture preview through its labels and dialog, and checks the text of the upload list
 * in three states.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { FileUploadComponent } from './FileUploadComponent'
import { SelectedImageModal } from './SelectedImageModal'

jest.mock('./Zoom', () => ({ ZoomPager: () => null }))

const tap = (...names: string[]) => {
  // Each name is looked up anew after the previous press, first as a label and then as visible
  // text, so later names see the changed screen.
  for (const name of names) fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name))
}

function preview(...uris: string[]) {
  const handlers = { closePop: jest.fn(), uploadClick: jest.fn() }
  render(
    <>
      <SelectedImageModal visible images={uris.map(uri => ({ uri }))} {...handlers} />
      <DialogHost />
    </>,
  )
  return handlers
}

test('the preview hands over the pictures that are left, once they are confirmed', async () => {
  const { uploadClick } = preview('a', 'b', 'c')
  // Picture 2 is shown large, but removing the third sets the preview back to the first, so 'a'
  // ends up selected.
  tap('Picture 2', 'Remove picture 3', 'Upload Images')
  fireEvent.press(await screen.findByText('Yes'))
  expect(uploadClick).toHaveBeenCalledWith([
    { uri: 'a', isSelected: true },
    { uri: 'b', isSelected: false },
  ])
})

test('taking the last picture away leaves the preview', () => {
  const { closePop } = preview('a')
  tap('Remove picture 1')
  expect(closePop).toHaveBeenCalledTimes(1)
})

// 42.5 is rounded up to 43%, completed outweighs the percentage, and a progress of 0 leaves the
// status text.
test.each([
  [{ progress: 42.5 }, '43%'],
  [{ progress: 80, completed: true }, 'Upload Finished'],
  [{ progress: 0 }, 'Waiting...'],
])('an upload with %o reads %s', (state, text) => {
  render(<FileUploadComponent data={[{ uri: 'a', name: 'a.jpg', status: 'Waiting...', ...state }]} />)
  expect(screen.getByText(text)).toBeTruthy()
})
