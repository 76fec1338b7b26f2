import { View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import type { Value } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowAction } from '@/components/blocks/useRowAction'
import { RowButton } from '@/components/buttons/RowButton'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import { asOnePage } from '../replies'
import { Counts, EmotionalTag, layout } from './marks'
import { sessionOf, steps } from './sessions'
import { useSearchText } from './useSearchText'

interface Subtopic {
  sub_topic_id: Id
  name?: string
  topic_days?: Value
  skill_id?: Id
  in_progress?: unknown
}

/** The subtopics of one topic. A teacher who starts or ends one is taken to its content. */
export function SubTopics({ navigation, route }: StaffScreen<'CurriculumSubTopics'>) {
  const { curriculumId, topicId, topicName, chapterId } = route.params
  const user = useStore(state => state.UserReducer.userData)
  const isTeacher = user.userType === 'lv_staff'
  const topic = { curriculum_id: curriculumId, topic_id: topicId }
  const { search, box } = useSearchText()
  const subtopics = usePagedList<Subtopic>(
    async () => {
      const staff_id = isTeacher ? user.staff_id : ''
      const reply = await Services.showSchoolCurriculumSubtopicShow<Subtopic[]>({
        ...topic,
        staff_id,
        search,
      })
      return asOnePage(reply, reply.data)
    },
    { key: search, when: 'focus', id: subtopic => subtopic.sub_topic_id },
  )
  const { run, isBusy } = useRowAction()

  const controlOf = ({ sub_topic_id, name, skill_id, in_progress }: Subtopic) => {
    const session = sessionOf(in_progress)
    if (session === 'completed') return <StatusBadge text="Completed" status="good" />
    const call = () => steps[session].send({ ...topic, sub_topic_id })
    const ok = () => {
      subtopics.change(sub_topic_id, { in_progress: session === 'waiting' })
      navigation.navigate('CurriculumDescription', {
        curriculumId,
        subTopicId: sub_topic_id,
        subTopicsName: name,
        chapterId,
        topicId,
        skillId: skill_id,
      })
    }
    return (
      <RowButton
        title={session === 'waiting' ? 'Start' : 'End'}
        isLoading={isBusy(sub_topic_id)}
        // "Start" turns into "End" while the content slides in over it, where a phone still takes a second tap.
        onPr={() => navigation.isFocused() && run(sub_topic_id, call, { ok })}
      />
    )
  }

  return (
    <Page>
      <Header isBack title={topicName} onBack={navigation.goBack} />
      <PagedList
        list={subtopics}
        header={<TextBoxWithFilter hideFilter {...box} />}
        renderRow={subtopic => (
          <RowCard end={isTeacher && controlOf(subtopic)}>
            <Text kind="name">{subtopic.name}</Text>
            <Counts days={subtopic.topic_days} />
            <View style={layout.tags}>
              <EmotionalTag />
            </View>
          </RowCard>
        )}
      />
    </Page>
  )
}
