import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { banner } from '@/components/blocks/notes'
import type { Access } from '@/components/blocks/useAccess'
import { AddButton } from '@/components/buttons/AddButton'
import { DisabledButton } from '@/components/buttons/DisabledButton'
import { Text } from '@/components/Text'
import { failureText } from '@/services'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

// What the staff's lists of threads and of meeting rooms do alike.

/** A conversation takes messages while its `chat_end` is "0". */
export const isOpen = (chat_end: unknown) => `${chat_end}` === '0'

export const askToEnd = (name?: string | null) => ({
  title: 'Confirmation',
  text: `Are you sure want to end the conversation with ${name ?? ''}?`,
})

export const sayNotDeleted = (reason: unknown) =>
  banner('error', 'Error', `Failed to Delete\n${failureText(reason)}`)()

export const NewConversation = ({ access, go }: { access: Access; go(): void }) =>
  access.may('hasAddAccess') ? (
    <AddButton go={go} />
  ) : (
    <DisabledButton text="You don't have access for add a new comment" />
  )

/** For the `corner` of a `RowCard`. */
export const EndButton = ({ title, onPress }: { title: string; onPress(): void }) => (
  <Press hitSlop={8} style={[styles.end, { backgroundColor: Colors.themeColor }]} onPress={onPress}>
    <Text kind="caption" tone="onSchool" numberOfLines={1}>
      {title}
    </Text>
  </Press>
)

/** Keeps a row's texts out from under its `EndButton`. */
export const RoomForEnd = () => <View style={styles.room} />

const size = { width: 76, height: 28 }
const styles = StyleSheet.create({
  room: size,
  end: {
    ...size,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.tiny,
    borderRadius: Radius.round,
  },
})
