import { endOfDay, startOfDay } from '@/shared/dates'
import { type Right, rightIds } from '@/shared/modules'
import { manageDateRestrictionModules } from '@/shared/rights'

/** How far the dates of a form may lie from today: `<DateField {...dateLimits('daycareBills')} … />`. */
export function dateLimits(right: Right): { min?: Date; max?: Date } {
  const { past_date_status, future_date_status } = manageDateRestrictionModules(rightIds[right][1])
  return {
    min: past_date_status === 'yes' ? startOfDay() : undefined,
    max: future_date_status === 'yes' ? endOfDay() : undefined,
  }
}
