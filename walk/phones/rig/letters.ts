/** What a line of text is made of: pieces of one size each. */
export interface Piece {
  text: string
  size: number
  lineHeight?: number
  spacing?: number
}

// In hundredths of the text's size, as in the app's typeface. Whoever draws in another one is a few points off.
const classes = {
  25: 'Iijl',
  30: " !',.:;’",
  35: '()/[\\]`t|',
  40: '1fr',
  45: '-_{}"“”*^',
  65: '#$&+034689<=>BPRSTZ~',
  70: 'ADKVXY',
  76: 'CGHNOQU',
  85: 'w',
  90: 'Mm…',
  100: '%@W',
}
const widths = new Map(
  Object.entries(classes).flatMap(([width, letters]) =>
    [...letters].map(letter => [letter, Number(width) / 100]),
  ),
)
const widthOf = (letter: string) =>
  widths.get(letter) ?? (/\p{M}/u.test(letter) ? 0 : letter > '\u2fff' ? 1.1 : 0.57)

const naturalLine = 1.21
const heightOf = ({ size, lineHeight }: Piece) => lineHeight ?? size * naturalLine

/** How much room a text needs within a width, in at most so many lines. */
export function measureText(pieces: Piece[], room = Number.POSITIVE_INFINITY, most = 0) {
  let [width, height, lines] = [0, 0, 0]
  let line = { width: 0, height: 0 }
  const end = () => {
    if (most && lines === most) return
    lines += 1
    width = Math.max(width, line.width)
    height += line.height
  }
  for (const piece of pieces) {
    const lineHeight = heightOf(piece)
    line.height = Math.max(line.height, lineHeight)
    for (const word of piece.text.split(/(?<=\s)/)) {
      let length = 0
      let blank = 0
      for (const letter of word) {
        const own = widthOf(letter) * piece.size + (piece.spacing ?? 0)
        length += own
        blank = /\s/.test(letter) ? blank + own : 0
      }
      if (line.width > 0 && line.width + length - blank > room) {
        end()
        line = { width: 0, height: lineHeight }
      }
      // A word that is longer than the line goes on in the next one.
      while (length - blank > room && room > piece.size) {
        line.width = room
        end()
        length -= room
        line = { width: 0, height: lineHeight }
      }
      line.width += length
      if (word.endsWith('\n')) {
        end()
        line = { width: 0, height: lineHeight }
      }
    }
  }
  if (line.width > 0) end()
  return { width: Math.min(width, room), height }
}
