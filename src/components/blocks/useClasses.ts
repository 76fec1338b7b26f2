import { Services } from '@/services'
import { useStore } from '@/store'
import type { Choice } from '@/store/records'
import { type Options, useOptions } from './useOptions'

/** The school's classes as the home has loaded them. Where it hasn't yet, or has failed to, they are asked for. */
export function useClasses(): Options<Choice> {
  const known = useStore(state => state.AppDataReducer.classes)
  const isKnown = Array.isArray(known) && known.length > 0
  const asked = useOptions<Choice>(Services.getClassDropdown, isKnown ? null : {})
  return isKnown ? known : asked
}
