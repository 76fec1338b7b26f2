import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import type { Choice, Id } from '@/store/records'

const usual: Choice[] = [
  { id: 'school', name: 'School', label: 'School', value: '1' },
  { id: 'daycare', name: 'Daycare', label: 'Daycare', value: '2' },
]

/** What the school takes children for; nothing while that is being asked. */
export function useProgrammes(franchiser_id?: Id) {
  const { state, data } = useRecord(() => Services.getProgramTypeDropdown<Choice[]>({ franchiser_id }))
  if (state === 'loading') return undefined
  if (state === 'failed') return usual
  return listOf(data)
}
