/*
 * Reads finished PDFs back as bytes, to check that the offsets, page numbers and picture data
 * agree, and that the colour space follows the JPEG's own frame.
 */
import { jpegsToPdf } from './pdf'

test('every object of the file stands where its table says, and the pictures go in unchanged', () => {
  // Bytes above 127 and the format's own words must not shift anything.
  const bytes = Uint8Array.from([255, 216, 10, ...Buffer.from('endstream endobj'), 200, 255, 217])
  const file = Buffer.from(
    jpegsToPdf([
      { bytes, width: 400, height: 300 },
      { bytes, width: 10, height: 20 },
    ]),
  )
  // Latin-1 gives one character for each byte, so positions in the text are offsets in the file.
  const text = file.toString('latin1')

  const table = Number(/startxref\n(\d+)/.exec(text)?.[1])
  expect(text.slice(table, table + 4)).toBe('xref')
  // Two fixed objects and three for each of two pictures make 8; the free entry ends in "f" and
  // isn't matched.
  const rows = [...text.slice(table).matchAll(/(\d{10}) 00000 n /g)]
  expect(rows).toHaveLength(8)
  for (const [position, [, start]] of rows.entries())
    expect(text.slice(Number(start))).toMatch(new RegExp(`^${position + 1} 0 obj`))
  expect(text).toContain('/Count 2/Kids[3 0 R 6 0 R]')
  expect(text).toContain('/MediaBox[0 0 400 300]')
  const start = text.indexOf('stream\n') + 7
  expect(file.subarray(start, start + bytes.length).equals(bytes)).toBe(true)
})

test.each([
  [1, '/ColorSpace/DeviceGray/'],
  [3, '/ColorSpace/DeviceRGB/'],
  [4, '/ColorSpace/DeviceCMYK/Decode[1 0 1 0 1 0 1 0]/'],
])('a page names the colours of its picture, which has %i for each point', (colours, name) => {
  // A comment and a table of codes stand before the frame that tells how many there are.
  const table = [0xff, 0xfe, 0, 3, 0xc0, 0xff, 0xc4, 0, 4, 0xff, 0xc2]
  // The walk goes from 2 to 7 to 13, where the frame starts, and reads the count at 22. The FF C2
  // at 11 lies within the table and must be skipped by its length.
  const bytes = Uint8Array.from([0xff, 0xd8, ...table, 0xff, 0xc2, 0, 11, 8, 0, 9, 0, 9, colours, 0xff, 0xd9])
  expect(Buffer.from(jpegsToPdf([{ bytes, width: 9, height: 9 }])).toString('latin1')).toContain(name)
})
