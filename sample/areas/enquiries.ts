/*
 * Keeps the list of enquiries and moves each through its statuses: follow-up, conversion or
 * dropping. Handlers look up the enquiry by id and change it in place, so the table and its counts
 * show the change on the next request. Forms send codes for statuses and leads, while the
 * enquiries store words; leads and statusNames translate between them. The form number on offer is
 * 201 above the highest id and at least 1201.
 */
import { type Ask, done, found, type Rows, refuse, remove, required } from '../ask'
import type { Enquiry } from '../school/enquiries'
import { dayText, now } from '../school/time'

const leads: Record<string, string> = { 1: 'Cold', 2: 'Warm', 3: 'Hot' }
/**
 * These two statuses end an enquiry; enquiry-drop turns such an enquiry away.
 */
const isClosed = ({ status }: Enquiry) => status === 'Converted' || status === 'Dropped'

function detail({ school }: Ask, enquiry: Enquiry) {
  // Ids are compared as text, because an enquiry may hold the id as it came from a form while the
  // rows hold numbers.
  const nameOf = (rows: { id: number; name: string }[], id: unknown) =>
    rows.find(row => String(row.id) === String(id))?.name ?? ''
  return {
    ...enquiry,
    class_name: nameOf(school.classes, enquiry.class_id),
    source_name: nameOf(school.lists['enquiry-source'].rows, enquiry.source_id),
  }
}

function followUp(enquiry: Enquiry, addedBy: string, next: string | undefined, comments = '') {
  // Text that gives no number, or a zero, is not stored as NaN or 0. The history row below copies
  // this same value, so the newest row and the enquiry agree on the next date.
  enquiry.next_followup = Number(next) || ''
  enquiry.followup_trans.unshift({ added_by: addedBy, next_followup: enquiry.next_followup, comments })
}

/** Families who ask for a place, from the first call to the admission. */
export const enquiries: Rows = {
  'get student-enquiry-table-data': ({ school, params, page }) => {
    const { enquiry_date, start_date, end_date, status, lead_status_id } = params
    // Counts over the whole list, not the filtered rows, so the figures above the table stay the
    // same whatever is searched.
    const count = (wanted: string) => school.enquiries.filter(enquiry => enquiry.status === wanted).length
    // The status may come as a word or as a code: 'Follow Up' and '2' find the same rows.
    // enquiry_date matches the whole day, while start_date and end_date are inclusive limits in
    // seconds.
    const rows = school.enquiries.filter(
      enquiry =>
        (!enquiry_date || dayText(enquiry.enquiry_date) === dayText(Number(enquiry_date))) &&
        (!start_date || enquiry.enquiry_date >= Number(start_date)) &&
        (!end_date || enquiry.enquiry_date <= Number(end_date)) &&
        (!status || enquiry.status === status || enquiry.status === statusNames[status]) &&
        (!lead_status_id || enquiry.lead_status === leads[lead_status_id]),
    )
    return page(rows, {
      enquiryCount: {
        total: school.enquiries.length,
        followup: count('Follow Up'),
        converted: count('Converted'),
        dropped: count('Dropped'),
      },
    })
  },
  'get student-enquiry-show': ask => [detail(ask, found(ask.school.enquiries, ask.params.id))],
  'get student-enquiry-edit': ask => [detail(ask, found(ask.school.enquiries, ask.params.id))],
  'get franchise/student-enquiry-type-dropdown': () =>
    ['Walk-in', 'Phone call', 'Online'].map((name, index) => ({ id: index + 1, name })),
  'get enquiry-setting-show': ({ school }) => ({
    form_no: String(Math.max(1000, ...school.enquiries.map(({ id }) => id)) + 201),
  }),
  'post student-enquiry-store': ({ school, params }) => {
    required(params, 'student_name')
    school.enquire(params)
    return done('The enquiry has been saved.')
  },
  'post student-enquiry-update': ({ school, params }) => {
    const enquiry = found(school.enquiries, params.id)
    // The id is taken out so that the form's text can't replace the numeric id, and the date so
    // that it can be turned into a number. Without a date the stored one stays.
    const { id, enquiry_date, ...fields } = params
    Object.assign(enquiry, fields, enquiry_date && { enquiry_date: Number(enquiry_date) })
    return done('The enquiry has been updated.')
  },
  'post student-enquiry-destroy': ({ school, params }) => {
    remove(school.enquiries, params.id)
    return done('The enquiry has been deleted.')
  },
  'post enquiry-lead-status-change': ({ school, params }) => {
    // The form sends the code here, so '3' stores 'Hot'. A code outside the table gives undefined
    // and is refused before anything is assigned.
    found(school.enquiries, params.id).lead_status = leads[params.status] ?? refuse('Please choose a status.')
    return done('The lead status has been changed.')
  },
  'post enquiry-drop': ({ school, params }) => {
    const enquiry = found(school.enquiries, params.id)
    if (isClosed(enquiry)) refuse('This enquiry is closed.')
    enquiry.status = 'Dropped'
    enquiry.comments = found(school.lists['enquiry-reason'].rows, params.reason_id).name
    return done('The enquiry has been dropped.')
  },
  'post enquiry-convert': ({ school, params }) => {
    found(school.enquiries, params.id).status = 'Converted'
    return done('The enquiry is now a student.')
  },
  'post enquiry-followUp-trans': ({ school, params, account }) => {
    const { next_followup } = required(params, 'next_followup')
    // Allows up to one day, 86,400 seconds, before now, so a date that stands for the start of
    // today still passes.
    if (Number(next_followup) < now() - 86_400) refuse('The next follow-up lies in the past.')
    const enquiry = found(school.enquiries, params.id)
    enquiry.status = 'Follow Up'
    followUp(enquiry, account.user.name, next_followup, params.comment)
    return done('The follow-up has been saved.')
  },
}

/**
 * May stand below its use, because the table handler reads it when a request comes, after the
 * module has been evaluated.
 */
const statusNames: Record<string, string> = { 1: 'New', 2: 'Follow Up', 3: 'Converted', 4: 'Dropped' }
