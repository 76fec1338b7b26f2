import { joinFilled } from '@/components/blocks/isFilled'
import * as device from '@/platform/device'
import * as localNotifications from '@/platform/localNotifications'
import { failureText, Services } from '@/services'
import { manner } from '@/session/notifications/local'
import { dateToUnix, getPrevious10DaysTimestamps, mergeDateAndTime, UnixToDate } from '@/shared/dates'
import { store } from '@/store'
import { type Id, sameId } from '@/store/records'

interface Entry {
  id: Id
  module_id: Id
  name: string | null
  description?: string
  /** In seconds. */
  schedule_date?: number | string
}
interface Event extends Entry {
  start_date: number | string
  /** "9:30 AM" */
  time: string
}
interface Calendar {
  elearning_assessment?: Entry[]
  homework?: Entry[]
  homework_assessment?: Entry[]
  meeting?: Entry[]
  event?: Event[]
  student_installment?: Entry[]
}

interface Reminder {
  /** In seconds. */
  at: number
  title: string
  message: string
  data?: Record<string, unknown>
}

const tenMinutes = 600

/** What a tap on a reminder opens. */
const about = ({ id, module_id }: Entry, user_id: Id | undefined, more?: object) => ({
  module_id,
  user_id,
  meta_data: JSON.stringify([{ record_id: id, notification_type: 1 }]),
  ...more,
})

/** Everything that the calendar gives reason to remind of, past moments included. */
export function remindersOf(calendar: Calendar, user_id?: Id): Reminder[] {
  const { elearning_assessment, homework, homework_assessment, meeting, event, student_installment } =
    calendar
  const dated = [elearning_assessment, homework, homework_assessment, meeting].flatMap(list => list ?? [])
  return [
    ...dated.map(entry => ({
      at: Number(entry.schedule_date) - tenMinutes,
      title: entry.name ?? '',
      message: entry.description || (device.os === 'ios' ? '' : '10 minutes to go'),
      data: about(entry, user_id),
    })),
    ...(event ?? []).flatMap(entry => {
      const { name, schedule_date, start_date, time } = entry
      const start = mergeDateAndTime(start_date, time ?? '')
      const data = about(entry, user_id, { time })
      return [
        {
          at: Number(schedule_date),
          title: joinFilled(['Event Reminder', name], ' : '),
          message: UnixToDate(start_date, 'dat'),
          data,
        },
        {
          at: start - tenMinutes,
          title: joinFilled(['Event', name], ' : '),
          message: '10 minutes to go',
          data,
        },
      ]
    }),
    ...(student_installment ?? []).flatMap(({ name, schedule_date = '' }) =>
      getPrevious10DaysTimestamps(schedule_date, 18, 0).map(at => ({
        at,
        title: joinFilled(['Fee Reminder', name], ' : '),
        message: `${joinFilled(["Your child's fee is due", name && `for  ${name}`], ' ')} on ${UnixToDate(schedule_date, 'dat')} . \n Kindly clear the dues to avoid late fee charges.\n\n Please ignore if already paid.`,
      })),
    ),
  ]
}

/** Puts the reminders of the service's calendar in place of those set before. Newer Androids allow none. */
export async function setReminders() {
  if (device.os === 'android' && Number.parseInt(await device.systemVersion(), 10) > 13) return
  const user = () => store.getState().UserReducer.userId
  const asker = user()
  try {
    const { data } = await Services.calendarEventList<Calendar>()
    if (!sameId(asker, user())) return
    const coming = remindersOf(data ?? {}, asker).filter(({ at }) => at > dateToUnix())
    // Those set before stay until there is something to take their place.
    await localNotifications.cancelAll()
    if (!sameId(asker, user())) return
    await Promise.all(
      coming.map(({ at, ...reminder }) =>
        localNotifications.schedule({ ...manner, ...reminder }, new Date(at * 1000)),
      ),
    )
  } catch (reason) {
    console.log('The reminders could not be set:', failureText(reason))
  }
}
