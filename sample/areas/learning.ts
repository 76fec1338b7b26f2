import { done, type FamilyAsk, found, type Rows, refuse } from '../ask'
import { type Assessment, type Attempt, marksFor, newAttempt } from '../school/learning'
import { sum } from '../school/money'
import { day, now } from '../school/time'
import { idsIn } from './pickers'

const totalOf = ({ questions }: Assessment) => sum(questions.map(({ mark }) => mark))
const marksOf = ({ questions }: Assessment, attempt?: Attempt) =>
  sum(questions.map(question => marksFor(question, attempt?.answers.get(question.id))))

const isOver = ({ isEnded, endsAt }: Attempt) => isEnded || endsAt <= now()

function opened({ school, params, child }: FamilyAsk) {
  const assessment = found(school.assessments, params.assessment_id)
  const attempt = school.attempts.find(
    ({ studentId, assessmentId }) => studentId === child.id && assessmentId === assessment.id,
  )
  return { assessment, attempt }
}

function listed({ school, child }: FamilyAsk) {
  return school.assessments.map(assessment => {
    const attempt = school.attempts.find(
      ({ studentId, assessmentId }) => studentId === child.id && assessmentId === assessment.id,
    )
    const [obtained, total] = [marksOf(assessment, attempt), totalOf(assessment)]
    const isScheduled = assessment.startDate > now()
    return {
      assessment_id: assessment.id,
      assessment_name: assessment.name,
      subject_name: assessment.subject,
      schedule_date: assessment.startDate,
      end_date: assessment.endDate,
      status: isScheduled ? 'Scheduled' : assessment.endDate < now() ? 'Expired' : 'Published',
      assessment_status: !attempt ? 'START' : isOver(attempt) ? 'COMPLETED' : 'RESUME',
      avg_rate: Math.round((obtained / total) * 100),
      obtain_mark: obtained,
      total_mark: total,
    }
  })
}

const meetings: [number, string, string, number, number, string][] = [
  [901, 'Mathematics: fractions', 'Published', 0, 0, 'Not Attended'],
  [903, 'English: a visit to the library', 'Scheduled', 4, 10, 'Not Attended'],
  [902, 'Hindi: poems by heart', 'Completed', -3, 17, 'Attended'],
  [904, 'Science: a volcano at home', 'Completed', -10, 16, 'Not Attended'],
]

const meetingsOf = (isArchive: boolean) =>
  meetings
    .filter(([, , status]) => (status === 'Completed') === isArchive)
    .map(([id, name, status, offset, hour, attend_status]) => ({
      id,
      name,
      created_by: 'Kavita Joshi',
      status,
      meeting_url: 'https://meet.example.com/alpha',
      schedule_date: day(offset, hour),
      created_at: day(offset, hour),
      attend_status,
    }))

/** Lessons, tests and reports, as a student meets them. */
export const learning: Rows<FamilyAsk> = {
  'get student/elarning/digital-content': () => [{ digital_url: 'https://library.example.com/alpha' }],
  'get student/elarning/subject': ({ school, page }) =>
    page(school.lists.subject.rows.map(({ id, name }) => ({ subject_id: id, subject_name: name }))),
  'get student/elarning/category': () =>
    ['Stories', 'Experiments', 'Worksheets'].map((category_name, index) => ({
      category_id: index + 1,
      category_name,
    })),
  'get student/elarning/video': ({ params }) =>
    ['Getting started', 'One step further'].map((name, index) => ({
      id: (Number(params.category_id) || 1) * 10 + index,
      name,
      video: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
      video_thumbnail: `/files/scene/${20 + index}.png`,
      description: 'Watch first, then try it yourself.',
      other_document: [{ title: 'Worksheet', file_name: '/files/document/worksheet.pdf' }],
    })),

  'get student/elarning/assessment': ask => {
    const assessment = listed(ask)
    const taken = assessment.filter(({ assessment_status }) => assessment_status === 'COMPLETED')
    const [obtained, total] = [
      sum(taken.map(({ obtain_mark }) => obtain_mark)),
      sum(taken.map(({ total_mark }) => total_mark)),
    ]
    return {
      assessment,
      avg_rate: total ? Math.round((obtained / total) * 100) : 0,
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
    if (!attempt) ask.school.attempts.push(newAttempt(ask.child.id, assessment.id))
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
        answer: JSON.stringify(question.answer),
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
    const others = ask.school.students
      .filter(({ section, id }) => section.id === ask.child.section.id && id !== ask.child.id)
      .map((student, index) => ({ student, obtained: Math.max(1, total - (index % total)) }))
    return {
      result_data: [{ student: ask.child, obtained: marksOf(assessment, attempt) }, ...others]
        .sort((one, other) => other.obtained - one.obtained)
        .map(({ student, obtained }) => ({
          student_image: student.image,
          student_name: student.name,
          obtain_mark: obtained,
          grade: obtained / total > 0.8 ? 'A' : obtained / total > 0.5 ? 'B' : 'C',
        })),
    }
  },

  'get student/meeting/list': ({ page }) => page(meetingsOf(false)),
  'get student/meeting/list/archieved': ({ page }) => page(meetingsOf(true)),

  'get student/gallery-list': ({ school, page }) =>
    page(school.albums.map(({ id, title, cover }) => ({ id, title, image: cover }))),
  'get student/gallery-details': ({ school, params, page }) =>
    page(
      found(school.albums, params.gallery_id)
        .photos.filter(({ isShown }) => isShown)
        .map(({ id, image, date }) => ({ id, image, created_at: date })),
    ),
  'get student/videos-list': ({ account, page }) =>
    page(
      ['Morning assembly', 'How we recycle paper', 'The relay final'].map((title, index) => ({
        id: 951 + index,
        title,
        video_link: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
        video_image: `/files/scene/${8 + index}.png`,
        view_status: !account.unseen['26']?.has(951 + index),
      })),
    ),
}
