import type { Endpoints } from '../endpoint'

export const SmsEmail = {
  whatsAppConversationList: 'get whatsapp-conversation-list API_URN_WHATSAPP_CONVERSATION_LIST',
  whatsAppConversationDetail: 'get whatsapp-conversation-detail API_URN_WHATSAPP_CONVERSATION_DETAIL',
  whatsAppConversationSendMessage:
    'post whatsapp-conversation-send-message API_URN_WHATSAPP_CONVERSATION_SEND_MESSAGE',
} satisfies Endpoints
