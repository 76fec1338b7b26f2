/*
 * Handles gate passes from the request to the exit. `issue` creates them, approved through the
 * gate handlers and pending through the family ones. A pending pass is then approved or rejected,
 * and an approved one can be marked out once. All of them share the list `school.passes`, with the
 * newest in front. `isHistory` decides whether a pass belongs to the current or the past ones, and
 * the family handlers narrow the list to their own child.
 */
import {
  type Ask,
  done,
  type FamilyAsk,
  found,
  nextId,
  type Params,
  type Rows,
  refuse,
  remove,
  required,
} from '../ask'
import type { Student } from '../school'
import { fatherPhotoOf, type GatePass } from '../school/passes'
import { saveFile } from '../school/profiles'
import { now } from '../school/time'

/**
 * The keys are the stored statuses and leave out 2. An answer to a request writes either 1 or 3.
 */
const statusText = { 0: 'Pending', 1: 'Approved', 3: 'Rejected' }

/**
 * The document is offered at status 1 only. Marking a pass out sets `leftAt` and keeps that
 * status, so a used pass still has its download.
 */
const rowOf = (pass: GatePass) => ({
  id: pass.id,
  student_name: pass.student.name,
  student_photo: pass.student.image,
  class_name: pass.student.class.name,
  section_name: pass.student.section.name,
  pass_no: `GP-${pass.id}`,
  issued_on: pass.issuedOn,
  issued_by: pass.issuedBy,
  accompanied_by: pass.relation,
  accompanied_name: pass.companion,
  accompanied_relation: pass.relation,
  accompanied_photo: pass.photo,
  phone: pass.phone,
  purpose: pass.purpose,
  remarks: pass.remarks,
  status: statusText[pass.status],
  rejected_reason: pass.rejection,
  marked_out: pass.leftAt ? 1 : 0,
  download_url: pass.status === 1 ? `/files/document/gate-pass-${pass.id}.pdf` : '',
})

/**
 * An approved pass becomes history as soon as `leftAt` is set, though its status is still 1. A
 * rejected one is history without any exit.
 */
const isHistory = ({ leftAt, status }: GatePass) => Boolean(leftAt) || status === 3

/** A parent is known by `accompanied_id`; anybody else is named in the form. */
function companionIn(params: Params, student: Student) {
  // For a parent the name comes from the student's record, so a name typed in the form is not
  // used.
  if (params.accompanied_id === '1')
    return { companion: student.father, relation: 'Father', photo: fatherPhotoOf(student) }
  if (params.accompanied_id === '2') return { companion: student.mother, relation: 'Mother', photo: '' }
  const { accompanied_name } = required(params, 'accompanied_name')
  return { companion: accompanied_name, relation: params.accompanied_relation ?? '', photo: '' }
}

/**
 * The caller decides the status: 1 lets the pass be used at once, while 0 makes it wait for an
 * answer.
 */
function issue({ school, params, files, account }: Ask, student: Student, status: 0 | 1) {
  const { phone } = required(params, 'phone')
  // The order of the spreads matters: an uploaded photo comes after `companionIn` and so replaces
  // the father's stored one. For an account tied to a child the issuer is that child's father,
  // otherwise the account's user.
  school.passes.unshift({
    id: nextId(school.passes),
    student,
    issuedOn: Number(params.issued_on) || now(),
    issuedBy: account.child?.father ?? account.user.name,
    ...companionIn(params, student),
    ...(files[0] && { photo: saveFile(files[0]) }),
    phone,
    purpose: params.purpose ?? '',
    remarks: params.remarks ?? '',
    status,
    rejection: '',
  })
  return done('The gate pass has been saved.')
}

const familyOf = (student: Student) => ({
  phone: student.phone,
  father_name: student.father,
  father_photo: fatherPhotoOf(student),
  mother_name: student.mother,
  mother_photo: '',
})

export const gate: Rows = {
  'get gatepass-table-data': ({ school, params, page }) => {
    // A missing search becomes an empty text, which is part of every name, so nobody is filtered
    // out.
    const wanted = (params.search ?? '').toLowerCase()
    // A missing, zero or unreadable date leaves its side of the period open.
    const [from, to] = [Number(params.start_date) || 0, Number(params.end_date) || Infinity]
    // The keys are the values of `params.type`, and an unknown or missing one falls back to 1.
    // That table has to test `isHistory` too, or students who have left would stay in it.
    const kinds: Record<string, (pass: GatePass) => boolean> = {
      1: pass => !isHistory(pass) && pass.status === 1,
      2: pass => pass.status === 0,
      3: isHistory,
    }
    return page(
      school.passes
        .filter(kinds[params.type] ?? kinds[1])
        .filter(({ student }) => student.name.toLowerCase().includes(wanted))
        .filter(({ issuedOn }) => issuedOn >= from && issuedOn <= to)
        .map(rowOf),
    )
  },
  'post gatepass-store': ask => issue(ask, found(ask.school.students, ask.params.student_id), 1),
  'post gatepass-status-update': ({ school, params }) => {
    const pass = found(school.passes, params.id)
    // Only a pending pass can be answered, so an approval can't be turned into a rejection later,
    // nor the other way round.
    if (pass.status !== 0) refuse('This pass has been answered already.')
    // Anything but '1' rejects, so an unclear answer never approves a pass.
    pass.status = params.status === '1' ? 1 : 3
    pass.rejection = params.rejected_reason ?? ''
    return done('Successfully')
  },
  'post gatepass-markout': ({ school, params }) => {
    const pass = found(school.passes, params.id)
    // The exit needs an approved pass that hasn't been used. The test of `leftAt` also keeps the
    // first exit time from being overwritten.
    if (pass.status !== 1 || pass.leftAt) refuse('This pass can’t be used.')
    pass.leftAt = now()
    return done('The student has left.')
  },
  'post gatepass-destroy': ({ school, params }) => {
    remove(school.passes, params.id)
    return done('The gate pass has been deleted.')
  },
  'post visitor-register-update-out-time': ({ school, params }) => {
    found(school.lists['visitor-register'].rows, params.id).out_time = Number(params.out_time)
    return done('The visitor has left.')
  },
}

/**
 * Open to both kinds of account: one tied to a child is held to that child's passes and data, and
 * one without a child can look up any student's.
 */
export const passes: Rows = {
  'get gatepass-show': ({ school, params, account: { child } }) =>
    rowOf(
      found(
        school.passes.filter(({ student }) => !child || student.id === child.id),
        params.id,
      ),
    ),
  'get gatepass-student-data': ({ school, params, account }) =>
    familyOf(account.child ?? found(school.students, params.student_id)),
}

const ownPasses = ({ school, child }: FamilyAsk) =>
  school.passes.filter(({ student }) => student.id === child.id)

/**
 * The family has two tables where the gate has three: '2' is history, and any other type shows
 * pending and approved passes together.
 */
export const familyGate: Rows<FamilyAsk> = {
  'get parent/gatepass-table-data': ask =>
    ask.page(
      ownPasses(ask)
        .filter(pass => isHistory(pass) === (ask.params.type === '2'))
        .map(rowOf),
    ),
  'get parent/gatepass-show': ask => rowOf(found(ownPasses(ask), ask.params.id)),
  'post parent/gatepass-store': ask => issue(ask, ask.child, 0),
  'post parent/gatepass-destroy': ask => {
    // `remove` works on the school's whole list, so this lookup among the child's own passes must
    // come first. It stops an id of another child before anything is deleted.
    const pass = found(ownPasses(ask), ask.params.id)
    if (pass.status !== 0) refuse('This pass has been answered already.')
    remove(ask.school.passes, ask.params.id)
    return done('The request has been taken back.')
  },
}
