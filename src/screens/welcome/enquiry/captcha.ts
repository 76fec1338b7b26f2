import { inkOf } from '@/shared/colors'
import { textH } from '@/shared/frame'

export interface Letter {
  text: string
  /** In degrees. */
  turn: number
  scale: number
  color: string
  size: number
}

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789!@#$%^&*'
const colours =
  '#FF6B6B #4ECDC4 #45B7D1 #96CEB4 #FFEAA7 #DDA0DD #98D8C8 #F7DC6F #BB8FCE #85C1E9 #F8C471 #82E0AA #F1948A #85C1E9 #D7BDE2'.split(
    ' ',
  )
const anyOf = <Item>(items: ArrayLike<Item>) => items[Math.floor(Math.random() * items.length)]

/** Six letters, each turned, sized and coloured by chance. */
export const drawCode = (): Letter[] =>
  Array.from({ length: 6 }, () => ({
    text: anyOf(alphabet),
    turn: (Math.random() - 0.5) * 30,
    scale: 0.8 + Math.random() * 0.4,
    // The paler ones can't be read on the box as they are.
    color: inkOf(anyOf(colours)),
    size: textH(2.8) + Math.random() * 6,
  }))

export const codeText = (code: Letter[]) => code.map(({ text }) => text).join('')
