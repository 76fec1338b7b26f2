import { refuse, type UploadedFile } from './ask'

/** The cells of a line; one in quotation marks may hold commas. */
const cellsOf = (line: string) =>
  [...`${line},`.matchAll(/(?:"((?:[^"]|"")*)"|([^,]*)),/g)].map(([, quoted, plain]) =>
    (quoted?.replaceAll('""', '"') ?? plain).trim(),
  )

/** The rows of an imported file by its columns' names. The named columns must be filled in every row. */
export function rowsIn(file: UploadedFile | undefined, ...needed: string[]): Record<string, string>[] {
  if (!file?.name.toLowerCase().endsWith('.csv')) refuse('Please choose a CSV file.')
  const [head = [], ...lines] = file.bytes
    .toString()
    .split(/\r?\n/)
    .filter(line => line.trim())
    .map(cellsOf)
  const unknown = needed.find(name => !head.includes(name))
  if (unknown) refuse(`The file has no column "${unknown}". Please use the template.`)
  if (lines.length === 0) refuse('The file holds no rows.')
  return lines.map((cells, index) => {
    const row = Object.fromEntries(head.map((name, at) => [name, cells[at] ?? '']))
    const empty = needed.find(name => !row[name])
    return empty ? refuse(`Line ${index + 2}: "${empty}" is empty.`) : row
  })
}

/** The seconds of "2019-08-24" or "24/08/2019" as a form would send them. */
export function dateIn(text = '') {
  const parts = text.split(/[-/.]/).map(Number)
  const [year, month, day] = parts[0] > 31 ? parts : parts.reverse()
  return String(new Date(year, month - 1, day).getTime() / 1000 || '')
}
