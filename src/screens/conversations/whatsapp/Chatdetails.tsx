/*
 * Loads one conversation, shows it with the newest message at the bottom, and sends texts and
 * files into it. A sent message is not added by hand: ok reloads the record, and the message comes
 * with it. Texts go through the draft and files through run, and both meet in deliver with the
 * same handlers. A file that did not get out waits in unsent, which is state of this screen and
 * goes when the screen does.
 */
import { useCallback, useMemo, useRef, useState } from 'react'
import { FlatList, ImageBackground, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { tell } from '@/components/blocks/notes'
import { Retry } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { QuietButton } from '@/components/buttons/QuietButton'
import { FilePreviewComponent } from '@/components/files/FilePreviewComponent'
import { useDownload } from '@/components/files/useDownload'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { failureText, isUnanswered, Services } from '@/services'
import { isOn } from '@/shared/flags'
import { MyImages } from '@/shared/images'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { ChatPage } from '../messages/ChatPage'
import { useDraft } from '../messages/useDraft'
import { Chatheader } from './Chatheader'
import { ChatMessage } from './ChatMessage'
import type { Attachment } from './useAttachments'
import { WhatsappTextBox } from './WhatsappTextBox'
import type { WhatsappMessage } from './wording'

/**
 * These stand beside the messages in the same reply. They are left unknown here because isOn and
 * timeLeftOf do the reading.
 */
interface TimeLeft {
  time_left?: unknown
  time?: unknown
}

/** One WhatsApp conversation of the school. */
export function Chatdetails({ navigation, route }: StaffScreen<'Chatdetails'>) {
  const { id, name, profileImage } = route.params.item
  const { data, reply, state, failure, reload } = useRecord(
    () => Services.whatsAppConversationDetail<WhatsappMessage[], TimeLeft>({ id }),
    { key: id },
  )
  // An inverted list draws its first row at the bottom, so the newest message has to come first.
  // With three messages the keys below are 3, 2, 1; a fourth takes key 4 and the others keep
  // theirs.
  const newestFirst = useMemo(() => listOf(data).reverse(), [data])
  const timeLeft = isOn(reply?.time_left)
  const list = useRef<FlatList>(null)
  const downloadPdf = useDownload()
  // The callback keeps its identity between renders because ChatMessage is memoised. Each typed
  // letter renders this screen anew, and a fresh function would redraw every mounted message with
  // it.
  const showPicture = useCallback(
    (url: string) => navigation.navigate('PreviewImage', { arr: [{ url }], init: 0 }),
    [navigation],
  )

  const draft = useDraft()
  const { run } = useAction()
  const [unsent, setUnsent] = useState<Attachment[]>([])
  // In an inverted list offset 0 is the bottom. The unsent files are drawn there too, as the
  // list's header, which is why sendFile scrolls here after a failure.
  const toNewest = () => list.current?.scrollToOffset({ offset: 0 })
  const ok = () => {
    reload()
    toNewest()
  }
  /** Where it is in doubt whether something was sent, the conversation is loaded anew and tells. */
  const fail = (reason: unknown) =>
    tell({ title: failureText(reason), button: 'OK', after: isUnanswered(reason) ? reload : undefined })
  const sending = { ok, fail, creates: true }
  // The content is spread last, so an id or reply_to in it would replace the ones given here.
  const deliver = (content: object) =>
    Services.whatsAppConversationSendMessage({ id, reply_to: '', ...content })
  // The text is taken from the draft, not from the argument that the text box passes, so that a
  // refused text can return to the same field.
  const sendText = () => draft.send(({ text }) => deliver({ message_type: 'text', text }), sending)
  // Compares by identity, so it needs the very object that is in the list. For a file that was
  // never in it, nothing changes.
  const forget = (file: Attachment) => setUnsent(all => all.filter(each => each !== file))
  // Serves the first attempt and "Send again" alike.
  const sendFile = async (media: Attachment) => {
    const isSent = await run(() => deliver({ message_type: media.documentType, media }), sending)
    if (isSent) return forget(media)
    // Taking out entries with the same uri first keeps a file that fails twice from being listed
    // twice, and keeps the React keys unique. With a.pdf and b.pdf waiting, another failure of
    // a.pdf leaves b.pdf, a.pdf. The updater form reads the list as it is after the wait, not as
    // it was before.
    setUnsent(all => [...all.filter(each => each.uri !== media.uri), media])
    toNewest()
  }

  return (
    <ChatPage
      header={
        <Chatheader
          navigation={navigation}
          name={name}
          picture={profileImage}
          timeLeft={timeLeft}
          time={reply?.time}
        />
      }
    >
      <ImageBackground
        source={MyImages.chatBackground}
        resizeMode="repeat"
        style={styles.ground}
        imageStyle={styles.tiles}
      >
        <FlatList
          ref={list}
          inverted
          data={newestFirst}
          // Counted from the oldest, so that a player stays with its message when new ones come.
          keyExtractor={(_item, place) => `${newestFirst.length - place}`}
          renderItem={({ item }) => <ChatMessage item={item} onPicture={showPicture} onPdf={downloadPdf} />}
          // In the list, so that no number of them can push the composer out of sight.
          ListHeaderComponent={
            <View>
              {unsent.map(file => (
                <View key={file.uri} style={styles.unsent}>
                  <FilePreviewComponent file={file} onRemove={() => forget(file)} />
                  <QuietButton title="Send again" onPr={() => sendFile(file)} />
                </View>
              ))}
            </View>
          }
          contentContainerStyle={styles.messages}
          keyboardShouldPersistTaps="handled"
        />
        {state === 'loading' && <BottomLoader />}
        {!!failure && <Retry reason={failure} onPress={reload} />}
        <WhatsappTextBox
          timeLeft={timeLeft}
          value={draft.text}
          onChangeText={draft.setText}
          onFocus={() => setTimeout(toNewest, 100)}
          onPress={(_text, file) => (file ? sendFile(file) : sendText())}
        />
      </ImageBackground>
    </ChatPage>
  )
}

const styles = StyleSheet.create({
  ground: { flex: 1 },
  tiles: { width: '100%', height: '100%' },
  // The end of an inverted list is its top, where a short conversation begins.
  messages: { flexGrow: 1, justifyContent: 'flex-end', paddingVertical: Space.small },
  unsent: { marginHorizontal: Space.small },
})
