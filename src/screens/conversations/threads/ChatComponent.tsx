/*
 * Shows one thread as an inverted list with a composer below it. useThread supplies the lines,
 * their paging and `deliver`; useListEnd ties the paging to the list and holds the ref that
 * toNewest scrolls by. Inverted means that offset 0 is the newest message at the bottom, that the
 * list's header sits at the bottom and that its footer sits at the top. When chat_end no longer
 * counts as open, a note replaces the composer, except in a meeting.
 */
import { useCallback, useState } from 'react'
import { FlatList, type FlatListProps, Platform, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { shadow } from '@/components/base/shadow'
import { Retry } from '@/components/blocks/Retry'
import { useListEnd } from '@/components/blocks/useListEnd'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { ContentLoader } from '@/components/lists/ContentLoader'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { type Id, sameId } from '@/store/records'
import { isOpen } from '../listActions'
import { type Navigator, useFileActions } from '../messages/FileTile'
import { Composer } from './Composer'
import { MessageRow } from './MessageRow'
import type { Line } from './thread'
import { useThread } from './useThread'

/** What a list hands to the thread that it opens. */
export interface ThreadParams {
  name?: string | null
  chatId: Id
  chat_end?: string | number | null
  chatEndedBy?: string | null
  chatEndedDate?: number | string | null
}

interface Props extends Omit<ThreadParams, 'name'> {
  /**
   * Marks a meeting room: useThread receives it, and the note about a completed chat is left out.
   */
  fromMeet?: boolean
  navigation: Navigator
}

/** A browser would take the field's focus at every scroll, also at the one that the focus itself begins. */
const onDrag = Platform.OS === 'web' ? 'none' : 'on-drag'

/** A conversation of either side. Each message is a row of one inverted list, so older pages move nothing. */
export function ChatComponent({ chatId, chat_end, chatEndedBy, chatEndedDate, fromMeet, navigation }: Props) {
  const { pages, lines, deliver, userId, textField, whenBlank } = useThread(chatId, fromMeet)
  const files = useFileActions(navigation)
  const paging = useListEnd<Line>(pages, lines.length)
  const [showScrolldown, setShowScrolldown] = useState(false)

  // The ref is empty while no list is mounted, as in a thread without messages, hence the `?.`.
  const toNewest = () => paging.ref.current?.scrollToOffset({ offset: 0, animated: true })
  const onScroll: FlatListProps<Line>['onScroll'] = event => {
    const { y } = event.nativeEvent.contentOffset
    // Between 0 and 250 the button stays as it was, which keeps it from flickering around one
    // threshold. Scrolling back from 300 to 100 leaves it visible; at 0, or below it in a bounce,
    // it goes.
    if (y > 250 || y <= 0) setShowScrolldown(y > 250)
  }
  // Kept stable so that toggling the scroll button does not hand the list a new renderer and
  // redraw its rows. `textField` names the property of a message that holds its text.
  const renderItem = useCallback(
    ({ item: { message, date } }: { item: Line }) => (
      <MessageRow
        message={message}
        text={message[textField]}
        date={date}
        isOwn={sameId(message.user_id, userId)}
        files={files}
      />
    ),
    [textField, userId, files],
  )
  // Used in three places of which one shows at a time: instead of an empty list, at the newest
  // end, or at the oldest.
  const failure = pages.failure ? <Retry reason={pages.failure} onPress={pages.retry} /> : null
  // Before the first lines arrive the loader keeps its full height; above existing messages it is
  // clipped.
  const placeholder = (
    <View style={lines.length > 0 && styles.older}>
      <ContentLoader type="comment" />
    </View>
  )
  // A thread that is loaded anew lacks its newest messages, else the oldest are on their way.
  const lacksNewest = pages.busy === 'pull' || (pages.failure && pages.isStale)

  // An empty thread that is still loading mounts the list all the same, because the placeholder is
  // its footer. Only when nothing is loading does the retry or the note take its place.
  return (
    <>
      <View style={styles.thread}>
        {lines.length === 0 && !pages.busy ? (
          (failure ?? <Note text="No data found" />)
        ) : (
          <FlatList
            {...paging}
            inverted
            data={lines}
            renderItem={renderItem}
            onScroll={onScroll}
            initialNumToRender={15}
            windowSize={9}
            keyboardDismissMode={onDrag}
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={lacksNewest ? (failure ?? <BottomLoader />) : null}
            ListFooterComponent={lacksNewest ? null : pages.busy ? placeholder : failure}
          />
        )}
        {showScrolldown && (
          <Press name="To the newest message" style={styles.jump} onPress={toNewest}>
            <Glyph name="down" />
          </Press>
        )}
      </View>
      {isOpen(chat_end) ? (
        <Composer
          whenBlank={whenBlank}
          onFocus={() => setTimeout(toNewest, 300)}
          deliver={draft => {
            // Scrolls without waiting for the delivery, whose result goes back to the composer.
            toNewest()
            return deliver(draft)
          }}
        />
      ) : (
        !fromMeet && (
          <Note
            text={`This Chat was marked as completed on ${UnixToDate(chatEndedDate)} by ${chatEndedBy ?? ''}`}
          />
        )
      )}
    </>
  )
}

const Note = ({ text }: { text: string }) => (
  <Text kind="label" tone="school" align="center" style={styles.note}>
    {text}
  </Text>
)

/**
 * `thread` centres the note of an empty conversation and is also the box that `jump` is positioned
 * in, so the button floats over the list and stays above the composer.
 */
const styles = StyleSheet.create({
  thread: { flex: 1, justifyContent: 'center' },
  // Whoever could scroll far into the placeholder would be past the messages that take its place.
  older: { height: 160, overflow: 'hidden' },
  note: { padding: Space.large },
  jump: {
    ...shadow,
    position: 'absolute',
    right: Space.large,
    bottom: Space.medium,
    padding: Space.medium,
    borderRadius: Radius.round,
    backgroundColor: Colors.white,
  },
})
