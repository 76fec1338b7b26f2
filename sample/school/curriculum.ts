/*
 * Spreads one-line plans into curricula with chapters, topics and subtopics, and sets up which
 * subtopics two teachers have already taught. The ids are composed from places in the plans, so
 * moving a plan, chapter or topic changes the ids below it. `subtopicsOf` flattens the tree in
 * teaching order, and `openTeaching` relies on that order when it marks the first so many as
 * taught. Its two maps are made anew at each call and are keyed by text.
 */
import { sampleFilm } from './albums'

/**
 * `chapterId` repeats the id of the parent, so a topic that `topicsOf` has taken out of the tree
 * still tells its chapter.
 */
export interface Topic {
  id: number
  chapterId: number
  name: string
  subtopics: { id: number; name: string; skill: (typeof skills)[number] }[]
}

export interface Curriculum {
  id: number
  name: string
  category: string
  /** The children who are evaluated on it. */
  sectionId: number
  chapters: { id: number; name: string; topics: Topic[] }[]
}

/**
 * Subtopics pick a skill by its place here with `% 4`. A fifth skill would not be picked until
 * that number changes too.
 */
const skills = [
  { id: 1, name: 'Cognitive', color: '#1E6FD9' },
  { id: 2, name: 'Language', color: '#C2571A' },
  { id: 3, name: 'Fine motor', color: '#0B7552' },
  { id: 4, name: 'Emotional', color: '#AB47BC' },
]
export const remarks = ['Beginning', 'Developing', 'Confident'].map((name, at) => ({ id: 11 + at, name }))

/**
 * Thirty chapters, split at the commas, so no name may contain one. With four topics of five steps
 * each they make 600 subtopics.
 */
const themes =
  'Myself,My family,Plants,Animals,Water,Food,Seasons,Travel,Festivals,Helpers,Our town,The sky,Birds,Insects,Houses,Clothes,Games,Safety,Rivers,Mountains,Markets,Farms,Forests,The sea,Machines,Letters,Money,Time,Health,Our country'

/** Name, category, chapters, and the topics of each. */
const plans: [string, string, string, string][] = [
  ['Numbers and shapes', 'Mathematics', 'Counting,Fractions,Shapes', 'First steps,In daily life'],
  ['The world around us', 'Whole year', themes, 'First steps,A closer look,In daily life,Our project'],
  ['Phonics', 'English', 'Short vowels,Blends', 'Hearing,Reading'],
  ['Story time', 'English', 'Fables,Folk tales', 'Listening,Retelling'],
  ['Varnamala', 'Hindi', 'Swar,Vyanjan', 'Hearing,Writing'],
  ['Little scientists', 'Science', 'Air,Magnets', 'Guessing,Testing'],
  ['Colours and clay', 'Art and Craft', 'Painting,Modelling', 'Materials,Our project'],
  ['Rhythm and song', 'Music', 'Beats,Songs', 'Listening,Joining in'],
  ['Moving well', 'Physical Education', 'Balance,Ball games', 'Alone,In a team'],
  ['Feelings and friends', 'Life skills', 'Sharing,Saying sorry', 'Stories,Role play'],
  ['First computers', 'Computer Science', 'The mouse,The keyboard', 'First steps,Games'],
  ['Good habits', 'Life skills', 'Mornings,At table', 'Stories,Role play'],
]
const steps = ['Warm-up', 'Show and explain', 'Work in pairs', 'Worksheet', 'Looking back']

/** An id tells its place: subtopic 10213 is the third of the first topic in chapter 02 of curriculum 1. */
export const curricula: Curriculum[] = plans.map(([name, category, chapters, topics], index) => ({
  id: index + 1,
  name,
  category,
  sectionId: index === 1 ? 63 : 61,
  chapters: chapters.split(',').map((chapter, place) => {
    // Two digits are left for the chapter, so ids stay unambiguous up to 99 chapters: the last
    // theme of curriculum 2 is 230.
    const chapterId = (index + 1) * 100 + place + 1
    return {
      id: chapterId,
      name: chapter,
      topics: topics.split(',').map((topic, at) => {
        // Topic and subtopic get one digit each, so neither may go beyond nine in its parent. The
        // fourth topic of chapter 230 is 2304, and its fifth step 23045.
        const id = chapterId * 10 + at + 1
        // The second curriculum takes all five steps, the others the first three. The skill moves
        // on by one with each step and each topic: topic 1 starts with Cognitive, topic 2 with
        // Language.
        const subtopics = steps
          .slice(0, index === 1 ? 5 : 3)
          .map((step, turn) => ({ id: id * 10 + turn + 1, name: step, skill: skills[(at + turn) % 4] }))
        return { id, chapterId, name: topic, subtopics }
      }),
    }
  }),
}))

export const topicsOf = ({ chapters }: Curriculum) => chapters.flatMap(({ topics }) => topics)
export const subtopicsOf = (curriculum: Curriculum) =>
  topicsOf(curriculum).flatMap(({ subtopics }) => subtopics)

export const contentOf = (name: string) => [
  {
    description: `${name}: the children sit in a circle with counters and cards, and tell what they notice.`,
    teacher_note: 'Let every child have a turn. Ask "How do you know?" before you correct.',
    prerequisit: 'The children can count to twenty and take turns.',
    conclusion: 'Each child shows one example of her own.',
    file_id: 1,
    file_type: 'pdf',
    file_path: '/files/document/lesson-plan.pdf',
  },
  { file_id: 2, file_type: 'vimeo', file_path: 'https://vimeo.com/1084537?share=copy' },
  { file_id: 3, file_type: 'youtube', file_path: sampleFilm },
  { file_id: 4, file_type: 'image', file_path: '/files/scene/12.png' },
]

/**
 * A staff id gives the same key as number or as text: 7 and "7" both lead to "7 10212".
 */
export const sessionKey = (staffId: number | string, subtopicId: number) => `${staffId} ${subtopicId}`

/** The first teacher is well on her way, with one session running; the second has only begun. */
export function openTeaching(first: number, second: number) {
  /** True while a session runs, false once it has ended. */
  const sessions = new Map<string, boolean>()
  const taught = (staffId: number, curriculum: Curriculum, count: number) => {
    for (const { id } of subtopicsOf(curriculum).slice(0, count)) sessions.set(sessionKey(staffId, id), false)
  }
  taught(first, curricula[0], 7)
  // The seven before it are 10111 to 10113, 10121 to 10123 and 10211, so the running session is
  // the next in order. Were it among those seven, this line would turn an ended session into a
  // running one.
  sessions.set(sessionKey(first, 10212), true)
  // A theme has 20 subtopics, so 150 end halfway through the eighth, after its second topic.
  taught(first, curricula[1], 150)
  taught(first, curricula[2], 12)
  taught(second, curricula[0], 2)
  /** The remark of each student, by "<subtopic> <student>". */
  return { sessions, evaluations: new Map<string, number>() }
}
