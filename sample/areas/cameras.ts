/*
 * Manages the school's cameras, the sections they are assigned to, the students' access, and the
 * plans and settings that go with it. All of it lives in `school.cctv` and is changed in place. An
 * assignment stores only ids, which `assignmentRow` turns into names when it is read, so a camera
 * must not vanish while assignments still point to it. `cameraIn` and `planIn` check input for
 * both adding and updating.
 */
import { done, found, nextId, type Params, type Rows, refuse, remove, required } from '../ask'
import type { School } from '../school'
import type { Camera, CameraAssignment } from '../school/cameras'
import { now } from '../school/time'
import { idsIn } from './pickers'

/**
 * The number comes from the place in the whole list. 'get cctv-edit' maps all cameras before it
 * picks one, so that its number agrees with the table.
 */
const cameraRow = ({ timeLimit, ...camera }: Camera, index: number) => ({
  ...camera,
  srNo: index + 1,
  time_limit: timeLimit,
})

/**
 * Takes only the named fields, so a request cannot overwrite a camera's id through it.
 */
function cameraIn(params: Params) {
  const { name, url } = required(params, 'name', 'url')
  return { name, url, description: params.description ?? '', timeLimit: params.time_limit ?? '' }
}

function planIn(params: Params) {
  const { name, rate, days } = required(params, 'name', 'rate', 'days')
  // The comparison is negated to catch text as well: 'abc' becomes NaN, and NaN >= 0 is false. A
  // rate of 0 is accepted, but the days must be above 0. Both are kept as the text that was sent.
  if (!(Number(rate) >= 0)) refuse('The rate must be a number.')
  if (!(Number(days) > 0)) refuse('The days must be a number.')
  return { name, rate, days }
}

/** A camera with its window, as the office and the section's families get it. */
export function assignmentRow({ cctv, classes }: School, assignment: CameraAssignment) {
  // The camera has to exist, while a class or section that is gone merely gives an empty name.
  const camera = found(cctv.cameras, String(assignment.cameraId))
  const schoolClass = classes.find(({ id }) => id === assignment.classId)
  return {
    id: assignment.id,
    cctv_name: camera.name,
    cctv_url: camera.url,
    class_name: schoolClass?.name ?? '',
    section_name: schoolClass?.sections.find(({ id }) => id === assignment.sectionId)?.name ?? '',
    date: assignment.madeAt,
    time_limit: assignment.window ? JSON.stringify(assignment.window) : null,
  }
}

export const cameras: Rows = {
  'get cctv-table-data': ({ school, page }) => page(school.cctv.cameras.map(cameraRow)),
  'get cctv-edit': ({ school, params }) => [found(school.cctv.cameras.map(cameraRow), params.id)],
  'post cctv-store': ({ school: { cctv }, params }) => {
    cctv.cameras.unshift({ id: nextId(cctv.cameras), ...cameraIn(params) })
    return done('The camera has been added.')
  },
  'post cctv-update': ({ school, params }) => {
    Object.assign(found(school.cctv.cameras, params.id), cameraIn(params))
    return done('The camera has been updated.')
  },
  'post cctv-destroy': ({ school: { cctv }, params }) => {
    // `remove` hands back the deleted camera, and its numeric id is what the assignments are
    // compared with.
    const { id } = remove(cctv.cameras, params.id)
    // Without this, `assignmentRow` would look for a camera that is no longer there and the
    // section's list could not be built.
    cctv.assignments = cctv.assignments.filter(({ cameraId }) => cameraId !== id)
    return done('The camera has been deleted.')
  },
  'get get-cctv-dropdown': ({ school }) => school.cctv.cameras.map(({ id, name }) => ({ id, label: name })),

  'get cctv-assign-table-data': ({ school, params }) =>
    school.cctv.assignments
      .filter(({ sectionId }) => String(sectionId) === params.section_id)
      .map(assignment => assignmentRow(school, assignment)),
  'post cctv-assign-store': ({ school: { cctv }, params }) => {
    const fields = required(params, 'class_id', 'section_id', 'cctv_id', 'time_limit')
    // Windows belong to cameras by position: with the cameras 3 and 5, the first window goes to 3
    // and the second to 5. A camera beyond the end of the list has no window, and its `time_limit`
    // is then null.
    const windows: CameraAssignment['window'][] = JSON.parse(fields.time_limit)
    // All cameras are looked up before the first assignment is stored, so an unknown id does not
    // leave half of them assigned.
    const chosen = idsIn(fields.cctv_id).map(id => found(cctv.cameras, id))
    // The id is asked for anew in each round, because the list has grown by the assignment just
    // pushed.
    for (const [place, camera] of chosen.entries())
      cctv.assignments.push({
        id: nextId(cctv.assignments),
        cameraId: camera.id,
        classId: Number(fields.class_id),
        sectionId: Number(fields.section_id),
        window: windows[place],
        madeAt: now(),
      })
    return done('The cameras have been assigned.')
  },
  'post cctv-assign-destroy': ({ school, params }) => {
    for (const id of idsIn(params.id)) remove(school.cctv.assignments, id)
    return done('The cameras have been unassigned.')
  },

  'get cctv-assign-students-list': ({ school, page }) =>
    page(
      school.students.map(student => ({
        student_id: student.id,
        name: student.name,
        class_name: student.class.name,
        section_name: student.section.name,
        assign_data: [school.cctv.access.get(student.id) ?? { cctv_access_status: '2', plan_id: '2' }],
      })),
    ),
  'post cctv-assign-student-store-update': ({ school, params }) => {
    // The record is replaced whole: a validity date that is missing, 0 or not a number clears the
    // earlier one. Access and plan turn into '2' unless '1' is sent, which is also what the list
    // shows for a student without a record.
    for (const id of idsIn(params.student_id))
      school.cctv.access.set(found(school.students, id).id, {
        cctv_access_status: params.cctv_access === '1' ? '1' : '2',
        plan_id: params.choose_plan === '1' ? '1' : '2',
        validity_date: Number(params.validity_date) || undefined,
      })
    return done('The access has been updated.')
  },
  'get invoice-table-data': ({ school, page }) =>
    page(
      school.cctv.invoices.map(({ id, student, hasReceipt }) => ({
        id,
        student_name: student.name,
        receipt_file: hasReceipt ? `/files/document/cctv-receipt-${id}.pdf` : '',
      })),
    ),
  'get cctv-assign-setting-show': ({ school }) => school.cctv.settings,
  'post cctv-access-setting': ({ school, params }) => {
    const { cctv_access, default_plan } = required(params, 'cctv_access', 'default_plan')
    // Copies just the two checked fields, so other parameters of the request do not end up in the
    // settings.
    Object.assign(school.cctv.settings, { cctv_access, default_plan })
    return done('The settings have been saved.')
  },

  'get pack-table-data': ({ school, page }) => page(school.cctv.plans),
  'post pack-store': ({ school: { cctv }, params }) => {
    // A new plan starts inactive, whatever the request says, since `planIn` passes on only name,
    // rate and days.
    cctv.plans.unshift({ id: nextId(cctv.plans), ...planIn(params), isActive: false })
    return done('The plan has been added.')
  },
  'post pack-update': ({ school, params }) => {
    // The plan keeps its `id` and `isActive`, because `planIn` returns neither.
    Object.assign(found(school.cctv.plans, params.id), planIn(params))
    return done('The plan has been updated.')
  },
  'post pack-destroy': ({ school, params }) => {
    for (const id of idsIn(params.id)) remove(school.cctv.plans, id)
    return done('The plans have been deleted.')
  },
}
