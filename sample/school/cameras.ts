import type { Student } from './people'
import { day } from './time'

export interface Camera {
  id: number
  name: string
  url: string
  description: string
  /** JSON text, as the setup form sends it. */
  timeLimit: string
}

/** A camera that the families of one section may watch. Of its window only the times of day count. */
export interface CameraAssignment {
  id: number
  cameraId: number
  classId: number
  sectionId: number
  window?: { startTime: number; end_time: number }
  madeAt: number
}

interface CameraPlan {
  id: number
  name: string
  rate: string
  days: string
  isActive: boolean
}

/** On which terms a family watches: "1" is on and paid, "2" off and free. */
interface CameraAccess {
  cctv_access_status: string
  plan_id: string
  validity_date?: number
}

/** A plan that a family has bought. */
interface CameraInvoice {
  id: number
  student: Student
  planId: number
  paidAt: number
  hasReceipt: boolean
}

const places: [string, string][] = [
  ['Classroom', 'Faces the board and the first rows'],
  ['Play area', 'Swings, slide and sandpit'],
  ['Corridor', 'First floor, from the stairs to the library'],
  ['Main gate', 'The gate and the guard’s cabin'],
  ['Library', 'The reading tables'],
  ['Dining hall', 'All tables and the counter'],
  ['Daycare room', 'Play corner and cots'],
  ['Science lab', 'The benches'],
  ['Music room', 'From the door'],
  ['Bus bay', 'Where the children board'],
  ['Assembly hall', 'Stage and front rows'],
  ['Sports ground', 'From the roof of the pavilion'],
]

const plans: [string, string, string][] = [
  ['Monthly', '299', '30'],
  ['Quarterly', '799', '90'],
  ['Half year', '1499', '180'],
  ['Whole school year', '2799', '365'],
  ['Trial week', '79', '7'],
  ['Fortnight', '159', '15'],
  ['Two months', '549', '60'],
  ['First term', '1299', '150'],
  ['Second term', '1299', '150'],
  ['Summer camp', '349', '45'],
  ['Settling in', '199', '21'],
]

const wholeDay = () => ({ startTime: day(0), end_time: day(0, 23, 59) })

/** The family of `tied` may watch only while the child is at school. */
export function openCameras(students: Student[], tied: Student) {
  const cameras: Camera[] = places.map(([name, description], index) => ({
    id: index + 1,
    name,
    description,
    // The first lies with the cloud camera service, for which the sample school stands in.
    url: index === 0 ? '/files/camera/1' : `rtsp://192.0.2.${10 + index}/live`,
    timeLimit: JSON.stringify([{ start_time: day(0, 8), end_time: day(0, 16) }]),
  }))
  const windows = [wholeDay(), wholeDay(), { startTime: day(0, 0, 1), end_time: day(0, 0, 2) }, undefined]
  const assignments: CameraAssignment[] = windows.map((window, index) => ({
    id: index + 1,
    cameraId: index + 1,
    classId: 6,
    sectionId: 61,
    window,
    madeAt: day(-40 + index, 11, 20),
  }))
  assignments.push({ ...assignments[1], id: 5, classId: tied.class.id, sectionId: tied.section.id })
  const terms: CameraAccess[] = [
    { cctv_access_status: '1', plan_id: '1' },
    { cctv_access_status: '2', plan_id: '2' },
    { cctv_access_status: '1', plan_id: '2', validity_date: day(45) },
  ]
  return {
    cameras,
    assignments,
    /** Open to the families of all children in the daycare. */
    daycare: { cameraId: 7, window: { start_time: day(0), end_time: day(0, 23, 59) } },
    tiedToAttendance: new Set([tied.id]),
    plans: plans.map(
      ([name, rate, days], index): CameraPlan => ({ id: index + 1, name, rate, days, isActive: index === 0 }),
    ),
    /** By the students' ids. */
    access: new Map(students.map(({ id }, index) => [id, { ...terms[index % terms.length] }])),
    invoices: students
      .filter((_student, index) => index % terms.length === 0)
      .slice(0, 14)
      .map(
        (student, index): CameraInvoice => ({
          id: 2601 + index,
          student,
          planId: 1 + (index % 3),
          paidAt: day(-1 - index, 19),
          hasReceipt: index % 4 !== 2,
        }),
      ),
    /** Here "1" is the free plan. */
    settings: { cctv_access: '1', default_plan: '2' },
  }
}
