/*
 * Lists conversations and opens one in the chat screen. Opening does several things at once: it
 * lowers the shared unread counter, clears the row's own count, tells the service, and hands the
 * thread's details on as route parameters. The list and the setting are loaded separately, so the
 * list does not wait for the setting that decides whether a new conversation may be started.
 */
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRecord } from '@/components/blocks/useRecord'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { ThreadRow, type ThreadSummary } from '@/components/lists/ThreadRow'
import { failureText, Services } from '@/services'
import { strings } from '@/shared/strings'
import { send } from '@/store'
import type { Id } from '@/store/records'

interface Thread extends ThreadSummary {
  /**
   * Identifies the row in the paged list, goes to the service as comment_id, and becomes the
   * chat's chatId.
   */
  teacher_comment_id: Id
  /** The teacher's full name. */
  added_by?: string
  student_name?: string
  /** Of the account that began the conversation. */
  sender_user_type?: string
  /**
   * Passed on to the chat together with who ended it and when; the list itself makes no use of
   * these three here.
   */
  chat_end?: Id
  chat_ended_by?: string
  chat_ended_date?: number | string
}

/**
 * Shortens a name to its first and last word: "A B C" splits into "A" and ["B", "C"], and gives "A
 * C". A single word stays as it is, since there is no last one to add, and a missing or blank name
 * gives an empty string.
 */
function firstAndLast(fullName?: string | null) {
  const [first, ...others] = (fullName ?? '').trim().split(/\s+/)
  return [first, ...others.slice(-1)].join(' ')
}

const menu = [{ name: 'Start a Conversation', navigation: 'StartConversation' }] as const

/** A family's conversations with the teachers. */
export function TeacherComments({ navigation }: ParentScreen<'TeacherComments'>) {
  const threads = usePagedList<Thread>(Services.getTeacherCommentListParent, {
    when: 'focus',
    id: thread => thread.teacher_comment_id,
  })
  // Until this has answered, and also if it fails without data, the comparison with 'yes' below is
  // false and the button for a new conversation stays hidden.
  const setting = useRecord<{ allow_parent_conversation?: string }>(
    () => Services.teacherCommentSettingsEditAdmin(),
    {
      when: 'focus',
    },
  )

  const open = (thread: Thread) => {
    const id = thread.teacher_comment_id
    // Takes off as many as this thread had unread, so the other threads keep their share of the
    // counter. A missing or unreadable count becomes 0, because NaN would spoil the sum.
    send({
      type: 'REMOVE_COUNTERS',
      payload: { type: 'chatParent', counter: Number(thread.unread_msg) || 0 },
    })
    // Clears the row at once, without waiting for the service. A second press then finds nothing
    // more to take off the counter.
    threads.change(id, { unread_msg: 0 })
    // Deliberately not awaited: the chat opens whether or not this succeeds, and a failure is only
    // logged. The catch also keeps a refusal from ending as an unhandled rejection.
    Services.teacherCommentReadStatusAdmin({ comment_id: id }).catch(reason =>
      console.log('The conversation could not be marked as read:', failureText(reason)),
    )
    navigation.navigate('Chat', {
      name: firstAndLast(thread.added_by),
      chatId: id,
      chat_end: thread.chat_end,
      student_name: thread.student_name,
      sender_user_type: thread.sender_user_type,
      full_name: thread.added_by,
      chatEndedBy: thread.chat_ended_by,
      chatEndedDate: thread.chat_ended_date,
    })
  }
  return (
    <Page>
      <HeaderWithCart isBack title={strings.teacher_comments} onBack={navigation.goBack} />
      <PagedList
        pull
        joined
        list={threads}
        renderRow={thread => (
          <RowCard onPress={() => open(thread)}>
            <ThreadRow name={thread.added_by} thread={thread} />
          </RowCard>
        )}
      />
      {setting.data?.allow_parent_conversation === 'yes' && (
        <CommonPlusWithMenu menu={menu} navigation={navigation} />
      )}
    </Page>
  )
}
