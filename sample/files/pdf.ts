/** A page of plain lines; the first is the heading. */
export function pdf([heading, ...lines]: string[]) {
  // Backslashes and brackets would end or alter a PDF string, so they are escaped. The curly
  // apostrophe and the en dash have no Latin-1 byte and become ASCII.
  const plain = (text: string) =>
    text
      .replace(/[\\()]/g, '\\$&')
      .replaceAll('’', "'")
      .replaceAll('–', '-')
  // `Td` moves relative to the start of the current line: the heading stands at 770, the first
  // line at 770 - 16 - 22 = 732, and each further one 22 lower.
  const text = [
    'BT /F1 22 Tf 60 770 Td',
    `(${plain(heading)}) Tj`,
    '/F1 12 Tf 0 -16 Td',
    ...lines.map(line => `0 -22 Td (${plain(line)}) Tj`),
    'ET',
  ].join('\n')
  // Objects are numbered by position from 1, and references such as `2 0 R` rely on this order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${Buffer.byteLength(text, 'latin1')} >>\nstream\n${text}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica /Encoding /WinAnsiEncoding >>',
  ]
  let file = '%PDF-1.4\n'
  const places = objects.map((object, index) => {
    // The length in characters serves as a byte offset because Latin-1 writes one byte per
    // character.
    const place = file.length
    file += `${index + 1} 0 obj\n${object}\nendobj\n`
    return `${String(place).padStart(10, '0')} 00000 n \n`
  })
  const end = file.length
  file += `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${places.join('')}`
  file += `trailer\n<< /Size ${objects.length + 1} /Root 1 0 R >>\nstartxref\n${end}\n%%EOF\n`
  return Buffer.from(file, 'latin1')
}
