import { isFilled } from '@/components/blocks/isFilled'
import { Services } from '@/services'
import { isOn } from '@/shared/flags'
import { useStore } from '@/store'
import type { Id } from '@/store/records'

const stages = ['waiting', 'running', 'completed'] as const
export type Session = (typeof stages)[number]

/** `in_progress` is missing before a session, true during it and false after it. */
export const sessionOf = (inProgress: unknown): Session =>
  typeof inProgress !== 'boolean' && !isFilled(inProgress)
    ? 'waiting'
    : isOn(inProgress)
      ? 'running'
      : 'completed'

/** A session only goes forward, so of two reports the further one is the newer. */
export const laterOf = (one: Session = 'waiting', other: Session) =>
  stages[Math.max(stages.indexOf(one), stages.indexOf(other))]

/** The step that leads on from each state; a completed session has none. */
export const steps = {
  waiting: { send: Services.curriculumTeacherSessionStart, leadsTo: 'running' },
  running: { send: Services.curriculumTeacherSessionEnd, leadsTo: 'completed' },
} as const

/** Whose sessions count: for the school's administrator those of the chosen teacher, else one's own. */
export function useTeacherId(chosen?: Id) {
  const user = useStore(state => state.UserReducer.userData)
  return user.userType === 'lv_schooladmin' ? chosen : (user.staff_id as Id | undefined)
}
