/*
 * Plays one lesson above the list of its chapter's lessons. The list is the single source: the
 * state holds just the id of the chosen lesson, and the lesson itself is looked up in the loaded
 * rows on each render. A tap on a row changes that id, and with it the player, the title, the
 * description and the highlighted row. The attachments are apart from this and open in a dialog.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { isFilled } from '@/components/blocks/isFilled'
import { markSeen } from '@/components/blocks/markSeen'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { CommonModal } from '@/components/dialogs/CommonModal'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { AppImage } from '@/components/lists/AppImage'
import { LessonPlayer } from '@/components/media/LessonPlayer'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Id, sameId } from '@/store/records'

interface Lesson {
  id: Id
  name?: string
  /** Its YouTube link. */
  video?: string
  video_thumbnail?: string
  description?: string
  /**
   * May be null or absent, so it is read through listOf before its length is taken.
   */
  other_document?: { title: string; file_name: string }[] | null
}

/** The video lessons of one chapter. Its documents come with its first lesson. */
export function VideoLearning({ navigation, route }: ParentScreen<'VideoLearning'>) {
  const { subject_id, subject_name, catid } = route.params
  // The list is keyed by the chapter alone, though the call sends the subject too.
  const lessons = usePagedList<Lesson>(
    () => onlyPage(Services.getElearningVideoListParent<Lesson[]>({ subject_id, category_id: catid })),
    { key: catid },
  )
  // Undefined until the first tap; the screen then falls back to the first lesson.
  const [chosenId, setChosenId] = useState<Id>()
  const [showsDocuments, setShowsDocuments] = useState(false)
  const first: Lesson | undefined = lessons.rows[0]
  // Before a tap, or when the chosen id is not among the rows, the first lesson plays. With no
  // rows this is undefined, and the player and its bar are left out. For ids 11, 12 and 13, a tap
  // on 13 makes the third row the playing one.
  const playing = lessons.rows.find(({ id }) => sameId(id, chosenId)) ?? first
  // Taken from the first lesson and not from the playing one, so the attachments stay the same
  // whichever lesson is chosen.
  const documents = listOf(first?.other_document)

  // A tap both records the lesson as seen and makes it the playing one. The lesson that plays by
  // default does not pass through here.
  const choose = ({ id }: Lesson) => {
    markSeen(id, 'video')
    setChosenId(id)
  }
  return (
    <Page>
      <HeaderWithCart isBack title={subject_name} onBack={navigation.goBack} />
      {playing && (
        <>
          <LessonPlayer link={playing.video} />
          <View style={styles.bar}>
            <View style={styles.texts}>
              <Text kind="name">{`Title : ${playing.name ?? ''}`}</Text>
              {isFilled(playing.description) && (
                <Description text={`${strings.description} : ${playing.description}`} />
              )}
            </View>
            {documents.length > 0 && (
              <Press name="Attachments" hitSlop={12} onPress={() => setShowsDocuments(true)}>
                <Glyph name="download" />
              </Press>
            )}
          </View>
        </>
      )}
      <PagedList
        list={lessons}
        joined
        renderRow={lesson => (
          <LessonRow lesson={lesson} isPlaying={lesson === playing} onPress={() => choose(lesson)} />
        )}
      />
      <CommonModal visible={showsDocuments} documents={documents} Close={() => setShowsDocuments(false)} />
    </Page>
  )
}

/** A long one scrolls, and leaves the list its room. */
const Description = ({ text }: { text: string }) => (
  <ScrollView style={styles.description}>
    <Text kind="detail">{text}</Text>
  </ScrollView>
)

/**
 * The parent finds isPlaying by comparing objects, which works because the playing lesson is taken
 * from the very rows that the list draws. The tint and the "Playing now..." line both hang on it.
 */
const LessonRow = ({
  lesson,
  isPlaying,
  onPress,
}: {
  lesson: Lesson
  isPlaying: boolean
  onPress(): void
}) => (
  <RowCard
    onPress={onPress}
    style={[styles.row, isPlaying && { backgroundColor: pSBC(0.7, Colors.themeColor) }]}
  >
    <AppImage url={lesson.video_thumbnail} style={styles.thumbnail} />
    <View style={styles.texts}>
      <Text kind="name">{lesson.name}</Text>
      {isPlaying && (
        <Text kind="detail" tone="school">
          Playing now...
        </Text>
      )}
    </View>
  </RowCard>
)

/**
 * A ScrollView grows to fill its parent by default. The description turns that off with flexGrow
 * 0, so a short text takes its own height and a long one stops at 76.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: Space.medium, padding: Space.large, backgroundColor: Colors.white },
  texts: { flex: 1, gap: Space.tiny },
  description: { flexGrow: 0, maxHeight: 76 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, padding: Space.medium },
  thumbnail: { width: 88, height: 56, borderRadius: Radius.small },
})
