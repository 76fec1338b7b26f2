import type { Test } from '@/components/blocks/useForm'
import { UnixToDate } from '@/shared/dates'
import { type Id, sameId } from '@/store/records'
import { isAnyEmpty, isChosen } from '../forms'

/** An online class as the list has it. */
export interface Meeting {
  id: Id
  name?: string
  /** "Published" is on and "Scheduled" to come; anything else is over. */
  status?: string
  meeting_url?: string
  schedule_date?: number | string
  created_by?: string
}

/** What the edit operation knows of it: neither its link nor its start. */
export interface StoredMeeting {
  class_id?: string
  section_id?: string
  meeting_name?: string
  meeting_type?: Id
  schedule_type?: Id
  /** May read "['02']". */
  hours?: Id
  minutes?: Id
}

const withScheme = (link: string) => (link.includes('://') ? link : `https://${link}`)
export const asHttps = (link: string) => withScheme(link.replace(/^https?:\/\//i, 'https://'))

export const blankMeeting = {
  meeting_type: '',
  class_id: '',
  section_id: '',
  hours: '',
  minutes: '',
  meeting_name: '',
  meeting_url: '',
  schedule_date: '',
  schedule_type: '',
  scheduleText: '',
}

export const SCHEDULED = '1'

export function valuesOf(stored: StoredMeeting, listed?: Meeting) {
  const { class_id, section_id, meeting_name, schedule_type, minutes } = stored
  const hours = Number.parseInt(`${stored.hours}`.replace(/[[\]']/g, ''), 10)
  const start = listed?.schedule_date
  return {
    ...{ class_id, section_id, meeting_name, schedule_type, minutes },
    meeting_type: sameId(stored.meeting_type, 1) ? '1' : '2',
    hours: Number.isNaN(hours) ? '' : hours,
    meeting_url: listed?.meeting_url,
    ...(Number(start) ? { schedule_date: start, scheduleText: UnixToDate(start) } : {}),
  }
}

export const meetingTests: Test<typeof blankMeeting>[] = [
  [
    'Please Fill All Details',
    ({ hours, minutes, class_id, section_id, meeting_name, meeting_url, schedule_type, meeting_type }) =>
      isAnyEmpty(hours, minutes, meeting_name, meeting_url, schedule_type, meeting_type) ||
      ![class_id, section_id].every(isChosen),
  ],
  ['Please enter schedule date !', meeting => meeting.schedule_type === SCHEDULED && !meeting.schedule_date],
]

/** The entries of a duration's field and the chosen one. A stored value that the list lacks joins it. */
function durationField(offered: string, held: string, nameOf: (id: string) => string) {
  const value = held ? held.padStart(2, '0') : ''
  const ids = [...new Set([...offered.split(' '), value])].filter(Boolean).sort()
  return { value, options: ids.map(id => ({ id, name: nameOf(id) })) }
}

export const hoursField = (held: string) =>
  durationField('00 01 02 03 04 05 06 07 08', held, id => `${id}:00`)
export const minutesField = (held: string) => durationField('10 20 30 40 50', held, id => `00:${id}`)
