/*
 * Tests the form fields through what a user sees and presses: pickers, the filter sheet, date
 * fields and attachments. The phone's date picker and file functions are mocked, so a test plays
 * the user's part there by calling `picker.onChange` or by setting what a pick returns. Timers are
 * fake, and `pass` moves them on where a field needs time to settle.
 */
import { pass } from '@test/time'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentProps, useState } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import type { DatePickerProps } from '@/platform/datePicker'
import * as files from '@/platform/files'
import type { Option } from '../base/options'
import { Text } from '../Text'
import { AttachmentField, LIMIT_15MB } from './AttachmentField'
import { readAttributes } from './attributes'
import { DateField } from './DateField'
import { FilterSheet } from './FilterSheet'
import { PickerField } from './PickerField'
import { useFilter } from './useFilter'
import { type Options, useOptions } from './useOptions'

/**
 * The props of the date picker drawn last. They are set while it renders, so a test must open its
 * field before it reads `picker`.
 */
let picker: DatePickerProps
jest.mock('@/platform/datePicker', () => ({
  DatePicker: (given: DatePickerProps) => {
    picker = given
    return null
  },
}))
// The two pick functions return nothing until a test gives them files; the others settle with
// fixed answers, so no picture is really shrunk or joined.
jest.mock('@/platform/files', () => ({
  pickMedia: jest.fn(),
  pickDocuments: jest.fn(),
  compressImage: async () => null,
  size: async () => 9,
  imagesToPdf: async () => '/joined.pdf',
}))

const classes = [
  { id: 1, name: 'Nursery' },
  { id: 2, name: 'Class 1' },
]

// The fake clock also stands still between steps, which lets a test compare a picker's "now" with
// `new Date()` exactly.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

/**
 * Shows the applied filter and the draft side by side, so that a test can tell which of the two a
 * press has changed.
 */
function Filters() {
  const filter = useFilter({ class_id: 0 })
  return (
    <>
      <Text>Listed: {filter.applied.class_id}</Text>
      <Text onPress={filter.open}>Open</Text>
      <FilterSheet filter={filter} apply="Apply">
        <Text onPress={() => filter.set({ class_id: 2 })}>Field: {filter.draft.class_id}</Text>
      </FilterSheet>
    </>
  )
}

const ClassField = ({ load }: { load: jest.Mock }) => (
  <PickerField options={useOptions<Option>(load)} value={2} onPick={() => {}} />
)

/**
 * Keeps the files in state, so that one pick or removal builds on the one before it.
 */
function Attachments() {
  const [value, setValue] = useState([{ uri: 'a', name: 'Circular.pdf', type: 'application/pdf', size: 9 }])
  return (
    <>
      <DialogHost />
      <AttachmentField many limit={LIMIT_15MB} value={value} onChange={setValue as never} />
    </>
  )
}

// The form holds the text '2' while the entry's id is the number 2: `sameId` has to match them
// across types. An empty text matches no entry.
test('a picker shows what its form holds, and its hint again once that is emptied', () => {
  const field = (value?: string) => (
    <PickerField label="Class" placeholder="Select Class" options={classes} value={value} onPick={() => {}} />
  )
  const view = render(field('2'))
  expect(screen.getByText('Class 1')).toBeOnTheScreen()
  view.rerender(field(''))
  expect(screen.getByText('Select Class')).toBeOnTheScreen()
})

// Both the entry's id and the value are undefined here, and would pass for equal without the
// picker's check for a missing id.
test('an entry without an id is not taken for the chosen one', () => {
  render(<PickerField placeholder="Select Class" options={[{ name: 'Nursery' }]} onPick={() => {}} />)
  expect(screen.getByText('Select Class')).toBeOnTheScreen()
})

test('a picker whose entries have not come says why, and asks again on a press', async () => {
  // The first load fails and the second brings a hole at its start. The hole must be gone before
  // the picker looks for its value, as reading the `id` of null throws.
  const load = jest
    .fn()
    .mockRejectedValueOnce('No connection')
    .mockResolvedValue({ data: [null, ...classes] })
  render(<ClassField load={load} />)
  await pass(0)
  expect(screen.getByText(/No connection/)).toBeOnTheScreen()
  await act(async () => fireEvent.press(screen.getByRole('button')))
  expect(screen.getByText('Class 1')).toBeOnTheScreen()
  expect(screen.queryByText(/No connection/)).toBeNull()
})

test('a picker waits for its entries, and says why there are none', () => {
  const field = (options: Options<Option>) => (
    <>
      <DialogHost />
      <PickerField
        label="Section"
        options={options}
        onPick={() => {}}
        emptyText="Please select Class first!"
      />
    </>
  )
  // Options are an array with flags on it. The plain empty array that follows has neither
  // `loading` nor `failure`, so a press gets as far as `emptyText`.
  const view = render(field(Object.assign([], { loading: true })))
  expect(screen.getByRole('button', { busy: true })).toBeDisabled()
  view.rerender(field([]))
  fireEvent.press(screen.getByRole('button'))
  expect(screen.getByText('Please select Class first!')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('OK'))
})

test('filters count once they are applied, and a reset only changes the fields', () => {
  render(<Filters />)
  fireEvent.press(screen.getByText('Open'))
  fireEvent.press(screen.getByText('Field: 0'))
  expect(screen.getByText('Listed: 0')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Apply'))
  expect(screen.getByText('Listed: 2')).toBeOnTheScreen()
  // Reset takes the draft from 2 back to its start, 0, while the list still runs on the applied 2
  // until the next "Apply".
  fireEvent.press(screen.getByText('Reset'))
  expect(screen.getByText('Field: 0')).toBeOnTheScreen()
  expect(screen.getByText('Listed: 2')).toBeOnTheScreen()
})

test('a date opens at the stored one, and nothing is reported until another is picked', () => {
  const report = jest.fn()
  const stored = new Date(2026, 2, 9, 15, 30)
  const seconds = (date: Date) => date.getTime() / 1000
  render(<DateField startOfDay label="Date" placeholder="Select" value={seconds(stored)} onChange={report} />)
  fireEvent.press(screen.getByRole('button'))
  expect(picker.value).toEqual(stored)
  expect(report).not.toHaveBeenCalled()
  // Months count from 0, so this is 12 March at 10:00. With `startOfDay` the field reports that
  // day's midnight, in seconds rather than milliseconds.
  act(() => picker.onChange(new Date(2026, 2, 12, 10)))
  expect(report).toHaveBeenCalledWith(seconds(new Date(2026, 2, 12)))
})

// Each row gives the props, the text shown and the second at which the picker opens, where 0 means
// now. The texts '0' and 'null' count as no date, but a negative stamp is a real one: -43200000 is
// 500 days before 1970, in August 1968.
test.each<[Partial<ComponentProps<typeof DateField>>, string | RegExp, number]>([
  [{ value: '0' }, 'Select', 0],
  [{ value: 'null' }, 'Select', 0],
  [{ value: '-43200000' }, /Aug, 1968/, -43200000],
  [{ value: 86400, text: seconds => `Day ${seconds / 86400}` }, 'Day 1', 86400],
  [{ text: '9:05 PM' }, '9:05 PM', 0],
])('a date with %j reads %s, and opens there or at now', (props, text, opensAt) => {
  render(<DateField placeholder="Select" onChange={() => {}} {...props} />)
  fireEvent.press(screen.getByText(text))
  expect(picker.value).toEqual(opensAt ? new Date(opensAt * 1000) : new Date())
})

test('the end of a period takes in the whole of its day', () => {
  const report = jest.fn()
  render(<DateField endOfDay placeholder="To" onChange={report} />)
  fireEvent.press(screen.getByText('To'))
  act(() => picker.onChange(new Date(2026, 2, 12, 10)))
  // The last second of 12 March, 23:59:59, is reckoned as the midnight after it less one second.
  expect(report).toHaveBeenCalledWith(new Date(2026, 2, 13).getTime() / 1000 - 1)
})

test("holes among the school's own fields are left out", () => {
  expect(readAttributes('[null,{"attribute_name":"House"}]')).toEqual([{ attribute_name: 'House' }])
})

const circular = { uri: 'c', name: 'Circular.pdf', type: 'application/pdf' }

// The field already holds one file. With `many` the pictures join it, with `replaces` they push it
// out, and `max: 2` leaves room for just one of them. `joinsPictures` without `many` ends with a
// single PDF in place of the old file.
test.each<[object, unknown[]]>([
  [{ many: true }, ['Circular.pdf', 'a.png', 'b.png']],
  [{ many: true, replaces: true }, ['a.png', 'b.png']],
  [{ many: true, max: 2 }, ['Circular.pdf', 'a.png']],
  [{ joinsPictures: true }, [expect.stringMatching(/^pdf-images-/)]],
])('after a pick of two pictures a field with %j holds %j', async (props, names) => {
  const pictures = ['a', 'b'].map(uri => ({ uri, path: uri, fileName: `${uri}.png`, size: 9 }))
  // The mock keeps to the limit it is given, as a real picker would; without one, `slice` returns
  // both pictures.
  jest.mocked(files.pickMedia).mockImplementation(async ({ limit }) => pictures.slice(0, limit) as never)
  const change = jest.fn()
  render(
    <>
      <DialogHost />
      <AttachmentField value={[circular]} onChange={change} {...props} />
    </>,
  )
  fireEvent.press(screen.getByText('Attach File'))
  await act(async () => fireEvent.press(screen.getByText('Choose from gallery')))
  await pass(1000)
  // The outer list holds the calls and its length counts, so the field must report once, with all
  // files together and in this order.
  expect(change.mock.calls).toMatchObject([[names.map(name => ({ name }))]])
  if ('max' in props) fireEvent.press(screen.getByText('OK'))
})

test('a full field has no button', () => {
  render(<AttachmentField max={1} value={[circular]} onChange={() => {}} />)
  expect(screen.queryByText('Attach File')).toBeNull()
})

test('files are added and taken away; a pick that is too large changes nothing', async () => {
  // Goes through one whole pick, with a file for each size given: Page 0, Page 1 and so on.
  const pick = async (...sizes: number[]) => {
    const picked = sizes.map((size, at) => ({
      uri: `${at}`,
      name: `Page ${at}.pdf`,
      type: 'text/plain',
      size,
    }))
    jest.mocked(files.pickDocuments).mockResolvedValueOnce(picked)
    fireEvent.press(screen.getByText('Attach File'))
    await act(async () => fireEvent.press(screen.getByText('Choose file')))
    await pass(1000)
  }
  render(<Attachments />)
  // 15 MB is 15 × 1024 × 1024 = 15728640 bytes. One byte more refuses the whole pick, so the small
  // Page 0 isn't added either; the next pick shows that the limit itself still passes.
  await pick(10, 15728641)
  fireEvent.press(screen.getByText('OK'))
  expect(screen.queryByText('Page 0.pdf')).toBeNull()

  await pick(10, 15728640)
  expect(screen.getByText('Page 1.pdf')).toBeOnTheScreen()
  fireEvent.press(screen.getByRole('button', { name: 'Remove Circular.pdf' }))
  expect(screen.queryByText('Circular.pdf')).toBeNull()
  expect(screen.getByText('Page 0.pdf')).toBeOnTheScreen()
})
