/*
 * Frames a thread for the staff. A conversation gets the Parties line, while a meeting room gets a
 * menu that leads to ManageStaff.
 */
import type { StaffScreen } from '@/app/routes'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { ChatPage } from '../messages/ChatPage'
import { ChatComponent } from './ChatComponent'
import { Parties } from './Parties'

/** The staff's side of a conversation with a family, or a meeting room. */
export function ChatX({ navigation, route }: StaffScreen<'ChatX'>) {
  // `staffId` is taken out since only the menu needs it; the fields read below stay in `thread`
  // for ChatComponent.
  const { name, sender_name, reciver_name, staffId, ...thread } = route.params
  // chat_end may be a number or a string, so the menu compares its text: 1 and "1" both hide it.
  const { chatId, chat_end, fromMeet } = thread
  return (
    <ChatPage
      header={
        <SimpleHeader
          isBack
          title={name ?? ''}
          onBack={navigation.goBack}
          isMenu={fromMeet && `${chat_end}` !== '1'}
          menuData={[{ name: 'Add Staff' }]}
          onMenu={() => navigation.navigate('ManageStaff', { title: 'Manage staff', chatId, staffId })}
        />
      }
    >
      {!fromMeet && <Parties first={sender_name} other={reciver_name} />}
      <ChatComponent {...thread} navigation={navigation} />
    </ChatPage>
  )
}
