import { manageDateRestrictionModules } from '@/shared/rights'

/** How far the dates of a sub-module's form may lie from today: `<DateField {...dateLimits('43')} … />`. */
export function dateLimits(subModule: string): { min?: Date; max?: Date } {
  const { past_date_status, future_date_status } = manageDateRestrictionModules(subModule)
  const [start, end] = [new Date(), new Date()]
  start.setHours(0, 0, 0, 0)
  end.setHours(23, 59, 59, 0)
  return {
    min: past_date_status === 'yes' ? start : undefined,
    max: future_date_status === 'yes' ? end : undefined,
  }
}
