/*
 * Lets the staff keep categories, tutorials and online meetings, each with calls to list, edit,
 * store, update and delete. The functions ending in Fields turn a form into the fields to keep and
 * refuse a bad one; store and update share them and merge the result into a new or an existing
 * entry. As they run before that merge, a refused form leaves the stored lists as they were. A
 * tutorial points to its category and subjects by id, and names are looked up when a row is shown.
 */
import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { School, Student } from '../school'
import { type Audience, classDataOf, idTexts } from '../school/audience'
import { type LessonCategory, type Meeting, statusOf, type Tutorial } from '../school/lessons'
import { saveFile } from '../school/profiles'
import { now } from '../school/time'
import { audienceIn } from './media'
import { idsIn } from './pickers'

/**
 * Gives an empty name for an id that is no longer in the list, so a row can still be shown after
 * its subject is deleted.
 */
export const subjectOf = ({ lists }: School, id: number) =>
  lists.subject.rows.find(row => row.id === id)?.name ?? ''

/** The classes and sections of an audience, with a row for each of their children. */
export const classTreeOf = (school: School, audience: Audience, rowOf: (child: Student) => object) =>
  classDataOf(school.classes, audience, sectionId => ({
    students: school.students
      .filter(({ section }) => section.id === sectionId)
      .map(child => ({ name: child.name, ...rowOf(child) })),
  }))

export const documentsIn = ({ files }: Ask) =>
  files.map(file => ({ title: file.name, file_name: saveFile(file) }))

/**
 * On an update, a section_id of '0' means that the stored audience stays. A new category has
 * nothing stored, so its form must name classes and sections, or audienceIn refuses it.
 */
function categoryFields({ params }: Ask, stored?: LessonCategory) {
  const { name, subject_id } = required(params, 'name', 'subject_id')
  const audience = stored && params.section_id === '0' ? stored.audience : audienceIn(params)
  return { name, subjectId: Number(subject_id), audience }
}

function tutorialFields({ school, params }: Ask) {
  const { name, video_url, category_id } = required(params, 'name', 'video_url', 'category_id')
  const audience = audienceIn(params)
  const category = found(school.lessons.categories, category_id)
  // A tutorial may reach fewer classes than its category but none beyond it: with a category for
  // classes 1 and 2, a tutorial for 2 passes and one for 2 and 3 is refused. Sections are not
  // compared.
  if (!audience.classIds.every(id => category.audience.classIds.includes(id)))
    refuse('This category belongs to another class.')
  // The order of the ids matters: 4, 7, 9 makes 4 the main subject, the one shown in tables, and
  // keeps 7 and 9 as the others.
  const [subjectId, ...otherSubjectIds] = idsIn(params.subject_id).map(Number)
  if (!subjectId) refuse('Please choose a subject.')
  const description = params.description ?? ''
  return { name, link: video_url, description, categoryId: category.id, subjectId, otherSubjectIds, audience }
}

const tutorialRow = (school: School, { id, name, subjectId, categoryId, date }: Tutorial) => ({
  id,
  name,
  subject_name: subjectOf(school, subjectId),
  category_name: school.lessons.categories.find(category => category.id === categoryId)?.name ?? '',
  created_at: date,
})

function meetingFields({ params }: Ask, stored?: Meeting) {
  const { meeting_name, meeting_url } = required(params, 'meeting_name', 'meeting_url', 'hours', 'minutes')
  const minutes = Number(params.hours) * 60 + Number(params.minutes)
  // Written as a negated comparison so that NaN is refused along with zero and negative lengths;
  // minutes <= 0 would let NaN through. The check on start below works the same way.
  if (!(minutes > 0)) refuse('The duration must be a number.')
  const isInstant = params.schedule_type === '0'
  // Editing a meeting that was already instant keeps its first start, so a changed name does not
  // move it to the present. A planned meeting turned into an instant one starts now.
  const start = isInstant ? (stored?.isInstant ? stored.start : now()) : Number(params.schedule_date)
  if (!(start > 0)) refuse('The schedule date must be a date.')
  const isZoom = params.meeting_type === '2'
  return {
    name: meeting_name,
    link: meeting_url,
    audience: audienceIn(params),
    start,
    minutes,
    isInstant,
    isZoom,
  }
}

/**
 * Splits the stored minutes for the form. Only the hours are padded: 125 minutes become '02' and
 * '5'.
 */
const durationOf = ({ minutes }: Meeting) => ({
  hours: String(Math.floor(minutes / 60)).padStart(2, '0'),
  minutes: String(minutes % 60),
})

/** Categories, tutorials and online classes, as the staff keep them. */
export const lessons: Rows = {
  'get tutorial-category-table-data': ({ school, page }) =>
    page(
      school.lessons.categories.map(({ id, name, subjectId }) => ({
        id,
        name,
        subject_name: subjectOf(school, subjectId),
      })),
    ),
  'get tutorial-category-edit': ({ school, params }) => {
    const { id, name, audience, subjectId } = found(school.lessons.categories, params.id)
    // The form holds a single class, so just the first of the audience is sent, even if the
    // category has more.
    return [{ id, name, class_id: audience.classIds[0], subject_id: subjectId }]
  },
  'post tutorial-category-store': ask => {
    const { categories } = ask.school.lessons
    categories.unshift({ id: nextId(categories), date: now(), ...categoryFields(ask) })
    return done('Category saved.')
  },
  'post tutorial-category-update': ask => {
    const category = found(ask.school.lessons.categories, ask.params.id)
    Object.assign(category, categoryFields(ask, category))
    return done('Category updated.')
  },
  'post tutorial-category-destroy': ({ school, params }) => {
    // Tutorials of the category are left in place; tutorialRow then shows them with an empty
    // category name.
    remove(school.lessons.categories, params.id)
    return done('Category deleted.')
  },

  'get tutorial-table-data': ({ school, page }) =>
    page(school.lessons.tutorials.map(tutorial => tutorialRow(school, tutorial))),
  'get tutorial-edit': ({ school, params }) => {
    const tutorial = found(school.lessons.tutorials, params.id)
    // The main subject goes first in the JSON text, because tutorialFields takes the first id as
    // the main one when the form comes back.
    return [
      {
        ...tutorialRow(school, tutorial),
        ...idTexts(tutorial.audience),
        subject_id: JSON.stringify([tutorial.subjectId, ...(tutorial.otherSubjectIds ?? [])]),
        category_id: tutorial.categoryId,
        video_url: tutorial.link,
        description: tutorial.description,
      },
    ]
  },
  'get tutorial-show': ({ school, params }) => {
    const tutorial = found(school.lessons.tutorials, params.id)
    const { link, description, documents, audience, seenBy } = tutorial
    return {
      ...tutorialRow(school, tutorial),
      video_url: link,
      description,
      documents,
      classData: classTreeOf(school, audience, ({ id }) => ({
        view_status: seenBy.has(id) ? 'Seen' : 'Unseen',
      })),
    }
  },
  'post tutorial-store': ask => {
    const { tutorials } = ask.school.lessons
    // Fields are evaluated from top to bottom, so tutorialFields can refuse the form before
    // documentsIn saves a file.
    tutorials.unshift({
      id: nextId(tutorials),
      ...tutorialFields(ask),
      documents: documentsIn(ask),
      addedBy: ask.account.user.name,
      date: now(),
      seenBy: new Set(),
    })
    return done('Tutorial saved.')
  },
  'post tutorial-update': ask => {
    const tutorial = found(ask.school.lessons.tutorials, ask.params.id)
    // Object.assign returns the stored tutorial itself, so the push adds to its own documents. The
    // form's fields hold no documents, which is why earlier ones survive and new files come after
    // them.
    Object.assign(tutorial, tutorialFields(ask)).documents.push(...documentsIn(ask))
    return done('Tutorial updated.')
  },
  'post tutorial-destroy': ({ school, params }) => {
    remove(school.lessons.tutorials, params.id)
    return done('Tutorial deleted.')
  },

  'get meeting-table-data': ({ school, params, page }) => {
    const isArchive = params.status === '1'
    // The filter yields a new array, so the sort leaves the order of school.meetings alone.
    // Finished meetings come latest first, the others soonest first.
    return page(
      school.meetings
        .filter(meeting => (statusOf(meeting) === 'Completed') === isArchive)
        .sort((one, other) => (isArchive ? other.start - one.start : one.start - other.start))
        .map(meeting => ({
          id: meeting.id,
          name: meeting.name,
          status: statusOf(meeting),
          meeting_url: meeting.link,
          schedule_date: meeting.start,
          created_by: meeting.addedBy,
        })),
    )
  },
  'get meeting-edit': ({ school, params }) => {
    const meeting = found(school.meetings, params.id)
    const { hours, minutes } = durationOf(meeting)
    // Hours go out as a text that looks like a list, minutes as plain text: a meeting of 90
    // minutes gives "['01']" and "30".
    return [
      {
        ...idTexts(meeting.audience),
        meeting_name: meeting.name,
        meeting_type: meeting.isZoom ? '2' : '1',
        schedule_type: meeting.isInstant ? 0 : 1,
        hours: `['${hours}']`,
        minutes,
      },
    ]
  },
  'get meeting-show': ({ school, params }) => {
    const meeting = found(school.meetings, params.id)
    // Start times count in seconds, hence the factor of 60: a meeting of 90 minutes expires 5400
    // after its start.
    return {
      meeting_name: meeting.name,
      schedule_date: meeting.start,
      meeting_expired: meeting.start + meeting.minutes * 60,
      ...durationOf(meeting),
      created_by: meeting.addedBy,
      classData: classTreeOf(school, meeting.audience, ({ id }) => ({
        view_status: meeting.seenBy.has(id) ? 'Attended' : 'Not Attended',
      })),
    }
  },
  'post meeting-store': ask => {
    const { meetings } = ask.school
    const addedBy = ask.account.user.name
    meetings.push({ id: nextId(meetings), ...meetingFields(ask), addedBy, seenBy: new Set() })
    return done('Meeting saved.')
  },
  'post meeting-update': ask => {
    const meeting = found(ask.school.meetings, ask.params.id)
    // The stored meeting is passed in so that an instant one can keep its start. Its id, its
    // author and those who attended are not among the fields and stay as they are.
    Object.assign(meeting, meetingFields(ask, meeting))
    return done('Meeting updated.')
  },
  'post meeting-destroy': ({ school, params }) => {
    remove(school.meetings, params.id)
    return done('Meeting deleted.')
  },
}
