import { recordIn } from '@/components/blocks/useRecord'
import { formatTime24, UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'

export interface CameraDetail {
  /** 2 ties viewing to the day's attendance. */
  cctv_access_setting?: { cctv_link_attendance?: Id | null } | null
  /** The child's attendance today: 2 is absent, 0 or an empty text not taken. */
  status?: Id | null
}

interface TimeLimit {
  startTime?: Id
  start_time?: Id
  end_time?: Id
}

/** The stamps between whose times of day a camera may be watched. */
function windowOf(timeLimit: unknown) {
  try {
    const limit = recordIn<TimeLimit>(typeof timeLimit === 'string' ? JSON.parse(timeLimit) : timeLimit)
    const start = Number(limit?.startTime) || Number(limit?.start_time)
    const end = Number(limit?.end_time)
    return start && end ? [start, end] : undefined
  } catch {
    return undefined
  }
}

export const windowText = (timeLimit: unknown) =>
  windowOf(timeLimit)
    ?.map(stamp => UnixToDate(stamp, 'time'))
    .join(' | ') ?? '--'

const minuteOf = (milliseconds: number) => formatTime24(milliseconds).slice(0, 5)

/** Why a family may not watch a camera now; nothing when it may. A window over midnight is never open. */
export function refusalOf(
  { cctv_access_setting, status }: CameraDetail,
  timeLimit: unknown,
  now = Date.now(),
) {
  const isTied = Number(cctv_access_setting?.cctv_link_attendance) === 2
  const isAway = status != null && [0, 2].includes(Number(status))
  if (isTied && isAway) return '😔 Sorry, Your student is not present today'

  const [start, end] = windowOf(timeLimit)?.map(stamp => minuteOf(stamp * 1000)) ?? []
  const isOpen = start && start <= minuteOf(now) && minuteOf(now) < end
  return isOpen ? undefined : 'Camera is not active!'
}
