/*
 * Loads the leaderboard of the test handed over by the route and draws it in the order received. A
 * row's number is its position plus 1 and is not worked out from the marks, so sorting the rows
 * here would change the places. Each ring shows an entry's marks as a share of the test's total.
 */
import type { ParentScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { usePagedList } from '@/components/blocks/usePagedList'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { BadgeRow } from '@/components/lists/BadgeRow'
import { Services } from '@/services'
import { indexNumber } from '@/shared/text'
import { SmallRing, shareOf } from '../Results'
import { marksText } from './TestRow'

interface Entry {
  student_name?: string
  marks_obtained?: number | string
}

/** The ranking of a class test, in the school's order: equal marks get places one after the other. */
export function TestLeaderBoard({ navigation, route }: ParentScreen<'TestLeaderBoard'>) {
  // The whole test row comes in the params, but just its id and total marks are read.
  const { id, total_marks } = route.params.data
  const ranking = usePagedList<Entry>(
    () => onlyPage(Services.studentTestLeaderboardParent<Entry[]>({ id })),
    {
      key: id,
      id: null,
    },
  )
  return (
    <Page>
      <SimpleHeader isBack title="Leaderboard" onBack={navigation.goBack} />
      <PagedList
        list={ranking}
        joined
        renderRow={({ student_name, marks_obtained }, position) => {
          // Rounded once for both uses, so ring and label agree: a share of 66.67 gives a ring of
          // 67 and the text "67%".
          const percent = Math.round(shareOf(marks_obtained, total_marks))
          return (
            <BadgeRow
              badge={indexNumber(position + 1)}
              name={student_name}
              lines={[`Marks : ${marksText(marks_obtained)}`]}
              end={<SmallRing percent={percent} label={`${percent}%`} />}
            />
          )
        }}
      />
    </Page>
  )
}
