/*
 * Serves the tables, edit forms and saves for classes and for the sections inside them. Sections
 * live in the list of their class, so editing one first finds the class that holds its id through
 * classOf and then the section in it. Adding and updating check the name with checkName before
 * they touch the data. Where no teachers are stored, the edit forms fall back on leadersOf.
 */
import { done, found, nextId, type Rows, refuse, required } from '../ask'
import type { School } from '../school'
import type { Option, SchoolClass } from '../school/people'
import { day } from '../school/time'

/** Until the office names others, the class teachers of these sections. */
const leadersOf = ({ staff }: School, sections: Option[]) =>
  JSON.stringify(
    staff.filter(({ leads }) => sections.some(({ id }) => id === leads?.section.id)).map(({ id }) => id),
  )

/**
 * Ids from params are strings and stored ids are numbers, hence the String(id). An undefined id
 * equals none of them and ends in the refusal.
 */
const classOf = ({ classes }: School, sectionId: string | undefined): SchoolClass =>
  classes.find(({ sections }) => sections.some(({ id }) => String(id) === sectionId)) ??
  refuse('Data Not Found')

/**
 * The row being edited is passed as own and skipped by identity, so saving it under its unchanged
 * name is accepted.
 */
function checkName(rows: Option[], name: string, own?: Option) {
  if (rows.some(row => row !== own && row.name === name)) refuse('The name has already been taken.')
}

/** The school's classes and their sections. */
export const classes: Rows = {
  'get class-table-data': ({ school, page }) =>
    page(
      school.classes.map(({ id, name, isInactive }) => ({
        id,
        name,
        status: isInactive ? '2' : '1',
        created_at: day(-400),
      })),
    ),
  'get class-edit': ({ school, params }) => {
    const { name, nickName = '', teachers, sections } = found(school.classes, params.id)
    return [{ class_name: name, nick_name: nickName, teacher_id: teachers ?? leadersOf(school, sections) }]
  },
  'post class-store': ({ school: { classes }, params }) => {
    const { class_name: name, teacher_id: teachers } = required(params, 'class_name', 'teacher_id')
    checkName(classes, name)
    classes.push({ id: nextId(classes), name, teachers, sections: [] })
    return done('The class has been added.')
  },
  'post class-update': ({ school, params }) => {
    const { class_name: name, teacher_id: teachers } = required(params, 'class_name', 'teacher_id')
    const changed = found(school.classes, params.id)
    checkName(school.classes, name, changed)
    Object.assign(changed, { name, teachers, nickName: params.nick_name })
    // Students carry the class name themselves, so each one in this class has to be renamed along
    // with it.
    for (const student of school.students) if (student.class.id === changed.id) student.class.name = name
    return done('The class has been updated.')
  },
  'post class-change-status': ({ school, params }) => {
    if (!['active', 'inactive'].includes(params.status)) refuse('The selected status is invalid.')
    found(school.classes, params.id).isInactive = params.status === 'inactive'
    return done('The status has been changed.')
  },

  'get section-table-data': ({ school, page }) =>
    page(
      school.classes.flatMap(({ name: class_name, sections }) =>
        sections.map(({ id, name }) => ({ id, name, class_name, created_at: day(-400) })),
      ),
    ),
  'get section-edit': ({ school, params }) => {
    const { id, sections } = classOf(school, params.id)
    const section = found(sections, params.id)
    const teacher_id = section.teachers ?? leadersOf(school, [section])
    return [{ section_name: section.name, class_id: id, teacher_id }]
  },
  'post section-store': ({ school, params }) => {
    const { section_name: name } = required(params, 'section_name', 'class_id')
    const { id, sections } = found(school.classes, params.class_id)
    checkName(sections, name)
    const taken = school.classes.flatMap(each => each.sections.map(section => section.id))
    // Section ids must be unique across the whole school, because classOf finds the class by
    // section id alone. The search starts at ten times the class id plus one: for class 4 with 41
    // and 42 taken, next ends at 43. A class with many sections can run into the numbers of the
    // next class, so those count as taken too.
    let next = id * 10 + 1
    while (taken.includes(next)) next += 1
    sections.push({ id: next, name, teachers: params.teacher_id })
    return done('The section has been added.')
  },
  'post section-update': ({ school, params }) => {
    const { section_name: name } = required(params, 'section_name', 'class_id')
    const [from, to] = [classOf(school, params.id), found(school.classes, params.class_id)]
    const section = found(from.sections, params.id)
    // The check runs against the target class. In a move the section isn't in that list yet, so
    // every row there counts.
    checkName(to.sections, name, section)
    if (from !== to) {
      if (school.students.some(student => student.section.id === section.id))
        refuse('A section with students can’t move to another class.')
      // splice takes the section out of its old class and hands it to push, so the same object
      // moves over and keeps its id.
      to.sections.push(...from.sections.splice(from.sections.indexOf(section), 1))
    }
    Object.assign(section, { name, teachers: params.teacher_id })
    return done('The section has been updated.')
  },
}
