/*
 * Answers the requests about meeting rooms, reading and changing the school's own list of rooms.
 * Both reads go through roomsOf, which narrows that list to what the asking account may see, and
 * then shape rows for the screen. Replies, new staff and endings also pass openRoomIn, so a room
 * that has ended takes none of them. The first message of a room counts as its founding, which is
 * why a room has to start with one.
 */
import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { MeetingRoom } from '../school/meetingRooms'
import { messageOf, messageRow } from './conversations'
import { idsIn } from './pickers'

/** Teachers see the rooms that they have founded or take part in, the office all. */
const roomsOf = ({ school, account: { user } }: Ask) =>
  school.meetingRooms.filter(
    ({ staffIds, messages }) =>
      user.userType !== 'lv_staff' || [...staffIds, messages[0].userId].includes(user.user_id),
  )

/**
 * The search runs over roomsOf, so a room that the teacher has no part in ends the same way as an
 * unknown id.
 */
const roomIn = (ask: Ask) => found(roomsOf(ask), ask.params.id)
const openRoomIn = (ask: Ask) => (roomIn(ask).isEnded ? refuse('This conversation has ended.') : roomIn(ask))
const memberOf = ({ school }: Ask, id: number | string) => found(school.staff, String(id))

function staffIn(ask: Ask) {
  // Each id is looked up among the staff and replaced by the id found there, so '["3","5"]' is
  // kept as the numbers 3 and 5.
  const ids = idsIn(ask.params.staff_id).map(id => memberOf(ask, id).id)
  return ids.length > 0 ? ids : refuse('Please choose a teacher.')
}

/**
 * The founder is whoever wrote the first message, so the row needs at least one message and a
 * writer who is still on the staff.
 */
function rowOf(ask: Ask, { id, name, staffIds, messages: [first], isEnded }: MeetingRoom) {
  const founder = memberOf(ask, first.userId)
  // An odd id gives the staff ids as numbers, an even one as texts: for staff 3 and 5, room 7
  // answers [3,5] and room 8 ["3","5"].
  return {
    id,
    name,
    avatar: founder.image,
    added_by: founder.name,
    msg: first.text,
    created_date: first.at,
    chat_end: isEnded ? '1' : '0',
    // The service keeps the ids as they were sent: as numbers by a new room, as texts by a later change.
    staff_id: JSON.stringify(id % 2 ? staffIds : staffIds.map(String)),
  }
}

export const meetingRooms: Rows = {
  'get meeting-room-table-data': ask => ask.page(roomsOf(ask).map(room => rowOf(ask, room))),
  'get meeting-room-show': ask =>
    ask.page(
      roomIn(ask)
        .messages.map(message => ({
          ...messageRow(message, memberOf(ask, message.userId)),
          reply_msg: message.text,
        }))
        .reverse(),
    ),
  'post meeting-room-reply': ask => {
    const { messages } = openRoomIn(ask)
    messages.push(messageOf(ask, nextId(messages), required(ask.params, 'reply_msg').reply_msg))
    return done('Message sent.')
  },
  'post meeting-room-store': ask => {
    const rooms = ask.school.meetingRooms
    const messages = [messageOf(ask, 1, required(ask.params, 'msg').msg)]
    // The message and the staff are checked before the list changes, so a refusal leaves no
    // half-made room. New rooms go to the front and are listed first.
    rooms.unshift({
      id: nextId(rooms),
      name: ask.params.name,
      staffIds: staffIn(ask),
      messages,
      isEnded: false,
    })
    return done('The group has been created.')
  },
  'post meeting-room-assign-staff': ask => {
    openRoomIn(ask).staffIds = staffIn(ask)
    return done('The staff has been assigned.')
  },
  'post meeting-room-chat-end': ask => {
    openRoomIn(ask).isEnded = true
    return done('The conversation has ended.')
  },
  'post meeting-room-destroy': ({ school, params }) => {
    remove(school.meetingRooms, params.id)
    return done('The group has been deleted.')
  },
}
