import type { TextStyle } from 'react-native'
import { Colors, inkOf, inkOn } from './colors'
import { Fonts } from './fonts'
import { textH } from './frame'
import { type Status, StatusColors } from './status'

const kind = (size: number, fontFamily: string, color = Colors.blackColor) => ({
  fontSize: textH(size),
  fontFamily,
  color,
})

/** Face, size and ink of a text by what it is for. `Text` takes them as `kind`; an input takes one as its style. */
export const TextKinds = {
  /** The school's name or a greeting, alone on a page. About 30 points. */
  display: kind(3.7, Fonts.Bold),
  /** The one large number of a summary or a ring. About 25 points. */
  figure: kind(3, Fonts.Bold),
  /** What a page, a sheet or a dialog is about. About 20 points. */
  title: kind(2.46, Fonts.Bold),
  /** Over a group of rows or fields. About 17 points. */
  heading: kind(2.1, Fonts.Bold),
  /** The first line of a row or a card. About 16 points. */
  name: kind(2, Fonts.Medium),
  /** Money and counts at the end of a row; their digits stand below each other. About 16 points. */
  amount: { ...kind(2, Fonts.Bold), fontVariant: ['tabular-nums'] },
  /** Sentences: a message, a description, a note. About 15 points. */
  body: { ...kind(1.8, Fonts.Regular), lineHeight: textH(2.6) },
  /** A value beside its caption, a link, a tab, a small button. About 15 points. */
  label: kind(1.8, Fonts.Medium),
  /** The grey lines below a name: class, date, number. About 14 points. */
  detail: kind(1.65, Fonts.Regular, Colors.TextColorFirst),
  /** The smallest grey: a time, a hint, a legend. About 12 points. */
  caption: kind(1.48, Fonts.Regular, Colors.TextColorFirst),
} satisfies Record<string, TextStyle>

export type TextKind = keyof typeof TextKinds

// The school's colour is known only when the first screen is drawn.
const inks = {
  plain: () => Colors.blackColor,
  quiet: () => Colors.TextColorFirst,
  school: () => inkOf(),
  onSchool: () => inkOn(Colors.themeColor),
  white: () => Colors.white,
}

/** A colour by its role: a status, black, grey, the school's, what reads on the school's, or white. */
export type Tone = Status | keyof typeof inks

const isStatus = (tone: Tone): tone is Status => tone in StatusColors

/** The ink of a tone, also for the icon beside a text. Ask while drawing. */
export const inkFor = (tone: Tone): string => (isStatus(tone) ? StatusColors[tone].ink : inks[tone]())
