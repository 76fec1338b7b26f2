/*
 * Builds gate passes in two parts: three for each given child, covering a pending, an accepted and
 * a used one, and a crowd of 36 to fill the lists. Ids of the crowd end at 1736, well below 1801
 * where the children's begin.
 */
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
  /**
   * Unset until the child has gone, so an accepted pass without it is still unused.
   */
  leftAt?: number
}

/** The school has the fathers' photos, and none of the mothers. */
export const fatherPhotoOf = ({ id }: Student) => `/files/person/${id + 4000}.png`

const purposes = [
  'Doctor’s appointment',
  'A wedding in the family',
  'Unwell since the morning',
  'Chess tournament',
]

/** More than a page for each of the office's lists, and for the first child's own. */
const crowdOf = (first: Student, students: Student[]): GatePass[] =>
  Array.from({ length: 36 }, (_, index) => {
    // Three passes form a round: one accepted for the first child, one pending for a day to come,
    // and one past pass that is either rejected or used.
    const [round, kind] = [Math.floor(index / 3), index % 3]
    // The last index, 35, asks for student 5 + 140 = 145, so at least 146 students are needed.
    const student = kind === 0 ? first : students[5 + index * 4]
    // Every third round is rejected, which makes four of twelve. Index 8 is round 2 and kind 2:
    // accepted, issued for day -3 at 11:30 and used at 12.
    const isRejected = kind === 2 && round % 3 === 0
    return {
      id: 1701 + index,
      student,
      issuedOn: day(kind === 1 ? 2 + round : -1 - round, 11, 30),
      issuedBy: kind === 1 ? student.father : 'Rukmini Gaikwad',
      companion: student.father,
      relation: 'Father',
      photo: fatherPhotoOf(student),
      phone: student.phone,
      purpose: purposes[index % purposes.length],
      remarks: '',
      status: kind === 1 ? 0 : isRejected ? 3 : 1,
      rejection: isRejected ? 'The class writes a test at that hour.' : '',
      leftAt: kind === 2 && !isRejected ? day(-1 - round, 12) : undefined,
    }
  })

/**
 * `passesOf` is defined further down as a constant, which works because this runs only when
 * called; a call while the module loads would throw. `children` must not be empty, as the crowd
 * needs a first child.
 */
export const openPasses = (children: Student[], students: Student[]): GatePass[] => [
  ...passesOf(children),
  ...crowdOf(children[0], students),
]

/**
 * Ids leave ten places per child: the third pass of the second child is 1801 + 10 + 2 = 1813. The
 * middle pass is collected by the mother and so has no photo.
 */
const passesOf = (children: Student[]): GatePass[] =>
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
      photo: place === 1 ? '' : fatherPhotoOf(student),
      phone: student.phone,
      purpose,
      remarks: '',
      status,
      rejection: '',
      leftAt,
    })),
  )
