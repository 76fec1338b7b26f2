/*
 * Takes a thread's params apart: the names go to the header and the Parties line, the rest to
 * ChatComponent, which shows and sends the messages.
 */
import type { ParentScreen } from '@/app/routes'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { ChatPage } from '../messages/ChatPage'
import { ChatComponent } from './ChatComponent'
import { Parties } from './Parties'

/** A family's side of a conversation with a teacher. */
export function Chat({ navigation, route }: ParentScreen<'Chat'>) {
  const { name, student_name, full_name, sender_user_type, ...thread } = route.params
  // Any other type, a missing one included, puts full_name first and the student second, marked
  // "(student)".
  const isOurs = sender_user_type === 'lv_student' || sender_user_type === 'lv_parent'
  return (
    <ChatPage header={<HeaderWithCart isBack title={name ?? ''} onBack={navigation.goBack} />}>
      {isOurs ? (
        <Parties first={student_name} other={full_name} />
      ) : (
        <Parties first={full_name} other={`${student_name ?? ''}(student)`} />
      )}
      <ChatComponent {...thread} navigation={navigation} />
    </ChatPage>
  )
}
