/*
 * Checks how files are named by kind, how byte counts are written and coloured, and how addresses
 * are adapted to each system.
 */
import { kindOf, sizeColour, sizeText } from './fileKinds'
import { addressOf } from './useDocument'

// The first kind that fits wins: scan.JPG is an Image by extension before its PDF type is reached.
test.each([
  ['a picture by its name, whatever its type', { name: 'scan.JPG', type: 'application/pdf' }, 'Image'],
  ['a paper by its type', { name: 'scan', type: 'Application/PDF' }, 'PDF'],
  ['a kept file by its address', { file_name: 'https://school.example/marks.xlsx?key=1' }, 'Spreadsheet'],
  ['a kept file under a title', { name: 'Degree', file_name: '/files/17.pdf' }, 'PDF'],
  ['a file without anything', {}, 'File'],
])('%s', (_case, file, kind) => {
  expect(kindOf(file).name).toBe(kind)
})

// The limits belong to the upper step: 1048575 bytes are 1023.999 KB, which rounds to 1024 KB and
// stays green, while 1048576 turn orange.
test.each([
  [500, '500 Bytes', '#4CAF50'],
  [1536, '1.5 KB', '#4CAF50'],
  [1048575, '1024 KB', '#4CAF50'],
  [1048576, '1 MB', '#FF9800'],
  [10485760, '10 MB', '#F44336'],
])('%i bytes read %s', (bytes, text, colour) => {
  expect([sizeText(bytes), sizeColour(bytes)]).toEqual([text, colour])
})

test.each([
  ['android', '/data/fee.pdf', 'file:///data/fee.pdf'],
  ['android', 'content://media/7', 'content://media/7'],
  ['ios', 'file:///my%20fee.pdf', 'file:///my fee.pdf'],
  ['ios', 'file:///100%.pdf', 'file:///100%.pdf'],
  ['ios', 'https://school.example/a%20b.pdf', 'https://school.example/a%20b.pdf'],
])('on %s %s is found', (os, uri, address) => {
  expect(addressOf(uri, os)).toBe(address)
})
