import { inTime } from '@/services/inTime'

export { covered } from '@/store/loader'

/** Nobody watches a loader for longer; what was sent goes on behind the screen. */
export const soon = <Answer>(request: Promise<Answer>) => inTime(request, 15_000)
