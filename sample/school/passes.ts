import type { Student } from './people'
import { day } from './time'

/** A child leaves school early with somebody. */
export interface GatePass {
  id: number
  student: Student
  issuedOn: number
  issuedBy: string
  companion: string
  relation: string
  photo: string
  phone: string
  purpose: string
  remarks: string
  /** 0 pending, 1 accepted, 3 rejected. */
  status: 0 | 1 | 3
  rejection: string
  leftAt?: number
}

export const openPasses = (children: Student[]): GatePass[] =>
  children.flatMap((student, index) =>
    [
      { offset: 1, purpose: 'Visit to the dentist', status: 0 as const },
      { offset: 0, purpose: 'Family function', status: 1 as const },
      { offset: -16, purpose: 'Passport office', status: 1 as const, leftAt: day(-16, 12) },
    ].map(({ offset, purpose, status, leftAt }, place) => ({
      id: 1801 + index * 10 + place,
      student,
      issuedOn: day(offset, 12),
      issuedBy: place ? 'Rukmini Gaikwad' : student.father,
      companion: place === 1 ? student.mother : student.father,
      relation: place === 1 ? 'Mother' : 'Father',
      photo: '',
      phone: student.phone,
      purpose,
      remarks: '',
      status,
      rejection: '',
      leftAt,
    })),
  )
