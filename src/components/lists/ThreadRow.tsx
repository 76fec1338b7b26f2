import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/blocks/Avatar'
import { Couter } from '@/components/headers/Couter'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { getFormattedDate, UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { nameFormater } from '@/shared/text'

/** What the lists of both sides know of a conversation. */
export interface ThreadSummary {
  avatar?: string | null
  comment?: string | null
  unread_msg?: number | string | null
  last_message_status?: unknown
  created_at?: number | string | null
}

interface Props {
  /** The other party. */
  name?: string | null
  thread: ThreadSummary
  /** Stands beside the last message, or below it where it is wide. */
  children?: ReactNode
}

/** The time of today, "Yesterday", else the date. */
function whenOf(seconds: unknown) {
  const day = getFormattedDate(Number(seconds) * 1000)
  return day === 'Yesterday' ? day : UnixToDate(seconds, day === 'Today' ? 'time' : 'withSlash')
}

/** A conversation in a list. It has no ground and takes no press: put it into a `RowCard`. */
export function ThreadRow({ name, thread, children }: Props) {
  const tick = isOn(thread.last_message_status) ? Colors.borderColorFifth : inkOf()
  return (
    <View style={styles.row}>
      <View>
        <Avatar name={name} picture={thread.avatar} />
        {Number(thread.unread_msg) > 0 && <Couter cnt={thread.unread_msg} top={-2} left="auto" right={-4} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.first}>
          <Text kind="name" numberOfLines={1} style={styles.wide}>
            {name}
          </Text>
          <Text kind="caption" tone="school">
            {whenOf(thread.created_at)}
          </Text>
        </View>
        <View style={styles.second}>
          <View style={styles.last}>
            <AppSvgIcon name="check" customsize size={16} fill={tick} />
            <Text kind="detail" numberOfLines={1} style={styles.wide}>
              {nameFormater(`${thread.comment ?? ''}`, 30)}
            </Text>
          </View>
          {children}
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
  first: { flexDirection: 'row', alignItems: 'baseline', gap: Space.small },
  second: { flexDirection: 'row', flexWrap: 'wrap', gap: Space.small },
  // Room for some words: what leaves less steps below them.
  last: { flex: 1, minWidth: 140, flexDirection: 'row', gap: Space.tiny },
  wide: { flex: 1 },
})
