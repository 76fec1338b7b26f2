/*
 * Shows the leading student of one assessment with marks and grade. The reply is cut to a single
 * entry before it reaches the paged list, so the page holds one row at most, and loading goes the
 * same way as for longer lists.
 */
import type { ParentScreen } from '@/app/routes'
import type { Value } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import type { Id } from '@/store/records'

interface Leader {
  student_image?: string
  student_name?: string
  /**
   * Printed as it comes, as a number or as text.
   */
  obtain_mark?: number | string
  grade?: string
}

async function leaderOf(assessment_id: Id) {
  const { status, data } = await Services.getAssessmentLeaderboardAdmin<{ result_data?: Leader[] } | null>({
    assessment_id,
  })
  // The first result counts as the best, which relies on the order of the reply, since nothing
  // here sorts or compares marks. A null reply or one without results gives an empty list and no
  // error.
  return { status, data: data?.result_data?.slice(0, 1) ?? [] }
}

/** Who has done best in an assessment. */
export function LeaderBoard({ navigation, route }: ParentScreen<'LeaderBoard'>) {
  // The assessment's id, under the name the route uses for it.
  const { addis } = route.params
  // The key ties the list to this assessment. A leader carries no id of its own, hence the null.
  const leaders = usePagedList<Leader>(() => leaderOf(addis), { key: addis, id: null })
  return (
    <Page>
      <SimpleHeader isBack title="Leaderboard" onBack={navigation.goBack} />
      <PagedList
        list={leaders}
        renderRow={leader => (
          <RowCard>
            <PersonRow size="large" name={leader.student_name} picture={leader.student_image}>
              <Figure caption="Marks : " value={leader.obtain_mark} />
              <Figure caption="Average Rate : " value={leader.grade} />
            </PersonRow>
          </RowCard>
        )}
      />
    </Page>
  )
}

/**
 * The value is nested in the caption's text, so the two run on as one line and wrap together.
 */
const Figure = ({ caption, value }: { caption: string; value: Value }) => (
  <Text kind="detail">
    {caption}
    <Text kind="label" tone="school">
      {value}
    </Text>
  </Text>
)
