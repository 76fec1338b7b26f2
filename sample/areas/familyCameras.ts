/*
 * Shows a family the cameras its child may watch and the plans it can buy for them. The camera
 * lists are worked out from the child on each request, and the detail handlers search those same
 * lists. Invoices are kept newest first: cameraPlan adds at the front, and plansOf relies on that
 * order to find the active plan.
 */
import { type FamilyAsk, found, nextId, type Rows } from '../ask'
import { paiseOf } from '../school/money'
import type { Payable } from '../school/orders'
import { now } from '../school/time'
import { assignmentRow } from './cameras'

const A_DAY = 86_400

const schoolCameras = ({ school, child }: FamilyAsk) =>
  school.cctv.assignments
    .filter(({ sectionId }) => sectionId === child.section.id)
    .map(assignment => ({ ...assignmentRow(school, assignment), cctv_for: 'school' }))

/**
 * Gives the one daycare camera or nothing, depending on whether the child is in daycare.
 */
const daycareCameras = ({ school: { cctv }, child }: FamilyAsk) =>
  cctv.cameras
    .filter(({ id }) => child.daycare && id === cctv.daycare.cameraId)
    .map(({ id, name, url }) => ({
      id,
      cctv_name: name,
      cctv_url: url,
      cctv_for: 'daycare',
      time_limit: JSON.stringify([cctv.daycare.window]),
    }))

/**
 * Attendance that is not listed here is sent as 0 by detailAmong.
 */
const attendanceCodes: Record<string, string> = {
  Present: '1',
  'Present-late': '1',
  'Half day': '1',
  Absent: '2',
}

/**
 * Looks only among the cameras this child has, so the id of another section's camera is not found.
 */
const detailAmong = (camerasOf: (ask: FamilyAsk) => { id: number }[]) => (ask: FamilyAsk) => {
  const { school, child, params } = ask
  return {
    id: found(camerasOf(ask), params.id).id,
    cctv_access_setting: { cctv_link_attendance: school.cctv.tiedToAttendance.has(child.id) ? '2' : '1' },
    status: attendanceCodes[school.register.of(child.id, now())] ?? 0,
  }
}

/** The plan that was bought last is active until its days are over. */
function plansOf({ school: { cctv }, child }: FamilyAsk) {
  const bought = cctv.invoices.filter(({ student }) => student.id === child.id)
  return cctv.plans.map(({ id, name, rate, days }) => {
    const invoice = bought.find(({ planId }) => planId === id)
    // A plan of 30 days ends 30 * 86,400 = 2,592,000 seconds after payment.
    const end_date = invoice ? invoice.paidAt + Number(days) * A_DAY : null
    // Without any invoice both sides are undefined and equal, but the missing end counts as 0, so
    // the plan is not active. The status is 1 for active, 2 for bought earlier and 0 for never
    // bought.
    const isActive = invoice === bought[0] && Number(end_date) > now()
    return { id, name, rate, days, end_date, status: isActive ? 1 : invoice ? 2 : 0 }
  })
}

export function cameraPlan(ask: FamilyAsk): Payable {
  const { invoices } = ask.school.cctv
  const plan = found(plansOf(ask), ask.params.record_id)
  return {
    // An active plan can't be bought again, and the amount must match the rate exactly in paise.
    accepts: amount => plan.status !== 1 && amount === paiseOf(plan.rate),
    // The front place makes this the latest purchase, so a different plan that was active stops
    // being so.
    book: () =>
      invoices.unshift({
        id: nextId(invoices),
        student: ask.child,
        planId: plan.id,
        paidAt: now(),
        hasReceipt: true,
      }),
  }
}

export const familyCameras: Rows<FamilyAsk> = {
  'get parent-cctv-table-data/list': ask => ask.page([...schoolCameras(ask), ...daycareCameras(ask)]),
  'get parent-cctv-detail': detailAmong(schoolCameras),
  'get parent-cctv-daycare-detail': detailAmong(daycareCameras),
  'get parent-pack-table-data': ask => ask.page(plansOf(ask)),
}
