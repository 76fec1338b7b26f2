/*
 * Edits the two moments of one daycare stay, arrival and departure. `stayOf` turns the record into
 * editable values, `messagesOf` checks them, and `requestOf` joins them with the record again for
 * the service. Messages appear at their own side, and a failed request gets a text above the
 * button.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useAction } from '@/components/blocks/useAction'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { failureText, Services } from '@/services'
import { MomentFields } from './MomentFields'
import { type Messages, messagesOf, requestOf, type Side, stayOf } from './stay'

/**
 * Also the keys of `stay` and of the messages, so the fields and the check in `submit` walk over
 * the same two sides.
 */
const sides: Side[] = ['In', 'Out']
const failed = 'Failed to update. Please try again.'

/** Corrects when a child came to the daycare, and when it went home. */
export function EditDayCareHistory({ navigation, route }: StaffScreen<'EditDayCareHistory'>) {
  const { record } = route.params
  // The function runs on the first render only, so later renders don't overwrite what was
  // corrected.
  const [stay, setStay] = useState(() => stayOf(record))
  // Each `say` replaces the whole object: a new submit clears the last failure, and a failure
  // clears the messages of the sides.
  const [said, say] = useState<{ In?: Messages; Out?: Messages; form?: string }>({})
  const { run, busy } = useAction()

  const submit = () => {
    const messages = messagesOf(stay)
    say(messages)
    // The messages are set before this, so they show even though nothing is sent. One message on
    // either side is enough to stop.
    if (sides.some(side => Object.keys(messages[side]).length > 0)) return
    run(() => Services.studentDaycareUpdateHistoryAdmin(requestOf(record, stay)), {
      leave: true,
      wait: 300,
      ok: { title: 'Success', text: 'Daycare history updated successfully!', after: navigation.goBack },
      // The reason goes on a second line if there is one. `stay` is not touched, so the user can
      // submit again without picking the times anew.
      fail: reason => say({ form: reason ? `${failed}\n${failureText(reason)}` : failed }),
    })
  }

  return (
    <FormPage header={<Header isBack title="Edit History" onBack={navigation.goBack} />}>
      {sides.map(side => (
        <MomentFields
          key={side}
          side={side}
          moment={stay[side]}
          messages={said[side]}
          onChange={part => setStay(old => ({ ...old, [side]: { ...old[side], ...part } }))}
        />
      ))}
      {!!said.form && (
        <Text kind="detail" tone="bad" role="alert">
          {said.form}
        </Text>
      )}
      <SubmitButton title="Submit" isLoading={busy} opacity={busy ? 0.6 : 1} onPr={submit} />
    </FormPage>
  )
}
