/*
 * Shows a family the feedback it has sent and leads on from there. A press on a row opens its
 * thread, with `feedback_id` as the `chatId` that the thread loads by, and the add button leads to
 * the form. The rows go straight from `usePagedList` to the drawn list.
 */
import type { ParentScreen } from '@/app/routes'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { AddButton } from '@/components/buttons/AddButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { nameFormater } from '@/shared/text'
import type { Id } from '@/store/records'

/**
 * Only the id is sure to be there. A missing comment is drawn as an empty text, and a missing
 * category leaves its line out.
 */
interface SentFeedback {
  feedback_id: Id
  admin_name?: string | null
  avatar?: string | null
  comment?: string | null
  category_name?: string | null
  created_at?: number | string | null
}

/** What a family has told the school. */
export function StudentsFeedback({ navigation }: ParentScreen<'StudentsFeedback'>) {
  // The form comes back here with `goBack` while this screen has stayed mounted beneath it, so
  // loading on mount alone would not show a feedback just sent.
  const sent = usePagedList<SentFeedback>(Services.getFeedbackListParent, {
    when: 'focus',
    id: row => row.feedback_id,
  })
  // The add button is held back only while `busy` is 'first'; later loads leave it in place.
  // `numberOfLines` keeps a comment with line breaks to a single line.
  return (
    <Page>
      <HeaderWithCart isBack title={strings.feedbacks} onBack={navigation.goBack} />
      <PagedList
        pull
        joined
        list={sent}
        renderRow={row => (
          <RowCard
            onPress={() =>
              navigation.navigate('DetailFeedBack', { name: row.admin_name, chatId: row.feedback_id })
            }
          >
            <PersonRow
              size="small"
              name={row.admin_name}
              picture={row.avatar}
              besideName={<Text kind="caption">{UnixToDate(row.created_at)}</Text>}
            >
              <Text kind="detail" numberOfLines={1}>
                {nameFormater(`${row.comment ?? ''}`, 30)}
              </Text>
              {isFilled(row.category_name) && (
                <Text kind="detail">
                  {'Category: '}
                  <Text tone="school">{row.category_name}</Text>
                </Text>
              )}
            </PersonRow>
          </RowCard>
        )}
      />
      {sent.busy !== 'first' && <AddButton go={() => navigation.navigate('GlobalFeedback')} />}
    </Page>
  )
}
