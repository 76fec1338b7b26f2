import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { RowButton } from '@/components/buttons/RowButton'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { indexNumber } from '@/shared/text'
import type { Id } from '@/store/records'
import { Counts, layout, SkillTag } from './marks'
import type { Session } from './sessions'

interface Counted {
  name?: string
  total_topic?: Value
  total_days?: Value
}
export interface Chapter extends Counted {
  topics?: Topic[]
}
export interface Topic extends Counted {
  topic_id: Id
  chapter_id?: Id
  /** Of each of its subtopics. */
  mins?: Value
  sub_topics?: Subtopic[]
}
export interface Subtopic {
  sub_topic_id: Id
  name?: string
  skill_name?: string
  skill_color?: string
  in_progress?: unknown
}

interface Fold {
  position: number
  isUnfolded: boolean
  onFold(): void
}

interface ChapterProps extends Fold {
  chapter: Chapter
  /** Leads to the list of its topics, which can be searched. */
  onSearch?: () => void
  renderTopic(topic: Topic, position: number): ReactNode
}

export const ChapterCard = ({
  chapter,
  position,
  isUnfolded,
  onFold,
  onSearch,
  renderTopic,
}: ChapterProps) => (
  <AppShadowView style={styles.chapter}>
    <Press aria-expanded={isUnfolded} style={[layout.row, styles.head]} onPress={onFold}>
      <IndexNumberComponent index={position + 1} />
      <Heading {...chapter} />
      <Glyph name={isUnfolded ? 'up' : 'down'} />
    </Press>
    {isUnfolded && onSearch && (
      <Press style={[layout.row, styles.search]} onPress={onSearch}>
        <Glyph name="search" size={18} />
        <Text kind="label" tone="school" style={layout.texts}>
          Search Topics
        </Text>
        <Glyph name="forward" size={18} />
      </Press>
    )}
    {isUnfolded && listOf(chapter.topics).map(renderTopic)}
  </AppShadowView>
)

interface TopicProps extends Fold {
  topic: Topic
  renderSubtopic(subtopic: Subtopic, position: number): ReactNode
}

/** A tap anywhere beside its buttons folds it; for a screen reader only its head is a control. */
export const TopicCard = ({ topic, position, isUnfolded, onFold, renderSubtopic }: TopicProps) => (
  <Press
    accessible={false}
    focusable={false}
    accessibilityRole="none"
    fade={1}
    style={[styles.topic, isUnfolded && styles.unfolded]}
    onPress={onFold}
  >
    <Press aria-expanded={isUnfolded} style={[layout.row, styles.head]} onPress={onFold}>
      <Heading {...topic} name={`${indexNumber(position + 1)}: ${topic.name ?? ''}`} />
      <View style={styles.ring}>
        <Glyph name={isUnfolded ? 'minus' : 'plus'} size={16} color={Colors.fillColor} />
      </View>
    </Press>
    {isUnfolded && listOf(topic.sub_topics).map(renderSubtopic)}
  </Press>
)

const Heading = ({ name, total_topic, total_days }: Counted) => (
  <View style={layout.texts}>
    <Text kind="name">{name}</Text>
    <Counts topics={total_topic} days={total_days} />
  </View>
)

interface SubtopicProps {
  subtopic: Subtopic
  mins: Value
  session: Session
  isBusy: boolean
  onPreview(): void
  /** Also "Completed" takes the tap, which would otherwise fold the topic. */
  onSession(): void
}

const titles = { waiting: 'Start Topic', running: 'End Topic', completed: 'Completed' }

export const SubtopicBox = ({ subtopic, mins, session, isBusy, onPreview, onSession }: SubtopicProps) => (
  <View style={styles.subtopic}>
    <Text kind="label">{subtopic.name}</Text>
    <View style={layout.tags}>
      {isFilled(mins) && <Text kind="detail">{`${mins} mins • `}</Text>}
      <SkillTag name={subtopic.skill_name} color={subtopic.skill_color} />
    </View>
    <View style={styles.buttons}>
      {session !== 'running' && (
        <RowButton
          flex={1}
          title="Preview"
          backgroundColor={Colors.BackGroundColorFirst}
          fontParams={{ color: inkOf() }}
          onPr={onPreview}
        />
      )}
      <RowButton
        flex={1}
        title={titles[session]}
        backgroundColor={session === 'completed' ? Colors.lightGreen : Colors.themeColor}
        isLoading={isBusy}
        onPr={onSession}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  chapter: { marginHorizontal: Space.large, marginTop: Space.medium, borderRadius: Radius.card },
  head: { padding: Space.medium },
  search: { minHeight: 44, marginHorizontal: Space.medium, marginBottom: Space.small },
  topic: {
    marginHorizontal: Space.small,
    marginBottom: Space.small,
    borderRadius: Radius.medium,
    backgroundColor: Colors.backColor,
  },
  unfolded: { backgroundColor: Colors.lightBlue },
  ring: { padding: 2, borderWidth: 1.5, borderColor: Colors.fillColor, borderRadius: Radius.round },
  subtopic: {
    gap: Space.small,
    marginHorizontal: Space.small,
    marginBottom: Space.small,
    padding: Space.medium,
    borderRadius: Radius.small,
    backgroundColor: Colors.white,
  },
  buttons: { flexDirection: 'row', gap: Space.small },
})
