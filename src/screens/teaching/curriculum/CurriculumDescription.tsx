/*
 * Loads the content blocks of one subtopic and shows each as text cards, followed by a card for
 * its file if it has one. The file's type decides what a tap does: a PDF is downloaded, a Vimeo
 * film opens in a modal on this page, and a YouTube film opens on a screen of its own. The reply
 * also carries a flag for evaluation, and when that is on, a footer button leads to the list of
 * students.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Footer } from '@/components/blocks/Footer'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { useDownload } from '@/components/files/useDownload'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Colors, inkOf, pSBC } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { covered } from '@/store/loader'
import type { Id } from '@/store/records'
import { asOnePage } from '../replies'
import { layout } from './marks'
import { extractVimeoId, VimeoPlayerModal } from './VimeoPlayerModal'

/**
 * Pairs a block's field with the title of its card, in the order the cards appear. The "as const"
 * keeps the field names literal, so that Block can take its text fields from this list: a new pair
 * adds both the field and its card.
 */
const sections = [
  ['description', 'Description'],
  ['teacher_note', 'Teachers Notes'],
  ['prerequisit', 'prerequisit'],
  ['conclusion', 'Conclusion'],
] as const

interface Block extends Partial<Record<(typeof sections)[number][0], string>> {
  file_id?: Id
  file_type?: string
  file_path?: string
}

/**
 * The id is compared as text, so that 0 and '0' both count as no file.
 */
const hasFile = ({ file_id }: Block) => isFilled(file_id) && `${file_id}` !== '0'

/** What the curriculum holds for one subtopic: its texts, papers and films. */
export function CurriculumDescription({ navigation, route }: StaffScreen<'CurriculumDescription'>) {
  // Splits off the chapter name, which serves for the title alone. The rest goes to EvaluateList
  // as it stands, so ids this screen doesn't use itself, such as skillId, still arrive there.
  // Without a chapter name the title falls back to the subtopic's.
  const { chapterName, ...subtopic } = route.params
  const blocks = usePagedList<Block, { evaluation?: unknown }>(
    async () => {
      const reply = await Services.showSchoolCurriculumSubtopicContent<Block[]>({
        curriculum_id: subtopic.curriculumId,
        sub_topic_id: subtopic.subTopicId,
      })
      return asOnePage(reply, reply.data)
    },
    { id: null },
  )
  const [videoId, setVideoId] = useState<string>()
  const download = useDownload()

  // covered wraps just the wait of one second; the download begins after it and so runs outside of
  // it.
  const openPdf = (url?: string) =>
    covered(new Promise(waited => setTimeout(waited, 1000))).then(() => download(url))
  // The modal is visible as long as videoId is set, so a link without a readable id must not get
  // that far: it brings an alert, and the modal stays shut.
  const playVimeo = (link?: string) => {
    const id = extractVimeoId(link)
    if (id) setVideoId(id)
    else alert('Invalid Vimeo URL')
  }
  // Gives the props of the Attachment card, hence the spread where it is called. The kind is also
  // the text that the card shows.
  const attachmentOf = ({ file_type, file_path }: Block) => {
    switch (file_type) {
      case 'pdf':
        return { kind: 'pdf', onPress: () => openPdf(file_path) }
      case 'vimeo':
        return { kind: 'Video/vimeo', onPress: () => playVimeo(file_path) }
      case 'youtube':
        return {
          kind: 'Video/youtube',
          // The link is a string even when the block has no path.
          onPress: () => navigation.navigate('YoutubePlayer', { link: file_path ?? '' }),
        }
      // A block of another type, or of none, still gets its card, but with no onPress.
      default:
        return { kind: 'image/audio' }
    }
  }

  return (
    <Page>
      <Header isBack title={chapterName || subtopic.subTopicsName} onBack={navigation.goBack} />
      <PagedList
        list={blocks}
        renderRow={block => (
          <>
            {sections.map(
              ([field, title]) =>
                isFilled(block[field]) && (
                  <RowCard key={field}>
                    <Text kind="name">{title}</Text>
                    <Text kind="body" tone="quiet">
                      {block[field]}
                    </Text>
                  </RowCard>
                ),
            )}
            {hasFile(block) && <Attachment {...attachmentOf(block)} />}
          </>
        )}
      />
      {isOn(blocks.reply.evaluation) && (
        <Footer>
          <SubmitButton title="View Progress" onPr={() => navigation.navigate('EvaluateList', subtopic)} />
        </Footer>
      )}
      <VimeoPlayerModal
        isVisible={Boolean(videoId)}
        videoId={videoId}
        onClose={() => setVideoId(undefined)}
      />
    </Page>
  )
}

const Attachment = ({ kind, onPress }: { kind: string; onPress?: () => void }) => (
  <RowCard style={[layout.row, styles.attachment]} onPress={onPress}>
    <View style={[styles.badge, { backgroundColor: pSBC(0.8, Colors.themeColor) }]}>
      <AppSvgIcon name="Folder" fill={inkOf()} />
    </View>
    <View style={layout.texts}>
      <Text kind="name">{'Lecture Notes '}</Text>
      <Text kind="detail">{kind}</Text>
    </View>
  </RowCard>
)

const styles = StyleSheet.create({
  attachment: { paddingVertical: Space.medium },
  badge: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
})
