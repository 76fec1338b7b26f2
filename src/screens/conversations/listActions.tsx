import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import type { Access } from '@/components/blocks/useAccess'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

// What the staff's lists of threads and of meeting rooms do alike.

/** A conversation takes messages while its `chat_end` is "0". */
export const isOpen = (chat_end: unknown) => `${chat_end}` === '0'

export const askToEnd = (name?: string | null) => ({
  title: 'Confirmation',
  text: `Are you sure want to end the conversation with ${name ?? ''}?`,
})

export const NewConversation = ({ access, go }: { access: Access; go(): void }) => (
  <AddIfAllowed access={access} go={go} refusal="You don't have access for add a new comment" />
)

/** The button and the room kept for it are drawn apart, so both go by the title's length. */
const sizeFor = (title: string) => ({ width: Space.huge + 6.5 * title.length, height: 28 })

/** For the `corner` of a `RowCard`. */
export const EndButton = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Press
    hitSlop={8}
    style={[styles.end, sizeFor(title), { backgroundColor: Colors.themeColor }]}
    onPress={onPress}
  >
    <Text kind="caption" tone="onSchool" numberOfLines={1}>
      {title}
    </Text>
  </Press>
)

/** Keeps a row's texts out from under its `EndButton`. */
export const RoomForEnd = ({ title }: { title: string }) => <View style={sizeFor(title)} />

const styles = StyleSheet.create({
  end: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.tiny,
    borderRadius: Radius.round,
  },
})
