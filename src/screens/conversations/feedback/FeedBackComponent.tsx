/*
 * Loads one feedback for the side that is signed in, draws it through `Exchange` and lets staff
 * send a reply. `useSide` picks the loader in `details`, and both loaders give an array, so the
 * drawing is the same for either side. A reply goes from the draft through `sendReply`; on success
 * the input is taken away and the detail is loaded again.
 */
import { useRef, useState } from 'react'
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native'
import { rowsOf } from '@/components/blocks/pages'
import { Retry } from '@/components/blocks/Retry'
import { noRecord, recordIn, useRecord } from '@/components/blocks/useRecord'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { ContentLoader } from '@/components/lists/ContentLoader'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { getToken, isUnanswered, Services } from '@/services'
import { inkOf } from '@/shared/colors'
import { isOn } from '@/shared/flags'
import { Space } from '@/shared/space'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import { ChatTextInput } from '../messages/ChatTextInput'
import { type Navigator, useFileActions } from '../messages/FileTile'
import { type Draft, useDraft } from '../messages/useDraft'
import { useSide } from '../useSide'
import { Exchange, type FeedbackDetail } from './Exchange'

/** The staff's detail is a list of records, a family's is one. */
const details = {
  Admin: async (id: Id) => {
    const reply = await Services.getFeedbackDetailAdmin<FeedbackDetail[]>({ id })
    return { ...reply, data: rowsOf(reply) }
  },
  Parent: async (id: Id) => {
    const reply = await Services.getFeedbackDetailParent<FeedbackDetail>({ id })
    const record = recordIn(reply.data)
    // Throwing makes a missing record a failed load, which shows Retry, instead of a thread with
    // nothing in it.
    if (!record) throw new Error(noRecord)
    return { ...reply, data: [record] }
  },
}

/** Goes out after its wait also when the screen was left meanwhile, and in the name of who wrote it. */
async function sendReply(id: Id, { text }: Draft) {
  // Has to stay above the wait: read three seconds later, the token would be that of whoever is
  // signed in by then.
  const token = getToken()
  await new Promise(passed => setTimeout(passed, 3000))
  return Services.replyFeedbackAdmin({ id, reply_msg: text }, token)
}

/** A feedback and the school's one reply, for either side. */
export function FeedBackComponent({ chatId, navigation }: { chatId: Id; navigation: Navigator }) {
  const side = useSide()
  const isStaff = side === 'Admin'
  const ownPicture = useStore(state => state.UserReducer.userData.image)
  // Staff get their own loader and any other side the family's, which is why 'Login' has to be
  // skipped.
  const detail = useRecord(() => details[isStaff ? 'Admin' : 'Parent'](chatId), {
    key: chatId,
    skip: side === 'Login',
  })
  const files = useFileActions(navigation)
  const draft = useDraft()
  const whileShown = useWhileShown()
  const [hasReplied, setReplied] = useState(false)
  const scroll = useRef<ScrollView>(null)

  const records = detail.data ?? []
  // `hasReplied` covers the time between a successful send and the end of the reload, when the
  // record at hand still has no `replied_on`. Without it the input would stay open for a second
  // reply.
  const takesReply = isStaff && detail.data !== undefined && !hasReplied && !isOn(records[0]?.replied_on)
  // Called on sending and whenever the content changes its size, so the newest bubble comes into
  // view.
  const toEnd = () => records.length > 0 && scroll.current?.scrollToEnd()
  /** Only the feedback itself tells whether a reply has arrived whose answer was lost. */
  const look = (reason: unknown) => {
    // If the lost answer belonged to a reply that did arrive, the reloaded record carries
    // `replied_on` and the input goes away. The reason is thrown on so that the draft still learns
    // of the failure.
    if (isUnanswered(reason)) whileShown(detail.reload)()
    throw reason
  }
  const onSend = () => {
    toEnd()
    if (draft.isBlank) return alert('Can not leave empty !')
    // The three seconds pass inside `sendReply`, before the request, so `isSending` has to cover
    // them too. `look` comes first to any failure and `draft.send` second.
    draft.send(written => sendReply(chatId, written).catch(look), {
      loader: false,
      wait: 0,
      creates: true,
      ok: () => {
        setReplied(true)
        detail.reload()
      },
    })
  }

  // The loader shows only while there is neither data nor a failure. The sending note also needs a
  // record above it.
  return (
    <>
      <ScrollView ref={scroll} contentContainerStyle={styles.thread} onContentSizeChange={toEnd}>
        {records.map((record, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the records of one feedback share its id
          <Exchange key={position} record={record} isStaff={isStaff} ownPicture={ownPicture} files={files} />
        ))}
        {draft.isSending && records.length > 0 && (
          <View style={styles.sending}>
            <ActivityIndicator size="small" color={inkOf()} />
            <Text kind="detail">Sending...</Text>
          </View>
        )}
        {detail.failure ? (
          <Retry reason={detail.failure} onPress={detail.reload} />
        ) : (
          !detail.data && <ContentLoader type="comment" />
        )}
      </ScrollView>
      {takesReply && (
        <ChatTextInput
          showAtt
          value={draft.text}
          onChangeText={draft.setText}
          onSend={onSend}
          isSending={draft.isSending}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  thread: { gap: Space.small, paddingVertical: Space.medium },
  sending: { flexDirection: 'row', alignSelf: 'flex-end', gap: Space.small, paddingHorizontal: Space.large },
})
