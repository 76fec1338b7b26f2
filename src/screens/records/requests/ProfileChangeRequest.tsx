/*
 * Lists the change requests of one side, students or staff, on a Pending and a Completed tab. The
 * route's `name` picks the side through `sideOf`, and the tab picks which of that side's two list
 * operations is called. A pressed row opens `ViewChangeRequest` with the same side, read-only if
 * it comes from the Completed tab.
 */
import type { StaffScreen } from '@/app/routes'
import { byDay } from '@/components/blocks/groups'
import { NumberedRow } from '@/components/blocks/NumberedRow'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { StatusBadge } from '@/components/blocks/StatusBadge'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useReturn } from '@/components/blocks/useReturn'
import { useTab } from '@/components/blocks/useTab'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'
import { sideOf } from './sides'

interface ChangeRequestRow {
  id: Id
  /**
   * Both groups the rows by day and gives the date in them. In that date the space before a
   * closing AM or PM becomes a non-breaking one, so the line can't wrap between the time and its
   * half of the day.
   */
  created_at: number
  /**
   * Read on the Pending tab, whereas the Completed tab reads `name`. Hence both are optional.
   */
  request_name?: string
  name?: string
}

/**
 * Built once outside the component, so renders share the same grouping.
 */
const days = byDay<ChangeRequestRow>(request => request.created_at)

/** The changes that families, or the staff, have asked for in their profiles. */
export function ProfileChangeRequest({ navigation, route }: StaffScreen<'ProfileChangeRequest'>) {
  // Undefined when the screen opens without parameters, which `sideOf` takes as the staff's side.
  const from = route.params?.name
  const { shown, key, show, bar } = useTab()
  const isPending = shown === 1
  const { pending, completed } = sideOf(from)
  const requests = usePagedList<ChangeRequestRow>(Services[isPending ? pending : completed], {
    key,
    when: 'answer',
  })
  useReturn(() => show(1))

  return (
    <Page>
      <Header isBack title="Change Requests" onBack={navigation.goBack} />
      <TopTabs text1="Pending" text2="Completed" {...bar} />
      <PagedList
        joined
        list={requests}
        groups={days}
        renderRow={({ id, request_name, name, created_at }, position) => (
          <RowCard
            onPress={() => navigation.navigate('ViewChangeRequest', { id, from, viewOnly: !isPending })}
          >
            <NumberedRow
              position={position}
              name={isPending ? request_name : name}
              detail={`Date : ${UnixToDate(created_at).replace(/ (?=[AP]M$)/, '\u00a0')}`}
              end={
                <StatusBadge
                  text={isPending ? 'Pending' : 'Completed'}
                  status={isPending ? 'waiting' : 'good'}
                />
              }
            />
          </RowCard>
        )}
      />
    </Page>
  )
}
