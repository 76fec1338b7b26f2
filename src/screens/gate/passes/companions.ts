import { isFilled } from '@/components/blocks/isFilled'
import type { GatePassStudentData } from './records'

export const OTHER = '3'

/** Who may take a child along. */
export const companions = [
  { id: '1', name: 'Father' },
  { id: '2', name: 'Mother' },
  { id: OTHER, name: 'Other' },
]

export interface Companion {
  /** "Father", "Mother" or "Other". */
  role: string
  name?: string
  /** The photo that the school has of this parent. */
  storedPhoto?: string
}

/** The person behind a choice, by what the school knows of the student's family. */
export function companionOf(id: string, family: GatePassStudentData = {}): Companion | undefined {
  const role = companions.find(each => each.id === id)?.name
  if (!role) return undefined
  if (id === OTHER) return { role, name: role }
  const [name, photo] =
    role === 'Father' ? [family.father_name, family.father_photo] : [family.mother_name, family.mother_photo]
  return { role, name: isFilled(name) ? name : undefined, storedPhoto: isFilled(photo) ? photo : undefined }
}
