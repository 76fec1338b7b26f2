import type { Endpoints } from '../endpoint'

export const MeetingRoom = {
  meetingRoomStoreAdmin: 'post meeting-room-store API_URN_MEETING_ROOM_STORE_ADMIN',
  meetingRoomShowDetailAdmin: 'get meeting-room-show API_URN_MEETING_ROOM_SHOW_DETAIL_ADMIN',
  meetingRoomDestroyAdmin: 'post meeting-room-destroy API_URN_MEETING_ROOM_DESTROY_ADMIN',
  meetingRoomTableDataAdmin: 'get meeting-room-table-data API_URN_MEETING_ROOM_TABLE_DATA_ADMIN',
  meetingRoomReplyAdmin: 'post meeting-room-reply API_URN_MEETING_ROOM_REPLY_ADMIN',
  meetingRoomChatEndAdmin: 'post meeting-room-chat-end API_URN_MEETING_ROOM_CHAT_END_ADMIN',
  meetingRoomAssignStaffAdmin: 'post meeting-room-assign-staff API_URN_MEETING_ROOM_ASSIGN_STAFF_ADMIN',
} satisfies Endpoints
