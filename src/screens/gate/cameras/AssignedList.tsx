/*
 * Lists the cameras assigned to one class section, plays them and unassigns the marked ones.
 * Browsing, a tap opens a row or closes it again; in select mode the same tap marks it. Play hands
 * the row's address to useCamera, whose player props feed the CCTVPlayer at the bottom. While
 * something is marked, the Unassign footer takes the place of the plus menu.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Footer } from '@/components/blocks/Footer'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { onlyPage } from '@/components/blocks/pages'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { PlusMenu } from '@/components/buttons/PlusMenu'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { CCTVPlayer } from '../player/CCTVPlayer'
import { useCamera } from '../player/useCamera'
import { CameraRow } from './CameraRow'
import { ModeBar } from './ModeBar'
import { useListMode } from './useListMode'

interface Assignment {
  id: Id
  cctv_name?: string
  cctv_url?: string
  class_name?: string
  section_name?: string
  date?: Id
}

export function AssignedList({ navigation, route }: StaffScreen<'AssignedList'>) {
  const { class_id, section_id } = route.params
  const access = useAccess('assignedCameras')
  // The class and section form the key, so a list belongs to one pair of them; loading on focus
  // brings in new assignments after a return from AssignCCTV.
  const assigned = usePagedList<Assignment>(
    // The whole list comes in one reply.
    () => onlyPage(Services.getCctvAssignTableDataAdmin<Assignment[]>({ class_id, section_id })),
    { when: 'focus', key: [class_id, section_id] },
  )
  const { mode, ids, turnTo, end, toggle, marks } = useListMode(assigned.rows)
  // One id, so opening a row closes the one before it. It is kept during select mode, where isOpen
  // is held false.
  const [openId, setOpenId] = useState<Id>()
  const { play, player } = useCamera()
  const { run } = useAction()

  // Both uses of a tap need the view right, since the guard wraps the choice between them.
  const tap = (row: Assignment) =>
    access.guard('hasViewAccess', () =>
      mode === 'select' ? toggle(row) : setOpenId(openId === row.id ? undefined : row.id),
    )
  // All marked rows go in a single call, with their ids as a JSON array: marking 4 and 9 sends
  // [4,9].
  const unassign = () =>
    run(() => Services.cctvAssignDestroyAdmin({ id: JSON.stringify(ids) }), {
      ask: { title: 'Confirmation', text: 'Are you sure want to unassign cameras?' },
      // ids is the list from the render in which the button was pressed, so the rows dropped are
      // the ones that were sent. Dropping them here spares a reload.
      ok: () => {
        assigned.drop(...ids)
        end()
      },
    })

  return (
    <Page>
      <SimpleHeader isBack title={strings.cctv} onBack={navigation.goBack} />
      {mode === 'select' && <ModeBar count={ids.length} />}
      <PagedList
        list={assigned}
        renderRow={row => (
          <CameraRow
            {...marks(row)}
            name={row.cctv_name}
            detail={joinFilled([row.class_name, row.section_name])}
            time={UnixToDate(row.date)}
            isOpen={mode === 'browse' && row.id === openId}
            onPress={() => tap(row)}
            onPlay={() => play(row.cctv_url)}
          />
        )}
      />
      {ids.length > 0 ? (
        <Footer>
          <SubmitButton title="Unassign" onPr={unassign} />
        </Footer>
      ) : (
        <PlusMenu
          entries={[
            access.may('hasAddAccess') && {
              name: 'Assign Camera',
              // An entry whose right is missing becomes false in this array, in contrast to guard,
              // which is asked at the tap.
              run: () => navigation.navigate('AssignCCTV'),
            },
            access.may('hasDeleteAccess') && { name: 'Unassign Camera', run: () => turnTo('select') },
          ]}
        />
      )}
      <CCTVPlayer {...player} />
    </Page>
  )
}
