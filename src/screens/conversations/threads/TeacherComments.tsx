/*
 * Lists the conversations with families and lets staff search, open, end and delete them. The
 * module's access decides whether the list is loaded at all, and it also guards opening a thread
 * and the row menu. Search text and a visit counter feed the paged list, so a change of either
 * loads it again. Opening a thread updates its row here first and then hands its fields on to the
 * thread's screen.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { failedToDelete } from '@/components/blocks/notes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useReturn } from '@/components/blocks/useReturn'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { EmptyListComponent } from '@/components/buttons/EmptyListComponent'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { ThreadRow, type ThreadSummary } from '@/components/lists/ThreadRow'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { askToEnd, EndButton, isOpen, NewConversation, RoomForEnd } from '../listActions'
import { SearchBar } from '../lists'
import { useModuleAccess } from '../useModuleAccess'

interface CommentThreadEntry extends ThreadSummary {
  id: Id
  student_name?: string
  chat_end?: string
  chat_ended_by?: string
  chat_ended_date?: number | string
  sender_user_type?: string
  sender_name?: string
  reciver_name?: string
}

/**
 * Turns a row into the route params of ChatX, which go by partly different names: id becomes
 * chatId, and chat_ended_by becomes chatEndedBy. The student's name is passed twice, as name and
 * as student_name.
 */
const paramsOf = (thread: CommentThreadEntry) => ({
  name: thread.student_name,
  chatId: thread.id,
  chat_end: thread.chat_end,
  student_name: thread.student_name,
  sender_user_type: thread.sender_user_type,
  sender_name: thread.sender_name,
  reciver_name: thread.reciver_name,
  chatEndedBy: thread.chat_ended_by,
  chatEndedDate: thread.chat_ended_date,
})

/** The conversations with the families: the staff's tab "Chat", and the page that a notification opens over a form. */
export function TeacherComments({ navigation }: StaffScreen<'Chat'>) {
  const { access, hasAccess } = useModuleAccess('teacherComments')
  // Both values share one state so that a return changes them in a single render. From search "aa"
  // and visit 0 it goes straight to an empty search and visit 1, which makes one load and not two.
  const [{ search, visit }, setView] = useState({ search: '', visit: 0 })
  useReturn(() => setView({ search: '', visit: visit + 1 }))
  // Without access to the module no request is sent, and the page shows the empty notice instead.
  const threads = usePagedList<CommentThreadEntry>(Services.getTeacherCommentListAdmin, {
    query: { search },
    key: visit,
    when: 'answer',
    access,
    skip: !hasAccess,
  })
  const { run } = useAction()

  // Nothing inside runs without the right to view: the row keeps its unread mark, and the service
  // is not told of a reading.
  const open = (thread: CommentThreadEntry) =>
    access.guard('hasViewAccess', () => {
      threads.change(thread.id, { unread_msg: 0 })
      // Where this fails, the next load brings the mark back.
      Services.teacherCommentReadStatusAdmin({ comment_id: thread.id }).catch(() => {})
      // Doesn't wait for the call above, so a slow answer can't hold up the opening.
      navigation.navigate('ChatX', paramsOf(thread))
    })
  // Ending changes fields that the service fills in, so the list is loaded anew after it. A
  // deletion needs only its row taken out.
  const end = ({ id, student_name }: CommentThreadEntry) =>
    run(() => Services.teacherCommentChatEndAdmin({ id }), {
      ask: askToEnd(student_name),
      ok: threads.reload,
    })
  const remove = ({ id }: CommentThreadEntry) =>
    run(() => Services.deleteTeacherCommentAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this Comment ?', no: 'NO' },
      // Runs on success only. After a failure the row stays, and stays marked, so that the
      // deletion can be tried again from the menu.
      ok: () => threads.drop(id),
      fail: failedToDelete,
    })
  const refusal = "You don't have access for delete this record"
  // Names the right that Delete needs, and the text shown when it is lacking.
  const menu = useRowMenu(threads, [{ name: 'Delete', needs: 'hasDeleteAccess', refusal, run: remove }], {
    access,
  })

  return (
    <Page>
      <SimpleHeader
        title={strings.teacher_comments}
        isBack={navigation.getState().type === 'stack'}
        onBack={navigation.goBack}
        {...menu.header}
      />
      {hasAccess ? (
        <>
          <SearchBar
            placeholder={strings.search_comment}
            value={search}
            onTextChange={search => setView({ search, visit })}
          />
          <PagedList
            pull
            joined
            list={threads}
            hint={menu.hint}
            renderRow={thread => (
              <RowCard
                {...menu.row(thread)}
                onPress={() => open(thread)}
                corner={
                  isOpen(thread.chat_end) && (
                    <EndButton title={strings.end_chat} onPress={() => end(thread)} />
                  )
                }
              >
                <ThreadRow name={thread.student_name} thread={thread}>
                  {isOpen(thread.chat_end) && <RoomForEnd title={strings.end_chat} />}
                </ThreadRow>
              </RowCard>
            )}
          />
          <NewConversation access={access} go={() => navigation.navigate('Comment')} />
        </>
      ) : (
        <EmptyListComponent />
      )}
    </Page>
  )
}
