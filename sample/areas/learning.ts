/*
 * Answers what a student asks about learning: categories and videos, tests from start to
 * leaderboard, and online meetings. A test has an order: start stores an attempt in
 * school.attempts, submit writes answers into it and end closes it, while the list, the questions
 * and the leaderboard read it. Marks are worked out from the answers whenever they are asked for,
 * not kept with the attempt. opened finds one test with the child's attempt, and listed does the
 * same for the tests meant for the child.
 */
import { done, type FamilyAsk, found, type Rows, refuse } from '../ask'
import { isFor } from '../school/audience'
import { type Assessment, type Attempt, gradeOf, marksFor, newAttempt } from '../school/learning'
import { statusOf } from '../school/lessons'
import { sum } from '../school/money'
import { now } from '../school/time'
import { idsIn } from './pickers'

export const totalOf = ({ questions }: Assessment) => sum(questions.map(({ mark }) => mark))
/**
 * Goes through the questions of the test, not the answers given, so a question left open reaches
 * marksFor with undefined. Without an attempt that holds for all of them.
 */
export const marksOf = ({ questions }: Assessment, attempt?: Attempt) =>
  sum(questions.map(question => marksFor(question, attempt?.answers.get(question.id))))

/**
 * An attempt ends by the student's own call or by the clock, and the end moment itself already
 * counts as over. No timer here sets isEnded, so ask this function rather than read the field
 * alone.
 */
export const isOver = ({ isEnded, endsAt }: Attempt) => isEnded || endsAt <= now()

/**
 * An undefined attempt means that the child has not started; the callers decide whether that is an
 * error. Start adds an attempt only when none is found here, which keeps it to one per child and
 * test.
 */
function opened({ school, params, child }: FamilyAsk) {
  const assessment = found(school.assessments, params.assessment_id)
  const attempt = school.attempts.find(
    ({ studentId, assessmentId }) => studentId === child.id && assessmentId === assessment.id,
  )
  return { assessment, attempt }
}

function listed({ school, child }: FamilyAsk) {
  return school.assessments.filter(isFor(child)).map(assessment => {
    const attempt = school.attempts.find(
      ({ studentId, assessmentId }) => studentId === child.id && assessmentId === assessment.id,
    )
    const [obtained, total] = [marksOf(assessment, attempt), totalOf(assessment)]
    // The two states are independent: status follows the dates of the test, assessment_status the
    // child's attempt, so a test can be Expired and still say START. The rate is a percentage, 7
    // of 20 giving 35, and 0 where there are no marks to get.
    const isScheduled = assessment.startDate > now()
    return {
      assessment_id: assessment.id,
      assessment_name: assessment.name,
      subject_name: assessment.subject,
      schedule_date: assessment.startDate,
      end_date: assessment.endDate,
      status: isScheduled ? 'Scheduled' : assessment.endDate < now() ? 'Expired' : 'Published',
      assessment_status: !attempt ? 'START' : isOver(attempt) ? 'COMPLETED' : 'RESUME',
      avg_rate: total ? Math.round((obtained / total) * 100) : 0,
      obtain_mark: obtained,
      total_mark: total,
    }
  })
}

/** Those to come with the nearest first, those that are over with the latest first. */
const meetingsOf = ({ school, child }: FamilyAsk, isArchive: boolean) =>
  school.meetings
    .filter(isFor(child))
    .filter(meeting => (statusOf(meeting) === 'Completed') === isArchive)
    .sort((one, other) => (isArchive ? other.start - one.start : one.start - other.start))
    .map(meeting => ({
      id: meeting.id,
      name: meeting.name,
      created_by: meeting.addedBy,
      status: statusOf(meeting),
      meeting_url: meeting.link,
      schedule_date: meeting.start,
      created_at: meeting.start,
      attend_status: meeting.seenBy.has(child.id) ? 'Attended' : 'Not Attended',
    }))

/** Lessons, tests and reports, as a student meets them. */
export const learning: Rows<FamilyAsk> = {
  'get student/elarning/digital-content': () => [{ digital_url: '/files/page/library.html' }],
  'get student/elarning/subject': ({ school, page }) =>
    page(school.lists.subject.rows.map(({ id, name }) => ({ subject_id: id, subject_name: name }))),
  'get student/elarning/category': ({ school, child, params }) =>
    school.lessons.categories
      .filter(isFor(child))
      .filter(({ subjectId }) => String(subjectId) === params.subject_id)
      .map(({ id, name }) => ({ category_id: id, category_name: name })),
  'get student/elarning/video': ({ school, child, params }) =>
    school.lessons.tutorials
      .filter(isFor(child))
      .filter(({ categoryId }) => String(categoryId) === params.category_id)
      .map(({ id, name, link, description, documents }) => ({
        id,
        name,
        video: link,
        video_thumbnail: `/files/scene/${20 + (id % 40)}.png`,
        description,
        other_document: documents,
      })),

  'get student/elarning/assessment': ask => {
    const assessment = listed(ask)
    // A running attempt stays out of the summary, so its unanswered questions do not pull the rate
    // down.
    const taken = assessment.filter(({ assessment_status }) => assessment_status === 'COMPLETED')
    const [obtained, total] = [
      sum(taken.map(({ obtain_mark }) => obtain_mark)),
      sum(taken.map(({ total_mark }) => total_mark)),
    ]
    // This rate is out of ten with one decimal, unlike the percentages in the rows: 15 of 20 gives
    // 75, then 7.5.
    return {
      assessment,
      avg_rate: total ? Math.round((obtained / total) * 100) / 10 : 0,
      total_test: taken.length,
      total_mark: total,
      obtain_mark: obtained,
    }
  },
  'get student/elarning/check/assessment/status': ask => {
    const { attempt } = opened(ask)
    if (!attempt) refuse('Data Not Found')
    return { assessment_status: isOver(attempt) ? 'Completed' : 'Active', end_time: attempt.endsAt }
  },
  'get student/elarning/assessment/start': ask => {
    const { assessment, attempt } = opened(ask)
    if (assessment.startDate > now() || assessment.endDate < now()) refuse('This assessment is not open.')
    // Starting again keeps the first attempt with its answers and its end time, so a reload does
    // not restart the clock.
    if (!attempt) ask.school.attempts.push(newAttempt(ask.child.id, assessment))
    return done('Good luck!')
  },
  'get student/elarning/assessment/questions': ask => {
    const { assessment, attempt } = opened(ask)
    return assessment.questions.map(question => {
      const chosen = attempt?.answers.get(question.id)
      return {
        question_id: question.id,
        question: question.picture,
        option_type: String(question.options),
        answer_type: question.isSingle ? '1' : '2',
        answer: question.answer.length ? JSON.stringify(question.answer) : '',
        mark: question.mark,
        reason: question.reason,
        summited_question: chosen
          ? [{ answer: JSON.stringify(chosen), mark: marksFor(question, chosen) }]
          : [],
      }
    })
  },
  'post student/elarning/assessment/submit/question': ask => {
    const { assessment, attempt } = opened(ask)
    if (!attempt || isOver(attempt)) refuse('The time is over.')
    const question = found(assessment.questions, ask.params.question_id)
    // Answering the same question again replaces the earlier choice, as the map is keyed by
    // question. Choices are kept as numbers.
    attempt.answers.set(question.id, idsIn(ask.params.answer).map(Number))
    return done('Answer saved.')
  },
  'get student/elarning/assessment/end': ask => {
    const { attempt } = opened(ask)
    if (!attempt) refuse('Data Not Found')
    attempt.isEnded = true
    return done('Well done!')
  },
  'get student/elarning/assessment/leaderboard': ask => {
    const { assessment, attempt } = opened(ask)
    const total = totalOf(assessment)
    // Classmates' marks are made up from their place in the list, not read from attempts. With a
    // total of 5 they run 5, 4, 3, 2, 1 and then 5 again. The child is left out here because its
    // real marks are put in front below.
    const others = ask.school.students
      .filter(({ section, id }) => section.id === ask.child.section.id && id !== ask.child.id)
      .map((student, index) => ({ student, obtained: Math.max(1, total - (index % total)) }))
    // The sort is stable and the child comes first in the input, so on equal marks the child
    // stands above the classmates.
    return {
      result_data: [{ student: ask.child, obtained: marksOf(assessment, attempt) }, ...others]
        .sort((one, other) => other.obtained - one.obtained)
        .map(({ student, obtained }) => ({
          student_image: student.image,
          student_name: student.name,
          obtain_mark: obtained,
          grade: gradeOf(ask.school.bands, obtained, total),
        })),
    }
  },

  'get student/meeting/list': ask => ask.page(meetingsOf(ask, false)),
  'get student/meeting/list/archieved': ask => ask.page(meetingsOf(ask, true)),
}
