import { endOfDay, startOfDay } from '@/shared/dates'
import { manageDateRestrictionModules } from '@/shared/rights'

/** How far the dates of a sub-module's form may lie from today: `<DateField {...dateLimits('43')} … />`. */
export function dateLimits(subModule: string): { min?: Date; max?: Date } {
  const { past_date_status, future_date_status } = manageDateRestrictionModules(subModule)
  return {
    min: past_date_status === 'yes' ? startOfDay() : undefined,
    max: future_date_status === 'yes' ? endOfDay() : undefined,
  }
}
