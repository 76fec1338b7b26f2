import type { TextStyle, ViewStyle } from 'react-native'
import { Colors, inkOn } from '@/shared/colors'

/** What a host says about one day of a month. */
export interface DayMark {
  customStyles?: { container?: ViewStyle; text?: TextStyle }
  halfLate?: boolean
  presentLate?: boolean
  status?: string
  val?: string
  attendanceStatus?: string
  startingDay?: boolean
  endingDay?: boolean
  color?: string
  textColor?: string
}
export type DayMarks = Record<string, DayMark | undefined>

/** A day's colour is the only sign of what it was, here and in the charts beside the calendar. */
export const attendanceColors = {
  present: '#A8E6CF',
  half: '#FFF9B0',
  late: '#FFD3B6',
  holiday: '#B3E5FC',
  absent: '#FF8B94',
}
const { present, half, late, holiday, absent } = attendanceColors

/** The colours of a day in the attendance calendar: the circle's left and right half, and the number. */
export function attendanceLook(mark: DayMark = {}): { left: string; right: string; ink: string } {
  const colour = mark.customStyles?.container?.backgroundColor
  const full = (fill: string, ink = 'black') => ({ left: fill, right: fill, ink })
  const isHalfLate = mark.halfLate || [mark.status, mark.val, mark.attendanceStatus].includes('Half-late')

  if (isHalfLate) return { left: half, right: late, ink: 'black' }
  if (mark.presentLate) return { left: present, right: late, ink: 'black' }
  if (colour === present || colour === half || colour === late || colour === holiday) return full(colour)
  if (colour === absent) return full(absent, 'white')
  if (colour === Colors.Discount_Fees) return full('#fff')
  if (colour === Colors.themeColor) return full(Colors.themeColor, inkOn(Colors.themeColor))
  return full('#f2f3f7')
}
