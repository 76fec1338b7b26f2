/*
 * Lists booked fees and deletes the marked ones together. The row menu leads to a confirmation,
 * `Yes` opens the reason popup, and its submit sends the ids and the reason in one request. The
 * marks come from the menu, while the reason and the popup's visibility are state of the screen,
 * which is why a refused request can be sent again without typing.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { Header } from '@/components/headers/Header'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { ReasonPopup } from './ReasonPopup'

interface FeeDeletionRow {
  /**
   * May be text or a number, and goes out as it came: a text 3 and a number 2 are sent as
   * `["3",2]`.
   */
  student_fee_id: Id
  avatar?: string
  student_name?: string
  class?: string
  section?: string
  status?: string
}

const idOf = (fee: FeeDeletionRow) => fee.student_fee_id

/** Takes back fees that were booked by mistake, each time with a reason. */
export function DeleteFee({ navigation }: StaffScreen<'DeleteFee'>) {
  const access = useAccess('feeDeletion')
  const fees = usePagedList<FeeDeletionRow>(Services.deleteStudentFeeListAdmin, { access, id: idOf })
  const [reason, setReason] = useState('')
  const [isAsking, setAsking] = useState(false)
  const { run } = useAction()

  const confirm = () =>
    alert('Delete', 'Are you sure want to delete?', [
      { text: 'NO' },
      { text: 'Yes', onPress: () => setAsking(true) },
    ])
  const menu = useRowMenu(fees, [{ name: 'Delete', needs: 'hasDeleteAccess', run: confirm }], {
    access,
    many: true,
  })
  const remove = () => {
    // Blanks alone are no reason, and returning here leaves the popup open. What is sent keeps its
    // outer spaces.
    if (!reason.trim()) return alert('please enter a valid reason')
    // Read once before the request, so the rows dropped afterwards are the ones that were sent,
    // whatever is marked by then.
    const ids = menu.marked.map(idOf)
    setAsking(false)
    run(() => Services.removeStudentFeeAdmin({ student_fee_id: JSON.stringify(ids), reason }), {
      leave: true,
      // Only success empties the reason; after a refusal the popup opens with it again.
      ok: () => {
        setReason('')
        if (fees.nextPage > 0) fees.reload()
        else fees.drop(...ids)
      },
    })
  }
  // The typed reason stays for the next time the popup opens.
  const giveUp = () => {
    setAsking(false)
    alert('Modal has been closed.')
  }

  return (
    <Page>
      <Header isBack title={strings.delete_fees} onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={fees}
        hint={menu.hint}
        renderRow={fee => (
          <RowCard {...menu.row(fee)}>
            <PersonRow
              name={fee.student_name}
              picture={fee.avatar}
              lines={[joinFilled([fee.class, fee.section]), fee.status]}
            />
          </RowCard>
        )}
      />
      {isAsking && <ReasonPopup reason={reason} onChange={setReason} onSubmit={remove} onClose={giveUp} />}
    </Page>
  )
}
