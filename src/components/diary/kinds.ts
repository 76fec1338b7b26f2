import type { IconName } from '@/shared/icons/icons'

/** The kinds of diary entries, in the order in which they are offered. An entry carries the `name` of its kind. */
export const diaryKinds = [
  { name: 'Activity', icon: 'activity' },
  { name: 'Food', icon: 'food' },
  { name: 'Mood', icon: 'mood' },
  { name: 'Note', icon: 'note' },
  { name: 'Attachment', icon: 'Pin' },
  { name: 'Medication', icon: 'Meditation' },
  { name: 'Naps', icon: 'Naps' },
  { name: 'Diaper', icon: 'Diaper' },
] as const satisfies { name: string; icon: IconName }[]

export type DiaryKind = (typeof diaryKinds)[number]['name']
