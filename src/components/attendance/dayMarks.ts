import { attendanceColors } from '@/components/dates/attendanceLook'
import { Colors } from '@/shared/colors'
import { UnixToDateX } from '@/shared/dates'

const { present, half, late, holiday, absent } = attendanceColors

export type DayStatus = 'Present' | 'Absent' | 'Holiday'

/** The service's words for a day: their colour, and what they come down to. */
const words: Record<string, [color: string, status?: DayStatus]> = {
  Present: [present, 'Present'],
  'Present-late': [present, 'Present'],
  'Half day': [half, 'Present'],
  Half: [half, 'Present'],
  'Half-late': [half, 'Present'],
  'Late Days': [late, 'Present'],
  Absent: [absent, 'Absent'],
  'Weekly holiday': [holiday, 'Holiday'],
  Holiday: [holiday, 'Holiday'],
  'Not Taken': [Colors.Discount_Fees],
  '': [Colors.Discount_Fees],
}

export const statusOf = (word: string): DayStatus | undefined => words[word]?.[1]

/** A date without a time is the day that it names, wherever the phone is. */
const dayOf = (text: string) => /^\d{4}-\d\d-\d\d/.exec(text)?.[0] ?? UnixToDateX(text, 'passable')

/** The marks of a month for its calendar, by day; a word that is not known gets the colour of `other`. */
export const dayMarks = (days: Record<string, string> = {}, other = Colors.Collected_Fees) =>
  Object.fromEntries(
    Object.entries(days).map(([text, word]) => [
      dayOf(text),
      {
        val: word,
        customStyles: { container: { backgroundColor: words[word ?? '']?.[0] ?? other } },
        presentLate: word === 'Present-late',
        halfLate: word === 'Half-late',
      },
    ]),
  )
