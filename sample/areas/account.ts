/*
 * Answers what people ask about their own account: password, profile, documents, chosen year,
 * unseen counts and a few settings. Entries are keyed by method and path, and take what they need
 * from the `Ask`. Changes to a profile either take effect at once or become a change request,
 * depending on who asks. The unseen counts mix stored ids, which the log update strikes off one by
 * one, with numbers worked out afresh from the school's records.
 */
import { type Ask, done, type Rows, refuse, remove, reply, required } from '../ask'
import { isDue } from '../school/fees'
import { changePerson } from '../school/personRecords'
import { plannerModuleOf } from '../school/planners'
import { profileOf, saveFile } from '../school/profiles'
import { openRequests, requestChange } from './changeRequests'
import { threadsOf } from './conversations'

/**
 * Leads from the lower-case names in a log update to the ids that `account.unseen` uses. Two names
 * may share an id, as `video` and `videos` do.
 */
const seenAs: Record<string, string> = {
  instaalert: '7',
  schooldiary: '18',
  video: '26',
  videos: '26',
  meeting: '30',
  homework: '32',
}

/**
 * An account without a child gets the staff's numbers. The stored counts are spread first, so a
 * number worked out here replaces a stored one under the same id.
 */
function unseenCounts(ask: Ask) {
  const { account, school } = ask
  // Only the size goes out: a module with three unseen ids counts 3.
  const counts = Object.fromEntries(Object.entries(account.unseen).map(([id, { size }]) => [id, size]))
  const messages = threadsOf(ask).unread
  const { child } = account
  if (!child)
    return {
      ...counts,
      11: openRequests(school, 'staff').length,
      12: openRequests(school, 'student').length,
      19: messages,
      56: school.absences.filter(({ reply }) => !reply).length,
      66: school.leaves.filter(({ status }) => status === '0').length,
    }
  const waiting = school.confirmations.filter(
    ({ studentId, status }) => studentId === child.id && status === '1',
  )
  const dues = school.fees.instalmentsOf(child.id, school.currentYear).filter(isDue)
  return { ...counts, 6: dues.length, 19: messages, 227: waiting.length }
}

function kycUpdate(ask: Ask) {
  // Stands first, so that incomplete details do not mark the account as verified. The mark is set
  // at once, while the details themselves go on as a change request.
  required(ask.params, 'fname', 'birthday', 'phone', 'gender')
  ask.account.user.is_verified = 1
  return requestChange(ask)
}

function removeDocument({ account, params }: Ask) {
  remove(account.documents, params.id)
  return done('The document has been removed.')
}

/** The signed-in account itself. */
export const account: Rows = {
  'get get-user-data': ({ account: { user, staff }, school, token }) => ({
    user_data: {
      ...user,
      ...(staff && { designations: school.lists.designation.rows.map(({ id, name }) => ({ id, name })) }),
      authentication_key: token,
    },
    userType: user.userType,
    userId: user.user_id,
  }),
  'post app/update-info': () => done('Device updated.'),
  'get logout': ({ account, token }) => {
    account.tokens.end(token)
    return done('Logged out successfully.')
  },
  'post change-password': ({ account, params, token }) => {
    const { current_password, new_password, confirm_password } = params
    // `refuse` does not return, so the password is written only after both checks. An empty new
    // password gets the same answer as two that differ.
    if (current_password !== account.password) refuse('The current password is not right.')
    if (!new_password || new_password !== confirm_password) refuse('The new passwords don’t match.')
    account.password = new_password
    account.tokens.endAll(token)
    return done('Your password has been changed.')
  },

  'get get-my-profile': ({ account }) => profileOf(account),
  'post update-my-profile': ask => {
    const { account, params, files, school } = ask
    const { name, email, phone } = required(params, 'name', 'email', 'phone')
    // Families and staff of the type `lv_staff` only ask for the change; for other staff it is
    // made right away.
    if (!account.staff || account.user.userType === 'lv_staff') return requestChange(ask)
    const photo = files.find(({ field }) => field === 'profileImage')
    // Without a new photo the `image` key is left out altogether, not set to undefined.
    changePerson(school.accounts, account.staff, {
      name,
      email,
      phone,
      ...(photo && { image: saveFile(photo) }),
    })
    return done('Profile updated successfully.')
  },
  'post staff-destroy-document': removeDocument,
  'post student-document-destroy': ask => {
    const { account, school, params } = ask
    // Without a staff record, an account reaches only its own documents. Staff send just the
    // document's id, so the student who holds it has to be searched for.
    if (!account.staff) return removeDocument(ask)
    const owner = school.students.find(({ documents }) =>
      documents?.some(({ id }) => String(id) === params.id),
    )
    remove(owner?.documents ?? [], params.id)
    return done('The document has been removed.')
  },
  'post student-kyc-update': kycUpdate,
  'post staff-kyc-update': kycUpdate,

  'get get-current-user-year': ({ account, school }) => ({
    active_year: account.user.year ?? school.currentYear,
    year_dropdown: school.years.map(({ id, name }) => ({ id, label: name })),
  }),
  'post update-current-user-year': ({ account, params, school }) => {
    const year =
      school.years.find(({ id }) => String(id) === params.year_id) ?? refuse('Please choose a year.')
    // From now on this takes precedence over the school's current year in `get-current-user-year`.
    account.user.year = year.id
    return done('The academic year has been changed.')
  },

  'get student/get-module-log': unseenCounts,
  'post student/update-log': ({ account, params, school }) => {
    // Only these two modules remember who has watched; for other names this is undefined and the
    // next line does nothing.
    const watched = { video: school.lessons.tutorials, meeting: school.meetings }[params.module_name]
    if (account.child) watched?.find(({ id }) => id === Number(params.id))?.seenBy.add(account.child.id)
    const module =
      params.module_name === 'communication'
        ? plannerModuleOf(account)
        : seenAs[params.module_name?.toLowerCase()]
    // A name that `seenAs` does not know leads to no entry, and the optional call passes over it.
    account.unseen[module]?.delete(Number(params.id))
    return done('Log updated.')
  },

  'get fee-setting-show': ({ school }) => ({ ...school.feeSettings }),
  'get staff-attendance-setting-show': ({ school }) => ({ ...school.attendanceSettings.switches }),
  'get gatepass-setting-edit': () => ({ parent_side: 1, photo: '0' }),
  'get franchise/kit-setting-show': ({ school }) => reply([school.shop.settings]),
}
