/*
 * Shows a curriculum as a folding outline of chapters, topics and subtopics, and lets the teacher
 * step a subtopic's session onwards. The chapters come in one reply; which cards are unfolded and
 * which sessions were stepped here is kept beside them, in two records that use the same kind of
 * place key. A step is asked about, sent to the service and, once that succeeds, written to the
 * record, so the box shows the new state without waiting for another load.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowAction } from '@/components/blocks/useRowAction'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { asOnePage } from '../replies'
import { type Chapter, ChapterCard, type Subtopic, SubtopicBox, type Topic, TopicCard } from './outline'
import { laterOf, type Session, sessionOf, steps, useTeacherId } from './sessions'

/**
 * Keyed by the session that a tap starts out from. There is no entry for completed, because goOn
 * returns before it would look one up.
 */
const questions = {
  waiting: 'Are you sure you want to start this topic?',
  running: 'Are you sure you want to end this topic?',
}

/** A curriculum's chapters, topics and subtopics, where the teacher starts and ends her sessions. */
export function CurriculumSection({ navigation, route }: StaffScreen<'CurriculumSection'>) {
  const { curriculumId, curriculumName, staffId } = route.params
  const staff_id = useTeacherId(staffId)
  const chapters = usePagedList<Chapter>(
    async () => {
      const reply = await Services.curriculumDetailViewInSchool<{ content_data?: Chapter[] }>({
        id: curriculumId,
        staff_id,
      })
      return asOnePage(reply, reply.data?.content_data)
    },
    // The list of a topic's subtopics starts and ends sessions, too.
    { id: null, when: 'focus' },
  )
  // By the place in the outline, "2.0.1", and kept here: the list forgets the cards that have scrolled away.
  const [unfolded, setUnfolded] = useState<Record<string, boolean>>({})
  // Holds just the sessions stepped on this screen. A new load of the chapters doesn't clear it,
  // so renderSubtopic weighs it against the state in the reply.
  const [sessions, setSessions] = useState<Record<string, Session>>({})
  const { run, isBusy } = useRowAction()

  // Gives a card its two fold props. A place that isn't in the record counts as folded, so the
  // outline starts out closed and the first call of onFold stores true.
  const foldOf = (place: string) => ({
    isUnfolded: Boolean(unfolded[place]),
    // Works on the old record, so that two folds in quick succession both count.
    onFold: () => setUnfolded(old => ({ ...old, [place]: !old[place] })),
  })

  // The place is the React key, the key of the session and the key of the busy mark, so all three
  // must be given the same text.
  const renderSubtopic = (chapter: Chapter, topic: Topic, subtopic: Subtopic, place: string) => {
    // A subtopic that wasn't stepped here has no record, and laterOf then gets undefined as its
    // first argument.
    const session = laterOf(sessions[place], sessionOf(subtopic.in_progress))
    const { topic_id, chapter_id } = topic
    const { sub_topic_id } = subtopic
    // The question, the request and the state it leads to are all taken from the session as last
    // drawn, so they belong to the same step.
    const goOn = () => {
      if (session === 'completed') return
      const { send, leadsTo } = steps[session]
      const call = () => send({ curriculum_id: curriculumId, topic_id, sub_topic_id, staff_id })
      run(place, call, {
        ask: { title: 'Alert', text: questions[session], yes: 'OK', no: 'Cancel' },
        ok: () => setSessions(old => ({ ...old, [place]: leadsTo })),
      })
    }
    const preview = () =>
      navigation.navigate('CurriculumDescription', {
        curriculumId,
        chapterId: chapter_id,
        chapterName: chapter.name,
        topicId: topic_id,
        subTopicId: sub_topic_id,
      })
    return (
      <SubtopicBox
        key={place}
        subtopic={subtopic}
        mins={topic.mins}
        session={session}
        isBusy={isBusy(place)}
        onPreview={preview}
        onSession={goOn}
      />
    )
  }

  /** Only a topic knows its chapter's id. */
  const searchOf = ({ name, topics }: Chapter) => {
    // The first topic speaks for the whole chapter. If there is no topic, or the first has no
    // chapter id, the card gets no onSearch, since CurriculumTopics couldn't be told what to load.
    // The test with == null still lets an id of 0 through.
    const chapterId = listOf(topics)[0]?.chapter_id
    if (chapterId == null) return undefined
    return () => navigation.navigate('CurriculumTopics', { curriculumId, chapterId, chapterName: name })
  }

  return (
    <Page>
      <Header isBack title={curriculumName} onBack={navigation.goBack} />
      <PagedList
        list={chapters}
        renderRow={(chapter, at) => (
          <ChapterCard
            chapter={chapter}
            position={at}
            {...foldOf(`${at}`)}
            onSearch={searchOf(chapter)}
            renderTopic={(topic, position) => (
              <TopicCard
                key={position}
                topic={topic}
                position={position}
                {...foldOf(`${at}.${position}`)}
                renderSubtopic={(subtopic, step) =>
                  renderSubtopic(chapter, topic, subtopic, `${at}.${position}.${step}`)
                }
              />
            )}
          />
        )}
      />
    </Page>
  )
}
