/*
 * Asks for the time a visitor left and sends it to the register. The picked time is held here
 * until saved; the owner learns of it through onSaved, and onClose lets it clear the visitor,
 * which shuts the sheet.
 */
import { useState } from 'react'
import { Sheet } from '@/components/base/Sheet'
import { SheetHead } from '@/components/base/SheetHead'
import { DateField } from '@/components/blocks/DateField'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import type { VisitorEntry } from './VisitorRow'

interface Props {
  /** The sheet is open while there is one. */
  visitor?: VisitorEntry
  onSaved(id: Id, outTime: number): void
  onClose(): void
}

/** Asks when a visitor has left. It stays open until the service has taken the time. */
export function CheckOutSheet({ visitor, onSaved, onClose }: Props) {
  const [picked, setPicked] = useState<number>()
  const { run, busy } = useAction()
  const close = () => {
    // The component outlives the visitor, so a time left here would show up for the next one.
    setPicked(undefined)
    onClose()
  }
  const save = () => {
    // A stored out_time is shown in the field but doesn't count as picked, so saving needs a fresh
    // choice.
    if (!visitor || !picked) return alert('Please select time to update')
    const checkOut = async () => {
      // Comes first: if it rejects, neither the list nor the sheet changes.
      await Services.visitorRegisterUpdateOutTimeAdmin({ id: visitor.id, out_time: picked })
      onSaved(visitor.id, picked)
      close()
    }
    return run(checkOut, { leave: true, ok: 'Updated Successfully!' })
  }
  return (
    <Sheet open={visitor !== undefined} onClose={close}>
      <SheetHead title="Check out :" onClose={close} />
      <DateField
        mode="time"
        label="Start Date "
        placeholder="Select Time"
        value={picked ?? visitor?.out_time}
        onChange={setPicked}
      />
      <SubmitButton title={strings.save} isLoading={busy} marginTop={Space.huge} onPr={save} />
    </Sheet>
  )
}
