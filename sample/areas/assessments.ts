/*
 * Keeps assessments, each tied to a tutorial and an audience, and the bands that turn marks into
 * grades. Storing and updating pass through the same checks, which compare the form with the
 * tutorial and, on an update, with the stored assessment. Results are not saved here: they are
 * worked out from the students' attempts and the current bands whenever an assessment is shown.
 */
import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { School, Student } from '../school'
import { classDataOf } from '../school/audience'
import { type Assessment, gradeOf, sampleQuestions } from '../school/learning'
import { now } from '../school/time'
import { isOver, marksOf, totalOf } from './learning'
import { classTreeOf, documentsIn, subjectOf } from './lessons'
import { audienceIn } from './media'

/**
 * `stored` is given on an update only; without it, the name and the audience come from the
 * tutorial and the form.
 */
function assessmentFields({ school, params }: Ask, stored?: Assessment) {
  const { material_id, subject_id } = required(params, 'material_id', 'subject_id')
  const [minutes, endDate] = [Number(params.assessment_time), Number(params.end_date)]
  // Written as a negation because a missing or non-numeric value becomes NaN, which `minutes <= 0`
  // would let through.
  if (!(minutes > 0)) refuse('The assessment time must be a number.')
  if (!(endDate > 0)) refuse('The end date must be a date.')
  const tutorial = found(school.lessons.tutorials, material_id)
  const named = audienceIn(params)
  // With sections 4 and 7 stored, a form that sends 4 keeps both, while one that sends 5 puts its
  // own choice in their place.
  const isSame =
    stored?.audience.classIds.length === 1 && stored.audience.sectionIds[0] === named.sectionIds[0]
  if (!tutorial.audience.classIds.includes(named.classIds[0]))
    refuse('This material belongs to another class.')
  // The name is a copy taken from the tutorial. It stays while the material does, even if the
  // tutorial has been renamed since, and changes when another material is chosen.
  return {
    name: tutorial.id === stored?.tutorialId ? stored.name : tutorial.name,
    tutorialId: tutorial.id,
    subject: subjectOf(school, Number(subject_id)),
    // The form shows only the first of several sections: while it stays, so do the others.
    audience: isSame ? stored.audience : named,
    minutes,
    endDate,
  }
}

/**
 * Section names are given only for a single class, since "A, B" would not tell which of several
 * classes they belong to. An audience without classes gives null, not an empty text.
 */
function assessmentRow({ classes }: School, { id, subject, audience, minutes, addedBy }: Assessment) {
  const tree = classDataOf(classes, audience)
  return {
    id,
    subject_name: subject,
    class_name: tree.map(({ class_name }) => class_name).join(', ') || null,
    section_name: tree.length === 1 ? tree[0].section.map(each => each.section_name).join(', ') : null,
    assessment_time: minutes,
    added_by: addedBy,
  }
}

/**
 * Marks and grade are held back until the attempt is over: with 7 of 10 marks so far, the result
 * reads Seen, Started and "-", next to a total of 10. Without an attempt it is Unseen and Pending.
 */
function resultOf({ attempts, bands }: School, assessment: Assessment, child: Student) {
  const attempt = attempts.find(each => each.studentId === child.id && each.assessmentId === assessment.id)
  const isDone = attempt && isOver(attempt)
  const [obtained, total] = [marksOf(assessment, attempt), totalOf(assessment)]
  return {
    view_status: attempt ? 'Seen' : 'Unseen',
    assessment_status: isDone ? 'Completed' : attempt ? 'Started' : 'Pending',
    total_mark: total,
    obtain_mark: isDone ? obtained : '-',
    grade: isDone ? gradeOf(bands, obtained, total) : '-',
  }
}

function bandFields({ params }: Ask) {
  const { from_value, to_value, grade, remarks } = required(
    params,
    'from_value',
    'to_value',
    'grade',
    'remarks',
  )
  return { from_value: Number(from_value), to_value: Number(to_value), grade, remarks }
}

/** Assessments with their results, and the bands that grade them. */
export const assessments: Rows = {
  'get assessment-table-data': ({ school, page }) =>
    page(school.assessments.map(assessment => assessmentRow(school, assessment))),
  'get assessment-edit': ({ school, params }) => {
    const { audience, subject, tutorialId, minutes, endDate } = found(school.assessments, params.id)
    // An assessment keeps its subject by name, so the id is searched for again, and is null if no
    // subject has that name now. Only the first section is sent, the one `assessmentFields`
    // compares on the way back.
    return {
      assessmentData: {
        class_id: JSON.stringify(audience.classIds),
        section_id: audience.sectionIds[0] ?? null,
        subject_id: school.lists.subject.rows.find(({ name }) => name === subject)?.id ?? null,
        e_learning_tutorial_id: tutorialId ?? null,
        assessment_time: minutes,
        end_date: endDate,
      },
    }
  },
  'get assessment-show': ({ school, params }) => {
    const assessment = found(school.assessments, params.id)
    // `classTreeOf` is handed `resultOf` as a callback, which supplies the result for a child. An
    // empty answer travels as an empty text, others as JSON.
    return {
      ...assessmentRow(school, assessment),
      tutorial_name: assessment.name,
      schedule_date: assessment.startDate,
      end_date: assessment.endDate,
      questionData: assessment.questions.map(({ id, picture, mark, options, isSingle, answer, reason }) => ({
        id,
        question: picture,
        mark,
        option_type: String(options),
        answer_type: isSingle ? '1' : '2',
        answer: answer.length ? JSON.stringify(answer) : '',
        reason,
      })),
      classData: classTreeOf(school, assessment.audience, child => resultOf(school, assessment, child)),
    }
  },
  'post assessment-store': ask => {
    const { assessments, attempts } = ask.school
    // A deleted one's attempts must not pass to the next.
    const id = nextId([...assessments, ...attempts.map(({ assessmentId }) => ({ id: assessmentId }))])
    // The record is complete before `unshift` runs, so refused fields add nothing to the list.
    assessments.unshift({
      id,
      ...assessmentFields(ask),
      startDate: now(),
      addedBy: ask.account.user.name,
      documents: documentsIn(ask),
      questions: sampleQuestions(id, 3),
    })
    return done('Assessment saved.')
  },
  'post assessment-update': ask => {
    const assessment = found(ask.school.assessments, ask.params.id)
    // New documents join those already there. Questions, start date and author are not among the
    // fields, so an update keeps them.
    Object.assign(assessment, assessmentFields(ask, assessment)).documents.push(...documentsIn(ask))
    return done('Assessment updated.')
  },
  'post assessment-destroy': ({ school, params }) => {
    // The attempts stay behind, which is why storing takes their assessment ids into account for a
    // new id.
    remove(school.assessments, params.id)
    return done('Assessment deleted.')
  },

  'get result-setting-table-data': ({ school, page }) => page(school.bands),
  'post result-setting-store': ask => {
    ask.school.bands.unshift({ id: nextId(ask.school.bands), ...bandFields(ask) })
    return done('Result setting saved.')
  },
  'post result-setting-update': ask => {
    // A changed band also shows in the grades of assessments finished earlier, the next time they
    // are opened.
    Object.assign(found(ask.school.bands, ask.params.id), bandFields(ask))
    return done('Result setting updated.')
  },
  'post result-setting-destroy': ({ school, params }) => {
    remove(school.bands, params.id)
    return done('Result setting deleted.')
  },
}
