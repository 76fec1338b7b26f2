/*
 * Presses Remove and then Yes on the rendered cards, with the dialog and the service mocked, and
 * checks what the parent is told. The table covers one document at a time through a log of
 * callbacks. The last test keeps a real list in state, because positions only shift when the list
 * shrinks.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { RenderSelectedDocument } from './RenderSelectedDocument'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/services', () => ({
  failureText: String,
  Services: { studentDocumentDestroyAdmin: jest.fn() },
}))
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
  // The refusal is a plain string, which the mocked failureText passes on as it is, so the
  // dialog's title becomes 'no'.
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
  // The handler's promise is returned to act, so the busy and gone entries are complete before
  // they are compared.
  await act(async () => buttons?.find(({ text }) => text === 'Yes')?.onPress?.())
  expect(told).toEqual(expected)
  // Two entries occur only in the refused case, where a second dialog has followed the question.
  expect(jest.mocked(alert).mock.lastCall?.[0]).toBe(expected.length === 2 ? 'no' : 'Confirmation')
})

function Documents() {
  const [documents, setDocuments] = useState([{ id: 1 }, { id: 2 }, { id: 3 }])
  return (
    <>
      <Text>Left: {documents.map(({ id }) => id).join()}</Text>
      <RenderSelectedDocument
        documents={documents}
        removeFile={position => setDocuments(old => old.filter((_, at) => at !== position))}
        setApiCall={() => {}}
      />
    </>
  )
}

test('two documents that go at the same time take no third one with them', async () => {
  const ends: (() => void)[] = []
  // Each call stays open until the test runs its entry in ends, so both removals can be under way
  // together.
  remove.mockImplementation(() => new Promise(resolve => ends.push(() => resolve({} as never))))
  render(<Documents />)
  for (const position of [0, 1]) {
    fireEvent.press(screen.getAllByText('Remove')[position])
    // The promise is dropped with void: waiting for it here would hang, as nothing has resolved it
    // yet.
    await act(async () => void jest.mocked(alert).mock.lastCall?.[2]?.[0].onPress?.())
  }
  await act(async () => ends[0]())
  // Document 2 was pressed at position 1 but stands at 0 once document 1 has gone. Using the old
  // position would take document 3.
  await act(async () => ends[1]())
  expect(screen.getByText('Left: 3')).toBeOnTheScreen()
})
