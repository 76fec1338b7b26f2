/*
 * Shows a card with a fixed date, a comment field and a button, and lays a calendar over the page
 * when the date is pressed. The one piece of state is whether that calendar is showing.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FieldRow } from '@/components/base/FieldRow'
import { Layer } from '@/components/base/Layer'
import { LongFormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { TitledCard } from '@/components/blocks/TitledCard'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Calender } from '@/components/dates/Calender'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { strings } from '@/shared/strings'

/** A sketch of the follow-up form: it keeps nothing and sends nothing. */
export function UpdateEnquiry({ navigation }: StaffScreen<'UpdateEnquiry'>) {
  // The calendar exists only while this is true, so each opening mounts a new one.
  const [isPicking, setPicking] = useState(false)
  // Shared by the layer and both calendar buttons, so every way out does the same: it hides the
  // calendar.
  const close = () => setPicking(false)
  return (
    <LongFormPage header={<SimpleHeader isBack title="Update Enquiry" onBack={navigation.goBack} />}>
      <TitledCard title="Next Following">
        <FieldRow head="Next Followup" text="06/05/2021" onPress={() => setPicking(true)} />
        <TextField label="Comment" placeholder="Add Comment" />
        <SubmitButton title={strings.save} />
      </TitledCard>
      {isPicking && (
        <Layer onClose={close}>
          <Calender Cancle={close} Continue={close} />
        </Layer>
      )}
    </LongFormPage>
  )
}
