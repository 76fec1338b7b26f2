import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { RenderSelectedDocument } from './RenderSelectedDocument'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/services', () => ({ Services: { studentDocumentDestroyAdmin: jest.fn() } }))
const remove = jest.mocked(Services.studentDocumentDestroyAdmin)

test.each<[string, object, 'resolves' | 'rejects', unknown[]]>([
  ['a file that was only picked goes at once', { uri: 'a.jpg' }, 'rejects', ['gone 0']],
  [
    'a kept file goes when the service has removed it',
    { id: 7 },
    'resolves',
    ['busy true', 'busy false', 'gone 0'],
  ],
  ['a kept file stays when the service refuses', { id: 7 }, 'rejects', ['busy true', 'busy false']],
])('%s', async (_case, document, answer, expected) => {
  remove.mockImplementation(() =>
    answer === 'resolves' ? Promise.resolve({} as never) : Promise.reject('no'),
  )
  const told: string[] = []
  render(
    <RenderSelectedDocument
      documents={[document]}
      removeFile={position => told.push(`gone ${position}`)}
      setApiCall={(_position, isBusy) => told.push(`busy ${isBusy}`)}
    />,
  )
  await act(async () => void fireEvent.press(screen.getByText('Remove')))
  const buttons = jest.mocked(alert).mock.lastCall?.[2]
  await act(async () => buttons?.find(({ text }) => text === 'Yes')?.onPress?.())
  expect(told).toEqual(expected)
})
