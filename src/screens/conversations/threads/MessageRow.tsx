/*
 * Draws one line of a thread: a day's heading when a date is given, then the message's file, if it
 * has one, and its bubble. The caller decides the text, the date and whose message it is, and the
 * row reads the rest from the message. Another person's message carries a picture and a name,
 * while the user's own carries a tick instead.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { Text } from '@/components/Text'
import { Colors, pSBC } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import { Bubble, Said } from '../messages/Bubble'
import { type FileActions, FileTile } from '../messages/FileTile'
import type { Message } from './thread'

interface Props {
  message: Message
  text?: string | null
  /** Begins a day. */
  date?: string
  isOwn: boolean
  files: FileActions
}

/**
 * Memo compares the props by identity, so message and files must stay the same objects between
 * renders, or each row is drawn again with the list.
 */
export const MessageRow = memo(({ message, text, date, isOwn, files }: Props) => (
  <View>
    {!!date && (
      <View style={styles.day}>
        <View style={styles.rule} />
        <Text kind="caption">{date}</Text>
        <View style={styles.rule} />
      </View>
    )}
    <Said isOwn={isOwn} face={isOwn ? undefined : { picture: message.display_picture }}>
      {isFilled(message.document_name) && (
        <FileTile
          address={`${message.document_name}`}
          picked={message.local?.picked}
          isOwn={isOwn}
          actions={files}
        />
      )}
      <Bubble
        isOwn={isOwn}
        name={isOwn ? undefined : message.sender_name}
        text={text}
        time={UnixToDate(message.created_at, 'time')}
        mark={isOwn && <Tick isRead={isOn(message.read_status)} />}
      />
    </Said>
  </View>
))

/**
 * Read and unread differ by colour alone.
 */
const Tick = ({ isRead }: { isRead: boolean }) => (
  <AppSvgIcon
    name="check"
    customsize
    size={16}
    fill={isRead ? inkFor('onSchool') : pSBC(0.3, Colors.themeColor)}
  />
)

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, padding: Space.medium },
  rule: { flex: 1, height: 1, backgroundColor: Colors.lineColor },
})
