import { type Ask, done, type Rows, refuse, remove, reply, required } from '../ask'
import { isDue } from '../school/fees'
import { profileOf, saveFile } from '../school/profiles'
import { now } from '../school/time'
import { threadsOf } from './conversations'

const seenAs: Record<string, string> = {
  instaalert: '7',
  schooldiary: '18',
  video: '26',
  videos: '26',
  meeting: '30',
  homework: '32',
}

function unseenCounts(ask: Ask) {
  const { account, school } = ask
  const counts = Object.fromEntries(Object.entries(account.unseen).map(([id, { size }]) => [id, size]))
  const messages = threadsOf(ask).unread
  const { child } = account
  if (!child)
    return { ...counts, 19: messages, 66: school.leaves.filter(({ status }) => status === '0').length }
  const waiting = school.confirmations.filter(
    ({ studentId, status }) => studentId === child.id && status === '1',
  )
  const dues = school.fees.instalmentsOf(child.id, school.currentYear).filter(isDue)
  return { ...counts, 6: dues.length, 19: messages, 227: waiting.length }
}

const kycFields =
  'fname mname lname alternate_number email father_name mother_name gender emergency_no'.split(' ')

function kycUpdate({ account, params, files }: Ask) {
  const { fname, phone } = required(params, 'fname', 'birthday', 'phone', 'gender')
  const photo = files.find(({ field }) => field === 'profileImage')
  const name = [fname, params.mname, params.lname].filter(part => part?.trim()).join(' ')
  const { user } = account
  for (const field of kycFields) if (field in params) user[field] = params[field]
  Object.assign(user, { name, phone, mobile: phone, birthday: Number(params.birthday), is_verified: 1 })
  if (photo) user.image = saveFile(photo)
  return done('Your details have been updated.')
}

function removeDocument({ account, params }: Ask) {
  remove(account.documents, params.id)
  return done('The document has been removed.')
}

/** The signed-in account itself. */
export const account: Rows = {
  'get get-user-data': ({ account: { user }, token }) => ({
    user_data: { ...user, authentication_key: token },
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
    if (current_password !== account.password) refuse('The current password is not right.')
    if (!new_password || new_password !== confirm_password) refuse('The new passwords don’t match.')
    account.password = new_password
    account.tokens.endAll(token)
    return done('Your password has been changed.')
  },

  'get get-my-profile': ({ account }) => profileOf(account),
  'post update-my-profile': ({ account, params, files, school }) => {
    const { name, email, phone } = required(params, 'name', 'email', 'phone')
    const { user } = account
    if (user.userType === 'lv_staff') {
      for (const file of files) saveFile(file)
      school.profileRequests.unshift({ id: now(), user_id: user.user_id, status: '0', ...params })
      return done('Your request has been sent. The school will look at it soon.')
    }
    const photo = files.find(({ field }) => field === 'profileImage')
    Object.assign(user, { name, email, phone, mobile: phone }, photo && { image: saveFile(photo) })
    return done('Profile updated successfully.')
  },
  'post staff-destroy-document': removeDocument,
  'post student-document-destroy': removeDocument,
  'post student-kyc-update': kycUpdate,
  'post staff-kyc-update': kycUpdate,

  'get get-current-user-year': ({ account, school }) => ({
    active_year: account.user.year ?? school.currentYear,
    year_dropdown: school.years.map(({ id, name }) => ({ id, label: name })),
  }),
  'post update-current-user-year': ({ account, params, school }) => {
    const year =
      school.years.find(({ id }) => String(id) === params.year_id) ?? refuse('Please choose a year.')
    account.user.year = year.id
    return done('The academic year has been changed.')
  },

  'get student/get-module-log': unseenCounts,
  'post student/update-log': ({ account, params }) => {
    account.unseen[seenAs[params.module_name?.toLowerCase()]]?.delete(Number(params.id))
    return done('Log updated.')
  },

  'get fee-setting-show': () => ({ discount_fee_receipt: 'yes', show_year_dropdown: 'yes' }),
  'get staff-attendance-setting-show': () => ({
    staff_mark_attendance: 'yes',
    student_mark_attendance: 'yes',
    in_out_status: 'yes',
    sort_by: 'name',
  }),
  'get gatepass-setting-edit': () => ({ parent_side: 1, photo: '0' }),
  'get franchise/kit-setting-show': () =>
    reply([{ parent_side_kit_status: 'yes', parent_side_product_status: 'yes', school_id: '' }]),
}
