import type { Value } from '@/components/blocks/isFilled'
import { isFilled } from '@/components/blocks/isFilled'
import type { Readable } from '@/components/blocks/useReading'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

export interface DiaryEntry extends Readable {
  dairy_activity_id: Id
  /** The name of its kind. */
  activity_name?: string | null
  added_by?: string | null
  created_at: number | string
  activity_option?: string | null
  sleep_time?: string | null
  wakeup_time?: string | null
  food_percentage?: Id | null
  time_of_update?: string | null
  message?: string | null
  /** The address of its file. */
  document_name?: string | null
  /** Names the entries of one day that came with one page; they share a card. */
  group?: string
}

const optionCaptions: Record<string, string | undefined> = {
  Naps: 'Sleep duration : ',
  Food: 'Meal type : ',
  Mood: "Child's mood : ",
}

/** What an open entry tells above its message: captions with their values. */
export function factsOf(entry: DiaryEntry): [caption: string, value: Value][] {
  const { activity_name: kind, activity_option, sleep_time, wakeup_time, time_of_update } = entry
  const facts: [string, Value][] = []
  if (isFilled(activity_option))
    facts.push([optionCaptions[kind ?? ''] ?? 'Activity performed : ', activity_option])
  if (kind === 'Naps' && isFilled(sleep_time) && isFilled(wakeup_time))
    facts.push(['Sleep time : ', sleep_time], ['Wakeup time : ', wakeup_time])
  if (kind === 'Food')
    facts.push(['Food Consumed : ', isFilled(entry.food_percentage) ? entry.food_percentage : ''])
  if (isFilled(time_of_update)) facts.push([`${strings.time} : `, time_of_update])
  return facts
}
