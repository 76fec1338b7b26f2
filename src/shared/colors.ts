/** The palette. Start-up replaces `themeColor` by the school's colour, so views read it when they draw. */
export const Colors = {
  backColor: '#F4F4F4',
  themeColor: '#584064',
  blackColor: '#292929',
  lineColor: 'rgba(0, 0, 0, 0.1)',
  TextColorFirst: '#5B5B5B',
  BorderColorFirst: '#D8D8D8',
  BackGroundColorFirst: '#F1F3F6',
  pendingColor: '#6553A4',
  totalFeesColor: '#B2A9D1',
  lableColor: '#292929',
  white: 'white',
  borderColorSecond: '#D8D8D8',
  borderColorThird: '#3DD598',
  borderColorFourth: '#FF575F',
  borderColorFifth: '#A7A7A7',
  borderColorSixth: '#707070',
  borderColorSeven: '#EFC244',
  borderColorEight: '#000000',
  borderColorNine: '#979797',
  dateBack: '#EBE9F4',
  fillColor: '#6D7278',
  round3: '#8C7EBB',
  red: '#FF575F',
  lightColor: '#E9E7F2',
  newColor1: '#62D6DF',
  lightBlue: '#EBF4FA',
  unseenColor: '#FF616C',
  /** Of the button that signs in to Google. */
  googleBlue: '#4185F4',
  seenColor: '#01A885',
  statusBarColor: '#F2F2F2',
  Total_Fees: '#25C685',
  late_Fees: '#FEC601',
  pending_Fees: '#FF8A8F',
  Collected_Fees: '#78E2B7',
  Discount_Fees: '#B7C3F3',
  lightLable: '#b7b7b7',
  lightGreen: '#5CDBA9',
  inactiveProgress: '#eaecf0',
  offColor: '#D9D9D9',
  grey: '#5B5B5B',
  borderLineColor: '#E0E0E0',
  link: '#1668DC',
  ownMessage: '#E9E4F9',
  emotionalSkill: '#AB47BC',
  timeLeft: '#00e0ff',
  timeGone: '#3d5875',
  /** Dims the screen behind a dialog. */
  veil: 'rgba(0, 0, 0, 0.5)',
  /** Dims a row that is marked. */
  markVeil: 'rgba(0, 0, 0, 0.4)',
  /** Dims a screen that is busy, and marks a press. */
  lightVeil: 'rgba(0, 0, 0, 0.3)',
  /** The app's own violet, where no school's colour applies. */
  violet: '#3F288D',
  /** Of the button that starts the app again when no school could be loaded. */
  plum: '#7D289B',
  teal: '#00838F',
}

interface Channels {
  /** Red, green and blue, from 0 to 255. */
  rgb: number[]
  /** From 0 to 1. */
  alpha?: number
}

const thousandths = (value: number) => Math.round(value * 1000) / 1000

/** Reads "#rgb", "#rgba", "#rrggbb", "#rrggbbaa", "rgb(…)" and "rgba(…)"; anything else is no colour. */
function channelsOf(colour: string): Channels | undefined {
  if (colour.length > 9) {
    const parts = colour.split(',')
    if (parts.length < 3 || parts.length > 4) return undefined
    const rgb = [parts[0].slice(colour[3] === 'a' ? 5 : 4), parts[1], parts[2]].map(part =>
      Number.parseInt(part, 10),
    )
    if (rgb.some(Number.isNaN)) return undefined
    return { rgb, alpha: parts[3] ? Number.parseFloat(parts[3]) : undefined }
  }
  if (![4, 5, 7, 9].includes(colour.length) || colour[0] !== '#') return undefined
  const digits = colour.length < 6 ? colour.slice(1).replace(/./g, '$&$&') : colour.slice(1)
  if (!/^[\da-f]+$/i.test(digits)) return undefined
  const [red, green, blue, alpha] = (digits.match(/../g) ?? []).map(pair => Number.parseInt(pair, 16))
  return { rgb: [red, green, blue], alpha: alpha === undefined ? undefined : thousandths(alpha / 255) }
}

const hexPair = (value: number) => Math.round(value).toString(16).padStart(2, '0')

/**
 * Shades a colour towards black (an amount below 0), towards white (above 0) or towards `target`; the target
 * "c" converts between the hex and the rgb form.
 */
export function pSBC(amount: number, colour: string, target?: string, linear = false): string | undefined {
  if (typeof amount !== 'number' || !(Math.abs(amount) <= 1)) return undefined
  if (typeof colour !== 'string' || !/^[#r]/.test(colour) || (target && typeof target !== 'string'))
    return undefined
  const blendsInto = target && target !== 'c'
  const from = channelsOf(colour)
  const to: Channels | undefined = blendsInto
    ? channelsOf(target)
    : { rgb: Array(3).fill(amount < 0 ? 0 : 255) }
  if (!from || !to) return undefined

  const share = Math.abs(amount)
  const mix = (one: number, other: number) => (1 - share) * one + share * other
  const mixed = from.rgb.map((value, i) =>
    Math.round(linear ? mix(value, to.rgb[i]) : Math.sqrt(mix(value ** 2, to.rgb[i] ** 2))),
  )
  const alpha =
    from.alpha === undefined || to.alpha === undefined ? (from.alpha ?? to.alpha) : mix(from.alpha, to.alpha)
  const isRgb = target === 'c' ? colour.length <= 9 : (blendsInto ? target : colour).length > 9
  if (isRgb) {
    return alpha === undefined ? `rgb(${mixed.join(',')})` : `rgba(${mixed.join(',')},${thousandths(alpha)})`
  }
  return `#${mixed.map(hexPair).join('')}${alpha === undefined ? '' : hexPair(alpha * 255)}`
}

/** Scales each channel of a "#rrggbb" colour by a percentage, upwards or downwards. */
export function shadeColor(colour: string, percent: number) {
  const scaled = [1, 3, 5].map(at =>
    Math.min(255, Math.trunc((Number.parseInt(colour.slice(at, at + 2), 16) * (100 + percent)) / 100)),
  )
  return `#${scaled.map(hexPair).join('')}`
}

/** Puts the school's colour in force. An empty or unreadable one would leave every header without one. */
export function takeSchoolColour(colour?: string) {
  Colors.themeColor = pSBC(0, colour ?? '') ?? Colors.themeColor
}

function luminanceOf(colour: string) {
  const { rgb } = channelsOf(colour === 'white' ? '#fff' : colour) ?? { rgb: [0, 0, 0] }
  const light = rgb.map(value => {
    const part = value / 255
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  })
  return 0.2126 * light[0] + 0.7152 * light[1] + 0.0722 * light[2]
}

/** Black or white, whichever reads better on a colour: a school may well choose yellow. */
export const inkOn = (colour: string) => (luminanceOf(colour) > 0.225 ? Colors.blackColor : Colors.white)

/** A pale shade of the school's colour: the ground of what is unread or chosen. */
export const tintOf = (colour = Colors.themeColor) => pSBC(0.85, colour, undefined, true)

const inks = new Map<string, string>()

/** The colour itself as the ink of texts and marks on light grounds, darker where it would be too pale to read. */
export function inkOf(colour = Colors.themeColor) {
  if (!/^#[\da-f]{6}$/i.test(colour)) return colour
  let ink = inks.get(colour) ?? colour
  while (!inks.has(colour) && luminanceOf(ink) > 0.155) ink = shadeColor(ink, -15)
  inks.set(colour, ink)
  return ink
}
