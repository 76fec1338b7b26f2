/*
 * Gives out the curricula with their chapters, topics and subtopics, and keeps track of which
 * subtopics a staff member has taught. The content is shared, while progress lives in
 * school.teaching.sessions, with one entry per staff member and subtopic under the key from keyOf.
 * A session has to be started before it can be ended, and the lists read the same entries through
 * sessionOf to show state and progress. Evaluations are kept apart, by subtopic and student.
 */
import { type Ask, done, found, matching, type Rows, refuse, reply, required } from '../ask'
import {
  type Curriculum,
  contentOf,
  curricula,
  remarks,
  sessionKey,
  subtopicsOf,
  type Topic,
  topicsOf,
} from '../school/curriculum'
import { sum } from '../school/money'

/**
 * A staff_id in the request goes first, so the pace shown can be that of another teacher. Without
 * one, or with an empty one, the signed-in staff member counts.
 */
const keyOf = ({ params, account }: Ask, subtopicId: number) =>
  sessionKey(params.staff_id || (account.staff?.id ?? ''), subtopicId)
/**
 * Three answers are possible: undefined for not started, true for running and false for ended.
 */
const sessionOf = (ask: Ask, subtopicId: number) => ask.school.teaching.sessions.get(keyOf(ask, subtopicId))

const curriculumIn = ({ params }: Ask) => found(curricula, params.curriculum_id)
const subtopicIn = (ask: Ask) => found(subtopicsOf(curriculumIn(ask)), ask.params.sub_topic_id)

function progressOf(ask: Ask, curriculum: Curriculum) {
  const all = subtopicsOf(curriculum)
  // Just ended subtopics count as progress, hence the strict comparison with false. With 3 of 8
  // ended, 37.5 is rounded to 38, however many are still running.
  return Math.round((all.filter(({ id }) => sessionOf(ask, id) === false).length / all.length) * 100)
}

/**
 * The ?? turns a missing session into null but keeps false, so the three states stay apart in the
 * row.
 */
const subtopicRow = (ask: Ask, { id, name, skill }: Topic['subtopics'][number]) => ({
  sub_topic_id: id,
  name,
  topic_days: 1,
  skill_id: skill.id,
  skill_name: skill.name,
  skill_color: skill.color,
  in_progress: sessionOf(ask, id) ?? null,
})

/**
 * A subtopic counts as one day, so the number of subtopics also serves as the number of days.
 */
const topicRow = ({ id, chapterId, name, subtopics }: Topic) => ({
  topic_id: id,
  chapter_id: chapterId,
  name,
  total_topic: subtopics.length,
  total_days: subtopics.length,
  topic_days: subtopics.length,
  mins: 30,
})

/** Every class teacher follows all curricula, each at her own pace. */
export const curriculum: Rows = {
  'get school/curriculum-assign-table-data': ({ school, page }) =>
    page(
      school.staff.flatMap(({ id, name, image, leads }) =>
        leads ? { staff_id: id, staff_name: name, class_name: leads.class.name, profile: image } : [],
      ),
    ),
  'get school/curriculum-list': ask =>
    ask.page(
      matching(curricula, ask.params.search).map(each => ({
        id: each.id,
        curriculum_name: each.name,
        category_name: each.category,
        progress: progressOf(ask, each),
      })),
    ),
  'get school/curriculum-show': ask => ({
    content_data: found(curricula, ask.params.id).chapters.map(({ name, topics }) => ({
      name,
      total_topic: topics.length,
      total_days: sum(topics.map(({ subtopics }) => subtopics.length)),
      topics: topics.map(topic => ({
        ...topicRow(topic),
        sub_topics: topic.subtopics.map(subtopic => subtopicRow(ask, subtopic)),
      })),
    })),
  }),
  'get school/curriculum-topic-show': ask =>
    matching(found(curriculumIn(ask).chapters, ask.params.chapter_id).topics, ask.params.search).map(
      topicRow,
    ),
  'get school/curriculum-subtopic-show': ask =>
    matching(found(topicsOf(curriculumIn(ask)), ask.params.topic_id).subtopics, ask.params.search).map(
      subtopic => subtopicRow(ask, subtopic),
    ),
  'get school/curriculum-subtopic-content': ask =>
    reply(contentOf(subtopicIn(ask).name), { evaluation: true }),

  'post teacher/curriculum-session-start': ask => {
    const { id } = subtopicIn(ask)
    // The test is against undefined because an ended session holds false and mustn't be started
    // again.
    if (sessionOf(ask, id) !== undefined) refuse('This topic has been started already.')
    ask.school.teaching.sessions.set(keyOf(ask, id), true)
    return done('Session started.')
  },
  'post teacher/curriculum-session-end': ask => {
    const { id } = subtopicIn(ask)
    // Both undefined and false fail here, so a topic that wasn't started or has ended is refused.
    if (!sessionOf(ask, id)) refuse('This topic is not in progress.')
    ask.school.teaching.sessions.set(keyOf(ask, id), false)
    return done('Session ended.')
  },
  'get teacher/curriculum-evaluate-student-list': ask => ({
    student_list: ask.school.students
      .filter(({ section }) => section.id === curriculumIn(ask).sectionId)
      .map(({ id, name, image }) => ({ id, name, image })),
    remark_data: remarks,
  }),
  'post teacher/curriculum-evaluate': ask => {
    const { id } = subtopicIn(ask)
    const rows: { student_id: number; remark_id: number }[] = JSON.parse(
      required(ask.params, 'student_data').student_data,
    )
    // The key has no staff id, so a second evaluation of the same student in the same subtopic
    // replaces the first, whoever sends it.
    for (const { student_id, remark_id } of rows)
      ask.school.teaching.evaluations.set(`${id} ${student_id}`, found(remarks, String(remark_id)).id)
    return done('Evaluation saved.')
  },
}
