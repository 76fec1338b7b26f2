/*
 * Lists the topics of one chapter with a search box and leads on to the subtopics of the one
 * tapped. The ids from the route and the search text go into the request, so the rows are drawn
 * just as the reply has them. Opening a topic adds its own id and name to the ids already in hand.
 */
import { View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import type { Value } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { asOnePage } from '../replies'
import { Counts, EmotionalTag, layout } from './marks'
import { useSearchText } from './useSearchText'

interface Topic {
  topic_id: Id
  name?: string
  total_topic?: Value
  topic_days?: Value
}

/** The topics of one chapter. */
export function CurriculumTopics({ navigation, route }: StaffScreen<'CurriculumTopics'>) {
  const { curriculumId, chapterId, chapterName } = route.params
  const { search, box } = useSearchText()
  // The request closes over the search text, where the list can't see it; the key hands the same
  // text over openly, so the two must change together.
  const topics = usePagedList<Topic>(
    async () => {
      const reply = await Services.showSchoolCurriculumTopicShow<Topic[]>({
        curriculum_id: curriculumId,
        chapter_id: chapterId,
        search,
      })
      return asOnePage(reply, reply.data)
    },
    { key: search, when: 'focus', id: null },
  )
  // The subtopics are requested without chapterId, yet it has to travel along: it goes from there
  // to the content screen and on to EvaluateList, which sends it with the remarks.
  const open = ({ topic_id, name }: Topic) =>
    navigation.navigate('CurriculumSubTopics', {
      curriculumId,
      chapterId,
      topicId: topic_id,
      topicName: name,
    })
  return (
    <Page>
      <Header isBack title={chapterName} onBack={navigation.goBack} />
      <PagedList
        list={topics}
        header={<TextBoxWithFilter hideFilter {...box} />}
        renderRow={topic => (
          <RowCard onPress={() => open(topic)}>
            <Text kind="name">{topic.name}</Text>
            <Counts topics={topic.total_topic} days={topic.topic_days} />
            <View style={layout.tags}>
              <EmotionalTag />
              <EmotionalTag />
            </View>
          </RowCard>
        )}
      />
    </Page>
  )
}
