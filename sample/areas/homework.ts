/*
 * Lets teachers post, change and delete homework and check what students hand in. Each homework
 * carries two maps keyed by student id, `submissions` and `verifications`, which the checking
 * handlers reach through `handedIn`. Its status isn't stored but worked out from the dates and the
 * verifications when the table is read. Storing and updating share `fieldsOf`. Posting also puts
 * the id into the `unseen` sets of the accounts concerned, and deleting takes it out again.
 */
import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { School } from '../school'
import { type Homework, isSetFor } from '../school/homework'
import { saveFile } from '../school/profiles'
import { day, now } from '../school/time'
import { idsIn } from './pickers'

function statusOf({ students }: School, homework: Homework) {
  // The order of the tests counts: past its end a homework is 'Expired' even if all of it has been
  // verified, and before its start it is 'Scheduled' whatever the maps hold.
  if (homework.endDate < now()) return 'Expired'
  if (homework.startDate > now()) return 'Scheduled'
  // One student without a verification keeps it open, whether or not anything was handed in. If it
  // is set for no student, `some` finds none and it counts as 'Completed'.
  const isOpen = students.some(child => isSetFor(child)(homework) && !homework.verifications.has(child.id))
  return isOpen ? 'Published' : 'Completed'
}

/**
 * Classes are copied with only the matching sections, so the school's own records keep their full
 * lists. A class left with no section drops out.
 */
const classesOf = ({ classes }: School, { sectionIds }: Homework) =>
  classes
    .map(each => ({ ...each, sections: each.sections.filter(({ id }) => sectionIds.includes(id)) }))
    .filter(({ sections }) => sections.length)

/**
 * `startDate` and `file` are left out when the form brings nothing new for them, so the caller's
 * earlier values survive the merge. For the file there are three cases: an upload replaces it, a
 * returned address leaves it alone, and an empty field clears it.
 */
function fieldsOf({ school, params, files }: Ask) {
  // The class has to be sent but isn't stored: `classesOf` works it out again from the sections.
  const { name } = required(params, 'class_id', 'section_id', 'subject_id', 'name')
  const isScheduled = params.schedule_type === '1'
  return {
    type: params.homework_type === '2' ? '2' : '1',
    name,
    subject: idsIn(params.subject_id)
      .map(id => found(school.lists.subject.rows, id).name)
      .join(', '),
    notes: params.notes ?? '',
    isScheduled,
    ...(isScheduled && Number(params.schedule_date) > 0 && { startDate: Number(params.schedule_date) }),
    endDate: Number(params.end_date) || day(7, 20),
    sectionIds: idsIn(params.section_id).map(Number),
    // An untouched file comes back as its address.
    ...(files[0] ? { file: saveFile(files[0]) } : !params.homework_file && { file: '' }),
  } as const
}

/**
 * The maps are the homework's own, so a change by the caller is a change of the record. The
 * student id is taken from the found student, because a Map wouldn't match the text in the params
 * with a numeric key.
 */
function handedIn({ school, params }: Ask) {
  const { submissions, verifications } = found(school.homework, params.homework_id)
  return { submissions, verifications, studentId: found(school.students, params.student_id).id }
}

/** Homework, as the teachers set and check it. */
export const homework: Rows = {
  'get homework-table-data': ({ school, params, page }) =>
    page(
      school.homework
        .filter(({ endDate }) => endDate < now() === (params.status === '1'))
        .map(each => ({
          id: each.id,
          name: each.name,
          subject: each.subject,
          schedule_date: each.startDate,
          end_date: each.endDate,
          status: statusOf(school, each),
        })),
    ),
  'get homework-show': ({ school, params }) => {
    const shown = found(school.homework, params.id)
    // Lists the whole section, so students who handed in nothing appear too, with an empty file
    // and '0' for verified.
    const studentsOf = (sectionId: number) =>
      school.students
        .filter(({ section }) => section.id === sectionId)
        .map(({ id, name, image }) => ({
          student_id: id,
          name,
          avatar: image,
          homework_file: shown.submissions.get(id) ?? '',
          verified: shown.verifications.has(id) ? '1' : '0',
          remark: shown.verifications.get(id)?.remark ?? '',
          verified_file: shown.verifications.get(id)?.file ?? '',
        }))
    return {
      id: shown.id,
      name: shown.name,
      notes: shown.notes,
      schedule_date: shown.startDate,
      end_date: shown.endDate,
      homework_file: shown.file,
      classData: classesOf(school, shown).map(({ id, name, sections }) => ({
        class_id: id,
        class_name: name,
        section: sections.map(({ id, name }) => ({
          section_id: id,
          section_name: name,
          students: studentsOf(id),
        })),
      })),
    }
  },
  'get homework-edit': ({ school, params }) => {
    const shown = found(school.homework, params.id)
    // Subjects are stored as names joined by a comma and a space, so 'Maths, Art' is split and
    // looked up twice. A name no longer in the list gives an empty array, which `flatMap` drops.
    const subjectIds = shown.subject
      .split(', ')
      .flatMap(subject => school.lists.subject.rows.find(({ name }) => name === subject)?.id ?? [])
    return [
      {
        id: shown.id,
        homework_type: shown.type,
        class_id: JSON.stringify(classesOf(school, shown).map(({ id }) => id)),
        section_id: JSON.stringify(shown.sectionIds),
        subject_id: JSON.stringify(subjectIds),
        name: shown.name,
        notes: shown.notes,
        homework_file: shown.file,
        schedule_date: shown.startDate,
        end_date: shown.endDate,
        schedule_type: Number(shown.isScheduled),
      },
    ]
  },
  'post homework-store': ask => {
    const { school } = ask
    // Made anew for each post, so no two homeworks share a map. It is spread before the form's
    // fields so that a scheduled start or an uploaded file can replace its defaults.
    const blank = { startDate: now(), file: '', submissions: new Map(), verifications: new Map() }
    const posted: Homework = { id: nextId(school.homework), ...blank, ...fieldsOf(ask) }
    school.homework.unshift(posted)
    for (const { child, unseen } of school.accounts) {
      // Marks the homework as unseen for the accounts whose child it is set for. Where no set
      // exists yet, `new Set(undefined)` starts an empty one.
      if (child && isSetFor(child)(posted)) unseen['32'] = new Set(unseen['32']).add(posted.id)
    }
    return done('The homework has been posted.')
  },
  'post homework-update': ask => {
    // Changes the stored object in place. The form's fields hold no id and no maps, so submissions
    // and verifications outlast an edit.
    const changed = Object.assign(found(ask.school.homework, ask.params.id), fieldsOf(ask))
    // Without this, a homework whose schedule was taken off would keep its future start and stay
    // 'Scheduled'. A start of tomorrow becomes now, and one of yesterday stays.
    if (!changed.isScheduled) changed.startDate = Math.min(changed.startDate, now())
    return done('The homework has been updated.')
  },
  'post homework-destroy': ({ school, params }) => {
    const { id } = remove(school.homework, params.id)
    // Otherwise accounts would keep an unseen mark for a homework that no longer exists.
    for (const { unseen } of school.accounts) unseen['32']?.delete(id)
    return done('The homework has been deleted.')
  },
  'post homework-verify': ask => {
    const { verifications, studentId } = handedIn(ask)
    const [file] = ask.files
    // Replaces an earlier verification as a whole: sent again without a file, it ends up with an
    // empty one.
    verifications.set(studentId, { remark: ask.params.remark ?? '', file: file ? saveFile(file) : '' })
    return done('The homework has been verified.')
  },
  'post homework-delete-student': ask => {
    const { submissions, verifications, studentId } = handedIn(ask)
    // `delete` tells whether there was an entry, so the test and the removal are one step.
    if (!submissions.delete(studentId)) refuse('Nothing has been handed in.')
    // A verification doesn't outlive the submission it judged. The student counts as unchecked
    // again, which can turn 'Completed' back into 'Published'.
    verifications.delete(studentId)
    return done('The submission has been deleted.')
  },
  'post homework-delete-verified': ask => {
    const { verifications, studentId } = handedIn(ask)
    // Only the check is undone here. The submission stays, so the homework can be verified again.
    if (!verifications.delete(studentId)) refuse('This homework has not been verified.')
    return done('The verification has been deleted.')
  },
}
