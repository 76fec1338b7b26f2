/*
 * Lets staff list, write, change and delete diary entries, and keeps track of which families have
 * yet to see them. An entry holds the ids of its children, while each family account holds a set
 * of unseen entry ids under '18'; deliver is the one place here that changes both, so they stay in
 * step. Storing, updating and deleting go through it, and fieldsOf turns the form into entry
 * fields for the first two. For display, the children are grouped by section and by daycare
 * category, and seen adds whether the family has looked.
 */
import { type Ask, done, found, nextId, type Rows, refuse, remove } from '../ask'
import type { School, Student } from '../school'
import type { DiaryEntry } from '../school/diary'
import { saveFile } from '../school/profiles'
import { dayText, now } from '../school/time'
import { idsIn } from './pickers'

const row = ({ id, name, image }: Student) => ({
  id,
  student_id: id,
  name,
  student_name: name,
  avatar: image,
})

/**
 * Gives one row per section across the classes, even for a section without students; diary-show
 * drops the empty ones itself.
 */
const sectionsOf = ({ classes, students }: School) =>
  classes.flatMap(({ name, sections }) =>
    sections.map(section => ({
      class_name: name,
      section_name: section.name,
      students: students.filter(student => student.section.id === section.id),
    })),
  )

/**
 * Children are matched by the category's name, not by an id, so a renamed category loses its
 * children until their daycare field follows.
 */
const inDaycare = ({ daycare, students }: School) =>
  daycare.categories
    .map(({ name }) => ({ name, students: students.filter(student => student.daycare === name) }))
    .filter(({ students }) => students.length)

function seen({ school }: Ask, entry: DiaryEntry, student: Student) {
  const family = school.accounts.filter(({ child }) => child === student)
  // One account that has seen the entry is enough for 'Seen', as every account must still hold it
  // to count as unseen. A child without accounts has no such sets: it is unseen if the entry was
  // newly given to it, or if its id divides by 3, so id 9 is unseen and id 10 is not.
  const isUnseen = family.length
    ? family.every(({ unseen }) => unseen['18']?.has(entry.id))
    : entry.newIds?.includes(student.id) || student.id % 3 === 0
  return { ...row(student), view_status: isUnseen ? 'Unseen' : 'Seen' }
}

/** The fields that the form has sent. What it leaves out stays as it is. */
function fieldsOf({ params, files }: Ask): Partial<DiaryEntry> {
  // Reads three fields that share a prefix. With 'sleep_', an hour of '9', no minutes and the zone
  // 'PM' give '09:00 PM'. Without an hour the result is not a time, and a missing field stays
  // undefined for the filter below.
  const clock = (name: string) =>
    params[`${name}hour`] &&
    `${params[`${name}hour`].padStart(2, '0')}:${params[`${name}minutes`] || '00'} ${params[`${name}time_zone`] ?? 'AM'}`
  const fields = {
    kind: params.activity_type,
    option: params.activity_option,
    message: params.message,
    activityFor: params.activity_for && (params.activity_for === '2' ? '2' : '1'),
    time: clock(''),
    sleepTime: clock('sleep_'),
    wakeupTime: clock('wakeup_'),
    foodPercentage: params.food_percentage,
    file: files[0] && saveFile(files[0]),
  }
  // Only undefined is dropped. A field that was sent blank is kept, so the staff can clear a
  // message.
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined))
}

function recipients({ params }: Ask) {
  // The ids become numbers because deliver compares them strictly with the numeric ids of the
  // children.
  const ids = idsIn(params.student_id).map(Number)
  return ids.length ? ids : refuse('Please choose at least one student.')
}

/** Gives an entry to exactly these children. It waits for those who are new to it. */
function deliver({ accounts }: School, entry: DiaryEntry, ids: number[]) {
  // Must run before studentIds is replaced, or no child would count as new. If an entry goes from
  // children 1 and 2 to 2 and 3, added is just 3.
  const added = ids.filter(id => !entry.studentIds.includes(id))
  entry.studentIds = ids
  entry.newIds = [...(entry.newIds ?? []), ...added]
  // New children's accounts get the entry as unseen and dropped children's accounts lose it. A
  // child who keeps the entry is left alone, so what its family has read stays read.
  for (const { child, unseen } of accounts) {
    // A Set built from undefined is empty, so this also works for an account that has no set under
    // '18' yet.
    if (child && added.includes(child.id)) unseen['18'] = new Set(unseen['18']).add(entry.id)
    else if (child && !ids.includes(child.id)) unseen['18']?.delete(entry.id)
  }
}

/** The diary as the staff writes it. */
export const diary: Rows = {
  'get diary-table-data': ({ school, params, page }) => {
    // Several kinds may be asked for at once, and none means all of them. The date limits are
    // inclusive and in seconds, like createdAt.
    const kinds = idsIn(params.activity_type)
    const wanted = (params.search ?? '').toLowerCase()
    return page(
      school.diary
        .filter(
          ({ kind, message, activityFor, staff, createdAt }) =>
            (!kinds.length || kinds.includes(kind)) &&
            `${kind} ${message} ${staff.name}`.toLowerCase().includes(wanted) &&
            (!params.activity_for || params.activity_for === activityFor) &&
            (!params.staff_id || params.staff_id === String(staff.id)) &&
            (!params.start_date || createdAt >= Number(params.start_date)) &&
            (!params.end_date || createdAt <= Number(params.end_date)),
        )
        .map(({ id, kind, staff, createdAt }) => ({
          id,
          name: kind,
          added_by: staff.name,
          created_date: createdAt,
        })),
    )
  },
  'get diary-show': ask => {
    const { school, params } = ask
    const entry = found(school.diary, params.id)
    const isFor = (student: Student) => entry.studentIds.includes(student.id)
    // The two groupings are filtered separately, so a child with a section and a daycare category
    // appears in both. Groups without a recipient are left out.
    return {
      diary: {
        activity_name: entry.kind,
        activity_for: entry.activityFor,
        activity_option: entry.option,
        sleep_time: entry.sleepTime,
        wakeup_time: entry.wakeupTime,
        created_at: dayText(entry.createdAt),
        time_of_update: entry.time,
        message: entry.message,
        food_percentage: entry.foodPercentage,
        document_name: entry.file,
      },
      classData2: sectionsOf(school)
        .map(({ class_name, section_name, students }) => ({
          class_name,
          section: section_name,
          data: students.filter(isFor).map(student => seen(ask, entry, student)),
        }))
        .filter(({ data }) => data.length),
      daycareData: inDaycare(school)
        .map(({ name, students }) => ({
          category_name: name,
          students: students.filter(isFor).map(student => seen(ask, entry, student)),
        }))
        .filter(({ students }) => students.length),
    }
  },
  'get diary-edit': ({ school, params }) => {
    const entry = found(school.diary, params.id)
    return [
      {
        id: entry.id,
        activity_option: entry.option,
        message: entry.message,
        time_of_update: entry.time,
        food_percentage: entry.foodPercentage,
        subject_name: '',
        document_name: entry.file,
        sleep_time: entry.sleepTime,
        wakeup_time: entry.wakeupTime,
      },
    ]
  },
  'post diary-store': ask => {
    const { school, account, params } = ask
    if (!account.staff || !params.activity_type) refuse('Please choose what you write about.')
    // The defaults come first and fieldsOf last, so whatever the form sent wins. studentIds starts
    // empty, which makes deliver treat each chosen child as new.
    const entry: DiaryEntry = {
      id: nextId(school.diary),
      staff: account.staff,
      createdAt: now(),
      kind: params.activity_type,
      option: '',
      message: '',
      activityFor: '1',
      time: '',
      sleepTime: '',
      wakeupTime: '',
      foodPercentage: '',
      file: '',
      studentIds: [],
      ...fieldsOf(ask),
    }
    // Runs before the entry joins the diary: if no student was chosen, the refusal leaves the list
    // untouched.
    deliver(school, entry, recipients(ask))
    school.diary.unshift(entry)
    return done('The diary entry has been posted.')
  },
  'post diary-update': ask => {
    const entry = found(ask.school.diary, ask.params.id)
    // A form without student_id keeps the recipients. One that sends it without any id is refused
    // before the other fields change.
    if (ask.params.student_id !== undefined) deliver(ask.school, entry, recipients(ask))
    Object.assign(entry, fieldsOf(ask))
    return done('The diary entry has been changed.')
  },
  'post diary-destroy': ({ school, params }) => {
    // Delivering the removed entry to nobody takes its id out of the families' unseen sets, which
    // would otherwise keep counting it.
    deliver(school, remove(school.diary, params.id), [])
    return done('The diary entry has been deleted.')
  },
  'get diary-student-list': ({ school }) =>
    sectionsOf(school).map(section => ({ ...section, students: section.students.map(row) })),
  'get diary-daycare-student-list': ({ school }) =>
    inDaycare(school).map(({ name, students }) => ({
      daycare_category_name: name,
      students: students.map(row),
    })),
}
