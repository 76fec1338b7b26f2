/*
 * Checks what PDFComponent shows when a document loads, fails, never comes or has no address. The
 * viewer is replaced by a mock that draws nothing and records its props, so a test can play its
 * part by calling onLoad or onError. Time is faked and moved on with pass.
 */
import { pass } from '@test/time'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { PDFComponent } from './PDFComponent'

const mockViewer = jest.fn((_props: Viewer) => null)
// Jest lifts this call above the imports and lets the factory refer only to outside names that
// begin with "mock". The inner arrow function puts off reading mockViewer until the viewer is
// drawn.
jest.mock('@/platform/pdfView', () => ({ PdfView: (props: Viewer) => mockViewer(props) }))

interface Viewer {
  uri: string
  onLoad(): void
  onError(reason?: string): void
}
/**
 * Takes the props of the latest render, so the callbacks aren't stale.
 */
const viewer = () => mockViewer.mock.lastCall?.[0] as Viewer

beforeEach(() => {
  jest.useFakeTimers()
  // Every request is answered with 403: a loaded document must not be disturbed by it, and one
  // that never comes must name it.
  globalThis.fetch = jest.fn(async () => ({ status: 403 })) as never
})
afterEach(() => jest.useRealTimers())
/**
 * The odd capitals in the type also check that PDFComponent ignores case.
 */
const show = (uri?: string) =>
  render(<PDFComponent type="Application/PDF" uri={uri} filename="Receipt" close={() => {}} />)

test('a document that loads is shown, whatever the server says to a question about it', async () => {
  show('https://school.example/1.pdf')
  await pass(100)
  act(() => viewer().onLoad())
  await pass(20000)
  expect(screen.queryByText('Loading document...')).toBeNull()
  expect(screen.queryByText('Failed to load document')).toBeNull()
})

test('a document that never comes is explained, and asked for again', async () => {
  show('https://school.example/1.pdf')
  await pass(100)
  await pass(10000)
  expect(screen.getByText('File not accessible (Status: 403)')).toBeTruthy()
  fireEvent.press(screen.getByText('Retry'))
  expect(screen.getByText('Loading document...')).toBeTruthy()
})

test.each([
  ['the viewer’s own reason', 'file:///1.pdf', 'broken page', 'PDF Error: broken page'],
  ['no reason at all', 'file:///1.pdf', undefined, 'Failed to load PDF document'],
])('a failure with %s', async (_case, uri, reason, text) => {
  show(uri)
  act(() => viewer().onError(reason))
  expect(screen.getByText(text)).toBeTruthy()
})

test('nothing to show is said at once', () => {
  show()
  expect(screen.getByText('No file URL provided')).toBeTruthy()
})
