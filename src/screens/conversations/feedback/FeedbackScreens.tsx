import type { ParentScreen, StaffScreen } from '@/app/routes'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { ChatPage } from '../messages/ChatPage'
import { FeedBackComponent } from './FeedBackComponent'

/** A family reads its feedback and the school's reply. */
export const DetailFeedBack = ({ navigation, route: { params } }: ParentScreen<'DetailFeedBack'>) => (
  <ChatPage header={<HeaderWithCart isBack title={params.name ?? ''} onBack={navigation.goBack} />}>
    <FeedBackComponent chatId={params.chatId} navigation={navigation} />
  </ChatPage>
)

/** The school reads a feedback and answers it. */
export const ReplyFeed = ({ navigation, route: { params } }: StaffScreen<'ReplyFeed'>) => (
  <ChatPage header={<SimpleHeader isBack title={params.name ?? ''} onBack={navigation.goBack} />}>
    <FeedBackComponent chatId={params.chatId} navigation={navigation} />
  </ChatPage>
)
