export interface Jpeg {
  bytes: Uint8Array
  width: number
  height: number
}

const encoder = new TextEncoder()

/** What a PDF calls the colours of a JPEG that has not three for each point; the four of a print shop are inverted. */
const otherColours: Record<number, string> = {
  1: 'DeviceGray',
  4: 'DeviceCMYK/Decode[1 0 1 0 1 0 1 0]',
}

/** A phone leaves a grey picture grey. How many colours there are stands in the frame, which other parts may precede. */
function coloursIn(jpeg: Uint8Array) {
  let part = 2
  while (jpeg[part] === 0xff && (jpeg[part + 1] & 0xfc) !== 0xc0)
    part += 2 + jpeg[part + 2] * 256 + jpeg[part + 3]
  return jpeg[part + 9]
}

/** Joins JPEG pictures into a PDF, each on a page of its own size; their data goes in as it is. */
export function jpegsToPdf(pictures: Jpeg[]): Uint8Array<ArrayBuffer> {
  const parts: Uint8Array[] = []
  const starts: number[] = []
  let length = 0
  const put = (part: string | Uint8Array) => {
    const bytes = typeof part === 'string' ? encoder.encode(part) : part
    parts.push(bytes)
    length += bytes.length
  }
  const putObject = (number: number, head: string, data?: Uint8Array) => {
    starts[number] = length
    put(`${number} 0 obj\n${head}\n`)
    if (data) {
      put('stream\n')
      put(data)
      put('\nendstream\n')
    }
    put('endobj\n')
  }
  // Objects 1 and 2 are the catalogue and the list of pages; then come three for each picture.
  const pageOf = (position: number) => 3 + 3 * position

  put('%PDF-1.4\n')
  putObject(1, '<</Type/Catalog/Pages 2 0 R>>')
  const pages = pictures.map((_, position) => `${pageOf(position)} 0 R`).join(' ')
  putObject(2, `<</Type/Pages/Count ${pictures.length}/Kids[${pages}]>>`)
  pictures.forEach(({ bytes, width, height }, position) => {
    const page = pageOf(position)
    const drawing = encoder.encode(`${width} 0 0 ${height} 0 0 cm /I Do`)
    const colours = otherColours[coloursIn(bytes)] ?? 'DeviceRGB'
    putObject(
      page,
      `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${width} ${height}]` +
        `/Resources<</XObject<</I ${page + 1} 0 R>>>>/Contents ${page + 2} 0 R>>`,
    )
    putObject(
      page + 1,
      `<</Type/XObject/Subtype/Image/Width ${width}/Height ${height}` +
        `/ColorSpace/${colours}/BitsPerComponent 8/Filter/DCTDecode/Length ${bytes.length}>>`,
      bytes,
    )
    putObject(page + 2, `<</Length ${drawing.length}>>`, drawing)
  })

  const table = length
  const rows = starts.slice(1).map(start => `${String(start).padStart(10, '0')} 00000 n \n`)
  put(`xref\n0 ${starts.length}\n0000000000 65535 f \n${rows.join('')}`)
  put(`trailer\n<</Size ${starts.length}/Root 1 0 R>>\nstartxref\n${table}\n%%EOF\n`)

  const file = new Uint8Array(length)
  let at = 0
  for (const part of parts) {
    file.set(part, at)
    at += part.length
  }
  return file
}
